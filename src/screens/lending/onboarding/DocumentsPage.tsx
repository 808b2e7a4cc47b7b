import CircleCheck from 'lucide-react-native/icons/circle-check';
import { StyleSheet, View } from 'react-native';

import cardFront from '@/assets/images/papers/card-front.svg';
import { CustomButton } from '@/components/buttons';
import { Card } from '@/components/Card';
import { FormScroll } from '@/components/FormScroll';
import { passes } from '@/components/messages';
import { PaperPicker } from '@/components/outside/PaperPicker';
import type { Ask } from '@/components/outside/useOverlay';
import { Picture } from '@/components/Picture';
import { refreshView } from '@/components/refreshView';
import { Text } from '@/components/Text';
import type { usePull } from '@/session/answers';
import { useDraftPage } from '@/session/draft';
import { colors } from '@/theme/colors';
import { pageMargin, space } from '@/theme/layout';
import { getFieldName } from '@/utils/text';

import { missingDocument } from './documents';
import type { Draft } from './papers';

interface Props {
  draft: Draft;
  /** The papers that the partner wants; none as long as they are not known. */
  types: readonly string[];
  uploaded: readonly string[];
  ask: Ask;
  pulled: ReturnType<typeof usePull>;
  onUpload: () => void;
  /** Nothing is left to send. */
  onDone: () => void;
}

const Uploaded = () => (
  <View style={styles.uploaded}>
    <Picture source={CircleCheck} tintColor={colors.laPalma} style={styles.mark} />
    <Text look="name" tone="gain">
      Uploaded
    </Text>
  </View>
);

export function DocumentsPage({ draft, types, uploaded, ask, pulled, onUpload, onDone }: Props) {
  const [pictures, change] = useDraftPage(draft, 'pictures');
  const pending = types.filter((type) => !uploaded.includes(type));
  const upload = () => {
    if (!types.length) return pulled.pull();
    if (!pending.length) return onDone();
    if (passes(missingDocument(pending, pictures))) onUpload();
  };
  return (
    <FormScroll
      contentContainerStyle={styles.page}
      refreshControl={refreshView({ refreshing: pulled.isPulled, onRefresh: pulled.pull })}
    >
      <Card>
        <Text look="title" role="heading">
          Upload Documents
        </Text>
        {types.map((type) => {
          const name = getFieldName(type);
          return (
            <View key={type} style={styles.document}>
              <Text look="name">{name}</Text>
              {uploaded.includes(type) ? (
                <Uploaded />
              ) : (
                <>
                  <Text look="note">(Maximum size should be 5MB)</Text>
                  <PaperPicker
                    ask={ask}
                    label={name}
                    image={pictures[type]?.uri}
                    defaultImage={cardFront}
                    onTake={(picture) => change({ [type]: picture })}
                    removeAction={() => change({ [type]: undefined })}
                  />
                </>
              )}
            </View>
          );
        })}
        {!types.length && (
          <Text look="body" tone="quiet">
            The list of documents could not be loaded yet.
          </Text>
        )}
        <CustomButton text={types.length ? 'Upload Documents' : 'Try Again'} onPress={upload} />
      </Card>
    </FormScroll>
  );
}

const styles = StyleSheet.create({
  page: { flexGrow: 1, padding: pageMargin },
  document: { gap: space.xs, paddingTop: space.m, borderTopWidth: 1, borderColor: colors.greyButtonBackground },
  uploaded: { flexDirection: 'row', alignItems: 'center', gap: space.s, paddingVertical: space.s },
  mark: { width: 24, height: 24 },
});
