import { useState } from 'react';

import fullScreen from '@/assets/images/dashboard/banner/full-screen.svg';
import { Picture } from '@/components/Picture';
import { Touchable } from '@/components/Touchable';
import { openURL } from '@/platform/openURL';
import { useAnswer } from '@/session/answers';
import { colors } from '@/theme/colors';

import { Carousel } from './Carousel';
import { FullImageModal } from './FullImageModal';
import { NoticeCard } from './NoticeCard';
import { noticeStyles as styles } from './noticeStyles';
import { banners } from './notices';

/** The distributor's own pictures. The home screen asks for them. */
export function Banners() {
  const { answer: list = [] } = useAnswer(banners(), { kept: 'session', asks: false });
  const [fullScreenUri, setFullScreenUri] = useState('');
  const [showFullBannerImage, setShowFullBannerImage] = useState(false);
  const showFullScreen = (uri: string) => {
    setFullScreenUri(uri);
    setShowFullBannerImage(true);
  };
  return (
    <>
      <Carousel label="Banners">
        {list.map(({ bannerUrl, url }, position) => (
          <NoticeCard
            key={position}
            label={`Banner ${position + 1}`}
            picture={bannerUrl}
            linkIcon={url ? 'plain' : undefined}
            onPress={url ? () => openURL(url) : undefined}
            action={
              <Touchable
                aria-label={`Banner ${position + 1}, full screen`}
                style={styles.fullScreen}
                onPress={() => showFullScreen(bannerUrl)}
              >
                <Picture source={fullScreen} style={styles.icon} tintColor={colors.white} />
              </Touchable>
            }
          />
        ))}
      </Carousel>
      <FullImageModal
        visible={showFullBannerImage}
        imageUrl={fullScreenUri}
        closeAction={() => setShowFullBannerImage(false)}
      />
    </>
  );
}
