import type { ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

import { InvestRow } from '@/components/investWidgets';
import type { PictureSource } from '@/components/Picture';
import { refreshView } from '@/components/refreshView';
import { brandStyles } from '@/theme/brandStyles';
import { colors } from '@/theme/colors';
import { inkOn } from '@/theme/contrast';
import { space } from '@/theme/layout';

export interface MenuRow {
  name: string;
  picture: PictureSource;
  note?: string;
  open: () => void;
}

interface Props {
  rows: readonly MenuRow[];
  /** Where something behind the rows can be asked for again. */
  asked?: { isPulled: boolean; pull: () => void };
  /** Stands above the rows. */
  children?: ReactNode;
  /** Stands below them. */
  footer?: ReactNode;
}

/** The ways on from a page, one card each. */
export function RowMenu({ rows, asked, children, footer }: Props) {
  const styles = useStyles();
  return (
    <ScrollView
      contentContainerStyle={styles.content}
      refreshControl={asked && refreshView({ refreshing: asked.isPulled, onRefresh: asked.pull })}
    >
      {children}
      {rows.map(({ name, picture, note, open }) => (
        <InvestRow
          key={name}
          label={name}
          subLabel={note}
          image={picture}
          imageStyle={styles.picture}
          showCircularView
          imageCircleViewStyle={styles.circle}
          onPress={open}
        />
      ))}
      {footer}
    </ScrollView>
  );
}

const useStyles = brandStyles(() =>
  StyleSheet.create({
    content: { paddingTop: space.xs, paddingBottom: space.l },
    picture: { width: 24, height: 24, tintColor: inkOn(colors.white, colors.appPrimaryColor) },
    circle: { width: 48, height: 48, borderRadius: 24, backgroundColor: `${colors.appPrimaryColor}1c` },
  }),
);
