import { VendrelBenefitsScreen } from './VendrelBenefitsScreen';
import { VendrelPassbookScreen } from './VendrelPassbookScreen';
import { VendrelWebViewScreen } from './VendrelWebViewScreen';

export const screens = {
  VendrelWebView: VendrelWebViewScreen,
  VendrelPassbook: VendrelPassbookScreen,
  VendrelBenefits: VendrelBenefitsScreen,
};
