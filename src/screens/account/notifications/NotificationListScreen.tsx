/*
 * Lists the notifications and opens the pressed one in a modal. The records come from the
 * `notificationList` question, whose `notice` also tells the platform that they have been read
 * once a readable reply is in. A press puts the whole record into the screen's state; the modal
 * shows it until closing empties that state again.
 */
import Bell from 'lucide-react-native/icons/bell';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { AnswerList } from '@/components/Answers';
import { Page } from '@/components/Page';
import { Picture } from '@/components/Picture';
import { Text } from '@/components/Text';
import { Touchable } from '@/components/Touchable';
import { clearBadge } from '@/platform/push';
import { useAnswer } from '@/session/answers';
import { colors } from '@/theme/colors';
import { corner, shadow, space } from '@/theme/layout';

import { NotificationModal } from './NotificationModal';
import { notificationList, securePicture, type NotificationRecord } from './notifications';

/**
 * Merges the route's parameters into the shared `RouteParams` type. They may be missing
 * altogether, as when the list is opened without a new arrival.
 */
declare module '@/session/routes' {
  interface RouteParams {
    /** For a notification that has just arrived, the list opens anew, also over itself. */
    NotificationList: { arrivedAt: number } | undefined;
  }
}

/**
 * `onPress` gets the whole record back, so the modal needs no second request for its text.
 */
interface ItemProps {
  item: NotificationRecord;
  onPress: (item: NotificationRecord) => void;
}

/**
 * A row shows the title, or the message where the title is empty, cut after three lines; the modal
 * has the full text.
 */
const Item = ({ item, onPress }: ItemProps) => {
  // An address counts only if it contains "http", which covers https too. Any other text, the
  // empty one included, gets the bell.
  const hasPicture = item.imageurl.includes('http');
  return (
    <Touchable style={styles.item} onPress={() => onPress(item)}>
      <View style={styles.circle}>
        {hasPicture ? (
          <Picture source={securePicture(item.imageurl)} resizeMode="cover" style={styles.picture} />
        ) : (
          <Picture source={Bell} tintColor={colors.greyText} style={styles.bell} />
        )}
      </View>
      <View style={styles.texts}>
        <Text look="name" numberOfLines={3}>
          {item.title || item.message}
        </Text>
        <Text look="label">{item.create_time}</Text>
      </View>
    </Touchable>
  );
};

/** What the platform has sent to the investor. Who opens the list has read it all. */
export function NotificationListScreen() {
  const notifications = useAnswer(notificationList());
  // Doubles as the modal's open state: a record opens it, undefined closes it.
  const [shown, setShown] = useState<NotificationRecord>();
  // The empty dependency list runs this once after the screen first appears, not again each time a
  // notification is opened or closed.
  useEffect(clearBadge, []);
  return (
    <Page title="Notifications">
      <AnswerList
        asked={notifications}
        items={notifications.answer}
        renderItem={({ item }) => <Item item={item} onPress={setShown} />}
        none="No notifications available."
        what="Your notifications"
      />
      <NotificationModal notification={shown} close={() => setShown(undefined)} />
    </Page>
  );
}

/**
 * The circle's radius of 30 is half its side of 60, and its hidden overflow cuts the square
 * picture round.
 */
const styles = StyleSheet.create({
  item: {
    ...shadow.card,
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.l,
    padding: space.m,
    borderRadius: corner.card,
    backgroundColor: colors.white,
  },
  circle: {
    width: 60,
    height: 60,
    overflow: 'hidden',
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 30,
    backgroundColor: colors.greyButtonBackground,
  },
  picture: { width: 60, height: 60 },
  bell: { width: 24, height: 24 },
  texts: { flex: 1, gap: space.xs },
});
