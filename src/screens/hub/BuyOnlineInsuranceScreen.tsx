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

import { insuranceLinks, type InsuranceTitle } from './insurance';

const pictures: Record<InsuranceTitle, typeof Plane> = {
  Travel: Plane,
  Health: HeartPulse,
  Term: Shield,
  Car,
  Investment: TrendingUp,
  Pension,
  Child: Baby,
  Bike,
  'Group Term': Users,
  'Pay Premium Online': CreditCard,
};

const rows = insuranceLinks(brand.clientContent?.insurance).map(({ title, url }) => ({
  name: title,
  picture: pictures[title],
  open: () => void openURL(url),
}));

/** Pages of the firm's insurance partner, opened outside the app. */
export const BuyOnlineInsuranceScreen = () => (
  <Page title="Buy Online Insurance">
    <RowMenu rows={rows} />
  </Page>
);
