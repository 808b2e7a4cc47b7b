import Briefcase from 'lucide-react-native/icons/briefcase';
import Search from 'lucide-react-native/icons/search';
import Star from 'lucide-react-native/icons/star';
import { StyleSheet, View } from 'react-native';

import { passes } from '@/components/messages';
import { Page } from '@/components/Page';
import { useAction } from '@/session/actions';
import { fetchAnswer } from '@/session/answers';
import { AppNavigator } from '@/session/navigator';
import { RowMenu } from '@/shared/invest/RowMenu';
import { pageMargin, space } from '@/theme/layout';

import type { Exchange } from '../exchanges/exchange';
import { OrderMemberPicker, useMember } from '../parts/OrderMemberPicker';

type Way = Exchange['routes']['topSchemes' | 'heldSchemes' | 'search'];

/** A purchase begins with the member it is for and a way to find the scheme. */
export function SchemeWaysScreen({ exchange }: { exchange: Exchange }) {
  const { routes } = exchange;
  const chosen = useMember(exchange);
  const [open] = useAction(['way to a scheme'], async (route: Way, isInFront) => {
    // Who taps before the members are there goes on with the first of them.
    const member = chosen.member ?? (await fetchAnswer(exchange.members()))?.[0];
    if (!isInFront()) return;
    if (member) await AppNavigator.navigate(route, { member });
    else passes('Please select Client first');
  });
  const way = (name: string, picture: typeof Star, route: Way) => ({ name, picture, open: () => open(route) });
  return (
    <Page title="Purchase and SIP">
      <RowMenu
        rows={[
          way('Invest In Top Scheme', Star, routes.topSchemes),
          way('Invest In Existing Scheme', Briefcase, routes.heldSchemes),
          way('Search from All Scheme', Search, routes.search),
        ]}
      >
        <View style={styles.member}>
          <OrderMemberPicker {...chosen} />
        </View>
      </RowMenu>
    </Page>
  );
}

const styles = StyleSheet.create({ member: { paddingTop: space.m, paddingHorizontal: pageMargin } });
