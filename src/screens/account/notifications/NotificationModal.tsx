/*
 * Shows one notification at full size in a modal that slides in. The caller's record decides
 * whether it is open: with one, the content is drawn, and without one the frame closes and the
 * content is unmounted. The picture's loading state and height therefore start afresh for the next
 * notification opened after a close.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { ActivityLoader } from '@/components/loaders';
import { ModalFrame } from '@/components/ModalFrame';
import { Picture } from '@/components/Picture';
import { PopUpCross } from '@/components/PopUpHead';
import { Text } from '@/components/Text';
import { openURL } from '@/platform/openURL';
import { colors } from '@/theme/colors';
import { layout, pageMargin, space } from '@/theme/layout';
import { getLinkFromString } from '@/utils/links';

import { securePicture, type NotificationRecord } from './notifications';

/**
 * Read once when the module loads, so a later change of the window's size does not reach the
 * picture's height.
 */
const { width, height } = layout.window;

/** As high as the picture needs, once that is known. */
function LargePicture({ address }: { address: string }) {
  // Ends on an error as well as on a load, or the loader would turn forever over a broken picture.
  const [isLoading, setIsLoading] = useState(true);
  // Height divided by width, with 0.6 holding the place until the size is known. In a window of
  // 400 by 800 that gives 240. A picture of 1000 by 2000 then sets 2, which asks for 800 but is
  // capped at 0.7 * 800 = 560.
  const [ratio, setRatio] = useState(0.6);
  return (
    <View style={[styles.picture, { height: Math.min(0.7 * height, ratio * width) }]}>
      <Picture
        source={securePicture(address)}
        style={StyleSheet.absoluteFill}
        onLoad={(size) => {
          setIsLoading(false);
          // A missing size or a width of zero keeps the 0.6; dividing by zero would give no usable
          // height.
          if (size?.width) setRatio(size.height / size.width);
        }}
        onError={() => setIsLoading(false)}
      />
      {isLoading && <ActivityLoader />}
    </View>
  );
}

/**
 * Without a picture the texts start 60 lower, to stay clear of the cross that lies over the page.
 */
function Content({ notification: { title, message, create_time, imageurl } }: { notification: NotificationRecord }) {
  // The link is repeated under the message as a line that can be pressed; the message itself stays
  // plain text. Where none is found, that line is left out.
  const link = getLinkFromString(message);
  return (
    <ScrollView style={styles.page} contentContainerStyle={!imageurl && styles.belowClose}>
      {!!imageurl && <LargePicture address={imageurl} />}
      <View style={styles.texts}>
        <Text look="label">{create_time}</Text>
        <Text look="title" role="heading">
          {title}
        </Text>
        <Text look="body">{message}</Text>
        {!!link && (
          <Text look="body" role="link" style={styles.link} onPress={() => openURL(link)}>
            {link}
          </Text>
        )}
      </View>
    </ScrollView>
  );
}

interface Props {
  /** Shown as long as there is one. */
  notification?: NotificationRecord;
  /**
   * Has to empty `notification` in the caller, since the modal keeps no open state of its own.
   */
  close: () => void;
}

export function NotificationModal({ notification, close }: Props) {
  // The inset goes both to the page's padding and to the cross, so the two move down together
  // below a notch or status bar.
  const { top } = useSafeAreaInsets();
  return (
    <ModalFrame
      visible={notification !== undefined}
      onClose={close}
      animation="slide"
      place="fill"
      label={notification?.title}
    >
      <View style={[styles.page, { paddingTop: top }]}>
        {notification && <Content notification={notification} />}
        <PopUpCross top={top} onClose={close} />
      </View>
    </ModalFrame>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
  belowClose: { paddingTop: 60 },
  picture: { width: '100%' },
  texts: { gap: space.s, padding: pageMargin },
  link: { marginTop: space.m, color: colors.link, textDecorationLine: 'underline' },
});
