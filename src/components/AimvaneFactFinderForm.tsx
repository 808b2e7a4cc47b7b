import { StyleSheet, View } from 'react-native';

import doc from '@/assets/images/dashboard/doc.svg';
import pdf from '@/assets/images/dashboard/pdf.svg';
import xls from '@/assets/images/dashboard/xls.svg';
import { openURL } from '@/platform/openURL';
import { colors } from '@/theme/colors';
import { fontSize } from '@/theme/fontSize';
import { fonts } from '@/theme/fonts';
import { corner, space } from '@/theme/layout';

import { showToast } from './messages';
import { Picture } from './Picture';
import { Touchable } from './Touchable';
import { Text } from './Text';

interface Links {
  excellink?: string;
  pdflink?: string;
  doclink?: string;
}

const formats = [
  { link: 'excellink', name: 'XLS', picture: xls, color: colors.corvelGreen },
  { link: 'pdflink', name: 'PDF', picture: pdf, color: colors.newRed },
  { link: 'doclink', name: 'DOCX', picture: doc, color: colors.funBlue },
] as const;

/** Offers the distributor's form with which planning a goal begins. */
export function AimvaneFactFinderForm({ aimvaneFactFinderLinks = {} }: { aimvaneFactFinderLinks?: Links }) {
  // A button without an address would do nothing.
  const offered = formats.filter(({ link }) => aimvaneFactFinderLinks[link]);
  if (offered.length === 0) return null;
  return (
    <View style={styles.block}>
      <Text style={styles.heading}>Download Aimvane Fact Finder Form</Text>
      <View style={styles.row}>
        {offered.map(({ link, name, picture, color }) => (
          <Touchable
            key={name}
            style={styles.button}
            aria-label={`Fact finder form as ${name}`}
            onPress={() => openURL(aimvaneFactFinderLinks[link])}
            onLongPress={() => showToast(name)}
          >
            <Picture source={picture} style={styles.picture} tintColor={color} />
          </Touchable>
        ))}
      </View>
      <Text style={styles.note}>
        <Text style={styles.noteTitle}>Note:</Text>
        {
          ' Aimvane fact finder form is the first step towards Goal Planning process,\n please fill and submit it to your MFD.'
        }
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  block: { alignItems: 'center', gap: space.m, marginTop: space.l },
  heading: {
    color: colors.black,
    fontFamily: fonts.semiBold,
    fontSize: fontSize.ThirteenPoint,
    textAlign: 'center',
  },
  row: { width: '95%', flexDirection: 'row', justifyContent: 'space-evenly' },
  button: {
    padding: space.s,
    borderWidth: 1,
    borderRadius: corner.control,
    borderColor: colors.lightgrey,
    backgroundColor: colors.lightBackgroundGrey,
  },
  picture: { width: 45, height: 45 },
  note: {
    color: colors.greyText,
    fontFamily: fonts.regular,
    fontSize: fontSize.TenPoint,
    lineHeight: 1.5 * fontSize.TenPoint,
    textAlign: 'center',
  },
  noteTitle: { fontFamily: fonts.semiBold },
});
