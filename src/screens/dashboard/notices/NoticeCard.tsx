import { useState, type PropsWithChildren, type ReactNode } from 'react';
import { View } from 'react-native';

import redirect from '@/assets/images/dashboard/banner/redirect.svg';
import { ActivityLoader } from '@/components/loaders';
import { Picture } from '@/components/Picture';
import { Touchable } from '@/components/Touchable';
import { colors } from '@/theme/colors';

import { noticeFrame, noticeStyles as styles } from './noticeStyles';
import { fittedSize } from './notices';

interface Props {
  label: string;
  picture?: string;
  /** Shows that a tap leads on. On a dark square it is white. */
  linkIcon?: 'plain' | 'onSquare';
  onPress?: () => void;
  /** A button of its own on the card. */
  action?: ReactNode;
  /** The room that the picture may fill. */
  frame?: typeof noticeFrame;
}

/** One page of a carousel: a picture or a text. What lies on a picture is as wide as the picture. */
export function NoticeCard({
  label,
  picture,
  linkIcon,
  onPress,
  action,
  frame = noticeFrame,
  children,
}: PropsWithChildren<Props>) {
  const [isLoading, setIsLoading] = useState(Boolean(picture));
  const [face, setFace] = useState(frame);
  return (
    <View style={[styles.page, { height: frame.height }]}>
      <View style={[face, styles.face]}>
        <Touchable
          role={onPress ? 'link' : 'img'}
          aria-label={label}
          disabled={!onPress}
          onPress={onPress}
          opacity={0.9}
          style={styles.card}
        >
          {!!picture && (
            <Picture
              source={{ uri: picture }}
              style={styles.picture}
              onLoad={(size) => {
                setIsLoading(false);
                if (size) setFace(fittedSize(size, frame));
              }}
              onError={() => setIsLoading(false)}
            />
          )}
          {isLoading && <ActivityLoader />}
          {children}
          {linkIcon && (
            <View style={[styles.linkIcon, linkIcon === 'onSquare' && styles.square]}>
              <Picture
                source={redirect}
                style={styles.icon}
                tintColor={linkIcon === 'onSquare' ? colors.white : colors.greyText}
              />
            </View>
          )}
        </Touchable>
        {action}
      </View>
    </View>
  );
}
