import Coins from 'lucide-react-native/icons/coins';
import Car from 'lucide-react-native/icons/car';
import ChartColumn from 'lucide-react-native/icons/chart-column';
import ChartLine from 'lucide-react-native/icons/chart-line';
import ClockAlert from 'lucide-react-native/icons/clock-alert';
import Copy from 'lucide-react-native/icons/copy';
import Gem from 'lucide-react-native/icons/gem';
import GraduationCap from 'lucide-react-native/icons/graduation-cap';
import HandCoins from 'lucide-react-native/icons/hand-coins';
import House from 'lucide-react-native/icons/house';
import Info from 'lucide-react-native/icons/info';
import PalmTree from 'lucide-react-native/icons/tree-palm';
import Percent from 'lucide-react-native/icons/percent';
import PiggyBank from 'lucide-react-native/icons/piggy-bank';
import Receipt from 'lucide-react-native/icons/receipt-indian-rupee';
import Repeat from 'lucide-react-native/icons/repeat';
import Scale from 'lucide-react-native/icons/scale';
import Search from 'lucide-react-native/icons/search';
import ShieldCheck from 'lucide-react-native/icons/shield-check';
import TrendingUp from 'lucide-react-native/icons/trending-up';
import Trophy from 'lucide-react-native/icons/trophy';
import Umbrella from 'lucide-react-native/icons/umbrella';
import Wallet from 'lucide-react-native/icons/wallet';

import type { PictureSource } from '@/components/Picture';
import { SOLVANE_CLIENTS, appCustomizationClient } from '@/config/build';

const ombra: Record<string, PictureSource> = {
  SIPCal: PiggyBank,
  SIPDelay: ClockAlert,
  MarriagePlan: Gem,
  EducationPlan: GraduationCap,
  Lumpsum: Coins,
  LifeInsurance: ShieldCheck,
  RetirementPlan: Umbrella,
  EMICal: Percent,
  IncomeTax: Receipt,
  HousePlan: House,
  CarPlan: Car,
  VacationPlan: PalmTree,

  SIPPer: ChartLine,
  STPPer: Repeat,
  SWPPer: Wallet,
  NAVFinder: Search,
  Dividend: HandCoins,
  'SIP/LS': Scale,
  Scheme: Info,
};

const corvel: Record<string, PictureSource> = {
  ...ombra,
  StepUpCal: ChartColumn,
  Crorepati: Trophy,
  STPCal: Repeat,
  SWPCal: Wallet,
  TopPer: TrendingUp,
  PortfolioOverlap: Copy,
};

const ownIcons: Partial<Record<string, typeof ombra>> = {
  [SOLVANE_CLIENTS.OMBRA]: ombra,
  [SOLVANE_CLIENTS[32860]]: corvel,
};

/** Two firms draw the tools in their own manner; the others show the platform's pictures. */
export const iconOf = (tool: string) => ownIcons[appCustomizationClient ?? '']?.[tool];
