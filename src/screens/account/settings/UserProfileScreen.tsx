import { ScrollView, StyleSheet } from 'react-native';

import { Card } from '@/components/Card';
import { Details } from '@/components/Details';
import { InitialBadge } from '@/components/InitialBadge';
import { Page } from '@/components/Page';
import { Text } from '@/components/Text';
import { useAppState } from '@/session/appState';
import { pageMargin, space } from '@/theme/layout';
import { capitalize } from '@/utils/text';

import { birthDateText } from './profile';

/** What the platform knows of the signed-in investor. */
export function UserProfileScreen() {
  const investor = useAppState((state) => state.loginData);
  const name = capitalize(investor.name);
  return (
    <Page title="My Profile">
      <ScrollView contentContainerStyle={styles.page}>
        <Card style={styles.person}>
          <InitialBadge name={name} />
          <Text look="heading" role="heading" isCentered>
            {name}
          </Text>
          <Text look="body" tone="quiet" isCentered>
            {investor.user_address}
          </Text>
        </Card>
        <Card>
          <Details
            of={[
              ['Phone :', investor.user_mobile],
              ['Email :', investor.user_email],
              ['Pan Card :', investor.user_pan],
              ['Date of Birth :', birthDateText(investor.user_dob)],
            ]}
          />
        </Card>
      </ScrollView>
    </Page>
  );
}

const styles = StyleSheet.create({
  page: { gap: space.m, padding: pageMargin },
  person: { alignItems: 'center', paddingVertical: space.xl },
});
