/** The weights of the app's one typeface, as styles name them; the files behind them stand in `fontFiles.ts`. */
export const fonts = {
  light: 'Figtree-Light',
  regular: 'Figtree-Regular',
  medium: 'Figtree-Medium',
  semiBold: 'Figtree-SemiBold',
  bold: 'Figtree-Bold',
};
