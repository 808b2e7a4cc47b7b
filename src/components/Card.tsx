import type { ReactNode } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';

import { colors } from '@/theme/colors';
import { corner, shadow, space } from '@/theme/layout';

import { Text } from './Text';

interface Props extends ViewProps {
  /** Under a title the content reaches from edge to edge. */
  title?: string;
  /** Stands at the right of the title. */
  action?: ReactNode;
}

/** The white face on which what belongs together stands. */
export const Card = ({ title, action, style, children, ...others }: Props) => (
  <View style={[styles.card, title ? styles.titled : styles.plain, style]} {...others}>
    {!!title && (
      <View style={styles.titleRow}>
        <Text look="title" role="heading" style={styles.title}>
          {title}
        </Text>
        {action}
      </View>
    )}
    {children}
  </View>
);

/** A card of fields, which bring the distance between them along: `formRoom`. */
export const FormCard = ({ style, ...card }: ViewProps) => <Card style={[styles.form, style]} {...card} />;

const styles = StyleSheet.create({
  form: { gap: 0, paddingTop: space.s },
  card: { ...shadow.card, borderRadius: corner.card, backgroundColor: colors.white },
  titled: { overflow: 'hidden' },
  plain: { padding: space.l, gap: space.m },
  titleRow: {
    minHeight: 52,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: space.m,
    paddingHorizontal: space.l,
    paddingVertical: space.xs,
    borderBottomWidth: 1,
    borderColor: colors.greyButtonBackground,
  },
  title: { flexShrink: 1 },
});
