import { StyleSheet, View } from 'react-native';

import { Text } from '@/components/Text';
import { colors } from '@/theme/colors';
import { textOn } from '@/theme/contrast';
import { fontSize } from '@/theme/fontSize';
import { fonts } from '@/theme/fonts';
import { amountText } from '@/theme/text';

import { Sample, Shelf } from './Shelf';

const sizes = ['TenPoint', 'TwelvePoint', 'FourteenPoint', 'SixteenPoint', 'TwentyPoint'] as const;

export function Look() {
  return (
    <Shelf>
      <Sample name="The brand's colours">
        {(['appPrimaryColor', 'appSecondryColor'] as const).map((name) => (
          <View key={name} style={styles.row}>
            {['', '95', '70', '50', '30', '16'].map((opacity) => (
              <View key={opacity} style={[styles.patch, { backgroundColor: colors[name] + opacity }]}>
                {!opacity && <Text style={{ color: textOn(colors[name]) }}>Text</Text>}
              </View>
            ))}
          </View>
        ))}
      </Sample>
      <Sample name="Sizes">
        {sizes.map((size) => (
          <Text key={size} style={[amountText, { fontFamily: fonts.semiBold, fontSize: fontSize[size] }]}>
            {size} ₹1,11,111.11 ▲
          </Text>
        ))}
      </Sample>
      <Sample name="Families">
        {Object.values(fonts).map((fontFamily) => (
          <Text key={fontFamily} style={{ fontFamily, fontSize: fontSize.FourteenPoint }}>
            {fontFamily} ₹98,76,543
          </Text>
        ))}
      </Sample>
    </Shelf>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  patch: { flex: 1, height: 48, alignItems: 'center', justifyContent: 'center' },
});
