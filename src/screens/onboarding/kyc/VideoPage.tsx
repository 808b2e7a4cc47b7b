import Mic from 'lucide-react-native/icons/mic';
import ScanFace from 'lucide-react-native/icons/scan-face';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { CustomButton } from '@/components/buttons';
import { FormScroll } from '@/components/FormScroll';
import { record } from '@/components/outside/RecordVideo';
import { dropPicture } from '@/components/outside/takePicture';
import { Picture, type PictureSource } from '@/components/Picture';
import { Text } from '@/components/Text';
import type { Film } from '@/platform/FilmCamera';
import { colors } from '@/theme/colors';
import { inkOn } from '@/theme/contrast';
import { ground } from '@/theme/ground';
import { corner, pageMargin, space } from '@/theme/layout';
import { listOf, textOf } from '@/utils/fields';

import { finish, hasArrived } from './finish';
import { useKyc } from './kyc';
import { Halt, somethingWrong } from './provider';

const Hint = ({ image, text }: { image: PictureSource; text: string }) => (
  <View style={styles.hint}>
    <Picture source={image} style={styles.icon} tintColor={inkOn(ground.color, colors.appPrimaryColor)} />
    <Text look="body" style={styles.words}>
      {text}
    </Text>
  </View>
);

/** Milliseconds in which the page comes into view. */
const arrival = 300;

interface Props {
  isShown: boolean;
  /** DigiLocker knows the investor's face already. */
  isFromDigiLocker: boolean;
  onDone: () => void;
}

/** The last page: the investor shows a living face, signs the contract, and everything is handed in. */
export function VideoPage({ isShown, isFromDigiLocker, onDone }: Props) {
  const { draft, provider, ask, run, say, facts, place } = useKyc();
  const [spoken, setSpoken] = useState<{ transactionId: string; otp: string }>();
  const isUnsure = useRef(false);

  async function askForNumber() {
    say('Generating OTP');
    const { object } = await provider.execute({ service: 'video', type: 'video', task: 'start' }, () => true);
    const [first] = listOf(object, ({ transactionId, randNumber }) => ({
      transactionId: textOf(transactionId),
      otp: textOf(randNumber),
    }));
    if (!first?.otp) throw new Halt(somethingWrong);
    setSpoken(first);
  }

  /** The provider compares the face in the film with the one on the PAN card. */
  async function check(film: Film, transactionId: string) {
    say('Uploading Video');
    const file = { uri: film.uri, name: 'video.mp4', type: 'video/mp4' };
    const video = await provider.upload(file).finally(() => dropPicture(film));
    say('Verifying Video');
    const matchImage = draft.papers.getState().accepted.identity.directURL;
    const data = { video, transactionId, matchImage, type: 'video' };
    await provider.execute({ service: 'video', type: 'video', task: 'verify', data }, ({ object }) => object);
  }

  const start = () =>
    run(async () => {
      // Whoever has lost only the last reply need not film and sign again.
      if (isUnsure.current && (await hasArrived())) return onDone();
      if (!isFromDigiLocker) {
        if (!spoken) return askForNumber();
        const film = await record(spoken.otp, ask);
        if (!film) return undefined;
        await check(film, spoken.transactionId);
      }
      await finish({
        provider,
        accepted: draft.papers.getState().accepted,
        ask,
        say,
        network: facts.network,
        place,
        callback: facts.callbacks.KYC_ESignAadhaarCallbackURL,
        onHandIn: (isFirst) => {
          isUnsure.current = isFirst;
        },
      });
      return onDone();
    });

  const arrive = useEffectEvent(() => {
    void place.ask();
    if (isFromDigiLocker) start();
    else run(askForNumber);
  });
  useEffect(() => {
    // Whoever turns back may correct something, and signs and hands in again.
    isUnsure.current = false;
    if (!isShown) return undefined;
    const timer = setTimeout(arrive, arrival);
    return () => clearTimeout(timer);
  }, [isShown]);

  if (isFromDigiLocker) {
    return (
      <FormScroll contentContainerStyle={styles.page}>
        <Text look="title" role="heading" isCentered>
          Aadhaar E-Sign
        </Text>
        <Text look="body" isCentered>
          {
            'Video verification can be skip as Aadhaar DigiLocker is opted by you for POA.\nSince Video IPV is not required for DigiLocker KYC.'
          }
        </Text>
        <CustomButton text="Go for Aadhaar E-Sign" onPress={start} />
      </FormScroll>
    );
  }
  return (
    <FormScroll contentContainerStyle={styles.page}>
      <Text look="title" role="heading" isCentered>
        OTP
      </Text>
      <View style={styles.frame}>
        <Text look="value" style={styles.otp} aria-label={spoken && `OTP ${spoken.otp}`}>
          {spoken?.otp ?? ' '}
        </Text>
      </View>
      <Text look="name">Instructions :</Text>
      <Hint image={ScanFace} text="Please keep your face in the centre of Recording area." />
      <Hint image={Mic} text="Please speak the number at top of your screen." />
      <Text look="label" tone="danger">
        Your mobile may prompt for permission to record. Click on allow to proceed.
      </Text>
      <CustomButton text="Start" buttonStyle={styles.start} onPress={start} />
    </FormScroll>
  );
}

const styles = StyleSheet.create({
  page: { flexGrow: 1, gap: space.l, padding: pageMargin, paddingTop: space.xl, backgroundColor: ground.color },
  frame: {
    alignSelf: 'center',
    minWidth: 180,
    padding: space.l,
    borderWidth: 2,
    borderRadius: corner.card,
    borderColor: ground.line,
  },
  otp: { letterSpacing: 8, textAlign: 'center' },
  hint: { flexDirection: 'row', alignItems: 'center', gap: space.m },
  icon: { width: 32, height: 32 },
  words: { flex: 1 },
  start: { marginTop: space.s },
});
