/**
 * The routes before the investor is inside, by the area that has their screens. "Splash" opens first and belongs to none.
 */
// prettier-ignore
const signInAreas = {
  auth: ['Login', 'Register', 'ForgotPassword', 'VerifyOTP', 'LoginViaOTP', 'VerifyLoginViaOTP'],
  pin: ['SetPIN', 'VerifyPIN'],
  welcome: ['OnboardingInstructions', 'QuenaLanding'],
  help: ['ContactUsAuth', 'FAQ', 'FinacialCalculator', 'DetailWebView'],
} as const;

/** The routes of the signed-in investor; the first one opens. Odd spellings are the routes' real names. */
// prettier-ignore
const mainAreas = {
  home: ['Dashboard'],
  vendrel: ['VendrelWebView', 'VendrelPassbook', 'VendrelBenefits'],
  reports: [
    'Portfolio', 'MemberReport', 'TransactionDetails', 'FundAnalysis', 'GraphicalAnalysis', 'CasReport',
    'CasTransactionDetails', 'GoalTracker', 'GoalDetails', 'EquityDetail', 'PostOfficeDetail', 'FDDetail',
    'CommodityDetail', 'RealEstateDetail', 'PMSDetail', 'LifeInsuranceDetail', 'MediclaimDetail', 'AccidentalDetail',
    'VehicleDetail', 'EquiTradeDetail', 'FDFixerraDetail', 'VoltDetail', 'OthersDetail',
  ],
  account: [
    'UserProfile', 'Settings', 'ChangePassword', 'ChangePIN', 'NotificationList', 'Help', 'AboutUs', 'ContactUs',
    'CommonFAQ', 'FinacialCalculatorUser', 'DetailWebViewUser', 'TaxPackage', 'CapitalGain',
  ],
  webview: ['WebView'],
  hub: ['TransactDashboard', 'NPSDashboard', 'BuyOnlineInsurance'],
  onboarding: ['KYCInstructions', 'Process', 'VideoKYCDashboard', 'BSERegistration'],
  bseV2: ['BSERegistrationV2'],
  nse: ['NSERegistration'],
  orders: [
    'BSEInvestNow', 'BuySelectClient', 'VuvodoRiTopScheme', 'VuvodoRiExistingScheme', 'SearchAllScheme',
    'BuyAddToCart', 'BuyNFOSelectScheme', 'BuyNFOAddToCart', 'SellSelectClient', 'SellAddToCart',
    'TransferSelectClient', 'TransferAddToCard', 'BSECheckoutCart', 'TansactionLog', 'BSEMandateList',
    'CreateMandate', 'BSENomineeList',

    'ICEXInvestNow', 'ICEXBuySelectClient', 'ICEXVuvodoRiTopScheme', 'ICEXVuvodoRiExistingScheme',
    'ICEXSearchAllScheme', 'ICEXBuyAddToCart', 'ICEXBuyNFOSelectScheme', 'ICEXBuyNFOAddToCart',
    'ICEXSellSelectClient', 'ICEXSellAddToCart', 'ICEXTransferSelectClient', 'ICEXTransferAddToCard',
    'ICEXCheckoutCart', 'ICEXTansactionLog',

    'NSEInvestNow', 'BuySelectClientNSE', 'VuvodoRiTopSchemeNSE', 'VuvodoRiExistingSchemeNSE', 'SearchAllSchemeNSE',
    'BuyAddToCartNSE', 'SellSelectClientNSE', 'SellAddToCartNSE', 'TransferSelectClientNSE', 'TransferAddToCardNSE',
    'NSECheckoutCart', 'TansactionLogNSE',

    'MFUDashboard', 'MFUPurchaseSIP', 'MFUTopSchemes', 'MFUAddToCart', 'MFUBuyNFO', 'buyNFOAddToCart',
    'MFUMyHoldings', 'MFURedemptionAddToCart', 'MFUSwitchAndStpAddToCart', 'MFUCheckout', 'MFUTransactionLogs',
  ],
  loan: ['VoltOnboarding', 'VoltDashboard', 'VoltInvestorProfile', 'VoltTransactionLogs'],
  lending: [
    'P2PDashboard', 'DuzOzeOnboarding', 'DuzOzeDashboard', 'LDCWalletTransactions', 'LDCInvestorDetails',
    'LDCAddToCart', 'LDCCreateInvestment', 'LDCInvestedSchemes',
  ],
  equity: [
    'NewFabitScreen', 'IPODashboard', 'IPOList', 'IPODetail', 'IPOCheckout', 'IPOHoldings', 'HoldingDetail',
    'BuySellHoldin', 'IPOAddWithdrawFund', 'MyProfile',
  ],
  usEquity: ['USEquityDashboard'],
} as const;

/**
 * Area names must differ between the two groups, because in a spread the later key replaces the
 * earlier one. A replaced area would lose its names from `RouteName`, and the typed lists below
 * would no longer compile.
 */
export const areas = { ...signInAreas, ...mainAreas };

/**
 * Indexing by area gives the lists, and indexing those by number gives the union of their names:
 * `pin` adds 'SetPIN' | 'VerifyPIN'. This rests on the `as const` above; without it the names
 * would widen to string and a misspelled route would pass unnoticed. "Splash" is added by hand
 * because no area lists it.
 */
export type RouteName = 'Splash' | (typeof areas)[keyof typeof areas][number];

/**
 * `Object.values` keeps the order in which the areas are written, so the result runs 'Splash',
 * 'Login', 'Register' and so on, 15 names in all. "Splash" has to stay in front, since the first
 * route is the one that opens.
 */
export const signInRoutes: readonly RouteName[] = ['Splash', ...Object.values(signInAreas).flat()];
/**
 * 'Dashboard' comes first only because `home` is the first area of `mainAreas`. An area moved
 * ahead of it would change the screen that a signed-in investor sees first.
 */
export const mainRoutes: readonly RouteName[] = Object.values(mainAreas).flat();

/**
 * What a route takes along. Each area adds its own with
 * `declare module '@/session/routes' { interface RouteParams { … } }`; a route that is not named takes nothing.
 */
// eslint-disable-next-line @typescript-eslint/no-empty-object-type
export interface RouteParams {}

/**
 * While `RouteParams` is empty, this is undefined for whatever route is asked. Once an area
 * declares `GoalDetails: { id: string }`, `ParamsOf<'GoalDetails'>` becomes that object and
 * `ParamsOf<'Splash'>` stays undefined. The condition is applied to each member of a union, so for
 * both names together it gives `{ id: string } | undefined`. A declared key must match the route's
 * spelling exactly: the interface accepts any key, and the route itself would still take nothing.
 */
export type ParamsOf<Name extends RouteName> = Name extends keyof RouteParams ? RouteParams[Name] : undefined;
