import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { CustomButton } from '@/components/buttons';
import { FormChoice } from '@/components/Choice';
import type { FieldCheck } from '@/components/faults';
import { FaultArea } from '@/components/FieldFault';
import { FormScroll } from '@/components/FormScroll';
import { Loader } from '@/components/loaders';
import { ModalFrame } from '@/components/ModalFrame';
import { PopUpHead } from '@/components/PopUpHead';
import { Text } from '@/components/Text';
import { useOrderForm, type Need } from '@/shared/invest/useOrderForm';
import { colors } from '@/theme/colors';
import { corner, pageMargin, space } from '@/theme/layout';

import type { FolioRecord } from '../folios';

import { optionFault } from './dividendOption';

interface ClientProps<Client> {
  options: readonly Client[];
  chosen: Client | undefined;
  onChoose: (client: Client) => void;
}

/** As whom the exchange knows the member. */
export const ClientField = <Client extends { line: string }>(choice: ClientProps<Client>) => (
  <FormChoice
    name="client"
    title="Select Client"
    placeholderText="Select Client"
    textOf={({ line }) => line}
    {...choice}
  />
);

interface Props {
  folio: FolioRecord;
  /** The fund as the exchange names it: that is what is bought. */
  schemeName?: string;
  isBusy: boolean;
  needs?: readonly Need[];
  checks: readonly FieldCheck[];
  checkout: () => void;
  onClose: () => void;
  children: ReactNode;
}

/** An order into the folio that it names. */
export function PurchaseSheet({
  folio,
  schemeName = '',
  isBusy,
  needs = [],
  checks,
  checkout,
  onClose,
  children,
}: Props) {
  const { told, order, isAsking, isResting } = useOrderForm({
    needs,
    checks: [['scheme', optionFault(folio.FundName, schemeName)], ...checks],
    send: checkout,
  });
  return (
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
        {!!schemeName && schemeName !== folio.FundName && <Text look="label">Bought as: {schemeName}</Text>}
        <FaultArea value={told}>{children}</FaultArea>
      </FormScroll>
      <View style={styles.foot}>
        <CustomButton text="Checkout" isLoading={isAsking} disabled={isAsking} onPress={order} />
      </View>
      {(isBusy || isResting) && <Loader />}
    </ModalFrame>
  );
}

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
