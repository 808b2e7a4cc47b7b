import { LinearGradient } from 'expo-linear-gradient';
import { memo, useState } from 'react';
import { Animated, Pressable, View } from 'react-native';

import aimvane from '@/assets/images/dashboard/tabBar/aimvane.svg';
import homeSelected from '@/assets/images/dashboard/tabBar/home-selected.svg';
import home from '@/assets/images/dashboard/tabBar/home.svg';
import moreSelected from '@/assets/images/dashboard/tabBar/more-selected.svg';
import more from '@/assets/images/dashboard/tabBar/more.svg';
import portfolio from '@/assets/images/dashboard/tabBar/portfolio.svg';
import transact from '@/assets/images/dashboard/tabBar/transact.svg';
import { showToast } from '@/components/messages';
import { hasNativeDriver } from '@/components/motion';
import { Picture, type PictureSource } from '@/components/Picture';
import { Text } from '@/components/Text';
import { isOmbra } from '@/config/build';
import { FittingText } from '@/platform/FittingText';

import { homeGround } from './dashboardStyles';
import { useTabBarStyles } from './tabBarStyles';

// A phone calls a button selected; in a page only the present entry of several may be told.
const present = hasNativeDriver ? { 'aria-selected': true } : { 'aria-current': 'page' };

interface TabButtonProps {
  image: PictureSource;
  title: string;
  onPress: () => void;
  isSelected?: boolean;
  imgLabel?: string;
}

function TabButton({ image, title, onPress, isSelected = false, imgLabel = '' }: TabButtonProps) {
  const styles = useTabBarStyles();
  const [scale] = useState(() => new Animated.Value(1));
  const springTo = (toValue: number) => () =>
    Animated.spring(scale, { toValue, useNativeDriver: hasNativeDriver, isInteraction: false }).start();
  return (
    <Pressable
      role="button"
      aria-label={title}
      {...(isSelected && present)}
      onPress={() => onPress()}
      onPressIn={springTo(0.85)}
      onPressOut={springTo(1)}
      style={styles.button}
    >
      <Animated.View style={[styles.content, { transform: [{ scale }] }]}>
        <Picture
          source={image}
          style={styles.picture}
          tintColor={isSelected ? styles.selected.color : styles.plain.color}
        />
        <FittingText style={[styles.title, isSelected ? styles.selected : styles.plain]} numberOfLines={1}>
          {title}
        </FittingText>
        {imgLabel !== '' && (
          <View style={styles.badge}>
            <Text style={styles.badgeText}>{imgLabel}</Text>
          </View>
        )}
      </Animated.View>
    </Pressable>
  );
}

export type Tab = 'Home' | 'More';

interface Props {
  tab: Tab;
  portfolioAction: () => void;
  investNowAction: () => void;
  aimvaneAction: () => void;
  moreAction: () => void;
}

export const BottomTabBar = memo(function BottomTabBar({
  tab,
  portfolioAction,
  investNowAction,
  aimvaneAction,
  moreAction,
}: Props) {
  const styles = useTabBarStyles();
  const isMore = tab === 'More';
  return (
    <>
      <LinearGradient colors={[`${homeGround}00`, homeGround]} locations={[0, 0.75]} style={styles.fade} />
      <View style={styles.bar}>
        <TabButton
          title="Home"
          image={isMore || isOmbra ? home : homeSelected}
          isSelected={!isMore && !isOmbra}
          onPress={() => showToast('Home')}
        />
        <TabButton title="Portfolio" image={portfolio} onPress={portfolioAction} />
        <TabButton title="Transact" image={transact} onPress={investNowAction} />
        <TabButton title="Aimvane" image={aimvane} onPress={aimvaneAction} />
        <TabButton
          title="More"
          image={isMore || isOmbra ? moreSelected : more}
          isSelected={isMore && !isOmbra}
          imgLabel={isOmbra ? '' : 'NEW'}
          onPress={moreAction}
        />
      </View>
    </>
  );
});
