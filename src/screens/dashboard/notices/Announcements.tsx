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

/** Darks that go with each other and with every brand. */
const darks = ['#1e3a5f', '#14504a', '#4b2c5e', '#6b2d3c', '#5c4320', '#2f4858'];

/** The entry's random colour chooses among them. */
const groundOf = (position: number) => ({
  backgroundColor: darks[Number.parseInt(getDarkRandomColor(position).slice(1), 16) % darks.length],
});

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
            <View style={[styles.text, groundOf(position)]}>
              <FittingText style={[textLooks.title, styles.title]} numberOfLines={7}>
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
