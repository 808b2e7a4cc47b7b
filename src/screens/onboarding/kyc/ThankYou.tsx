import { Animated, Easing, StyleSheet } from 'react-native';

import thankYou from '@/assets/images/papers/thank-you.svg';
import { CustomButton } from '@/components/buttons';
import { Card } from '@/components/Card';
import { ModalFrame } from '@/components/ModalFrame';
import { hasNativeDriver, useEndless } from '@/components/motion';
import { Picture } from '@/components/Picture';
import { Text } from '@/components/Text';
import { ground } from '@/theme/ground';
import { space } from '@/theme/layout';

const rotateAnimation = new Animated.Value(0);

const turnTo = (toValue: number) =>
  Animated.timing(rotateAnimation, {
    toValue,
    duration: 700,
    easing: Easing.linear,
    useNativeDriver: hasNativeDriver,
    isInteraction: false,
  });

const rock = () => Animated.loop(Animated.sequence([turnTo(1), turnTo(-1)]));

const rotate = rotateAnimation.interpolate({ inputRange: [-1, 1], outputRange: ['-10deg', '10deg'] });

interface ContentProps {
  isBusy: boolean;
  close: () => void;
  goHome?: () => void;
}

function Content({ isBusy, close, goHome }: ContentProps) {
  useEndless(rock);
  return (
    <Card style={styles.card}>
      <Animated.View style={{ transform: [{ rotate }] }}>
        <Picture source={thankYou} style={styles.picture} />
      </Animated.View>
      <Text look="title" role="heading" style={styles.title}>
        THANK YOU
      </Text>
      <Text look="body" tone="quiet" isCentered>
        Your video verification has been completed successfully
      </Text>
      <CustomButton text="Next" buttonStyle={styles.next} isLoading={isBusy} onPress={close} />
      {/* An iPhone has no back key. */}
      {goHome && <CustomButton look="link" text="Back to Home" onPress={goHome} />}
    </Card>
  );
}

interface Props extends ContentProps {
  showThankYou: boolean;
}

/** The papers are in. "Next" is the way on; whoever it has left here can go home. */
export const ThankYou = ({ showThankYou, ...content }: Props) => (
  <ModalFrame
    visible={showThankYou}
    onClose={content.goHome}
    animation="slide"
    place="fill"
    label="Thank you"
    style={styles.screen}
  >
    <Content {...content} />
  </ModalFrame>
);

const styles = StyleSheet.create({
  screen: { justifyContent: 'center', padding: 30, backgroundColor: ground.page },
  card: { alignItems: 'center', padding: 20 },
  picture: { width: 200, height: 200 },
  title: { marginTop: space.s },
  next: { alignSelf: 'stretch', marginTop: space.m },
});
