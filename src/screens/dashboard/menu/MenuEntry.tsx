/*
 * Draws a row of the side menu, which either runs the action it was given or, if its entry has
 * options, unfolds a list of links. A new row also carries a pulsing badge, whose animation is
 * made once for the module and not per row.
 */
import { useState } from 'react';
import { Animated, View } from 'react-native';

import unfold from '@/assets/images/bseInvest/downArrow.svg';
import redirect from '@/assets/images/dashboard/banner/redirect.svg';
import newPicture from '@/assets/images/sideMenu/new.svg';
import { CustomButton } from '@/components/buttons';
import { hasNativeDriver, sharedEndless } from '@/components/motion';
import { Picture } from '@/components/Picture';
import { Touchable } from '@/components/Touchable';
import { Text } from '@/components/Text';
import { openURL } from '@/platform/openURL';
import { colors } from '@/theme/colors';

import type { SideMenuEntry } from './menu';
import { useMenuStyles } from './menuStyles';

/**
 * One value drives all badges, so they fade in step.
 */
const opacity = new Animated.Value(1);

/**
 * isInteraction is false because an endless animation would otherwise count as a running
 * interaction and hold back work that waits in InteractionManager.
 */
const fadeTo = (toValue: number) =>
  Animated.timing(opacity, { toValue, duration: 1000, useNativeDriver: hasNativeDriver, isInteraction: false });

/**
 * A round takes two seconds: one down to 0.2 and one back to 1.
 */
const usePulse = sharedEndless(Animated.loop(Animated.sequence([fadeTo(0.2), fadeTo(1)])));

/**
 * A component of its own, so that usePulse runs only for rows with a badge; a hook may not be
 * called conditionally inside MenuEntry.
 */
function NewBadge() {
  usePulse();
  return (
    <Animated.View style={{ opacity }}>
      <Picture source={newPicture} tintColor={colors.newRed} style={useMenuStyles().news} label="New version" />
    </Animated.View>
  );
}

interface Props {
  entry: SideMenuEntry;
  isNew: boolean;
  /**
   * Not called for an entry with options, where a press toggles the list instead.
   */
  onPress: () => void;
}

/** One row of the menu. Links of its own unfold below it. */
export function MenuEntry({ entry: { title, image, options }, isNew, onPress }: Props) {
  const styles = useMenuStyles();
  const [isExpanded, setIsExpanded] = useState(false);
  // Without options aria-expanded is undefined, so a plain row is not announced as collapsible.
  // Option titles serve as keys and must differ within an entry.
  return (
    <>
      <Touchable
        style={styles.entry}
        aria-expanded={options && isExpanded}
        onPress={options ? () => setIsExpanded(!isExpanded) : onPress}
      >
        <Picture source={image} tintColor={colors.charcoal} style={styles.icon} />
        <Text style={styles.title}>{title}</Text>
        {isNew && <NewBadge />}
        {options && (
          <Picture source={unfold} tintColor={colors.charcoal} style={[styles.unfold, !isExpanded && styles.folded]} />
        )}
      </Touchable>
      {isExpanded && (
        <View style={styles.options}>
          {options?.map(({ title: name, url }) => (
            <CustomButton
              key={name}
              text={name}
              rightImage={redirect}
              buttonStyle={styles.option}
              textStyle={styles.optionText}
              imageStyle={styles.optionIcon}
              onPress={() => openURL(url)}
            />
          ))}
        </View>
      )}
    </>
  );
}
