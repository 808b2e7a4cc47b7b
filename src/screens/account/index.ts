/*
 * Gathers the screens of the account area into one table from route name to component. The screens
 * themselves live in the folders for notifications, research, settings, support and tax, and
 * nothing is drawn here.
 */
import { NotificationListScreen } from './notifications/NotificationListScreen';
import { ResearchScreen } from './research/ResearchScreen';
import { ResearchToolScreen } from './research/ResearchToolScreen';
import { ChangePasswordScreen } from './settings/ChangePasswordScreen';
import { ChangePINScreen } from './settings/ChangePINScreen';
import { SettingsScreen } from './settings/SettingsScreen';
import { UserProfileScreen } from './settings/UserProfileScreen';
import { AboutUsScreen } from './support/AboutUsScreen';
import { CommonFAQScreen } from './support/CommonFAQScreen';
import { ContactUsScreen } from './support/ContactUsScreen';
import { HelpScreen } from './support/HelpScreen';
import { SignInFAQScreen } from './support/SignInFAQScreen';
import { CapitalGainScreen } from './tax/CapitalGainScreen';
import { TaxPackageScreen } from './tax/TaxPackageScreen';

/**
 * The keys are the names that navigation uses, so their spelling must match the callers and the
 * `RouteParams` declarations. Some screens stand under two names, such as `ResearchScreen`, which
 * tells its cases apart by a parameter and not by the name.
 */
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
  FAQ: SignInFAQScreen,
  CommonFAQ: CommonFAQScreen,
  FinacialCalculator: ResearchScreen,
  FinacialCalculatorUser: ResearchScreen,
  DetailWebView: ResearchToolScreen,
  DetailWebViewUser: ResearchToolScreen,
  TaxPackage: TaxPackageScreen,
  CapitalGain: CapitalGainScreen,
};
