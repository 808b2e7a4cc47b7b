import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Page } from '@/components/Page';
import { useAnswer } from '@/session/answers';
import { AppNavigator, useParams } from '@/session/navigator';
import { MemberCard } from '@/shared/invest/MemberCard';
import { space } from '@/theme/layout';

import type { Category, Exchange } from '../exchanges/exchange';

import { CategoryChips } from './CategoryChips';
import { SchemeList } from './SchemeList';

/** What the distributor recommends, by category. */
export function TopSchemesScreen({ exchange: { routes, schemes: questions } }: { exchange: Exchange }) {
  const { member } = useParams(routes.topSchemes);
  const asked = useAnswer(questions.categories(), { kept: 'session' });
  const [picked, setPicked] = useState<Category>();
  const category = picked ?? asked.answer?.[0];
  const schemes = useAnswer(category && questions.inCategory(category, member), { kept: 'session' });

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
            {asked.answer && <CategoryChips categories={asked.answer} chosen={category} onChoose={choose} />}
          </View>
        }
      />
    </Page>
  );
}

const styles = StyleSheet.create({ head: { gap: space.l } });
