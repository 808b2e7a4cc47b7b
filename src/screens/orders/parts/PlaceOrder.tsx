import { StyleSheet, View } from 'react-native';

import { CustomButton } from '@/components/buttons';
import { passes } from '@/components/messages';
import { Text } from '@/components/Text';
import { TickBox } from '@/components/TickBox';
import { Touchable } from '@/components/Touchable';
import { space } from '@/theme/layout';

interface Props {
  /** What is placed, for screen readers. */
  what: string;
  /** Whether the conditions are accepted. */
  isAccepted: boolean;
  onAccept: (isAccepted: boolean) => void;
  disabled?: boolean;
  onTerms: () => void;
  onPlace: () => void;
}

/** The foot of what is placed together: the conditions and the button. */
export function PlaceOrder({ what, isAccepted, onAccept, disabled, onTerms, onPlace }: Props) {
  const place = () => {
    if (passes(isAccepted ? undefined : 'Please accept terms and condition.')) onPlace();
  };
  return (
    <View style={styles.foot}>
      <View style={styles.terms}>
        <TickBox text="" label={`Accept the terms, ${what}`} isTicked={isAccepted} onChange={onAccept} />
        <Touchable role="link" style={styles.link} onPress={onTerms}>
          <Text look="label" tone="brand" style={styles.underlined}>
            I agree to the Terms and Condition
          </Text>
        </Touchable>
      </View>
      <CustomButton text="Place Order" label={`Place Order, ${what}`} disabled={disabled} onPress={place} />
    </View>
  );
}

const styles = StyleSheet.create({
  foot: { gap: space.s, paddingTop: space.s },
  terms: { flexDirection: 'row', alignItems: 'center', gap: space.s },
  link: { flex: 1, minHeight: 44, justifyContent: 'center' },
  underlined: { textDecorationLine: 'underline' },
});
