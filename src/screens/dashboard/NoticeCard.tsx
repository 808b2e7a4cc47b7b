import { useState, type PropsWithChildren } from 'react';
import { Image, Pressable, View } from 'react-native';

import redirect from '@/assets/images/dashboard/banner/redirect.svg';
import { ActivityLoader } from '@/components/loaders';
import { Picture } from '@/components/Picture';
import { colors } from '@/theme/colors';

import { noticeStyles as styles } from './noticeStyles';

interface Props {
  label: string;
  picture?: string;
  /** Shows that a tap leads on. On a dark square it is white. */
  linkIcon?: 'plain' | 'onSquare';
  onPress?: () => void;
}

/** One page of a carousel: a picture or whatever is laid over it. */
export function NoticeCard({ label, picture, linkIcon, onPress, children }: PropsWithChildren<Props>) {
  const [isLoading, setIsLoading] = useState(Boolean(picture));
  return (
    <View style={styles.page}>
      <Pressable
        role={onPress ? 'link' : 'img'}
        aria-label={label}
        disabled={!onPress}
        onPress={onPress}
        style={({ pressed }) => [styles.card, pressed && styles.pressed]}
      >
        {!!picture && (
          <Image
            source={{ uri: picture }}
            resizeMode="contain"
            style={styles.picture}
            onLoadEnd={() => setIsLoading(false)}
          />
        )}
        {children}
        {linkIcon && (
          <View style={[styles.linkIcon, linkIcon === 'onSquare' && styles.square]}>
            <Picture
              source={redirect}
              style={styles.icon}
              tintColor={linkIcon === 'onSquare' ? colors.white : colors.actualGrey}
            />
          </View>
        )}
      </Pressable>
      {isLoading && <ActivityLoader background="dark" />}
    </View>
  );
}
