import { useEffect, useState } from 'react';
import { Animated, View } from 'react-native';

import { Loader } from '@/components/loaders';
import { showAlert } from '@/components/messages';
import { hasNativeDriver, allowsMotion } from '@/components/motion';
import { useAnswer } from '@/session/answers';
import { AppNavigator } from '@/session/navigator';

import { Carousel } from './Carousel';
import { NoticeCard } from './NoticeCard';
import { offerFrame } from './noticeStyles';
import { folioPage, needsFolio, newFundOffers, offerPage, type Offer } from './offers';

const open = (page: ReturnType<typeof offerPage>) => AppNavigator.navigate('VendrelWebView', page);

function handleAction(offer: Offer) {
  if (!needsFolio(offer)) return void open(offerPage(offer));
  showAlert({
    title: 'Folio not found!',
    message: 'Please create folio first',
    buttonCancel: 'Cancel',
    primaryButton: 'Create Folio',
    action: () => open(folioPage(offer)),
  });
}

/** The pictures grow when they come, and give way a little while a finger turns them. */
function useGrowth() {
  const [scale] = useState(() => new Animated.Value(allowsMotion() ? 0 : 1));
  const to = (toValue: number, duration = 300, delay = 0) =>
    allowsMotion() && Animated.timing(scale, { toValue, duration, delay, useNativeDriver: hasNativeDriver }).start();
  useEffect(() => {
    const growth = Animated.timing(scale, { toValue: 1, duration: 700, delay: 300, useNativeDriver: hasNativeDriver });
    growth.start();
    return () => growth.stop();
  }, [scale]);
  return { scale, shrink: () => to(0.9), grow: () => to(1) };
}

function Offers({ offers, isAsking }: { offers: Offer[]; isAsking: boolean }) {
  const { scale, shrink, grow } = useGrowth();
  return (
    <View onTouchStart={shrink} onTouchEnd={grow} onTouchCancel={grow}>
      <Carousel label="New fund offers" turnEvery={0}>
        {offers.map((offer, position) => (
          <Animated.View key={position} style={{ transform: [{ scale }] }}>
            <NoticeCard
              label={`New fund offer: ${offer.nfo_web_title || position + 1}`}
              picture={offer.nfo_image_link}
              frame={offerFrame}
              onPress={() => handleAction(offer)}
            />
          </Animated.View>
        ))}
      </Carousel>
      {/* A folio may have been created in the meantime. */}
      {isAsking && <Loader />}
    </View>
  );
}

/** Funds that open for the first time. The home screen asks for them. */
export function NewNFO() {
  const { answer: offers = [], isAsking } = useAnswer(newFundOffers(), { kept: 'session', asks: false });
  return offers.length > 0 && <Offers offers={offers} isAsking={isAsking} />;
}
