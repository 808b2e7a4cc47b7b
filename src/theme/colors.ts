import { kestraConstants } from '@/config/build';
import { appState, setAppState } from '@/session/appState';

export const sixDigits = (colour: string) =>
  /^#[0-9a-f]{3}$/i.test(colour) ? `#${[...colour.slice(1)].map((digit) => digit + digit).join('')}` : colour;

export const colors = {
  // The brand's, which change when the distributor's look arrives.
  get appPrimaryColor() {
    return appState().brandColors.appPrimaryColor;
  },
  get appSecondryColor() {
    return appState().brandColors.appSecondryColor;
  },

  black: '#000000',
  yellow: '#d6b84d',
  grey: '#333333',
  actualGrey: 'grey',
  lightText: '#F2F2F2',
  greyText: '#575757',
  greyButtonBackground: '#EAEDED',
  white: '#FFFFFF',
  appRed: '#DA332A',
  newRed: '#C50000',
  appBlue: '#0455a1',
  appGreen: '#709f10',
  textGreen: '#709f10',
  lightgrey: '#dddedb',
  inputBordergrey: '#d2d4cd',
  lightBackgroundGrey: '#F6F6F6',
  loaderRed: '#f2573e',
  transparent: 'transparent',
  semiTransparent: '#00000070',
  orange: '#d35841',
  blue: '#010048',
  equitybg: '#86BBB2',
  sectorbg: '#788DAA',
  debtbg: '#6A707C',
  placegrey: '#4D5764',
  graphReturn: '#59e5b6',
  graphInvest: '#258ec8',
  link: '#0645AD',
  buttonBlackbg: '#2f2828',
  positiveGreen: '#5fb956',
  blueWood: '#2a3d47',
  gableGreen: '#0F2B25',
  athensGray: '#EFEFEF',
  ebonyClay: '#21313C',
  laPalma: '#218717',
  greenWhite: '#EBF0E7',
  bizarre: '#F0E3DD',
  cloudBurst: '#243A54',
  funBlue: '#1F58AE',
  charcoal: '#374856',
  cynicalBlack: '#171717',
  capeHope: '#D7D7D7',
  goldenOak: '#A8662A',
  garfield: '#A65929',
  garfieldDark: '#7D3D16',
  lightGarfield: '#e4cdc0',
  doctor: '#F9F9F9',
  corvelGreen: '#175025',
  headerColor: '#6F6F6F',
  placeHolderColor: '#C7C7CC',
};

/** Views append two digits of opacity to the brand's colours, so those always have six. */
export function updateConfigColors(
  primary = kestraConstants.colors.primaryColor,
  secondary = kestraConstants.colors.secondryColor,
  statusBar = kestraConstants.colors.statusBarColor,
  primaryText = appState().brandColors.primaryTextColor,
  secondaryText = appState().brandColors.secondaryTextColor,
) {
  const brandColors = {
    appPrimaryColor: sixDigits(primary),
    appSecondryColor: sixDigits(secondary),
    statusBarColor: sixDigits(statusBar),
    primaryTextColor: sixDigits(primaryText),
    secondaryTextColor: sixDigits(secondaryText),
  };
  setAppState({ brandColors });
}
