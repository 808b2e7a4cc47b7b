import Passbook from 'lucide-react-native/icons/book-open';
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import invest from '@/assets/images/vendrel/invest.svg';
import withdrawal from '@/assets/images/vendrel/withdrawal.svg';
import { Picture } from '@/components/Picture';
import { Text } from '@/components/Text';
import { Touchable } from '@/components/Touchable';
import { FittingText } from '@/platform/FittingText';
import { brandStyles } from '@/theme/brandStyles';
import { colors } from '@/theme/colors';
import { inkOn } from '@/theme/contrast';
import { corner, layout, shadow, space } from '@/theme/layout';
import { textLooks } from '@/theme/text';

import { Section } from '../Section';

import { Circles } from './Circles';
import { Balance, pagesOf, type VendrelProps } from './parts';
import { holderText } from './vendrel';

/** The balance at the left, three buttons below each other at the right. */
export const ButtonColumn = memo(function ButtonColumn(props: VendrelProps) {
  const { vendrelData, look } = props;
  const styles = useStyles();
  const { openVendrel, openPassbook } = pagesOf(props);
  const buttons = [
    { text: look.withdrawal, picture: withdrawal, onPress: openVendrel },
    { text: 'Passbook', picture: Passbook, onPress: openPassbook },
    { text: 'Save More', picture: invest, onPress: openVendrel },
  ];
  return (
    <Section title="Vendrel">
      <View style={styles.face}>
        <View style={styles.panel}>
          <Circles big={`${colors.orange}80`} small={`${colors.appSecondryColor}60`} yellow={colors.yellow} isTurned />
          <View style={styles.texts}>
            <Text look="label" style={styles.ink}>
              {look.balance}
            </Text>
            <Balance {...props} style={styles.ink} />
            <Text look="label" style={styles.ink} numberOfLines={2}>
              {holderText(vendrelData)}
            </Text>
          </View>
          <View style={styles.buttons}>
            {buttons.map(({ text, picture, onPress }) => (
              <Touchable key={text} style={styles.button} onPress={onPress}>
                <Picture source={picture} style={styles.picture} tintColor={styles.buttonText.color} />
                <FittingText style={styles.buttonText} numberOfLines={1}>
                  {text}
                </FittingText>
              </Touchable>
            ))}
          </View>
        </View>
      </View>
    </Section>
  );
});

const useStyles = brandStyles(() =>
  StyleSheet.create({
    face: { ...shadow.card, overflow: 'hidden', borderRadius: corner.card, backgroundColor: colors.white },
    panel: { flexDirection: 'row', backgroundColor: `${colors.appSecondryColor}30` },
    texts: { flex: 1, justifyContent: 'center', gap: space.xs, padding: space.l },
    ink: { color: colors.black },
    buttons: { width: 0.26 * layout.window.width, gap: space.s, padding: space.s },
    button: {
      minHeight: 64,
      alignItems: 'center',
      justifyContent: 'center',
      gap: space.xs,
      padding: space.xs,
      borderRadius: corner.control,
      backgroundColor: colors.white,
    },
    picture: { width: 24, height: 24 },
    buttonText: { ...textLooks.note, color: inkOn(colors.white, colors.appPrimaryColor), textAlign: 'center' },
  }),
);
