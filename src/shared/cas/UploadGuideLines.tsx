/*
 * Shows the steps for requesting a statement, as the first page of the upload dialog. It keeps no
 * state: the button calls `onPress`, and the dialog then puts the upload form in its place. The
 * steps scroll, while the button sits below the scrolling part and so stays in view however long
 * the text gets.
 */
import { ScrollView, StyleSheet, View } from 'react-native';

import { CustomButton } from '@/components/buttons';
import { Text } from '@/components/Text';
import { pointSymbol } from '@/config/symbols';
import { openURL } from '@/platform/openURL';
import { useAppState } from '@/session/appState';
import { colors } from '@/theme/colors';
import { space } from '@/theme/layout';
import { strong } from '@/theme/text';

/** How to get the statement from the registrar. */
export function UploadGuideLines({ onPress }: { onPress: () => void }) {
  // The address comes from the app's state, and the same value is both shown and opened, so the
  // text of the link cannot differ from where it leads.
  const address = useAppState((state) => state.links.camsOnlineCASRequestLink);
  return (
    <>
      <ScrollView contentContainerStyle={styles.lines}>
        <Text look="title" role="heading" style={styles.heading}>
          Consolidated Account Statement (CAS):
        </Text>
        <Text look="body">
          A CAS is a single, combined statement that provides a comprehensive overview of an investor&apos;s investment
          holdings and transactions of your Mutual Fund holdings across all RTAs.
        </Text>
        <Text look="name">{pointSymbol} Important guidelines of requesting and uploading CAS:</Text>
        <Text look="body">
          1. Go to CAMS Website by Clicking here:-{' '}
          <Text role="link" style={styles.link} onPress={() => openURL(address)}>
            {address}
          </Text>
        </Text>
        <Text look="body">
          2. Choose the <Text style={strong}>Detailed</Text> option. (Important)
        </Text>
        <Text look="body">3. Choose the Specific Period option and choose the date before investment started.</Text>
        <Text look="body">
          4. With <Text style={strong}>zero balance folios</Text> in Folio Listing.
        </Text>
        <Text look="body">5. Enter Email and PAN , the Email field is mandatory and PAN field is optional.</Text>
        <Text look="body">6. Put a secure password and click Submit.</Text>
        <Text look="body">
          7.{' '}
          <Text style={strong}>
            Enter the email ID registered in your folio across Funds serviced by CAMS and KFintech.
          </Text>
        </Text>
      </ScrollView>
      <View style={styles.foot}>
        <CustomButton text="Proceed To Upload" onPress={onPress} />
      </View>
    </>
  );
}

/**
 * `lines` styles the content of the scroll view, so its padding and gaps scroll along with the
 * steps. `foot` has a smaller padding at the top because the padding of `lines` already ends the
 * text above it.
 */
const styles = StyleSheet.create({
  lines: { gap: space.m, padding: space.l },
  // Beside the button that closes the pop-up.
  heading: { paddingRight: space.xxl },
  link: { color: colors.link, textDecorationLine: 'underline' },
  foot: { padding: space.l, paddingTop: space.s },
});
