/*
 * Draws one scheme as a card: logo and name, then its marks, the holding's facts, the caller's
 * rows of figures, and a foot with the latest NAV beside the action button. The caller steers it
 * by props alone: isNewOffer drops marks and NAV, and children and below are slots for its own
 * content. The card is memoised with React's shallow comparison, so an action, children or below
 * built anew on each render makes it render again.
 */
import ThumbsUp from 'lucide-react-native/icons/thumbs-up';
import { memo, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { CustomButton } from '@/components/buttons';
import { Card } from '@/components/Card';
import { badgeWidth } from '@/components/InitialBadge';
import { showToast } from '@/components/messages';
import { Picture } from '@/components/Picture';
import { Text } from '@/components/Text';
import { Touchable } from '@/components/Touchable';
import { colors } from '@/theme/colors';
import { corner, space } from '@/theme/layout';
import { rupeesOf } from '@/utils/money';

import type { SchemeFacts } from './schemes';

/**
 * One entry for each star; the fixed five also bound the count of gold ones.
 */
const places = [0, 1, 2, 3, 4];

/** A star for each whole place below the rating: 3.5 shows four. */
function Stars({ rating }: { rating: number }) {
  // For 3.5 the places 0, 1, 2 and 3 lie below it, so four are gold. A rating above 5 still gives
  // five and a negative one none, which keeps 5 - gold from going below zero, where repeat would
  // throw.
  const gold = places.filter((place) => place < rating).length;
  // Gives screen readers one phrase for the whole row instead of ten loose characters or fewer.
  return (
    <Text look="label" role="img" aria-label={`${gold} of 5 stars`}>
      <Text style={styles.gold}>{'★'.repeat(gold)}</Text>
      <Text style={styles.grey}>{'★'.repeat(5 - gold)}</Text>
    </Text>
  );
}

/**
 * Nought is grey and reads "0 Like"; the plural begins at two.
 */
const Likes = ({ count }: { count: number }) => (
  <View style={styles.likes}>
    <Picture source={ThumbsUp} tintColor={count > 0 ? colors.appRed : colors.greyText} style={styles.thumb} />
    <Text look="label">
      {count} {count > 1 ? 'Likes' : 'Like'}
    </Text>
  </View>
);

const Fact = ({ label, value }: { label: string; value: string }) => (
  <Text look="label">
    {label}: <Text tone="plain">{value}</Text>
  </Text>
);

interface Props {
  scheme: SchemeFacts;
  /** How the scheme's kind is told: its sub-category alone, under the name of the whole category, or not at all. */
  kind?: 'short' | 'whole' | 'none';
  /** The mode in which a holding is held. */
  holdingNature?: string;
  /** Where the member holds the scheme. */
  folioNo?: string;
  /** What is not open yet has no price, and nobody has liked it. */
  isNewOffer?: boolean;
  /** What the card is there for. */
  action?: { text: string; onPress: () => void };
  /** Rows of figures. */
  children?: ReactNode;
  /** What the action unfolds. */
  below?: ReactNode;
}

/** A scheme wherever one is chosen, ordered or sold. */
export const SchemeCard = memo(function SchemeCard({
  scheme,
  kind = 'short',
  holdingNature,
  folioNo,
  isNewOffer,
  action,
  children,
  below,
}: Props) {
  const { schemeName, logo, schemeType, subCategory, nav, starRating, likeCount } = scheme;
  // With type "Equity" and sub-category "Large Cap", short gives "Large Cap" and whole gives
  // "Equity: Large Cap". Empty parts are dropped before joining, so no stray colon is left, and
  // none gives an empty text, which hides the mark.
  const shownKind = { short: [subCategory], whole: [schemeType, subCategory], none: [] }[kind]
    .filter(Boolean)
    .join(': ');
  // Stays undefined without an action, and then nothing is drawn in its place. The label adds the
  // scheme's name, so that equal buttons in a list can be told apart by ear. The smaller style is
  // for the foot, where the button shares its line with the NAV; a new offer's button stands by
  // itself.
  const button = action && (
    <CustomButton
      look="quiet"
      {...action}
      label={`${action.text} ${schemeName}`}
      buttonStyle={isNewOffer ? undefined : styles.action}
    />
  );
  // The double negations keep an empty text from becoming a bare child of a View, which React
  // Native doesn't allow. Rating and likes are compared with undefined instead, so that a 0 is
  // still shown. The kind is cut to one line, and a tap on it tells type and sub-category in full.
  return (
    <Card>
      <View style={styles.head}>
        {!!logo && <Picture source={{ uri: logo }} style={styles.logo} />}
        <View style={styles.names}>
          <Text look="name" numberOfLines={3}>
            {schemeName}
          </Text>
          {!isNewOffer && (
            <View style={styles.marks}>
              {!!shownKind && (
                <Touchable onPress={() => showToast([schemeType, subCategory].filter(Boolean).join('-'))}>
                  <Text look="label" numberOfLines={1}>
                    {shownKind}
                  </Text>
                </Touchable>
              )}
              {starRating !== undefined && <Stars rating={starRating} />}
              {likeCount !== undefined && <Likes count={likeCount} />}
            </View>
          )}
          {!!(holdingNature || folioNo) && (
            <View style={styles.marks}>
              {!!holdingNature && <Fact label="MOH" value={holdingNature} />}
              {!!folioNo && <Fact label="Folio No." value={folioNo} />}
            </View>
          )}
        </View>
      </View>
      {children}
      {isNewOffer ? (
        button
      ) : (
        <View style={styles.foot}>
          <Text look="label" style={styles.nav}>
            Latest NAV: <Text tone="plain">{rupeesOf(nav, '-')}</Text>
          </Text>
          {button}
        </View>
      )}
      {below}
    </Card>
  );
});

const styles = StyleSheet.create({
  head: { flexDirection: 'row', gap: space.m },
  logo: { width: badgeWidth, height: badgeWidth, borderRadius: corner.control },
  names: { flex: 1, gap: space.xs },
  marks: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: space.m, rowGap: 2 },
  gold: { color: '#c98a00' },
  grey: { color: colors.lightgrey },
  likes: { flexDirection: 'row', alignItems: 'center', gap: space.xs },
  thumb: { width: 12, height: 12 },
  foot: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: space.m },
  nav: { flexShrink: 1 },
  action: { minWidth: 104, minHeight: 40, paddingVertical: space.s },
});
