import { StyleSheet, View } from 'react-native';

import flag from '@/assets/images/usEquity/flag.svg';
import { BgCircleAnimation } from '@/components/BgCircleAnimation';
import { CustomButton } from '@/components/buttons';
import { Picture } from '@/components/Picture';
import { Text } from '@/components/Text';
import { space } from '@/theme/layout';

const words = {
  optIn: {
    text: 'Purchase and Sell Ownership Stakes in the Top USA-based Public Companies from India.',
    button: 'Get Started',
  },
  identity: { text: 'Your KYC is not completed for US Equity Investments.', button: 'Go to Dashboard' },
};

/** Invites an investor to the broker, or back to it where the identity check is still open. */
export const USEquityLanding = ({ step, getStarted }: { step: keyof typeof words; getStarted: () => void }) => (
  <View style={styles.page}>
    <View style={styles.circles}>
      <BgCircleAnimation />
    </View>
    <Text look="body">{"Let's Start Invest from India"}</Text>
    <Picture source={flag} style={styles.flag} />
    <Text look="lead" role="heading">
      US Equities
    </Text>
    <Text look="body" tone="quiet" isCentered>
      {words[step].text}
    </Text>
    <CustomButton text={words[step].button} onPress={getStarted} />
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: space.l, padding: space.xl },
  circles: { ...StyleSheet.absoluteFill, opacity: 0.4 },
  flag: { width: 120, height: 64 },
});
