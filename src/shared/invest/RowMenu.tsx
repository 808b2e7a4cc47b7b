/*
 * Lays out a scrolling page of pressable cards, with the caller's own content above and below them
 * in the same scroll. It keeps no state: a press runs the row's open, a pull runs asked.pull, and
 * the spinner follows asked.isPulled.
 */
import type { ReactNode } from 'react';
import { ScrollView } from 'react-native';

import { InvestRow } from '@/components/investWidgets';
import type { PictureSource } from '@/components/Picture';
import { refreshView } from '@/components/refreshView';
import { useRoundPicture } from '@/components/roundPicture';
import { space } from '@/theme/layout';

export interface MenuRow {
  /**
   * Label and React key at once, so two rows of one menu must not share a name.
   */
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
  const round = useRoundPicture();
  // Without asked there is no refresh control, and the page can't be pulled.
  return (
    <ScrollView
      contentContainerStyle={content}
      refreshControl={asked && refreshView({ refreshing: asked.isPulled, onRefresh: asked.pull })}
    >
      {children}
      {rows.map(({ name, picture, note, open }) => (
        <InvestRow
          key={name}
          label={name}
          subLabel={note}
          image={picture}
          imageStyle={round.picture}
          showCircularView
          imageCircleViewStyle={round.disc}
          onPress={open}
        />
      ))}
      {footer}
    </ScrollView>
  );
}

const content = { paddingTop: space.xs, paddingBottom: space.l };
