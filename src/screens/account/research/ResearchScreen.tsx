/*
 * Shows the platform's research tools as tiles on one or two tabs. The screen refreshes the shared
 * record of lists when it opens, and each tab picks its own list from that record. Pressing a tile
 * navigates to the tool's web page and logs the event. Whether the visitor comes from the sign-in
 * page decides both the tabs and the route used.
 */
import { useEffect, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';

import { AnswerScroll, Nothing, Unloaded } from '@/components/Answers';
import { WebViewLoader } from '@/components/loaders';
import { hasNativeDriver, allowsMotion } from '@/components/motion';
import { Page } from '@/components/Page';
import { Picture } from '@/components/Picture';
import { TabbedPages } from '@/components/TabbedPages';
import { Text } from '@/components/Text';
import { Touchable } from '@/components/Touchable';
import { analyticsEvents, analyticsLogEvent } from '@/session/analytics';
import { useAppState } from '@/session/appState';
import { features, getFeatureSetting } from '@/session/featureSettings';
import { refresh, useRecord } from '@/session/investorRecord';
import { AppNavigator, useParams } from '@/session/navigator';
import { colors } from '@/theme/colors';
import { inkOn } from '@/theme/contrast';
import { corner, layout, pageMargin, shadow, space } from '@/theme/layout';

import { captionOf, researchLists, type ResearchLinkRecord, type ResearchLists } from './research';
import { iconOf } from './toolIcons';

/**
 * One `opacity` is shared by all tiles of a list, so their pictures fade in together.
 */
interface TileProps {
  tool: ResearchLinkRecord;
  opacity: Animated.Value;
  onPress: () => void;
}

/**
 * The screen reader gets the plain title, because the caption may hold a line break: "NAV Finder"
 * is drawn as "NAV" above "Finder".
 */
function Tile({ tool: { title, imageUrl, serialValue }, opacity, onPress }: TileProps) {
  // An icon of the app's own, found by `serialValue`, goes before the platform's picture and is
  // tinted to suit the white tile.
  const own = iconOf(serialValue);
  return (
    <Touchable style={styles.tile} aria-label={title} onPress={onPress}>
      <Animated.View style={{ opacity }}>
        {own ? (
          <Picture source={own} tintColor={inkOn(colors.white, colors.appPrimaryColor)} style={styles.ownIcon} />
        ) : (
          <Picture source={{ uri: imageUrl }} style={styles.icon} />
        )}
      </Animated.View>
      <Text look="name" numberOfLines={4} style={styles.caption}>
        {captionOf(title)}
      </Text>
    </Touchable>
  );
}

/** The pictures come up gently, whenever the tiles come into view. */
function useFade(isShown: boolean) {
  // Made by the initializer, so the same animated value lasts through every render.
  const [opacity] = useState(() => new Animated.Value(0));
  useEffect(() => {
    // A hidden tab does nothing; the value is set back only when the tab is shown again, which
    // starts the fade anew.
    if (!isShown) return undefined;
    // Where motion is not wanted the value starts at 1, and the animation from 1 to 1 changes
    // nothing to be seen.
    opacity.setValue(allowsMotion() ? 0 : 1);
    const fade = Animated.timing(opacity, { toValue: 1, duration: 1000, useNativeDriver: hasNativeDriver });
    fade.start();
    // Stops a fade that is still running when the tab is hidden or the screen goes.
    return () => fade.stop();
  }, [isShown, opacity]);
  return opacity;
}

/**
 * `isShown` comes from the tabs and drives the fade; `open` gets the whole tool that was pressed.
 */
interface TilesProps {
  tools: ResearchLinkRecord[];
  isShown: boolean;
  open: (tool: ResearchLinkRecord) => void;
}

function Tiles({ tools, isShown, open }: TilesProps) {
  const opacity = useFade(isShown);
  return (
    <View style={styles.tiles}>
      {tools.map((tool) => (
        <Tile key={tool.serialValue + tool.title} tool={tool} opacity={opacity} onPress={() => open(tool)} />
      ))}
    </View>
  );
}

/**
 * The order matters: the screen cuts this list from the end, so the calculators must stay first.
 * `list` is both the key in the record and the end of the analytics event's name.
 */
const tabs: { title: string; list: keyof ResearchLists }[] = [
  { title: 'Calculators', list: 'calculators' },
  { title: 'MF Research', list: 'mfResearch' },
];

/** The platform's web tools; before sign-in only the calculators. */
export function ResearchScreen() {
  // A missing flag counts as signed in.
  const { isFromLogin = false } = useParams('FinacialCalculator');
  // The result is not used. The call makes the screen render anew when the settings change, so
  // that `hasResearch` is worked out again.
  useAppState((state) => state.featureSettings);
  // Only a status of exactly 1 opens the second tab; a missing setting keeps it shut, and so does
  // coming from sign-in, whatever the setting says.
  const hasResearch = !isFromLogin && getFeatureSetting(features.mfResearch)?.mobile_status === 1;
  const [index, setIndex] = useState(0);
  const lists = useRecord(researchLists);
  // Asks once on opening. `void` drops the promise, since an effect may return nothing but a
  // cleanup function.
  useEffect(() => void refresh(researchLists), []);

  // Takes the list first and the tool later, so each tab can bind its own name. A press under
  // `calculators` logs an event whose name ends in "_calculators".
  const open = (list: string) => (tool: ResearchLinkRecord) => {
    // Only these two are handed on, which is all that the tool's route accepts.
    const { url, title } = tool;
    void AppNavigator.navigate(isFromLogin ? 'DetailWebView' : 'DetailWebViewUser', { url, title });
    analyticsLogEvent(`${analyticsEvents.research}_${list}`, { researchPage: title });
  };
  // With `hasResearch` false one tab is left, and its index 0 is also where `index` starts.
  const pages = tabs.slice(0, hasResearch ? 2 : 1).map(({ title, list }) => ({
    title,
    // A function and not a finished element, so that the tab's visibility reaches the fade.
    page: (isShown: boolean) => (
      <AnswerScroll asked={lists} what="The tools">
        {({ [list]: tools }) => {
          // A list missing from the record is treated as not loaded, and an empty one as a true
          // answer without tools. The order of the two tests matters, since `length` cannot be
          // read from a missing list.
          if (!tools) return <Unloaded what="The tools" asked={lists} />;
          if (!tools.length) return <Nothing text="There are no tools here yet." />;
          return <Tiles tools={tools} isShown={isShown} open={open(list)} />;
        }}
      </AnswerScroll>
    ),
  }));

  return (
    <Page title="Research">
      {lists.isAsking && <WebViewLoader />}
      <TabbedPages label="Research" pages={pages} index={index} onIndexChange={setIndex} />
    </Page>
  );
}

/**
 * Two tiles fill a row: the window less both page margins and one gap, halved. With a window of
 * 360, margins of 16 and a gap of 12, that would be (360 - 32 - 12) / 2 = 158. The own icon is 30
 * wide with a margin of 5 on each side, which takes the same 40 as a platform picture and keeps
 * the captions in line.
 */
const styles = StyleSheet.create({
  tiles: { flexDirection: 'row', flexWrap: 'wrap', gap: space.m },
  tile: {
    ...shadow.card,
    width: (layout.window.width - 2 * pageMargin - space.m) / 2,
    minHeight: 72,
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.s,
    padding: space.m,
    borderRadius: corner.card,
    backgroundColor: colors.white,
  },
  icon: { width: 40, height: 40 },
  ownIcon: { width: 30, height: 30, margin: 5 },
  caption: { flex: 1 },
});
