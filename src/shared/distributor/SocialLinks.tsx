/*
 * Shows a wrapping row of icon buttons, each opening one of the distributor's pages; until an
 * answer is there the row is empty.
 */
import { StyleSheet, View } from 'react-native';

import { CustomImageButton } from '@/components/buttons';
import { openURL } from '@/platform/openURL';
import { useAnswer } from '@/session/answers';
import { getDistributorID } from '@/session/sessionStore';
import { layout } from '@/theme/layout';

import { siteOf, socialMediaOf } from './socialMedia';

/** The distributor's pages on social networks; the platform says which, and in which order. */
export function SocialLinks() {
  const { answer: links = [] } = useAnswer(socialMediaOf(getDistributorID()), { kept: 'session' });
  return (
    <View style={styles.row}>
      {links.map(({ url, icon }) => (
        <CustomImageButton
          key={url}
          label={siteOf(url)}
          image={{ uri: icon }}
          containerStyle={styles.button}
          imageStyle={styles.icon}
          onPress={() => openURL(url)}
        />
      ))}
    </View>
  );
}

/**
 * Sized for six icons to a row: a drawer of 300 gives (300 - 120) / 6 = 30, and six icons with
 * their margins and the row's padding take 6 * 46 + 20 = 296.
 */
const side = (layout.drawerWidth - 120) / 6;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', padding: 10 },
  button: { margin: 8 },
  icon: { width: side, height: side },
});
