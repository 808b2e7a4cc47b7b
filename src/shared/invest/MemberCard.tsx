import ArrowLeftRight from 'lucide-react-native/icons/arrow-left-right';
import { StyleSheet, View } from 'react-native';

import { Card } from '@/components/Card';
import { Figures } from '@/components/Figures';
import { InitialBadge } from '@/components/InitialBadge';
import { Picture } from '@/components/Picture';
import { Text } from '@/components/Text';
import { Touchable } from '@/components/Touchable';
import { brandStyles } from '@/theme/brandStyles';
import { colors } from '@/theme/colors';
import { inkOn } from '@/theme/contrast';
import { space } from '@/theme/layout';

import type { Member } from './members';

interface Props {
  member: Pick<Member, 'clientName' | 'clientId' | 'clientCode' | 'moh'>;
  /** What the exchange calls the member's code. */
  codeName?: string;
  onPress: () => void;
}

/** For whom an order is. A tap leads back to where the member was chosen. */
export function MemberCard({ member, codeName = 'Client Code', onPress }: Props) {
  const styles = useStyles();
  const { clientName, clientId, clientCode, moh } = member;
  return (
    <Touchable aria-label={`${clientName}, change the member`} onPress={onPress}>
      <Card>
        <View style={styles.head}>
          <InitialBadge name={clientName} id={clientId} />
          <Text look="title" style={styles.name} numberOfLines={2}>
            {clientName}
          </Text>
          <Picture source={ArrowLeftRight} style={styles.change} />
        </View>
        <Figures
          of={[
            { label: 'Client ID', value: clientId },
            { label: codeName, value: clientCode },
            { label: 'Mode of Holding', value: moh },
          ]}
        />
      </Card>
    </Touchable>
  );
}

const useStyles = brandStyles(() =>
  StyleSheet.create({
    head: { flexDirection: 'row', alignItems: 'center', gap: space.m },
    name: { flex: 1 },
    change: { width: 20, height: 20, tintColor: inkOn(colors.white, colors.appPrimaryColor) },
  }),
);
