import Passbook from 'lucide-react-native/icons/book-open';
import Benefits from 'lucide-react-native/icons/gift';
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import chip from '@/assets/images/vendrel/chip.svg';
import invest from '@/assets/images/vendrel/invest.svg';
import wallet from '@/assets/images/vendrel/wallet.svg';
import withdrawal from '@/assets/images/vendrel/withdrawal.svg';
import { CustomImageButton } from '@/components/buttons';
import { Picture } from '@/components/Picture';
import { Text } from '@/components/Text';
import { Touchable } from '@/components/Touchable';
import { colors } from '@/theme/colors';
import { corner, layout, shadow, space } from '@/theme/layout';

import { Balance, pagesOf, type VendrelProps } from './parts';
import { holderText } from './vendrel';

/** The Ombra firm's: a card like one from a bank, and three round buttons below it. */
export const Wallet = memo(function Wallet(props: VendrelProps) {
  const { vendrelData, navigation, look } = props;
  const { openVendrel, openPassbook } = pagesOf(props);
  const buttons = [
    { text: look.withdrawal, picture: withdrawal, isDark: false, onPress: openVendrel },
    { text: 'SAVE MORE', picture: invest, isDark: true, onPress: openVendrel },
    { text: 'BENEFITS', picture: Benefits, isDark: false, onPress: () => navigation.navigate('VendrelBenefits') },
  ];
  return (
    <View style={styles.whole}>
      <View style={styles.card}>
        <Picture source={wallet} style={styles.wallet} tintColor={colors.lightGarfield} />
        <View style={styles.row}>
          <Picture source={chip} style={styles.chip} tintColor={colors.lightGarfield} />
          <View style={styles.texts}>
            <Text look="title" role="heading" style={styles.white}>
              Vendrel
            </Text>
            <Text look="label" style={styles.white}>
              Your gateway to instant funds
            </Text>
          </View>
        </View>
        <Text look="name" style={styles.white} numberOfLines={2}>
          {holderText(vendrelData)}
        </Text>
        <View style={styles.row}>
          <View style={styles.texts}>
            <Balance {...props} style={styles.white} />
          </View>
          <CustomImageButton
            label="Passbook"
            image={Passbook}
            imageStyle={styles.icon}
            containerStyle={styles.passbook}
            onPress={openPassbook}
          />
        </View>
      </View>
      <View style={styles.buttons}>
        {buttons.map(({ text, picture, isDark, onPress }) => (
          <Touchable key={text} style={styles.button} onPress={onPress}>
            <View style={[styles.circle, isDark && styles.darkCircle]}>
              <Picture source={picture} style={styles.icon} tintColor={isDark ? colors.white : colors.garfieldDark} />
            </View>
            <Text look="note" tone="plain">
              {text}
            </Text>
          </Touchable>
        ))}
      </View>
    </View>
  );
});

/** Not so wide on a narrow phone that it lies under the words. */
const walletSize = 0.17 * layout.window.width;

const round = { alignItems: 'center', justifyContent: 'center', backgroundColor: colors.lightGarfield } as const;

const styles = StyleSheet.create({
  whole: { gap: space.l },
  card: {
    ...shadow.card,
    gap: space.l,
    padding: space.l,
    overflow: 'hidden',
    borderRadius: corner.sheet,
    borderBottomWidth: 8,
    borderBottomColor: colors.garfieldDark,
    backgroundColor: colors.garfield,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: space.m },
  texts: { flex: 1 },
  white: { color: colors.white },
  chip: { width: 36, height: 28 },
  wallet: { position: 'absolute', top: space.m, right: space.m, width: walletSize, height: walletSize, opacity: 0.35 },
  passbook: { ...round, width: 44, height: 44, borderRadius: 22 },
  icon: { width: 24, height: 24, tintColor: colors.garfieldDark },
  buttons: { flexDirection: 'row', justifyContent: 'space-evenly' },
  button: { alignItems: 'center', gap: space.s, padding: space.s, borderRadius: corner.control },
  circle: { ...round, width: 56, height: 56, borderRadius: 28 },
  darkCircle: { backgroundColor: colors.garfield },
});
