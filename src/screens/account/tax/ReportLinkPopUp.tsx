import { View } from 'react-native';

import cross from '@/assets/images/common/close.svg';
import { CustomButton, CustomImageButton } from '@/components/buttons';
import { toastForCommonError } from '@/components/messages';
import { ModalFrame } from '@/components/ModalFrame';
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
    openURL(link).catch(toastForCommonError);
  };
  const handOn = () => {
    close();
    // A phone shows its share sheet only when the pop-up has gone.
    setTimeout(share, 500, { title, text: shareText(link), link });
  };
  return (
    <ModalFrame visible={report !== undefined} onClose={close} label="Share Link" style={styles.popUp}>
      <Text look="title" role="heading" style={styles.centered}>
        Share Link
      </Text>
      <Text look="name" style={styles.centered}>
        {of}
      </Text>
      <Text look="body" tone="quiet" style={styles.centered}>
        You can share or open in browser...
      </Text>
      <View style={styles.options}>
        <CustomButton text="Open Browser" onPress={open} />
        <CustomButton look="quiet" text="Share Link" onPress={handOn} />
      </View>
      <CustomImageButton
        label="Close"
        image={cross}
        containerStyle={styles.close}
        imageStyle={styles.cross}
        onPress={close}
      />
    </ModalFrame>
  );
}
