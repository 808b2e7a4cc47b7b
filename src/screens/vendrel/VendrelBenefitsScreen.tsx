import { ScrollView, View } from 'react-native';

import earn from '@/assets/images/vendrel/earn.svg';
import save from '@/assets/images/vendrel/save.svg';
import spend from '@/assets/images/vendrel/spend.svg';
import { Page } from '@/components/Page';
import { Picture } from '@/components/Picture';
import { Text } from '@/components/Text';
import { colors } from '@/theme/colors';

import { useVendrelStyles } from './vendrelStyles';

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

export function VendrelBenefitsScreen() {
  const styles = useVendrelStyles();
  return (
    <Page title="Benefits of Vendrel">
      <ScrollView style={styles.page}>
        {benefits.map(({ picture, title, text }) => (
          <View key={title} style={styles.benefit}>
            <Picture source={picture} tintColor={colors.appPrimaryColor} style={styles.benefitPicture} />
            <View style={styles.lines}>
              <Text look="title" role="heading">
                {title}
              </Text>
              <Text look="body" tone="quiet">
                {text}
              </Text>
            </View>
          </View>
        ))}
      </ScrollView>
    </Page>
  );
}
