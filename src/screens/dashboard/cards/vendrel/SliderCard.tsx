import { memo } from 'react';
import { View } from 'react-native';

import invest from '@/assets/images/vendrel/invest.svg';
import withdrawal from '@/assets/images/vendrel/withdrawal.svg';
import { CustomButton, CustomImageButton } from '@/components/buttons';
import { Card } from '@/components/Card';
import { Text } from '@/components/Text';
import { colors } from '@/theme/colors';

import { Circles } from './Circles';
import { Balance, pagesOf, type VendrelProps } from './parts';
import { holderText } from './vendrel';
import { VendrelSlider } from './VendrelSlider';
import { useVendrelStyles } from './vendrelStyles';

/** A thumb slides to either side, to draw money or to save more. */
export const SliderCard = memo(function SliderCard(props: VendrelProps) {
  const { vendrelData, navigation, look } = props;
  const styles = useVendrelStyles();
  const { openVendrel, openPassbook } = pagesOf(props);

  return (
    <Card title="Vendrel">
      <View style={styles.panel}>
        <Circles big={colors.orange} small={colors.positiveGreen} yellow={colors.yellow} />
        <Text look="label" style={styles.white}>
          {look.balance}
        </Text>
        <Balance {...props} loading={props.loading && !vendrelData.totalAmt} style={styles.white} />
        <CustomButton
          look="link"
          text="View Passbook"
          buttonStyle={styles.passbook}
          textStyle={styles.passbookText}
          onPress={openPassbook}
        />
        <Text look="label" style={[styles.white, styles.name]} numberOfLines={2}>
          {holderText(vendrelData)}
        </Text>
      </View>

      <View style={styles.sliderRow}>
        <CustomImageButton label="Withdraw" image={withdrawal} imageStyle={styles.picture} onPress={openVendrel} />
        <VendrelSlider onSlide={openVendrel} />
        <CustomImageButton label="Save more" image={invest} imageStyle={styles.picture} onPress={openVendrel} />
      </View>

      <View style={styles.infoRow}>
        <View style={styles.info}>
          <Text look="name">Instant Withdrawal</Text>
          <Text look="label">{'Get Money within\nfew minutes'}</Text>
        </View>
        <View style={styles.info}>
          <Text look="name" style={styles.atRight}>
            Save More
          </Text>
          <Text look="label" style={styles.atRight}>
            {'Be Rich, Idle on\nyour Savings!'}
          </Text>
        </View>
      </View>

      <CustomButton
        look="quiet"
        text="Benefits of Vendrel"
        buttonStyle={styles.benefits}
        onPress={() => navigation.navigate('VendrelBenefits')}
      />
    </Card>
  );
});
