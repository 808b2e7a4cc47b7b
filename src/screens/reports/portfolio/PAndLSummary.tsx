import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { AnswerScroll } from '@/components/Answers';
import { Card } from '@/components/Card';
import { FilterCard, FilterPart } from '@/components/Choice';
import { DateField } from '@/components/DateField';
import { Text } from '@/components/Text';
import { FittingText } from '@/platform/FittingText';
import { useAnswer } from '@/session/answers';
import { useToday } from '@/session/useToday';
import { MemberPicker } from '@/shared/family/MemberPicker';
import type { FamilyMember } from '@/shared/family/members';
import { colors } from '@/theme/colors';
import { corner, space } from '@/theme/layout';
import { textLooks } from '@/theme/text';
import type { Day } from '@/utils/dates';

import { cards, pAndLSummaryOf } from './pAndL';
import { useMemberChoice } from './useMemberChoice';

/** A member's profit and loss up to a day of the investor's choice. */
export function PAndLSummary({ isShown }: { isShown: boolean }) {
  const { family, member, setMember } = useMemberChoice(isShown);
  // Whom the tab was first opened for: who joins the family later is there at the next opening.
  const [members, setMembers] = useState<FamilyMember[]>();
  if (member && !members) setMembers(family.answer);
  const today = useToday();
  const [picked, setPicked] = useState<Day>();
  const day = picked ?? today;
  const summary = useAnswer(member && pAndLSummaryOf(member.ID, day));
  const asked = member ? summary : { ...family, answer: undefined };

  return (
    <AnswerScroll
      asked={asked}
      what="The profit and loss"
      shapes={isShown && family.answer?.length !== 0 ? undefined : <></>}
      header={
        <FilterCard>
          <MemberPicker members={members} member={member} onChoose={setMember} />
          <FilterPart isShort>
            <DateField
              isPlain
              header="Valuation Date"
              placeHolder="Valuation Date"
              day={day}
              maximumDate={today}
              onDateChange={setPicked}
            />
          </FilterPart>
        </FilterCard>
      }
    >
      {(figures) => (
        <>
          {cards.map(({ color, cells }) => (
            <Card key={cells[0].title} style={styles.card}>
              {cells.map(({ title, formula, field }, place) => (
                <View key={title} style={[styles.cell, place > 0 && styles.line]}>
                  <Text look="label" style={styles.centered} numberOfLines={2}>
                    {title}
                  </Text>
                  {formula && (
                    <Text look="note" style={[styles.formula, { color, backgroundColor: `${color}20` }]}>
                      {formula}
                    </Text>
                  )}
                  <FittingText style={[textLooks.figure, styles.centered, { color }]} numberOfLines={1}>
                    {figures[field]}
                  </FittingText>
                </View>
              ))}
            </Card>
          ))}
          <View style={styles.notes}>
            <Text look="note" tone="danger">
              **Note - In case of partial redemption, XIRR will vary from Live MF Portfolio.
            </Text>
            <Text look="note" tone="danger">
              The P&L report is showing both realised and unrealised funds.
            </Text>
          </View>
        </>
      )}
    </AnswerScroll>
  );
}

const styles = StyleSheet.create({
  card: { flexDirection: 'row', gap: 0, paddingHorizontal: 0 },
  cell: { flex: 1, alignItems: 'center', justifyContent: 'space-between', gap: space.s, paddingHorizontal: space.s },
  line: { borderLeftWidth: 1, borderLeftColor: colors.lightgrey },
  centered: { textAlign: 'center' },
  formula: { overflow: 'hidden', paddingHorizontal: space.s, paddingVertical: 2, borderRadius: corner.control },
  notes: {
    gap: space.xs,
    padding: space.m,
    borderRadius: corner.control,
    backgroundColor: `${colors.black}08`,
  },
});
