import type { PropsWithChildren, ReactNode } from 'react';
import { View } from 'react-native';

import { Text } from '@/components/Text';

import { cardStyles as styles } from './cardStyles';

interface Props {
  title: string;
  /** Stands at the right of the title. */
  action?: ReactNode;
}

/** The white face that every card of the default layout has. */
export const Card = ({ title, action, children }: PropsWithChildren<Props>) => (
  <View style={styles.card}>
    <View style={styles.titleRow}>
      <Text style={styles.title} role="heading">
        {title}
      </Text>
      {action}
    </View>
    {children}
  </View>
);
