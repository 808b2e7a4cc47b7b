import { StyleSheet } from 'react-native';

import { isIOS } from '@/config/build';
import { brandStyles } from '@/theme/brandStyles';
import { colors } from '@/theme/colors';
import { inkOn } from '@/theme/contrast';
import { fonts } from '@/theme/fonts';
import { fontSize } from '@/theme/fontSize';
import { ground } from '@/theme/ground';
import { formRoom, layout, space } from '@/theme/layout';

/** The row in which the text of a field or of a drop-down stands above its line. */
export const fieldHeight = 44;

/** The same in a card of choices, where the name above it belongs to what is tapped. */
export const plainHeight = 30;

const isWideAndroid = !isIOS && layout.window.width >= 600;

/** Android would draw the cursor in the selection's pale grey. */
export const inputColors = { selectionColor: isIOS ? colors.black : colors.lightgrey, cursorColor: colors.black };

export const useTextInputStyles = brandStyles(() =>
  StyleSheet.create({
    block: { ...formRoom, alignSelf: 'stretch' },
    field: { borderBottomWidth: 1, borderBottomColor: ground.fieldLine },
    plainBlock: { marginVertical: 0 },
    plain: { borderBottomWidth: 0 },
    plainInput: { height: plainHeight },
    focusedField: { borderBottomColor: inkOn(ground.color, colors.appPrimaryColor) },
    focusedHeader: { color: inkOn(ground.color, colors.appPrimaryColor) },
    row: { flexDirection: 'row', alignItems: 'center' },
    dropDown: { justifyContent: 'center', marginRight: 5 },
    dropDownField: { borderBottomWidth: 0 },
    dropDownText: { marginVertical: 0, fontSize: fontSize.FifteenPoint },
    leftImage: { width: 18, height: 18, marginRight: 15 },
    input: {
      flex: 1,
      minWidth: 0,
      height: fieldHeight,
      paddingHorizontal: 0,
      fontFamily: fonts.medium,
      fontSize: isWideAndroid ? 15 : fontSize.FourteenPoint,
      color: colors.black,
    },
    unseen: { color: colors.transparent },
    reading: { position: 'absolute', left: 0, right: 0, lineHeight: fieldHeight, pointerEvents: 'none' },
    // Its picture ends where the field's line does.
    button: { width: 40, height: 40, alignItems: 'flex-end', justifyContent: 'center' },
    eye: { width: 18, height: 18 },
    rightImage: { width: 16, height: 16 },
    bottomText: {
      marginTop: space.xs,
      fontFamily: fonts.regular,
      fontSize: fontSize.TenPoint,
      color: colors.greyText,
    },
  }),
);
