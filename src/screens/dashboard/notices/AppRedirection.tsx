import { StyleSheet } from 'react-native';

import redirect from '@/assets/images/dashboard/banner/redirect.svg';
import { Picture } from '@/components/Picture';
import { Text } from '@/components/Text';
import { Touchable } from '@/components/Touchable';
import { appTypes, isIOS, kestraConstants } from '@/config/build';
import { openURL } from '@/platform/openURL';
import { useAnswer } from '@/session/answers';
import { brandStyles } from '@/theme/brandStyles';
import { colors } from '@/theme/colors';
import { inkOn } from '@/theme/contrast';
import { corner, pageMargin, space } from '@/theme/layout';
import { textLooks } from '@/theme/text';

import { appRedirectionInfo } from './offers';

const isCommon = kestraConstants.appType === appTypes.common;

/** Sends investors of the app that all share to their distributor's own one. */
export function AppRedirection() {
  const styles = useStyles();
  const { answer } = useAnswer(isCommon ? appRedirectionInfo() : undefined, { kept: 'session' });
  const link = answer?.[isIOS ? 'ios' : 'android'];
  if (!link) return null;
  return (
    <Touchable role="link" opacity={0.9} style={styles.card} onPress={() => openURL(link)}>
      <Text look="body" style={styles.text}>
        <Text style={styles.title}>Your MFD has Personalize App.</Text>
        {'\nPlease click here to go'}
      </Text>
      <Picture source={redirect} style={styles.picture} tintColor={colors.white} />
    </Touchable>
  );
}

const useStyles = brandStyles(() =>
  StyleSheet.create({
    card: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: space.m,
      marginHorizontal: pageMargin,
      padding: space.l,
      borderRadius: corner.card,
      backgroundColor: inkOn(colors.white, colors.appPrimaryColor),
    },
    text: { flex: 1, color: colors.white },
    title: { fontFamily: textLooks.name.fontFamily },
    picture: { width: 24, height: 24 },
  }),
);
