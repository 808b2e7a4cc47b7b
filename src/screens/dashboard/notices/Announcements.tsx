import { View } from 'react-native';

import { showToast } from '@/components/messages';
import { FittingText } from '@/platform/FittingText';
import { openURL } from '@/platform/openURL';
import { useAnswer } from '@/session/answers';
import { getDarkRandomColor } from '@/theme/chartColors';
import { textLooks } from '@/theme/text';

import { Carousel } from './Carousel';
import { NoticeCard } from './NoticeCard';
import { noticeStyles as styles } from './noticeStyles';
import { announcementLink, announcements } from './notices';

const open = (url: string) => openURL(announcementLink(url), () => showToast('Invalid URL.'));

/** The platform's notices. The home screen asks for them. */
export function Announcements() {
  const { answer: list = [] } = useAnswer(announcements(), { kept: 'session', asks: false });
  return (
    <Carousel label="Announcements">
      {list.map(({ title, imagePath, url }, position) => (
        <NoticeCard
          key={position}
          label={title || `Announcement ${position + 1}`}
          picture={imagePath}
          linkIcon={url ? 'onSquare' : undefined}
          onPress={url ? () => open(url) : undefined}
        >
          {!imagePath && (
            <View style={[styles.text, { backgroundColor: getDarkRandomColor(position) }]}>
              <FittingText style={[textLooks.name, styles.title]} numberOfLines={7}>
                {title}
              </FittingText>
            </View>
          )}
          {!!imagePath && !!title && (
            <View style={styles.band}>
              <FittingText style={[textLooks.note, styles.caption]} numberOfLines={4}>
                {title}
              </FittingText>
            </View>
          )}
        </NoticeCard>
      ))}
    </Carousel>
  );
}
