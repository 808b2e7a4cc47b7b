import ArrowRight from 'lucide-react-native/icons/arrow-right';
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { CustomButton } from '@/components/buttons';
import { Card } from '@/components/Card';
import { CountView } from '@/components/CountView';
import { Text } from '@/components/Text';
import { setAppState } from '@/session/appState';
import { colors } from '@/theme/colors';
import { textOn } from '@/theme/contrast';
import { space } from '@/theme/layout';
import { getCountDownTime } from '@/utils/timing';

interface Props {
  /** When the mail's link ends, in milliseconds since 1970. */
  timeStamp?: number;
  onCountDownCompleted?: () => void;
}

/** Tells how long BSE's mail still waits for the investor's yes. */
export function CountDownView({ timeStamp = 0, onCountDownCompleted }: Props) {
  const [left, setLeft] = useState(() => getCountDownTime(timeStamp));
  const tick = useEffectEvent(() => {
    const now = getCountDownTime(timeStamp);
    const isOver = now.days + now.hours + now.minutes + now.seconds <= 0;
    if (isOver) onCountDownCompleted?.();
    else setLeft(now);
    return isOver;
  });
  useEffect(() => {
    const timer = setInterval(() => tick() && clearInterval(timer), 1000);
    return () => clearInterval(timer);
  }, []);

  return (
    <Card style={styles.card}>
      <Text look="title" tone="danger" isCentered>
        {'!\u00a0Alert - Please Complete BSE Registration\u00a0!'}
      </Text>
      <View style={styles.parts} role="timer">
        <CountView heading="Days" count={left.days} />
        <CountView heading="Hours" count={left.hours} />
        <CountView heading="Minutes" count={left.minutes} />
        <CountView heading="Seconds" count={left.seconds} />
      </View>
      <Text look="body" tone="danger" isCentered>
        Kindly process UCC authentication by clicking on the mail received on your mail ID.
      </Text>
      <CustomButton
        text="Show Instructions"
        rightImage={ArrowRight}
        imageStyle={{ tintColor: textOn(colors.appPrimaryColor) }}
        onPress={() => setAppState({ bseInstructionsModal: true })}
      />
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { gap: space.l },
  parts: { flexDirection: 'row', justifyContent: 'center', gap: space.m },
});
