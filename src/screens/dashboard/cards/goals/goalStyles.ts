/*
 * Styles the goal strip and the tiles used in it. The strip's rules are fixed at import; the
 * tiles' rules are made by `goalTileStyles` from a look, whose flags decide between plain and
 * raised tiles and whether the picture hangs over the edge.
 */
import { StyleSheet } from 'react-native';

import { isOmbra } from '@/config/build';
import { colors } from '@/theme/colors';
import { inkOn } from '@/theme/contrast';
import { corner, layout, pageMargin, shadow, space } from '@/theme/layout';

import type { Looks } from '../looks';

const { width } = layout.window;
const accent = isOmbra ? colors.garfield : colors.appGreen;
/**
 * Serves both as the percentage's colour and as the badge's ground under white text.
 */
const ink = inkOn(colors.white, accent);

/**
 * `wideStrip` puts back as padding what `toTheEdges` takes away as margin, so the first tile still
 * lines up with the page; the two must change together.
 */
export const goalStyles = StyleSheet.create({
  empty: { minHeight: 0.4 * width, justifyContent: 'center', padding: space.l },
  face: { ...shadow.card, borderRadius: corner.card, backgroundColor: colors.white },
  strip: { gap: space.s, padding: space.m },
  waiting: { flexDirection: 'row', overflow: 'hidden' },
  // The tiles go on beyond the page's margins, with room for their shadows.
  toTheEdges: { marginHorizontal: -pageMargin, marginVertical: -space.xs },
  wideStrip: { paddingHorizontal: pageMargin, paddingVertical: space.xs },
});

export function goalTileStyles({ tile, picture, hasFaces, pictureOverEdge }: Looks['goals']) {
  // A picture of 0.15 in a window of 400 is 60 wide. Over the edge, the tile moves down by 30 and
  // the picture up by 30, so half of it stands above the tile.
  const size = picture * width;
  // A raised tile is as high as its content; a plain one is at least square.
  const face = hasFaces
    ? { ...shadow.card, backgroundColor: colors.white }
    : { minHeight: tile * width, backgroundColor: colors.lightBackgroundGrey };
  // The parts for `pictureOverEdge` come last because they override the padding and alignment
  // above them.
  return StyleSheet.create({
    tile: {
      ...face,
      width: tile * width,
      alignItems: 'center',
      justifyContent: 'center',
      gap: space.s,
      padding: space.m,
      borderRadius: corner.card,
      ...(pictureOverEdge && { marginTop: size / 2, paddingTop: 0, justifyContent: 'flex-start' }),
    },
    picture: {
      width: size,
      height: size,
      borderRadius: size / 2,
      backgroundColor: colors.lightgrey,
      ...(pictureOverEdge && { marginTop: -size / 2, boxShadow: shadow.card.boxShadow }),
    },
    progress: { alignSelf: 'stretch', alignItems: 'center', gap: space.xs, marginTop: 'auto' },
    row: { flexDirection: 'row', gap: space.m },
    texts: { flex: 1, gap: space.s },
    percent: { color: ink },
    underBadge: { justifyContent: 'flex-start', paddingTop: 0 },
    top: {
      alignSelf: 'stretch',
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      marginRight: -space.m,
    },
    badge: {
      minHeight: 32,
      justifyContent: 'center',
      paddingHorizontal: space.m,
      borderTopRightRadius: corner.card,
      borderBottomLeftRadius: corner.card,
      backgroundColor: ink,
    },
    badgeText: { color: colors.white },
  });
}
