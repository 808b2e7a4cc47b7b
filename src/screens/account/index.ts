import { NotificationListScreen } from './notifications/NotificationListScreen';
import { DetailWebViewScreen } from './research/DetailWebViewScreen';
import { FinacialCalculatorScreen } from './research/FinacialCalculatorScreen';
import { ChangePasswordScreen } from './settings/ChangePasswordScreen';
import { ChangePINScreen } from './settings/ChangePINScreen';
import { SettingsScreen } from './settings/SettingsScreen';
import { UserProfileScreen } from './settings/UserProfileScreen';
import { AboutUsScreen } from './support/AboutUsScreen';
import { CommonFAQScreen } from './support/CommonFAQScreen';
import { ContactUsScreen } from './support/ContactUsScreen';
import { FAQScreen } from './support/FAQScreen';
import { HelpScreen } from './support/HelpScreen';
import { CapitalGainScreen } from './tax/CapitalGainScreen';
import { TaxPackageScreen } from './tax/TaxPackageScreen';

export const screens = {
  UserProfile: UserProfileScreen,
  Settings: SettingsScreen,
  ChangePassword: ChangePasswordScreen,
  ChangePIN: ChangePINScreen,
  NotificationList: NotificationListScreen,
  Help: HelpScreen,
  AboutUs: AboutUsScreen,
  ContactUs: ContactUsScreen,
  ContactUsAuth: ContactUsScreen,
  FAQ: FAQScreen,
  CommonFAQ: CommonFAQScreen,
  FinacialCalculator: FinacialCalculatorScreen,
  FinacialCalculatorUser: FinacialCalculatorScreen,
  DetailWebView: DetailWebViewScreen,
  DetailWebViewUser: DetailWebViewScreen,
  TaxPackage: TaxPackageScreen,
  CapitalGain: CapitalGainScreen,
};
