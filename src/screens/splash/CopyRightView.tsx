import { Text } from 'react-native';

import { appCustomizationClient, appCustomizationsData } from '@/config/build';

import { splashStyles } from './splashStyles';

/** Some firms name who stands behind their app. */
export function CopyRightView() {
  const text = appCustomizationClient && appCustomizationsData[appCustomizationClient]?.copyRightText;
  return text ? <Text style={splashStyles().footerText}>{text}</Text> : null;
}
