import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import { Text } from '@/components/Text';
import { Touchable } from '@/components/Touchable';
import { brandStyles } from '@/theme/brandStyles';
import { colors } from '@/theme/colors';
import { inkOn } from '@/theme/contrast';
import { corner, shadow, space } from '@/theme/layout';
import { textLooks } from '@/theme/text';

import { Section } from '../Section';

import { Circles } from './Circles';
import { Balance, pagesOf, type VendrelProps } from './parts';
import { holderText } from './vendrel';

const panels = {
  deepBlue: () => ({ panel: colors.blue, ink: colors.white, middle: colors.ebonyClay }),
  darkGreen: () => ({ panel: colors.gableGreen, ink: colors.white, middle: colors.blueWood }),
  brand: () => ({ panel: `${colors.appPrimaryColor}30`, ink: colors.black, middle: colors.ebonyClay }),
};

/** A panel that ends in three buttons side by side. */
export const ButtonRow = memo(function ButtonRow(props: VendrelProps) {
  const { vendrelData, look } = props;
  const styles = useStyles();
  const { openVendrel, openPassbook } = pagesOf(props);
  const { panel, ink, middle } = panels[look.panel ?? 'brand']();
  const buttons = [
    { text: look.withdrawal, color: inkOn(colors.white, colors.orange), onPress: openVendrel },
    { text: 'Passbook', color: middle, onPress: openPassbook },
    { text: 'Save More', color: inkOn(colors.white, colors.positiveGreen), onPress: openVendrel },
  ];
  const content = (
    <View style={styles.face}>
      <View style={[styles.panel, { backgroundColor: panel }]}>
        <Circles big={colors.orange} small={colors.positiveGreen} yellow={colors.yellow} />
        <Text look="label" style={{ color: ink }}>
          {look.balance}
        </Text>
        <Balance {...props} style={{ color: ink }} />
        <Text look="label" style={[styles.name, { color: ink }]} numberOfLines={2}>
          {holderText(vendrelData)}
        </Text>
      </View>
      <View style={styles.buttons}>
        {buttons.map(({ text, color, onPress }) => (
          <Touchable key={text} style={[styles.button, { backgroundColor: color }]} onPress={onPress}>
            <Text look="name" style={styles.buttonText} numberOfLines={2}>
              {text}
            </Text>
          </Touchable>
        ))}
      </View>
    </View>
  );
  return look.hasTitle === false ? content : <Section title="Vendrel">{content}</Section>;
});

const useStyles = brandStyles(() =>
  StyleSheet.create({
    face: { ...shadow.card, overflow: 'hidden', borderRadius: corner.sheet, backgroundColor: colors.white },
    panel: { gap: space.xs, padding: space.l, paddingBottom: space.xl, overflow: 'hidden' },
    name: { paddingRight: 60 },
    buttons: { flexDirection: 'row' },
    button: { flex: 1, minHeight: 48, alignItems: 'center', justifyContent: 'center', paddingHorizontal: space.xs },
    buttonText: { color: colors.white, fontSize: textLooks.body.fontSize, textAlign: 'center' },
  }),
);
