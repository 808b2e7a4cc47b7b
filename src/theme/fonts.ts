/** Family names as styles use them; the files behind them stand in `fontFiles.ts`. */
export const fonts = {
  ClanProBook: 'ClanPro-Book',
  ClanProMedium: 'ClanPro-Medium',
  ClanProNews: 'ClanPro-News',
  GilroyBold: 'Gilroy-Bold',
  GilroySemiBold: 'Gilroy-SemiBold',
  GilroyRegular: 'Gilroy-Regular',
  GilroyLight: 'Gilroy-Light',
  GilroyMedium: 'Gilroy-Medium',
  PoppinsLight: 'Poppins-Light',
  PoppinsMedium: 'Poppins-Medium',
  PoppinsRegular: 'Poppins-Regular',
  PoppinsSemiBold: 'Poppins-SemiBold',
};
