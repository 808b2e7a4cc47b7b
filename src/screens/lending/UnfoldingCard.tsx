import ChevronDown from 'lucide-react-native/icons/chevron-down';
import ChevronUp from 'lucide-react-native/icons/chevron-up';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Card } from '@/components/Card';
import { FigureRows, type FigureProps } from '@/components/Figures';
import { Picture } from '@/components/Picture';
import { Text } from '@/components/Text';
import { Touchable } from '@/components/Touchable';
import { brandStyles } from '@/theme/brandStyles';
import { colors } from '@/theme/colors';
import { inkOn } from '@/theme/contrast';
import { corner, space } from '@/theme/layout';

interface Props {
  title: string;
  note: ReactNode;
  /** Rows of figures. */
  figures: readonly (readonly FigureProps[])[];
  /** Another card is open. */
  isFaded?: boolean;
  /** Opens and closes it; without this it stays as it is. */
  onPress?: () => void;
  /** What it opens. */
  panel?: ReactNode;
}

/** A scheme or an investment. One of a list may be open: then the others step back. */
export function UnfoldingCard({ title, note, figures, isFaded = false, onPress, panel }: Props) {
  const styles = useStyles();
  const isOpen = Boolean(panel);
  const content = (
    <>
      <View style={styles.head}>
        <View style={styles.names}>
          <Text look="title">{title}</Text>
          {typeof note === 'string' ? (
            <Text look="label" tone="brand">
              {note}
            </Text>
          ) : (
            note
          )}
        </View>
        {onPress && <Picture source={isOpen ? ChevronUp : ChevronDown} style={styles.arrow} />}
      </View>
      <FigureRows of={figures} />
    </>
  );
  return (
    <Card style={[styles.card, isFaded && styles.faded]}>
      {onPress ? (
        <Touchable aria-expanded={isOpen} style={styles.content} onPress={onPress}>
          {content}
        </Touchable>
      ) : (
        <View style={styles.content}>{content}</View>
      )}
      {panel && <View style={styles.panel}>{panel}</View>}
    </Card>
  );
}

const useStyles = brandStyles(() =>
  StyleSheet.create({
    card: { padding: 0, gap: 0, overflow: 'hidden' },
    faded: { opacity: 0.5, transform: [{ scale: 0.95 }] },
    content: { gap: space.m, padding: space.l, borderRadius: corner.card },
    head: { flexDirection: 'row', alignItems: 'center', gap: space.m },
    names: { flex: 1, gap: 2 },
    arrow: { width: 20, height: 20, tintColor: inkOn(colors.white, colors.appPrimaryColor) },
    panel: { gap: space.m, padding: space.l, borderTopWidth: 1, borderColor: colors.greyButtonBackground },
  }),
);
