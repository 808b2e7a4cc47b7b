import House from 'lucide-react-native/icons/house';
import IdCard from 'lucide-react-native/icons/id-card';
import Signature from 'lucide-react-native/icons/signature';
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { CustomButton } from '@/components/buttons';
import { Page } from '@/components/Page';
import {
  checkAudioRecordPermission,
  checkCameraPermission,
  checkLocationPermission,
  checkStorageWritePermission,
} from '@/components/permissions';
import { Picture, type PictureSource } from '@/components/Picture';
import { Text } from '@/components/Text';
import { isIOS } from '@/config/build';
import { AppNavigator } from '@/session/navigator';
import { colors } from '@/theme/colors';
import { inkOn, textOn } from '@/theme/contrast';
import { ground } from '@/theme/ground';
import { pageMargin, space } from '@/theme/layout';
import { videoKYCMenu } from '@/shared/onboarding/steps';

interface IntroProps {
  heading: string;
  words: string;
  onContinue: () => void;
  children: ReactNode;
}

const Intro = ({ heading, words, onContinue, children }: IntroProps) => (
  <Page title="Video KYC">
    <ScrollView contentContainerStyle={styles.page}>
      <Text look="heading" role="heading">
        {heading}
      </Text>
      <Text look="body" tone="quiet">
        {words}
      </Text>
      <View style={styles.rows}>{children}</View>
    </ScrollView>
    <View style={styles.bottom}>
      <CustomButton text="Continue" onPress={onContinue} />
    </View>
  </Page>
);

interface RowProps {
  /** Stands on the line that leads from one row to the next. */
  mark: ReactNode;
  isLast: boolean;
  children: ReactNode;
}

const Row = ({ mark, isLast, children }: RowProps) => (
  <View style={styles.row}>
    <View style={styles.line}>
      {mark}
      {!isLast && <View style={[styles.thread, { backgroundColor: ground.line }]} />}
    </View>
    <View style={[styles.words, isLast && styles.lastWords]}>{children}</View>
  </View>
);

interface Instruction {
  image: PictureSource;
  header: string;
  description: string;
}

const instructions: Instruction[] = [
  {
    image: IdCard,
    header: 'Identity Proof',
    description: 'You can use one of these documents for Identity Proof:\n- Pan Card',
  },
  {
    image: House,
    header: 'Address Proof',
    description:
      'You can use one of these documents for Address Proof:\n- Aadhaar Digi Locker\n- Driving Licence\n- Passport\n- Voter Id',
  },
  {
    image: Signature,
    header: 'Signature',
    description: 'You can use scanned copy of your signature to upload',
  },
];

/** What to keep at hand for the video KYC. */
export const KYCInstructionsScreen = () => (
  <Intro
    heading="Instructions to Investors"
    words="Thank you for choosing Video KYC. In the next few steps, we would help you to be investment ready. Do keep the following things handy."
    onContinue={() => AppNavigator.navigate('Process')}
  >
    {instructions.map(({ image, header, description }, index) => (
      <Row
        key={header}
        isLast={index === instructions.length - 1}
        mark={
          <View style={[styles.disc, { backgroundColor: `${colors.appPrimaryColor}16` }]}>
            <Picture source={image} style={styles.icon} tintColor={inkOn(colors.white, colors.appPrimaryColor)} />
          </View>
        }
      >
        <Text look="name">{header}</Text>
        <Text look="body" tone="quiet">
          {description}
        </Text>
      </Row>
    ))}
  </Intro>
);

/** One question after the other; whoever goes to the settings is asked for no more here. */
const askForAll = () => checkCameraPermission(() => checkLocationPermission(() => checkAudioRecordPermission()));

/** The wizard opens at once, and the phone's questions lie above it. */
function begin() {
  if (isIOS) askForAll();
  else void checkStorageWritePermission(askForAll);
  void AppNavigator.navigate('VideoKYCDashboard');
}

const stages = videoKYCMenu.map((name) => (name === 'Correspondance Address' ? 'Corresponding Address' : name));

/** How many steps there are, and which. */
export const ProcessScreen = () => (
  <Intro heading="Process" words="Complete Process for Video KYC" onContinue={begin}>
    {stages.map((name, index) => (
      <Row
        key={name}
        isLast={index === stages.length - 1}
        mark={
          <View style={[styles.number, { backgroundColor: colors.appPrimaryColor }]}>
            <Text look="label" style={{ color: textOn(colors.appPrimaryColor) }}>
              {index + 1}
            </Text>
          </View>
        }
      >
        <Text look="name" style={styles.stage}>
          {name}
        </Text>
      </Row>
    ))}
  </Intro>
);

const styles = StyleSheet.create({
  page: { flexGrow: 1, gap: space.s, padding: pageMargin, paddingTop: space.xl, backgroundColor: ground.color },
  rows: { marginTop: space.l },
  row: { flexDirection: 'row', gap: space.l },
  line: { alignItems: 'center' },
  thread: { flex: 1, width: 2, minHeight: space.l },
  disc: { width: 56, height: 56, borderRadius: 28, alignItems: 'center', justifyContent: 'center' },
  icon: { width: 28, height: 28 },
  number: { width: 28, height: 28, borderRadius: 14, alignItems: 'center', justifyContent: 'center' },
  words: { flex: 1, gap: space.xs, paddingBottom: space.xl },
  lastWords: { paddingBottom: 0 },
  stage: { lineHeight: 28 },
  bottom: { padding: pageMargin, backgroundColor: ground.color },
});
