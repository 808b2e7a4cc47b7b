import Close from 'lucide-react-native/icons/x';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import news from '@/assets/images/sideMenu/new.svg';
import { CustomButton, CustomImageButton } from '@/components/buttons';
import type { TitledLink } from '@/config/brand';
import { SOLVANE_CLIENTS, appCustomizationClient, appCustomizationsData } from '@/config/build';
import { openURL } from '@/platform/openURL';
import { AppNavigator } from '@/session/navigator';
import type { RouteName } from '@/session/routes';
import { brandStyles } from '@/theme/brandStyles';
import { colors } from '@/theme/colors';
import { inkOn } from '@/theme/contrast';
import { shadow, space } from '@/theme/layout';

const clients: (string | null)[] = [SOLVANE_CLIENTS[31152], SOLVANE_CLIENTS[31067], SOLVANE_CLIENTS[5537]];
const options = clients.includes(appCustomizationClient)
  ? (appCustomizationsData[appCustomizationClient!]?.options ?? [])
  : [];

/** A floating button that unfolds the client firm's links. */
export function FloatingLinks() {
  const styles = useStyles();
  const [isOpen, setIsOpen] = useState(false);
  if (options.length === 0) return null;
  const open = ({ url, screenName }: TitledLink) => {
    if (url) void openURL(url);
    if (screenName) void AppNavigator.navigate(screenName as RouteName);
    setIsOpen(false);
  };
  return (
    <View style={styles.frame}>
      {isOpen &&
        options.map((option) => (
          <CustomButton
            key={option.title}
            text={option.title}
            buttonStyle={styles.option}
            onPress={() => open(option)}
          />
        ))}
      <CustomImageButton
        label={isOpen ? 'Close' : 'New'}
        image={isOpen ? Close : news}
        imageStyle={styles.picture}
        containerStyle={styles.button}
        onPress={() => setIsOpen(!isOpen)}
      />
    </View>
  );
}

const useStyles = brandStyles(() =>
  StyleSheet.create({
    frame: {
      position: 'absolute',
      right: 20,
      bottom: 150,
      alignItems: 'flex-end',
      gap: space.s,
      pointerEvents: 'box-none',
    },
    option: { ...shadow.sheet, borderRadius: 22 },
    button: { ...shadow.sheet, width: 50, height: 50, borderRadius: 25, backgroundColor: colors.white },
    picture: { width: 28, height: 28, tintColor: inkOn(colors.white, colors.appPrimaryColor) },
  }),
);
