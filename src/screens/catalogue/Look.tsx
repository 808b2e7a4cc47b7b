import { StyleSheet, View } from 'react-native';

import { Text } from '@/components/Text';
import { colors } from '@/theme/colors';
import { textOn } from '@/theme/contrast';
import { textLooks, textTones, type TextLook, type TextTone } from '@/theme/text';

import { Sample, Shelf } from './Shelf';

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
      <Sample name="What texts are">
        {(Object.keys(textLooks) as TextLook[]).map((look) => (
          <Text key={look} look={look}>
            {look}: ₹1,11,111.11 ▲
          </Text>
        ))}
      </Sample>
      <Sample name="What texts tell">
        {(Object.keys(textTones) as TextTone[]).map((tone) => (
          <Text key={tone} look="name" tone={tone}>
            {tone}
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
