/** Routes before the investor is inside, in order; the first one opens. */
// prettier-ignore
export const signInRoutes = [
  'Splash', 'Login', 'Register', 'ForgotPassword', 'FAQ', 'FinacialCalculator', 'DetailWebView', 'VerifyOTP',
  'SetPIN', 'VerifyPIN', 'OnboardingInstructions', 'ContactUsAuth', 'LoginViaOTP', 'VerifyLoginViaOTP',
  'QuenaLanding',
] as const;

/** Routes of the signed-in investor, in order; the first one opens. Odd spellings are the routes' real names. */
// prettier-ignore
export const mainRoutes = [
  'Dashboard', 'VendrelWebView', 'VendrelPassbook', 'VendrelBenefits', 'GoalTracker', 'GoalDetails', 'Portfolio',
  'MemberReport', 'CasReport', 'CasTransactionDetails', 'TransactionDetails', 'FundAnalysis', 'GraphicalAnalysis',
  'EquityDetail', 'PostOfficeDetail', 'FDDetail', 'CommodityDetail', 'RealEstateDetail', 'PMSDetail',
  'LifeInsuranceDetail', 'MediclaimDetail', 'AccidentalDetail', 'VehicleDetail', 'EquiTradeDetail',
  'FDFixerraDetail', 'VoltDetail', 'OthersDetail', 'UserProfile', 'Help', 'AboutUs', 'ContactUs', 'Settings',
  'ChangePassword', 'ChangePIN', 'NotificationList', 'TaxPackage', 'CapitalGain', 'TransactDashboard',
  'NPSDashboard', 'WebView', 'CommonFAQ', 'BSEInvestNow', 'BSEMandateList', 'BSENomineeList', 'CreateMandate',
  'BuySelectClient', 'VuvodoRiTopScheme', 'VuvodoRiExistingScheme', 'SearchAllScheme', 'BuyAddToCart',
  'BuyNFOSelectScheme', 'BuyNFOAddToCart', 'SellSelectClient', 'SellAddToCart', 'TransferSelectClient',
  'TransferAddToCard', 'TansactionLog', 'BSECheckoutCart', 'NSEInvestNow', 'BuySelectClientNSE',
  'VuvodoRiTopSchemeNSE', 'VuvodoRiExistingSchemeNSE', 'SearchAllSchemeNSE', 'BuyAddToCartNSE',
  'SellSelectClientNSE', 'SellAddToCartNSE', 'TransferSelectClientNSE', 'TransferAddToCardNSE', 'TansactionLogNSE',
  'NSECheckoutCart', 'FinacialCalculatorUser', 'DetailWebViewUser', 'KYCInstructions', 'Process',
  'VideoKYCDashboard', 'BSERegistration', 'BSERegistrationV2', 'ICEXInvestNow', 'ICEXBuySelectClient',
  'ICEXVuvodoRiTopScheme', 'ICEXVuvodoRiExistingScheme', 'ICEXSearchAllScheme', 'ICEXBuyAddToCart',
  'ICEXBuyNFOSelectScheme', 'ICEXBuyNFOAddToCart', 'ICEXSellSelectClient', 'ICEXSellAddToCart',
  'ICEXTransferSelectClient', 'ICEXTransferAddToCard', 'ICEXTansactionLog', 'ICEXCheckoutCart', 'NSERegistration',
  'BuyOnlineInsurance', 'MFUDashboard', 'MFUPurchaseSIP', 'MFUTopSchemes', 'MFUTransactionLogs', 'MFUMyHoldings',
  'MFUAddToCart', 'MFURedemptionAddToCart', 'MFUCheckout', 'MFUSwitchAndStpAddToCart', 'MFUBuyNFO',
  'buyNFOAddToCart', 'P2PDashboard', 'DuzOzeOnboarding', 'DuzOzeDashboard', 'LDCWalletTransactions',
  'LDCInvestorDetails', 'LDCAddToCart', 'LDCCreateInvestment', 'LDCInvestedSchemes', 'USEquityDashboard',
  'VoltOnboarding', 'VoltDashboard', 'VoltInvestorProfile', 'VoltTransactionLogs', 'IPOList', 'IPODetail',
  'IPOCheckout', 'IPOHoldings', 'IPODashboard', 'IPOAddWithdrawFund', 'HoldingDetail', 'BuySellHoldin', 'MyProfile',
  'NewFabitScreen',
] as const;

export type RouteName = (typeof signInRoutes)[number] | (typeof mainRoutes)[number];

/**
 * What a route takes along. Each area adds its own with
 * `declare module '@/session/routes' { interface RouteParams { … } }`; a route that is not named takes nothing.
 */
// eslint-disable-next-line @typescript-eslint/no-empty-object-type
export interface RouteParams {}

export type ParamsOf<Name extends RouteName> = Name extends keyof RouteParams ? RouteParams[Name] : undefined;
