import light from '@expo-google-fonts/figtree/300Light/Figtree_300Light.ttf';
import regular from '@expo-google-fonts/figtree/400Regular/Figtree_400Regular.ttf';
import medium from '@expo-google-fonts/figtree/500Medium/Figtree_500Medium.ttf';
import semiBold from '@expo-google-fonts/figtree/600SemiBold/Figtree_600SemiBold.ttf';
import bold from '@expo-google-fonts/figtree/700Bold/Figtree_700Bold.ttf';

import { fonts } from './fonts';

/** A small family (40 KB a weight) that has the rupee sign and digits of equal width, and reads well at ten points. */
export const fontFiles = {
  [fonts.light]: light,
  [fonts.regular]: regular,
  [fonts.medium]: medium,
  [fonts.semiBold]: semiBold,
  [fonts.bold]: bold,
};
