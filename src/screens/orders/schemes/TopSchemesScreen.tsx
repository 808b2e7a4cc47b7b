import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Page } from '@/components/Page';
import { Text } from '@/components/Text';
import { Touchable } from '@/components/Touchable';
import { useAnswer } from '@/session/answers';
import { AppNavigator, useParams } from '@/session/navigator';
import { MemberCard } from '@/shared/invest/MemberCard';
import { brandStyles } from '@/theme/brandStyles';
import { colors } from '@/theme/colors';
import { textOn } from '@/theme/contrast';
import { ground } from '@/theme/ground';
import { corner, space } from '@/theme/layout';

import type { Category, Exchange } from '../exchanges/exchange';
import { categories, schemesIn } from '../exchanges/schemes';

import { SchemeList } from './SchemeList';

interface ChipsProps {
  categories: readonly Category[];
  chosen: Category | undefined;
  onChoose: (category: Category) => void;
}

function Chips({ categories: all, chosen, onChoose }: ChipsProps) {
  const styles = useStyles();
  return (
    <View style={styles.chips} role="radiogroup" aria-label="Category">
      {all.map((category) => {
        const isChosen = category.catId === chosen?.catId;
        return (
          <Touchable
            key={category.catId}
            role="radio"
            aria-checked={isChosen}
            style={[styles.chip, isChosen && styles.chosen]}
            onPress={() => onChoose(category)}
          >
            <Text look="label" style={isChosen && styles.chosenText}>
              {category.categoryName}
            </Text>
          </Touchable>
        );
      })}
    </View>
  );
}

/** What the distributor recommends, by category. */
export function TopSchemesScreen({ exchange: { routes } }: { exchange: Exchange }) {
  const styles = useStyles();
  const { member } = useParams(routes.topSchemes);
  const asked = useAnswer(categories(), { kept: 'session' });
  const [picked, setPicked] = useState<Category>();
  const category = picked ?? asked.answer?.[0];
  const schemes = useAnswer(category && schemesIn(category, member), { kept: 'session' });

  const choose = (next: Category) => {
    if (next.catId === category?.catId) void schemes.askAgain();
    setPicked(next);
  };
  return (
    <Page title="Invest in Top Scheme">
      <SchemeList
        asked={category ? schemes : { ...asked, answer: asked.answer && [] }}
        onBuy={(scheme) => void AppNavigator.navigate(routes.purchase, { scheme, member })}
        none="Your distributor has chosen no schemes here yet."
        head={
          <View style={styles.head}>
            <MemberCard member={member} onPress={() => void AppNavigator.navigate(routes.member)} />
            {asked.answer && <Chips categories={asked.answer} chosen={category} onChoose={choose} />}
          </View>
        }
      />
    </Page>
  );
}

const useStyles = brandStyles(() =>
  StyleSheet.create({
    head: { gap: space.l },
    chips: { flexDirection: 'row', flexWrap: 'wrap', gap: space.s },
    chip: {
      minHeight: 36,
      justifyContent: 'center',
      paddingHorizontal: space.m,
      borderWidth: 1,
      borderColor: ground.line,
      borderRadius: corner.control,
      backgroundColor: colors.white,
    },
    chosen: { borderColor: colors.appPrimaryColor, backgroundColor: colors.appPrimaryColor },
    chosenText: { color: textOn(colors.appPrimaryColor) },
  }),
);
