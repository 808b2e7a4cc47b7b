import Building from 'lucide-react-native/icons/building-2';
import Mail from 'lucide-react-native/icons/mail';
import MessageCircle from 'lucide-react-native/icons/message-circle';
import Phone from 'lucide-react-native/icons/phone';
import Globe from 'lucide-react-native/icons/globe';
import { StyleSheet, View } from 'react-native';

import { AnswerScroll } from '@/components/Answers';
import { Card } from '@/components/Card';
import { FirmHead } from '@/components/FirmHead';
import { InitialBadge } from '@/components/InitialBadge';
import { showToast } from '@/components/messages';
import { firmLogo } from '@/components/NavigationBar';
import { Page } from '@/components/Page';
import { Picture } from '@/components/Picture';
import { Text } from '@/components/Text';
import { Touchable } from '@/components/Touchable';
import { SOLVANE_CLIENTS, appCustomizationClient } from '@/config/build';
import { openURL } from '@/platform/openURL';
import { useReport } from '@/session/investorRecord';
import { SocialLinks } from '@/shared/distributor/SocialLinks';
import { colors } from '@/theme/colors';
import { space } from '@/theme/layout';

import { contactDetails, contactLinks, contactRows, type ContactUsRecord } from './contact';

const placeholder = { source: Building, tintColor: colors.greyText };

/** These firms show no person's name and not their own. */
const isNameless =
  appCustomizationClient === SOLVANE_CLIENTS[31471] || appCustomizationClient === SOLVANE_CLIENTS[31529];

const icons = { mailto: Mail, tel: Phone, whatsapp: MessageCircle, web: Globe };

const Fact = ({ title, text }: { title: string; text: string }) => (
  <View style={styles.fact}>
    <Text look="label">{title}</Text>
    <Text look="name">{text || '-'}</Text>
  </View>
);

function ContactLink({ entry, type }: { entry: string; type: keyof typeof contactLinks }) {
  const { linkTo, lost } = contactLinks[type];
  return (
    <Touchable role="link" style={styles.link} onPress={() => void openURL(linkTo(entry), () => showToast(lost))}>
      <Picture source={icons[type]} tintColor={colors.link} style={styles.icon} />
      <Text look="name" style={styles.address}>
        {entry}
      </Text>
    </Touchable>
  );
}

const Details = ({ contact }: { contact: ContactUsRecord }) => (
  <>
    {!isNameless && (
      <Card style={styles.person}>
        <InitialBadge name={contact.nameOfAdvisor} />
        <View style={styles.whole}>
          <Text look="label">Distributor details</Text>
          <Text look="title">{contact.nameOfAdvisor || '-'}</Text>
        </View>
      </Card>
    )}
    <Card>
      {!isNameless && <Fact title="Name of the firm" text={contact.nameOfTheFirm} />}
      {contactRows
        .filter(({ field }) => contact[field].length)
        .map(({ title, field, type }) => (
          <View key={title}>
            <Text look="label">{title}</Text>
            {contact[field].map((entry) => (
              <ContactLink key={entry} entry={entry} type={type} />
            ))}
          </View>
        ))}
      <Fact title="Address" text={contact.address} />
    </Card>
  </>
);

/** How to reach the distributor; also for people who have not signed in. */
export function ContactUsScreen() {
  const contact = useReport(contactDetails(), 'always');
  const { nameOfTheFirm, logo } = contact.answer ?? {};
  return (
    <Page title="Contact Us">
      <AnswerScroll
        asked={contact}
        what="Your distributor’s details"
        header={<FirmHead name={nameOfTheFirm} logo={firmLogo(logo ? { uri: logo } : undefined) ?? placeholder} />}
      >
        {(details) => (
          <>
            <Details contact={details} />
            <View style={styles.social}>
              <SocialLinks />
            </View>
          </>
        )}
      </AnswerScroll>
    </Page>
  );
}

const styles = StyleSheet.create({
  whole: { flex: 1 },
  person: { flexDirection: 'row', alignItems: 'center', gap: space.m },
  social: { alignItems: 'center' },
  fact: { gap: space.xs, paddingBottom: space.s },
  link: { minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: space.m },
  icon: { width: 20, height: 20 },
  address: { flex: 1, color: colors.link, textDecorationLine: 'underline' },
});
