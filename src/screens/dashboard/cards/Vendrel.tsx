import { memo } from 'react';
import { View } from 'react-native';

import invest from '@/assets/images/vendrel/invest.svg';
import withdrawal from '@/assets/images/vendrel/withdrawal.svg';
import { Card } from '@/components/Card';
import { CustomButton, CustomImageButton } from '@/components/buttons';
import { ShimmerView } from '@/components/shimmer';
import { Text } from '@/components/Text';

import type { LayoutProps } from '../layoutProps';

import type { Looks } from './looks';
import { balanceText, passbookPage, withdrawalPage } from './vendrel';
import { VendrelSlider } from './VendrelSlider';
import { useVendrelStyles } from './vendrelStyles';

interface Props extends Pick<LayoutProps, 'loading' | 'vendrelData' | 'navigation'> {
  look: Looks['vendrel'];
}

export const Vendrel = memo(function Vendrel({ loading, vendrelData, navigation, look }: Props) {
  const styles = useVendrelStyles();
  const openVendrel = () => navigation.navigate('VendrelWebView', withdrawalPage(vendrelData));
  const openPassbook = () => navigation.navigate('VendrelWebView', passbookPage(vendrelData));

  return (
    <Card title="Vendrel">
      <View style={styles.panel}>
        <View style={[styles.circle, styles.orange]} />
        <View style={[styles.circle, styles.green]} />
        <View style={[styles.circle, styles.yellow]} />
        <Text style={styles.label}>{look.balance}</Text>
        <Text style={styles.balance}>{balanceText(vendrelData)}</Text>
        <CustomButton
          text="View Passbook"
          buttonStyle={styles.passbook}
          textStyle={styles.passbookText}
          onPress={openPassbook}
        />
        <Text style={styles.name} numberOfLines={2}>
          {vendrelData.name}
        </Text>
        {loading && <ShimmerView />}
      </View>

      <View style={styles.sliderRow}>
        <CustomImageButton label="Withdraw" image={withdrawal} imageStyle={styles.picture} onPress={openVendrel} />
        <VendrelSlider onSlide={openVendrel} />
        <CustomImageButton label="Save more" image={invest} imageStyle={styles.picture} onPress={openVendrel} />
        {loading && <ShimmerView />}
      </View>

      <View style={styles.infoRow}>
        <View style={styles.info}>
          <Text style={styles.infoTitle}>Instant Withdrawal</Text>
          <Text style={styles.infoText}>{'Get Money within\nfew minutes'}</Text>
        </View>
        <View style={styles.info}>
          <Text style={[styles.infoTitle, styles.atRight]}>Save More</Text>
          <Text style={[styles.infoText, styles.atRight]}>{'Be Rich, Idle on\nyour Savings!'}</Text>
        </View>
        {loading && <ShimmerView />}
      </View>

      <CustomButton
        text="Benefits of Vendrel"
        buttonStyle={styles.benefits}
        textStyle={styles.benefitsText}
        onPress={() => navigation.navigate('VendrelBenefits')}
      />
    </Card>
  );
});
