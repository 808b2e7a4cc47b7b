import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { CustomButton } from '@/components/buttons';
import { FormScroll } from '@/components/FormScroll';
import { Loader } from '@/components/loaders';
import { ModalFrame } from '@/components/ModalFrame';
import { PopUpHead } from '@/components/PopUpHead';
import { Text } from '@/components/Text';
import { rupeeSymbol } from '@/config/symbols';
import { colors } from '@/theme/colors';
import { corner, pageMargin, space } from '@/theme/layout';

import type { FolioRecord } from '../folios';

export const leastText = (least?: string | number) => `Minimum Amount ${least ? rupeeSymbol + least : ''}`;

interface Props {
  folio: FolioRecord;
  isBusy: boolean;
  checkout: () => void;
  onClose: () => void;
  children: ReactNode;
}

/** An order into the folio that it names. */
export const PurchaseSheet = ({ folio, isBusy, checkout, onClose, children }: Props) => (
  <ModalFrame
    visible
    onClose={onClose}
    holdsInput
    place="bottom"
    animation="slide"
    label="Additional Purchase"
    style={styles.sheet}
  >
    <PopUpHead title="Additional Purchase" onClose={onClose} />
    <FormScroll style={styles.form} contentContainerStyle={styles.fields}>
      <Text look="name">{folio.FundName}</Text>
      <Text look="label">
        Folio No.: <Text look="figure">{folio.folio}</Text>
      </Text>
      {children}
    </FormScroll>
    <View style={styles.foot}>
      <CustomButton text="Checkout" onPress={checkout} />
    </View>
    {isBusy && <Loader />}
  </ModalFrame>
);

const styles = StyleSheet.create({
  sheet: {
    width: '100%',
    borderTopLeftRadius: corner.sheet,
    borderTopRightRadius: corner.sheet,
    backgroundColor: colors.white,
    overflow: 'hidden',
  },
  form: { flex: 0, flexShrink: 1 },
  fields: { gap: space.xs, paddingHorizontal: pageMargin, paddingBottom: space.m },
  foot: { padding: pageMargin },
});
