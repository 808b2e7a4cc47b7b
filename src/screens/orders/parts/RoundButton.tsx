import { StyleSheet } from 'react-native';

import { Picture, type PictureSource } from '@/components/Picture';
import { Touchable } from '@/components/Touchable';
import { brandStyles } from '@/theme/brandStyles';
import { colors } from '@/theme/colors';
import { textOn } from '@/theme/contrast';
import { pageMargin, shadow } from '@/theme/layout';

interface Props {
  label: string;
  image: PictureSource;
  onPress: () => void;
}

/** Floats over a list, in the lower right corner. */
export function RoundButton({ label, image, onPress }: Props) {
  const styles = useStyles();
  return (
    <Touchable aria-label={label} style={styles.button} onPress={onPress}>
      <Picture source={image} style={styles.picture} />
    </Touchable>
  );
}

const useStyles = brandStyles(() =>
  StyleSheet.create({
    button: {
      ...shadow.sheet,
      position: 'absolute',
      right: pageMargin,
      bottom: pageMargin,
      width: 48,
      height: 48,
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: 24,
      backgroundColor: colors.appPrimaryColor,
    },
    picture: { width: 22, height: 22, tintColor: textOn(colors.appPrimaryColor) },
  }),
);
