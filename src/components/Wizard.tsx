import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { useBackKey } from '@/platform/backKey';
import { AppNavigator } from '@/session/navigator';
import { colors } from '@/theme/colors';
import { ground } from '@/theme/ground';
import { pageMargin, space } from '@/theme/layout';

import { LiveText } from './LiveText';
import { showAlert } from './messages';
import { Page } from './Page';
import { TabbedPages, type TabbedPage } from './TabbedPages';
import { Text } from './Text';
import { useSteady } from './useSteady';

interface Props {
  title: string;
  /** What the question before leaving names. */
  process?: string;
  pages: readonly TabbedPage[];
  index: number;
  /** An earlier page's title was tapped; to go on is for the pages themselves. */
  onGoBack: (index: number) => void;
  /** Covers the pages, with this text. */
  busyWith?: string;
  /** Goes on beside the pages and holds nobody up. */
  status?: string;
  /** Lies above the pages. */
  children?: ReactNode;
}

/** Pages to fill in one after the other. Nobody leaves them by a slip of the finger. */
export function Wizard({ title, process = title, pages, index, onGoBack, busyWith, status, children }: Props) {
  const askToQuit = () => {
    showAlert({
      title: `Do you want to quit the ${process} Process?`,
      message: 'Please confirm before quiting.',
      buttonCancel: 'Cancel',
      primaryButton: 'Quit Process',
      action: () => AppNavigator.goBack(),
    });
    return true;
  };
  useBackKey(askToQuit);
  // The second of two quick taps was meant for the page before.
  const isSteady = useSteady(index, 0.5);

  return (
    <Page title={title} leftAction={askToQuit} isBusy={busyWith !== undefined} loadingText={busyWith}>
      <View style={styles.progress}>
        <LiveText look="label">{`Step ${index + 1} of ${pages.length}`}</LiveText>
        <Text look="label" role="status">
          {status}
        </Text>
      </View>
      <View style={styles.track} aria-hidden>
        {pages.map((page, place) => (
          <View
            key={page.title}
            style={[styles.part, { backgroundColor: place <= index ? colors.appPrimaryColor : ground.line }]}
          />
        ))}
      </View>
      <View style={[styles.pages, !isSteady && styles.untouchable]} {...{ inert: !isSteady }}>
        <TabbedPages
          label="Steps"
          canSwipe={false}
          pages={pages.map((page, place) => ({ ...page, isLocked: page.isLocked || place > index }))}
          index={index}
          onIndexChange={onGoBack}
        />
      </View>
      {children}
    </Page>
  );
}

const styles = StyleSheet.create({
  track: {
    flexDirection: 'row',
    gap: space.xs,
    paddingHorizontal: pageMargin,
    paddingTop: space.s,
    backgroundColor: ground.color,
  },
  part: { flex: 1, height: 4, borderRadius: 2 },
  pages: { flex: 1 },
  untouchable: { pointerEvents: 'none' },
  progress: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    paddingHorizontal: pageMargin,
    paddingTop: space.s,
    backgroundColor: ground.color,
  },
});
