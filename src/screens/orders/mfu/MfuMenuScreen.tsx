/*
 * Shows the ways to order through MFU as a menu, each row opening its own screen, with the cart
 * button in the page's frame. It asks for no data: its one input is a route parameter that it
 * hands on to the holdings.
 */
import Briefcase from 'lucide-react-native/icons/briefcase-business';
import History from 'lucide-react-native/icons/history';
import Sparkles from 'lucide-react-native/icons/sparkles';
import Sprout from 'lucide-react-native/icons/sprout';
import Star from 'lucide-react-native/icons/star';

import { Page } from '@/components/Page';
import { AppNavigator, useParams } from '@/session/navigator';
import { RowMenu } from '@/shared/invest/RowMenu';

import { mfuCartButton } from './cartButton';

/** All that can be ordered through MFU. */
export function MfuMenuScreen() {
  // The right to redeem comes from whoever opened this menu and is not worked out here.
  const { mayRedeem } = useParams('MFUDashboard');
  return (
    <Page title="Dedizive Rivudi" {...mfuCartButton()}>
      <RowMenu
        rows={[
          { name: 'Purchase and SIP', picture: Sprout, open: () => void AppNavigator.navigate('MFUPurchaseSIP') },
          { name: 'Invest in Top Schemes', picture: Star, open: () => void AppNavigator.navigate('MFUTopSchemes') },
          { name: 'Buy NFO', picture: Sparkles, open: () => void AppNavigator.navigate('MFUBuyNFO') },
          {
            name: 'My Holdings',
            picture: Briefcase,
            // The holdings screen is the one row that gets `mayRedeem`; dropping it here would
            // leave that screen without the caller's decision.
            open: () => void AppNavigator.navigate('MFUMyHoldings', { mayRedeem }),
          },
          { name: 'Transaction Logs', picture: History, open: () => void AppNavigator.navigate('MFUTransactionLogs') },
        ]}
      />
    </Page>
  );
}
