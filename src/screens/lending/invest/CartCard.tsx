import Trash from 'lucide-react-native/icons/trash-2';
import { StyleSheet, View } from 'react-native';

import { CustomImageButton } from '@/components/buttons';
import { Card } from '@/components/Card';
import { Figures } from '@/components/Figures';
import { Text } from '@/components/Text';
import { TickBox } from '@/components/TickBox';
import { onTap } from '@/platform/tap';
import { colors } from '@/theme/colors';
import { space } from '@/theme/layout';
import { rupees } from '@/utils/money';

import { Tag } from '@/components/Tag';

import { termsOf } from '../figures';

import { originOf, type CartItem } from './cart';

interface Props {
  item: CartItem;
  isTicked: boolean;
  onPress: () => void;
  onDelete: () => void;
}

/** A scheme in the cart. A tap anywhere ticks it. */
export function CartCard({ item, isTicked, onPress, onDelete }: Props) {
  const { schemeName, platform, addedBy, amount, investment_type, renews } = item;
  return (
    <Card>
      <View style={styles.head}>
        <TickBox text="" label={schemeName} isTicked={isTicked} onChange={onPress} />
        <View style={styles.names} {...onTap(onPress)}>
          <Text look="title">{schemeName}</Text>
          <View style={styles.origin}>
            <Text look="label" tone="brand">
              {platform}
            </Text>
            {!!addedBy && <Tag {...originOf(addedBy)} />}
          </View>
        </View>
        <CustomImageButton label={`Delete ${schemeName}`} image={Trash} imageStyle={styles.bin} onPress={onDelete} />
      </View>
      <View style={styles.figures} {...onTap(onPress)}>
        <Figures
          of={[
            { label: 'Amount', value: rupees(amount) },
            { label: 'Investment Type', value: investment_type },
            { label: 'Auto Renewal', value: renews ? 'Yes' : 'No' },
          ]}
        />
        <Figures of={termsOf(item)} />
      </View>
    </Card>
  );
}

const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', gap: space.s },
  names: { flex: 1, gap: space.xs },
  origin: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: space.s },
  bin: { width: 20, height: 20, tintColor: colors.greyText },
  figures: { gap: space.m },
});
