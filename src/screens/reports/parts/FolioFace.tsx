import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { asides, FigureRows, type FigureProps } from '@/components/Figures';
import { Text } from '@/components/Text';
import { space } from '@/theme/layout';
import { getFormattedDateForSpecificString } from '@/utils/dates';

import { currentFigures, investedFigures, type FolioSummary } from './folio';

interface Props {
  folio: FolioSummary;
  /** Stands beside what was invested and its yearly return. */
  third: FigureProps;
  /** Stands beside the fund's name. */
  action?: ReactNode;
  /** Stands beside the folio's number. */
  more?: ReactNode;
}

/** The figures of one folio. */
export const FolioFace = ({ folio, third, action, more }: Props) => (
  <>
    <View style={styles.heading}>
      <Text look="title" style={styles.name}>
        {folio.fundDesc}
      </Text>
      {action}
    </View>
    <View style={styles.facts}>
      <View style={styles.number}>
        <Text look="label">Folio: {folio.folio}</Text>
        {more}
      </View>
      <Text look="label">Inv. Since: {getFormattedDateForSpecificString(folio.invSince)}</Text>
    </View>
    <FigureRows of={[asides([...investedFigures(folio), third]), currentFigures(folio)]} />
  </>
);

const styles = StyleSheet.create({
  heading: { flexDirection: 'row', alignItems: 'flex-start', gap: space.m },
  name: { flex: 1 },
  facts: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', gap: space.xs },
  number: { flexDirection: 'row', alignItems: 'center', gap: space.s },
});
