import { ScrollView, StyleSheet, View } from 'react-native';

import earn from '@/assets/images/vendrel/earn.svg';
import save from '@/assets/images/vendrel/save.svg';
import spend from '@/assets/images/vendrel/spend.svg';
import { Card } from '@/components/Card';
import { Page } from '@/components/Page';
import { Picture } from '@/components/Picture';
import { Text } from '@/components/Text';
import { colors } from '@/theme/colors';
import { pageMargin, space } from '@/theme/layout';

const benefits = [
  {
    picture: earn,
    title: 'EARN',
    text: 'You got salary/Income in bank account, instead of keeping money idle, Employ each rupee work harder for you.',
  },
  {
    picture: save,
    title: 'SAVE',
    text: 'Choose folio to save money in few clicks in low Risk liquid fund.',
  },
  {
    picture: spend,
    title: 'SPEND',
    text: 'Get Instant withdrawal in your bank account within few minutes whenever you want to spend.',
  },
];

export const VendrelBenefitsScreen = () => (
  <Page title="Benefits of Vendrel">
    <ScrollView contentContainerStyle={styles.page}>
      {benefits.map(({ picture, title, text }) => (
        <Card key={title} style={styles.benefit}>
          <Picture source={picture} tintColor={colors.appPrimaryColor} style={styles.picture} />
          <View style={styles.lines}>
            <Text look="title" role="heading">
              {title}
            </Text>
            <Text look="body" tone="quiet">
              {text}
            </Text>
          </View>
        </Card>
      ))}
    </ScrollView>
  </Page>
);

const styles = StyleSheet.create({
  page: { padding: pageMargin, gap: space.m },
  benefit: { flexDirection: 'row', alignItems: 'center', gap: space.l },
  picture: { width: 64, height: 64 },
  lines: { flex: 1, gap: space.xs },
});
