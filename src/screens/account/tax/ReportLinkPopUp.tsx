import { View } from 'react-native';

import { CustomButton } from '@/components/buttons';
import { toastForCommonError } from '@/components/messages';
import { ModalFrame } from '@/components/ModalFrame';
import { PopUpHead } from '@/components/PopUpHead';
import { Text } from '@/components/Text';
import { openURL } from '@/platform/openURL';
import { share } from '@/platform/share';

import { useTaxStyles } from './taxStyles';

export interface ReportLink {
  link: string;
  /** Whose report it is, and of which year: the choices may be others by now. */
  of: string;
}

interface Props {
  /** Shown as long as there is one. */
  report?: ReportLink;
  title: string;
  shareText: (link: string) => string;
  close: () => void;
}

/** Opens a finished report, or hands its link on. */
export function ReportLinkPopUp({ report, title, shareText, close }: Props) {
  const styles = useTaxStyles();
  const { link = '', of } = report ?? {};
  const open = () => {
    close();
    void openURL(link, toastForCommonError);
  };
  const handOn = () => {
    close();
    // A phone shows its share sheet only when the pop-up has gone.
    setTimeout(share, 500, { title, text: shareText(link), link });
  };
  return (
    <ModalFrame visible={report !== undefined} onClose={close} label="Share Link" style={styles.popUp}>
      <PopUpHead title="Share Link" onClose={close} />
      <View style={styles.content}>
        <Text look="name">{of}</Text>
        <Text look="body" tone="quiet">
          You can share or open in browser...
        </Text>
        <View style={styles.options}>
          <CustomButton text="Open Browser" buttonStyle={styles.option} onPress={open} />
          <CustomButton look="quiet" text="Share Link" buttonStyle={styles.option} onPress={handOn} />
        </View>
      </View>
    </ModalFrame>
  );
}
