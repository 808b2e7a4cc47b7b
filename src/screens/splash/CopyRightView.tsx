import { Text } from '@/components/Text';
import { appCustomizationClient, appCustomizationsData } from '@/config/build';

import { useSplashStyles } from './splashStyles';

const text = appCustomizationClient && appCustomizationsData[appCustomizationClient]?.copyRightText;

/** Some firms name who stands behind their app. */
export function CopyRightView() {
  const styles = useSplashStyles();
  return text ? <Text style={styles.footerText}>{text}</Text> : null;
}
