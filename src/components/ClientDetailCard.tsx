import { StyleSheet, View } from 'react-native';

import { space } from '@/theme/layout';

import { Card } from './Card';
import { InitialBadge } from './InitialBadge';
import { Text } from './Text';

interface Props {
  id: string;
  name: string;
  pan?: string;
}

/** Whose papers or figures these are. */
export const ClientDetailCard = ({ id, name, pan }: Props) => (
  <Card style={styles.card}>
    <InitialBadge id={id} name={name} />
    <View style={styles.words}>
      <Text look="name">{name}</Text>
      {Boolean(pan) && <Text look="label">PAN: {pan}</Text>}
    </View>
  </Card>
);

const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center' },
  words: { flex: 1, gap: space.xs },
});
