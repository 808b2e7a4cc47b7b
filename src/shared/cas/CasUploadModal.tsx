import { useState } from 'react';
import { StyleSheet } from 'react-native';

import close from '@/assets/images/common/close.svg';
import { CustomImageButton } from '@/components/buttons';
import { ModalFrame } from '@/components/ModalFrame';
import { AppNavigator } from '@/session/navigator';
import { colors } from '@/theme/colors';
import { corner, layout, space } from '@/theme/layout';

import type { ClientListEntry } from '../family/clients';

import { UploadForm } from './UploadForm';
import { UploadGuideLines } from './UploadGuideLines';

export interface CasUploadProps {
  visible: boolean;
  setVisible: (isVisible: boolean) => void;
  inputHeader: string;
  buttonText: string;
  /** Whose statement it is; without it the investor chooses one of the family. */
  client?: ClientListEntry;
  /** Shows the report where it is open already. */
  redirectAction?: () => void;
}

/** Takes a statement of all that a client holds in mutual funds, wherever it was bought. */
export function CasUploadModal({ visible, setVisible, client, redirectAction, ...texts }: CasUploadProps) {
  const [isReading, setIsReading] = useState(true);
  const [chosen, setChosen] = useState<ClientListEntry>();

  const closeDialog = () => {
    setVisible(false);
    setIsReading(true);
    setChosen(undefined);
  };
  const viewReport = (member: ClientListEntry) => {
    setVisible(false);
    if (redirectAction) redirectAction();
    else AppNavigator.navigate('CasReport', { member });
  };

  return (
    <ModalFrame visible={visible} onClose={closeDialog} holdsInput label="Upload CAS" style={styles.card}>
      {isReading ? (
        <UploadGuideLines onPress={() => setIsReading(false)} />
      ) : (
        <UploadForm {...texts} given={client} chosen={chosen} onChoose={setChosen} onViewReport={viewReport} />
      )}
      <CustomImageButton
        label="Close"
        image={close}
        containerStyle={styles.close}
        imageStyle={styles.cross}
        onPress={closeDialog}
      />
    </ModalFrame>
  );
}

const styles = StyleSheet.create({
  card: {
    width: 0.9 * layout.window.width,
    maxHeight: '90%',
    overflow: 'hidden',
    borderRadius: corner.sheet,
    backgroundColor: colors.white,
  },
  // Above the loader: a slow upload holds nobody.
  close: { position: 'absolute', zIndex: 21, top: space.xs, right: space.xs, width: 44, height: 44 },
  cross: { width: 20, height: 20 },
});
