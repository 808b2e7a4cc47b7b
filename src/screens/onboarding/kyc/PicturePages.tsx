import Signature from 'lucide-react-native/icons/signature';
import { StyleSheet } from 'react-native';
import { useStore } from 'zustand';

import face from '@/assets/images/papers/face.svg';
import signature from '@/assets/images/papers/signature.svg';
import { CustomButton } from '@/components/buttons';
import { FormScroll } from '@/components/FormScroll';
import { passes } from '@/components/messages';
import { sign } from '@/components/outside/ESignatureCanvas';
import type { PictureSource } from '@/components/Picture';
import { Text } from '@/components/Text';
import { colors } from '@/theme/colors';
import { inkOn } from '@/theme/contrast';
import { ground } from '@/theme/ground';
import { pageMargin, space } from '@/theme/layout';

import { useKyc } from './kyc';
import { PaperTile } from './PaperTile';
import { noPicture, type Paper } from './papers';

interface Kind {
  name: 'signature' | 'photo';
  title: string;
  words: string;
  defaultImage: PictureSource;
  isDrawn?: boolean;
  file: string;
  section: string;
  dataOf: (directURL: string) => Record<string, string>;
  next: number;
}

const kinds: Record<Kind['name'], Kind> = {
  signature: {
    name: 'signature',
    title: 'Signature',
    words:
      'Sign on a blank white paper and capture a photo to upload. You can have a scanned copy of your signature to upload.',
    defaultImage: signature,
    isDrawn: true,
    file: 'signature.jpg',
    section: 'signature',
    dataOf: (directURL) => ({ type: 'signature', signatureImageUrl: directURL, consent: 'true' }),
    next: 7,
  },
  photo: {
    name: 'photo',
    title: 'Photo',
    words: 'Please upload your recent photo.',
    defaultImage: face,
    file: 'photo.jpg',
    section: 'userPhoto',
    dataOf: (directURL) => ({ photoUrl: directURL }),
    next: 8,
  },
};

/** A page that asks for one picture, which goes up with "Next". */
function PicturePage({ name, title, words, defaultImage, isDrawn, file, section, dataOf, next }: Kind) {
  const { draft, provider, ask, run, say, goTo } = useKyc();
  const picture = useStore(draft.papers, (papers) => papers[name]);
  const keep = (taken: Paper) => draft.papers.setState({ [name]: taken });
  const draw = async () => {
    const drawing = await sign(ask);
    if (drawing) keep({ ...noPicture, ...drawing });
  };
  const send = () => {
    if (!passes(picture.uri ? undefined : 'Please select image properly.')) return;
    run(async () => {
      say('Uploading Document');
      const directURL = await provider.upload({ uri: picture.uri, type: picture.type, name: file });
      say('Updating Data');
      await provider.save(section, dataOf(directURL));
      if (name === 'signature') {
        draft.papers.setState(({ accepted }) => ({ accepted: { ...accepted, signatureImageUrl: directURL } }));
      }
      goTo(next);
    });
  };
  return (
    <FormScroll contentContainerStyle={styles.page}>
      <Text look="title" role="heading">
        {title}
      </Text>
      <Text look="body" tone="quiet">
        {words}
      </Text>
      <PaperTile
        label={title}
        defaultImage={defaultImage}
        picture={picture}
        onChange={keep}
        additionalComponent={() =>
          isDrawn ? (
            <CustomButton
              look="quiet"
              image={Signature}
              imageStyle={{ tintColor: inkOn(colors.white, colors.appPrimaryColor) }}
              text="Add E-Signature"
              onPress={draw}
            />
          ) : null
        }
      />
      <CustomButton text="Next" buttonStyle={styles.next} onPress={send} />
    </FormScroll>
  );
}

export const SignaturePage = () => <PicturePage {...kinds.signature} />;

export const PhotoPage = () => <PicturePage {...kinds.photo} />;

const styles = StyleSheet.create({
  page: { flexGrow: 1, gap: space.s, padding: pageMargin, backgroundColor: ground.color },
  next: { marginTop: space.l },
});
