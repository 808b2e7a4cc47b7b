import Baby from 'lucide-react-native/icons/baby';
import Bike from 'lucide-react-native/icons/bike';
import Car from 'lucide-react-native/icons/car';
import CreditCard from 'lucide-react-native/icons/credit-card';
import HeartPulse from 'lucide-react-native/icons/heart-pulse';
import Pension from 'lucide-react-native/icons/armchair';
import Plane from 'lucide-react-native/icons/plane';
import Shield from 'lucide-react-native/icons/shield';
import TrendingUp from 'lucide-react-native/icons/trending-up';
import Users from 'lucide-react-native/icons/users';

import { Page } from '@/components/Page';
import { brand } from '@/config/brand';
import { openURL } from '@/platform/openURL';
import { RowMenu } from '@/shared/invest/RowMenu';

import { insuranceLinks } from './insurance';

/** In the order of the links. */
const pictures = [Plane, HeartPulse, Shield, Car, TrendingUp, Pension, Baby, Bike, Users, CreditCard];

const rows = insuranceLinks(brand.clientContent?.insurance).map(({ title, url }, index) => ({
  name: title,
  picture: pictures[index],
  open: () => void openURL(url),
}));

/** Pages of the firm's insurance partner, opened outside the app. */
export const BuyOnlineInsuranceScreen = () => (
  <Page title="Buy Online Insurance">
    <RowMenu rows={rows} />
  </Page>
);
