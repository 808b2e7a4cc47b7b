import Briefcase from 'lucide-react-native/icons/briefcase';
import Search from 'lucide-react-native/icons/search';
import Star from 'lucide-react-native/icons/star';
import { StyleSheet, View } from 'react-native';

import { isSound } from '@/components/messages';
import { Page } from '@/components/Page';
import { AppNavigator } from '@/session/navigator';
import { RowMenu } from '@/shared/invest/RowMenu';
import { pageMargin } from '@/theme/layout';

import type { Exchange } from '../exchanges/exchange';
import { MemberPicker, useMember } from '../parts/MemberPicker';

/** A purchase begins with the member it is for and a way to find the scheme. */
export function SchemeWaysScreen({ exchange }: { exchange: Exchange }) {
  const { routes } = exchange;
  const chosen = useMember(exchange);
  const { member } = chosen;
  const way = (
    name: string,
    picture: typeof Star,
    route: (typeof routes)['topSchemes' | 'heldSchemes' | 'search'],
  ) => ({
    name,
    picture,
    open() {
      if (member) void AppNavigator.navigate(route, { member });
      else isSound('Please select Client first');
    },
  });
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
          <MemberPicker {...chosen} />
        </View>
      </RowMenu>
    </Page>
  );
}

const styles = StyleSheet.create({ member: { paddingTop: pageMargin, paddingHorizontal: pageMargin } });
