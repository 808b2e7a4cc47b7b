import { FlatList, StyleSheet } from 'react-native';

import close from '@/assets/images/common/close.svg';
import { Card } from '@/components/Card';
import { FigureRows } from '@/components/Figures';
import { ModalFrame } from '@/components/ModalFrame';
import { Page } from '@/components/Page';
import { Text } from '@/components/Text';
import { pageMargin, space } from '@/theme/layout';

import type { PledgedFund } from './summary';

interface Props {
  funds: PledgedFund[];
  isOpen: boolean;
  close: () => void;
}

/** What stands for the loan. */
export const PledgedFunds = ({ funds, isOpen, close: closeList }: Props) => (
  <ModalFrame visible={isOpen} onClose={closeList} animation="slide" place="fill" label="Pledged Portfolio Funds">
    <Page title="Pledged Portfolio Funds" leftIcon={close} leftLabel="Close" leftAction={closeList}>
      <FlatList
        data={funds}
        keyExtractor={(_, index) => String(index)}
        contentContainerStyle={styles.list}
        renderItem={({ item: { schemeName, rows } }) => (
          <Card>
            <Text look="title">{schemeName}</Text>
            <FigureRows of={rows} />
          </Card>
        )}
      />
    </Page>
  </ModalFrame>
);

const styles = StyleSheet.create({ list: { padding: pageMargin, gap: space.m } });
