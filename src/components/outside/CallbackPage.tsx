import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { WebPage } from '@/platform/WebPage';
import { colors } from '@/theme/colors';
import { space } from '@/theme/layout';

import { CustomButton } from '../buttons';
import { Card } from '../Card';
import { WebViewLoader } from '../loaders';
import { ModalFrame } from '../ModalFrame';
import { Page } from '../Page';
import { Text } from '../Text';

import type { Ask } from './useOverlay';

export interface Visit {
  title: string;
  url: string;
  /** Where the outside party sends the investor at the end: this very address, or one that contains it. */
  callback: { equals: string } | { includes: string };
  /** How long the callback's own page stays. */
  closeAfterSeconds?: number;
}

const isCallback = (address: string, callback: Visit['callback']) =>
  'equals' in callback ? address === callback.equals : callback.includes !== '' && address.includes(callback.includes);

/** A phone's own alert would outlast the page, since no app can close one. */
const Redirecting = ({ seconds, onClose }: { seconds: number; onClose: () => void }) => (
  <View style={styles.backdrop}>
    <Card style={styles.notice} role="alert">
      <Text look="title" role="heading">
        Message
      </Text>
      <Text look="body">We are redirecting in {seconds} seconds</Text>
      <CustomButton look="link" text="Ok" buttonStyle={styles.ok} onPress={onClose} />
    </Card>
  </View>
);

/** Another party's page, which ends by itself once the investor has finished there. */
function CallbackPage({
  title,
  url,
  callback,
  closeAfterSeconds = 0,
  onEnd,
}: Visit & { onEnd: (isDone: boolean) => void }) {
  const [isLoading, setIsLoading] = useState(true);
  const [isTold, setIsTold] = useState(false);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);

  /** Phones name an address before it loads, or only once it does: whichever comes first counts. */
  const notice = (address: string) => {
    if (timer.current || !isCallback(address, callback)) return;
    timer.current = setTimeout(() => onEnd(true), closeAfterSeconds * 1000);
    setIsTold(closeAfterSeconds > 0);
  };
  // Who turns back after the callback has finished all the same.
  const leave = () => onEnd(timer.current !== undefined);

  return (
    <ModalFrame visible staysAbove place="fill" animation="slide" onClose={leave} label={title}>
      <Page title={title} leftAction={leave}>
        {isLoading && <WebViewLoader />}
        <WebPage
          title={title}
          source={{ uri: url }}
          isOutside
          shouldOpen={(address) => {
            notice(address);
            return true;
          }}
          onLoadStart={(address) => {
            notice(address);
            setIsLoading(true);
          }}
          onLoadEnd={() => setIsLoading(false)}
        />
        {isTold && <Redirecting seconds={closeAfterSeconds} onClose={() => setIsTold(false)} />}
      </Page>
    </ModalFrame>
  );
}

/** True once the investor has done there what was to do. */
export const visit = async (place: Visit, ask: Ask) =>
  (await ask<boolean>((answer) => <CallbackPage {...place} onEnd={answer} />)) === true;

const styles = StyleSheet.create({
  backdrop: {
    ...StyleSheet.absoluteFill,
    justifyContent: 'center',
    padding: space.xl,
    backgroundColor: colors.semiTransparent,
  },
  notice: { alignSelf: 'center', width: '100%', maxWidth: 320, paddingBottom: space.s },
  ok: { alignSelf: 'flex-end' },
});
