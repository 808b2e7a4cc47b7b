import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import close from '@/assets/images/common/close.svg';
import { CustomButton, CustomImageButton } from '@/components/buttons';
import { FormScroll } from '@/components/FormScroll';
import { Loader } from '@/components/loaders';
import { ModalFrame } from '@/components/ModalFrame';
import { Text } from '@/components/Text';
import { colors } from '@/theme/colors';
import { corner, pageMargin, space } from '@/theme/layout';

import type { FolioRecord } from '../folios';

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
    <View style={styles.head}>
      <Text look="title" role="heading">
        Additional Purchase
      </Text>
      <CustomImageButton
        label="Close"
        image={close}
        imageStyle={styles.cross}
        containerStyle={styles.close}
        onPress={onClose}
      />
    </View>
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
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingLeft: pageMargin,
    paddingTop: space.s,
  },
  close: { width: 48, height: 48 },
  cross: { width: 20, height: 20, tintColor: colors.black },
  form: { flex: 0, flexShrink: 1 },
  fields: { gap: space.xs, paddingHorizontal: pageMargin, paddingBottom: space.m },
  foot: { padding: pageMargin },
});
