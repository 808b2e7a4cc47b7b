import { ScrollView, StyleSheet, View } from 'react-native';

import { Card } from '@/components/Card';
import { InitialBadge } from '@/components/InitialBadge';
import { Page } from '@/components/Page';
import { Text } from '@/components/Text';
import { useAppState } from '@/session/appState';
import { pageMargin, space } from '@/theme/layout';
import { capitalize } from '@/utils/text';

import { birthDateText } from './profile';

const Fact = ({ label, value }: { label: string; value?: string }) => (
  <View style={styles.fact}>
    <Text look="label" style={styles.label}>
      {label}
    </Text>
    <Text look="name" style={styles.value} selectable>
      {value || '-'}
    </Text>
  </View>
);

/** What the platform knows of the signed-in investor. */
export function UserProfileScreen() {
  const investor = useAppState((state) => state.loginData);
  const name = capitalize(investor.name);
  return (
    <Page title="My Profile">
      <ScrollView contentContainerStyle={styles.page}>
        <Card style={styles.person}>
          <InitialBadge name={name} />
          <Text look="title" role="heading" style={styles.centered}>
            {name}
          </Text>
          <Text look="body" tone="quiet" style={styles.centered}>
            {investor.user_address}
          </Text>
        </Card>
        <Card>
          <Fact label="Phone :" value={investor.user_mobile} />
          <Fact label="Email :" value={investor.user_email} />
          <Fact label="Pan Card :" value={investor.user_pan} />
          <Fact label="Date of Birth :" value={birthDateText(investor.user_dob)} />
        </Card>
      </ScrollView>
    </Page>
  );
}

const styles = StyleSheet.create({
  page: { gap: space.m, padding: pageMargin },
  person: { alignItems: 'center', paddingVertical: space.xl },
  centered: { textAlign: 'center' },
  fact: { minHeight: 28, flexDirection: 'row', alignItems: 'baseline', gap: space.s },
  label: { width: '30%', flexShrink: 0 },
  value: { flex: 1, minWidth: 0 },
});
