import type { ComponentType } from 'react';

import { SplashScreen } from '@/screens/splash/SplashScreen';
import type { RouteName } from '@/session/routes';

type Screens = Partial<Record<RouteName, ComponentType>>;

interface Area {
  routes: readonly RouteName[];
  load: () => Promise<{ screens: Screens }>;
}

/** Each area's file has to export a screen for every route that is named here. */
type Areas<Routes extends readonly (readonly RouteName[])[]> = {
  [Place in keyof Routes]: {
    routes: Routes[Place];
    load: () => Promise<{ screens: Record<Routes[Place][number], ComponentType> }>;
  };
};

type Unlisted<Routes extends readonly (readonly RouteName[])[]> = Exclude<RouteName, 'Splash' | Routes[number][number]>;

const listAreas = <const Routes extends readonly (readonly RouteName[])[]>(
  areas: Areas<Routes>,
  ..._: [Unlisted<Routes>] extends [never] ? [] : ['These routes stand in no area', Unlisted<Routes>]
) => areas as unknown as readonly Area[];

/**
 * Which file holds which screens. A file is fetched when one of its screens is first opened, so the app's start
 * does not get slower as screens are added.
 */
const areas = listAreas([
  { routes: ['Dashboard'], load: () => import('./Dashboard') },
  {
    routes: ['Login', 'Register', 'VerifyOTP', 'LoginViaOTP', 'VerifyLoginViaOTP', 'ForgotPassword'],
    load: () => import('@/screens/auth'),
  },
  { routes: ['VendrelWebView', 'VendrelPassbook', 'VendrelBenefits'], load: () => import('@/screens/vendrel') },
  {
    // prettier-ignore
    routes: [
      'Portfolio', 'MemberReport', 'TransactionDetails', 'FundAnalysis', 'GraphicalAnalysis', 'CasReport',
      'CasTransactionDetails', 'GoalTracker', 'GoalDetails', 'EquityDetail', 'PostOfficeDetail', 'FDDetail',
      'CommodityDetail', 'RealEstateDetail', 'PMSDetail', 'LifeInsuranceDetail', 'MediclaimDetail', 'AccidentalDetail',
      'VehicleDetail', 'EquiTradeDetail', 'FDFixerraDetail', 'VoltDetail', 'OthersDetail',
    ],
    load: () => import('@/screens/reports'),
  },
  {
    // prettier-ignore
    routes: [
      'UserProfile', 'Settings', 'ChangePassword', 'ChangePIN', 'NotificationList', 'Help', 'AboutUs', 'ContactUs',
      'ContactUsAuth', 'FAQ', 'CommonFAQ', 'FinacialCalculator', 'FinacialCalculatorUser', 'DetailWebView',
      'DetailWebViewUser', 'TaxPackage', 'CapitalGain',
    ],
    load: () => import('@/screens/account'),
  },
  { routes: ['WebView'], load: () => import('@/screens/webview') },
  { routes: ['SetPIN', 'VerifyPIN'], load: () => import('@/screens/pin') },
  { routes: ['TransactDashboard', 'NPSDashboard', 'BuyOnlineInsurance'], load: () => import('@/screens/hub') },
  {
    routes: ['BSERegistration', 'KYCInstructions', 'Process', 'VideoKYCDashboard'],
    load: () => import('@/screens/onboarding'),
  },
  {
    routes: ['VoltOnboarding', 'VoltDashboard', 'VoltInvestorProfile', 'VoltTransactionLogs'],
    load: () => import('@/screens/loan'),
  },
  { routes: ['USEquityDashboard'], load: () => import('@/screens/usEquity') },
  { routes: ['BSERegistrationV2'], load: () => import('@/screens/onboarding/bseV2') },
  { routes: ['NSERegistration'], load: () => import('@/screens/onboarding/nse') },
  {
    routes: [
      'BSEInvestNow',
      'BuySelectClient',
      'VuvodoRiTopScheme',
      'VuvodoRiExistingScheme',
      'SearchAllScheme',
      'BuyAddToCart',
      'BuyNFOSelectScheme',
      'BuyNFOAddToCart',
      'SellSelectClient',
      'SellAddToCart',
      'TransferSelectClient',
      'TransferAddToCard',
      'BSECheckoutCart',
      'TansactionLog',
      'BSEMandateList',
      'CreateMandate',
      'BSENomineeList',
      'ICEXInvestNow',
      'ICEXBuySelectClient',
      'ICEXVuvodoRiTopScheme',
      'ICEXVuvodoRiExistingScheme',
      'ICEXSearchAllScheme',
      'ICEXBuyAddToCart',
      'ICEXBuyNFOSelectScheme',
      'ICEXBuyNFOAddToCart',
      'ICEXSellSelectClient',
      'ICEXSellAddToCart',
      'ICEXTransferSelectClient',
      'ICEXTransferAddToCard',
      'ICEXCheckoutCart',
      'ICEXTansactionLog',
      'NSEInvestNow',
      'BuySelectClientNSE',
      'VuvodoRiTopSchemeNSE',
      'VuvodoRiExistingSchemeNSE',
      'SearchAllSchemeNSE',
      'BuyAddToCartNSE',
      'SellSelectClientNSE',
      'SellAddToCartNSE',
      'TransferSelectClientNSE',
      'TransferAddToCardNSE',
      'NSECheckoutCart',
      'TansactionLogNSE',
      'MFUDashboard',
      'MFUPurchaseSIP',
      'MFUTopSchemes',
      'MFUAddToCart',
      'MFUBuyNFO',
      'buyNFOAddToCart',
      'MFUMyHoldings',
      'MFURedemptionAddToCart',
      'MFUSwitchAndStpAddToCart',
      'MFUCheckout',
      'MFUTransactionLogs',
    ],
    load: () => import('@/screens/orders'),
  },
  {
    // prettier-ignore
    routes: [
      'P2PDashboard', 'DuzOzeOnboarding', 'DuzOzeDashboard', 'LDCWalletTransactions', 'LDCInvestorDetails',
      'LDCAddToCart', 'LDCCreateInvestment', 'LDCInvestedSchemes',
    ],
    load: () => import('@/screens/lending'),
  },
  {
    // prettier-ignore
    routes: [
      'NewFabitScreen', 'IPODashboard', 'IPOList', 'IPODetail', 'IPOCheckout', 'IPOHoldings', 'HoldingDetail',
      'BuySellHoldin', 'IPOAddWithdrawFund', 'MyProfile',
    ],
    load: () => import('@/screens/equity'),
  },
  { routes: ['OnboardingInstructions', 'QuenaLanding'], load: () => import('@/screens/welcome') },
]);

const loaded: Screens = { Splash: SplashScreen };

const areaOf = new Map(areas.flatMap((area) => area.routes.map((route) => [route, area] as const)));

export const screenOf = (name: RouteName) => loaded[name]!;

/** Tells whether the screen is there, at once or after its file was fetched. A lost file is fetched anew next time. */
export function fetchScreen(name: RouteName): boolean | Promise<boolean> {
  if (loaded[name]) return true;
  return areaOf
    .get(name)!
    .load()
    .then(
      ({ screens }) => {
        Object.assign(loaded, screens);
        return true;
      },
      (error) => {
        console.log(`The file of ${name}:`, error?.stack);
        return false;
      },
    );
}
