import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { CustomButton } from '@/components/buttons';
import { Card } from '@/components/Card';
import { CountView } from '@/components/CountView';
import { FormScroll } from '@/components/FormScroll';
import { refreshView } from '@/components/refreshView';
import { Text } from '@/components/Text';
import type { usePull } from '@/session/answers';
import { pageMargin, space } from '@/theme/layout';
import { getCountDownTime } from '@/utils/timing';

import { PullArrow } from '../PullArrow';

/** Minutes and seconds until a moment; nothing once it has come. */
function useTimeLeft(moment: number) {
  const [now, setNow] = useState(Date.now);
  const isRunning = now < moment;
  useEffect(() => {
    if (!isRunning) return undefined;
    const timer = setInterval(() => setNow(Date.now()), 1000);
    return () => clearInterval(timer);
  }, [isRunning]);
  return isRunning ? getCountDownTime(moment) : undefined;
}

interface Props {
  email: string;
  /** Until then no other mail goes out. */
  restsUntil: number;
  pulled: ReturnType<typeof usePull>;
  onResend: () => void;
}

/** Waits for the yes that the investor gives by mail. */
export function VerificationPage({ email, restsUntil, pulled, onResend }: Props) {
  const left = useTimeLeft(restsUntil);
  return (
    <FormScroll
      contentContainerStyle={styles.page}
      refreshControl={refreshView({ refreshing: pulled.isPulled, onRefresh: pulled.pull })}
    >
      {!left && (
        <View style={styles.hint}>
          <PullArrow />
          <Text look="body" tone="quiet" isCentered>
            {'If you have confirmed on Authorization | Compliance Acceptance email.\n\nPull to Refresh Status'}
          </Text>
        </View>
      )}
      <Card>
        <Text look="title" role="heading" isCentered>
          Authorize and RBI Compliance Verification
        </Text>
        <Text look="body" tone="quiet">
          We have sent Grant of Authorization | Compliance Acceptance email on mail: <Text look="name">{email}</Text>
        </Text>
        <Text look="body" tone="quiet">
          {'If you didn\'t got email, please click on "Resend Email".'}
        </Text>
        {left && (
          <View style={styles.left} role="timer">
            <CountView heading="Minutes" count={left.minutes} />
            <CountView heading="Seconds" count={left.seconds} />
          </View>
        )}
        <CustomButton text="Resend Email" disabled={Boolean(left)} onPress={onResend} />
      </Card>
    </FormScroll>
  );
}

const styles = StyleSheet.create({
  page: { flexGrow: 1, gap: space.l, padding: pageMargin },
  hint: { gap: space.s },
  left: { flexDirection: 'row', justifyContent: 'center', gap: space.m },
});
