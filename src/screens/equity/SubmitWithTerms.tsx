import { StyleSheet, View } from 'react-native';

import { CustomButton } from '@/components/buttons';
import { FieldFault } from '@/components/FieldFault';
import { Text } from '@/components/Text';
import { TickBox } from '@/components/TickBox';
import { onTap } from '@/platform/tap';
import { space } from '@/theme/layout';

const terms =
  'Terms and conditions: I hereby undertake that I have read the Red Herring Prospectus and I am an eligible UPI bidder as per the applicable provisions of the SEBI (Issue of Capital and Disclosure Requirement) Regulation, 2018.';

interface Props {
  isTicked: boolean;
  onTick: (isTicked: boolean) => void;
  isBusy: boolean;
  onSubmit: () => void;
}

/** The end of a form for which the investor agrees to the partner's terms. The form itself checks the tick. */
export const SubmitWithTerms = ({ isTicked, onTick, isBusy, onSubmit }: Props) => (
  <View style={styles.block}>
    <View>
      <View style={styles.row}>
        <TickBox text="" label="Terms and conditions" isTicked={isTicked} onChange={onTick} />
        <Text look="note" style={styles.terms} {...onTap(() => onTick(!isTicked))}>
          {terms}
        </Text>
      </View>
      <FieldFault of="terms" />
    </View>
    <CustomButton text="Submit" isLoading={isBusy} disabled={isBusy} onPress={onSubmit} />
  </View>
);

const styles = StyleSheet.create({
  block: { gap: space.l },
  row: { flexDirection: 'row', alignItems: 'flex-start', gap: space.s },
  terms: { flex: 1, paddingTop: space.s },
});
