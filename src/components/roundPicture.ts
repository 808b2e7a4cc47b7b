import { StyleSheet } from 'react-native';

import { brandStyles } from '@/theme/brandStyles';
import { colors } from '@/theme/colors';
import { inkOn } from '@/theme/contrast';

const width = 44;

/** The picture of a way on, in the brand's colour on a pale disc of it. */
export const useRoundPicture = brandStyles(() =>
  StyleSheet.create({
    disc: {
      width,
      height: width,
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: width / 2,
      backgroundColor: `${colors.appPrimaryColor}1c`,
    },
    picture: { width: width / 2, height: width / 2, tintColor: inkOn(colors.white, colors.appPrimaryColor) },
  }),
);
