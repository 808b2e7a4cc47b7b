import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { ModalFrame } from '@/components/ModalFrame';
import { PopUpCross } from '@/components/PopUpHead';
import { AppNavigator } from '@/session/navigator';
import { colors } from '@/theme/colors';
import { corner, layout } from '@/theme/layout';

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
    else void AppNavigator.navigate('CasReport', { member });
  };

  return (
    <ModalFrame visible={visible} onClose={closeDialog} holdsInput label="Upload CAS" style={styles.card}>
      {isReading ? (
        <UploadGuideLines onPress={() => setIsReading(false)} />
      ) : (
        <UploadForm {...texts} given={client} chosen={chosen} onChoose={setChosen} onViewReport={viewReport} />
      )}
      <PopUpCross onClose={closeDialog} />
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
});
