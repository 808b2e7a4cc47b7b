import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { Animated, Pressable, ScrollView, View } from 'react-native';

import capitalGain from '@/assets/images/dashboard/more/capital-gain.svg';
import research from '@/assets/images/dashboard/more/research.svg';
import taxPackage from '@/assets/images/dashboard/more/tax-package.svg';
import uploadCas from '@/assets/images/dashboard/more/upload-cas.svg';
import { allowsMotion, hasNativeDriver } from '@/components/motion';
import { Picture, type PictureSource } from '@/components/Picture';
import { Text } from '@/components/Text';
import { useBackKey } from '@/platform/backKey';
import { FittingText } from '@/platform/FittingText';

import type { Tab } from './BottomTabBar';
import { useGridStyles } from './gridStyles';

const tiles = [
  { menuTitle: 'Research', image: research },
  { menuTitle: 'Tax Package', image: taxPackage, imgLabel: 'NEW' },
  { menuTitle: 'Capital Gain', image: capitalGain, imgLabel: 'NEW' },
  { menuTitle: 'Upload CAS', image: uploadCas, imgLabel: 'NEW' },
] as const;

export type GridTitle = (typeof tiles)[number]['menuTitle'];

interface ItemProps {
  menuTitle: string;
  image: PictureSource;
  imgLabel?: string;
  onPress: () => void;
}

function GridItems({ menuTitle, image, imgLabel, onPress }: ItemProps) {
  const styles = useGridStyles();
  return (
    <Pressable
      role="button"
      aria-label={menuTitle}
      onPress={onPress}
      style={({ pressed }) => [styles.tile, pressed && styles.pressed]}
    >
      <View style={styles.circle}>
        <Picture source={image} style={styles.picture} tintColor={styles.title.color} />
        {imgLabel && (
          <View style={styles.badge}>
            <Text style={styles.badgeText}>{imgLabel}</Text>
          </View>
        )}
      </View>
      <FittingText style={styles.title} numberOfLines={1}>
        {menuTitle}
      </FittingText>
    </Pressable>
  );
}

interface Props {
  setVisible: (isVisible: boolean) => void;
  setSelectedTab: (tab: Tab) => void;
  action: (title: GridTitle) => void;
}

/** Lies in the home screen itself, so that it is still open when the investor comes back from one of its routes. */
export function GridOptionsModal({ setVisible, setSelectedTab, action }: Props) {
  const styles = useGridStyles();
  const [opening] = useState(() => new Animated.Value(0));
  const [isClosing, setClosing] = useState(false);
  const isFocused = useIsFocused();

  useEffect(() => {
    if (!allowsMotion()) return opening.setValue(isClosing ? 0 : 1);
    const spring = Animated.spring(opening, {
      toValue: isClosing ? 0 : 1,
      bounciness: 4,
      useNativeDriver: hasNativeDriver,
      isInteraction: false,
    });
    spring.start();
    return () => spring.stop();
  }, [opening, isClosing]);

  useEffect(() => {
    if (!isClosing) return undefined;
    const timer = setTimeout(() => {
      setSelectedTab('Home');
      setVisible(false);
    }, 200);
    return () => clearTimeout(timer);
  }, [isClosing, setSelectedTab, setVisible]);

  const close = () => {
    setClosing(true);
    return true;
  };
  useBackKey(close, isFocused);

  const slide = opening.interpolate({ inputRange: [0, 1], outputRange: [300, 0] });
  return (
    <View role="dialog" aria-modal accessibilityViewIsModal aria-label="More" style={styles.screen}>
      <Pressable role="button" aria-label="Close" onPress={close} style={styles.backdrop} />
      <Animated.View style={[styles.panel, { opacity: opening, transform: [{ translateY: slide }] }]}>
        <ScrollView bounces={false} style={styles.scroller}>
          <Pressable onPress={close} tabIndex={-1} style={styles.tiles}>
            {tiles.map((tile) => (
              <GridItems key={tile.menuTitle} {...tile} onPress={() => action(tile.menuTitle)} />
            ))}
          </Pressable>
        </ScrollView>
      </Animated.View>
    </View>
  );
}
