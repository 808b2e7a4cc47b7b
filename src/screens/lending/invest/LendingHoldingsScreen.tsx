import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { AnswerList } from '@/components/Answers';
import { showAlert, tellFailedAct } from '@/components/messages';
import { Page } from '@/components/Page';
import { TabbedPages } from '@/components/TabbedPages';
import { Text } from '@/components/Text';
import { Toggle } from '@/components/Toggle';
import { useAction } from '@/session/actions';
import { refetchAnswer, useAnswer } from '@/session/answers';
import { proofIn, sendOnce, type Sent } from '@/shared/sendOnce';
import { colors } from '@/theme/colors';
import { space } from '@/theme/layout';

import { Tag } from '@/components/Tag';

import { spoken } from '../questions';
import { UnfoldingCard } from '../UnfoldingCard';

import { figuresOf, investments, renewalChange, type Investment } from './investments';

const tabs = ['Open', 'Closed'] as const;

const questionOf = ({ renews }: Investment) =>
  renews
    ? 'Do you want to stop auto renew after maturity completed?'
    : 'Do you want to auto renew after maturity completed?';

/** What the investor has lent, and whether it goes out again when it comes back. */
export function LendingHoldingsScreen() {
  const known = useAnswer(investments(), { kept: 'session' });
  const [index, setIndex] = useState(0);
  const [openId, setOpenId] = useState('');

  const [changeRenewal, isChanging] = useAction(['lending', 'renewal'], async (investment: Investment) => {
    const { scheme_id: id, renews } = investment;
    const hasChanged = async () => {
      const list = await refetchAnswer({ ...investments(), words: spoken });
      const present = list?.find(({ scheme_id }) => scheme_id === id);
      return present && present.renews !== renews;
    };
    // The partner would turn it back, and the screen may still show what was before the last change.
    const isThere = await hasChanged();
    // Without an answer the investor has heard why.
    if (isThere === undefined) return;
    const sent: Sent<true> = isThere
      ? { end: 'arrived' }
      : await sendOnce(renewalChange(investment), {
          subject: `lending renewal ${id}, ${renews ? 'off' : 'on'}`,
          what: 'Your change',
          evidence: proofIn(hasChanged),
        });
    if (sent.end === 'refused' || sent.end === 'lost') tellFailedAct(sent);
    if (sent.end === 'accepted' || sent.end === 'arrived') {
      showAlert({
        title: 'Scheme status updated',
        message: `Your Scheme ID: ${id} will ${renews ? 'not Renew' : 'Auto Renew'} after Maturity Completed.`,
      });
      setOpenId('');
    }
    if (sent.end === 'accepted') await refetchAnswer(investments());
  });
  const askToChange = (investment: Investment) =>
    showAlert({
      title: 'Confirmation Alert',
      message: questionOf(investment),
      buttonCancel: 'Cancel',
      primaryButton: investment.renews ? "Don't Auto-Renew" : 'Auto Renew',
      action: () => changeRenewal(investment),
    });

  const listOf = (tab: (typeof tabs)[number]) => {
    const isOpenTab = tab === 'Open';
    const items = known.answer?.filter(({ isClosed }) => isClosed !== isOpenTab);
    return (
      <AnswerList
        asked={known}
        items={items}
        keyExtractor={({ scheme_id }, place) => `${scheme_id} ${place}`}
        none={<></>}
        what="Your investments"
        extraData={openId}
        ListHeaderComponent={
          items && (
            <Text look="body" tone="quiet" isCentered>
              {items.length} scheme(s) are {tab}
            </Text>
          )
        }
        renderItem={({ item }) => {
          const isUnfolded = isOpenTab && item.scheme_id === openId;
          return (
            <UnfoldingCard
              title={`ID: ${item.scheme_id}`}
              note={
                <View style={styles.note}>
                  <Text look="label" tone="brand">
                    {item.platform}
                  </Text>
                  <Tag text={tab} colour={isOpenTab ? colors.laPalma : colors.appRed} />
                </View>
              }
              figures={figuresOf(item)}
              isFaded={isOpenTab && openId !== '' && !isUnfolded}
              onPress={isOpenTab ? () => setOpenId(isUnfolded ? '' : item.scheme_id) : undefined}
              panel={
                isUnfolded && (
                  <View style={styles.renewal}>
                    <Text look="body" style={styles.question}>
                      {questionOf(item)}
                    </Text>
                    <Toggle label="Auto Renewal" isOn={item.renews} onChange={() => askToChange(item)} />
                  </View>
                )
              }
            />
          );
        }}
      />
    );
  };
  return (
    <Page title="My Investments" isBusy={isChanging}>
      <TabbedPages
        label="Investments"
        pages={tabs.map((title) => ({ title, page: () => listOf(title) }))}
        index={index}
        onIndexChange={setIndex}
      />
    </Page>
  );
}

const styles = StyleSheet.create({
  note: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: space.s },
  renewal: { flexDirection: 'row', alignItems: 'center', gap: space.m },
  question: { flex: 1 },
});
