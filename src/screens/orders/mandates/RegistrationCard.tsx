import ExternalLink from 'lucide-react-native/icons/external-link';
import Info from 'lucide-react-native/icons/info';
import { StyleSheet, View } from 'react-native';

import { CustomButton } from '@/components/buttons';
import { Card } from '@/components/Card';
import { Figures } from '@/components/Figures';
import { InitialBadge } from '@/components/InitialBadge';
import { showToast } from '@/components/messages';
import { Picture } from '@/components/Picture';
import { Text } from '@/components/Text';
import { Touchable } from '@/components/Touchable';
import { colors } from '@/theme/colors';
import { space } from '@/theme/layout';
import { getFirstLetterCapital } from '@/utils/text';

import { leaveFor } from '../parts/leaveFor';

import type { RegisteredClient } from './registeredClients';

export function RegistrationCard({ registration }: { registration: RegisteredClient }) {
  const { name, clientId, member_id, clientcode, moh, auth_msg, nomineePages } = registration;
  return (
    <Card>
      <Touchable style={styles.client} disabled={!auth_msg} onPress={() => showToast(auth_msg)}>
        <View style={styles.head}>
          <InitialBadge name={name} id={clientId} />
          <View style={styles.name}>
            <Text look="title">{name}</Text>
            <Text look="label">Client ID {clientId || '-'}</Text>
          </View>
          {!!auth_msg && <Picture source={Info} tintColor={colors.greyText} style={styles.info} />}
        </View>
        <Figures
          of={[
            { label: 'BSE Client Code', value: clientcode },
            { label: 'Member Id', value: member_id },
            { label: 'Mode Of Holding', value: getFirstLetterCapital(moh.toLowerCase()) },
          ]}
        />
      </Touchable>
      {nomineePages.length > 0 && (
        <>
          <Text look="name">Verify your Nominee</Text>
          <View style={styles.nominees}>
            {nomineePages.map((page, place) => (
              <CustomButton
                key={page}
                look="quiet"
                text={`${place + 1} Nominee`}
                image={ExternalLink}
                imageStyle={styles.picture}
                buttonStyle={[styles.nominee, { width: nomineePages.length > 1 ? '48%' : '100%' }]}
                onPress={() => leaveFor('BSE', page)}
              />
            ))}
          </View>
        </>
      )}
    </Card>
  );
}

const styles = StyleSheet.create({
  client: { gap: space.m },
  head: { flexDirection: 'row', alignItems: 'center', gap: space.m },
  name: { flex: 1, gap: 2 },
  info: { width: 20, height: 20 },
  nominees: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', rowGap: space.s },
  nominee: { paddingHorizontal: space.s },
  picture: { width: 16, height: 16 },
});
