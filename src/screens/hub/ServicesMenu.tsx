import ArrowRight from 'lucide-react-native/icons/arrow-right';
import { ScrollView, StyleSheet } from 'react-native';

import { CustomButton } from '@/components/buttons';
import { showAlertWithCustomActions } from '@/components/messages';
import { ModalFrame } from '@/components/ModalFrame';
import { PopUpHead } from '@/components/PopUpHead';
import type { ClientContent } from '@/config/brand';
import { AppNavigator } from '@/session/navigator';
import { brandStyles } from '@/theme/brandStyles';
import { colors } from '@/theme/colors';
import { inkOn } from '@/theme/contrast';
import { corner, layout, space } from '@/theme/layout';

interface Props {
  services: NonNullable<ClientContent['services']>;
  close: () => void;
}

/** What else the distributor's firm offers: on a page of its own, or on request. */
export function ServicesMenu({ services: { title: menu, options }, close }: Props) {
  const styles = useStyles();
  const askToContact = () =>
    showAlertWithCustomActions({
      title: 'To know more about this service or to avail this service.',
      actions: [
        { text: 'Cancel', style: 'destructive' },
        {
          text: 'Contact Us',
          onPress() {
            close();
            void AppNavigator.navigate('ContactUs');
          },
        },
      ],
    });
  const open = (title: string, url?: string) => {
    if (!url) return askToContact();
    close();
    void AppNavigator.navigate('WebView', { title, url });
  };
  return (
    <ModalFrame visible onClose={close} label={menu} style={styles.card}>
      <PopUpHead title={menu} onClose={close} />
      <ScrollView contentContainerStyle={styles.options}>
        {options.map(({ title, url }) => (
          <CustomButton
            key={title}
            look="quiet"
            text={title}
            rightImage={ArrowRight}
            buttonStyle={styles.option}
            textStyle={styles.optionText}
            imageStyle={styles.arrow}
            onPress={() => open(title, url)}
          />
        ))}
      </ScrollView>
    </ModalFrame>
  );
}

const useStyles = brandStyles(() =>
  StyleSheet.create({
    card: {
      width: 0.9 * layout.window.width,
      maxHeight: '70%',
      borderRadius: corner.sheet,
      backgroundColor: colors.white,
    },
    options: { gap: space.s, padding: space.l, paddingTop: 0 },
    option: { justifyContent: 'space-between', paddingHorizontal: space.m },
    optionText: { textAlign: 'left' },
    arrow: { width: 18, height: 18, marginRight: 0, tintColor: inkOn(colors.white, colors.appPrimaryColor) },
  }),
);
