import Star from 'lucide-react-native/icons/star';
import Basket from 'lucide-react-native/icons/shopping-basket';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import nextArrow from '@/assets/images/bseInvest/nextArrow.svg';
import menu from '@/assets/images/menu.svg';
import { CustomButton } from '@/components/buttons';
import { ModalFrame } from '@/components/ModalFrame';
import { Picture } from '@/components/Picture';
import { Text } from '@/components/Text';
import { Touchable } from '@/components/Touchable';
import { SOLVANE_CLIENTS, appCustomizationClient, appCustomizationsData } from '@/config/build';
import { openURL } from '@/platform/openURL';
import { colors } from '@/theme/colors';
import { inkOn, textOn } from '@/theme/contrast';
import { corner, layout, pageMargin, space } from '@/theme/layout';

const { programme, shop, customOptions5813 = [] } = appCustomizationsData[SOLVANE_CLIENTS[5813]] ?? {};

/** Two links of client 5813 and a list of more. */
export function Links5813() {
  const [visible, setVisible] = useState(false);
  const close = () => setVisible(false);
  if (appCustomizationClient !== SOLVANE_CLIENTS[5813]) return null;
  const links = [
    { link: programme, picture: Star, tint: inkOn(colors.appPrimaryColor, '#FFC83D'), ground: colors.appPrimaryColor },
    { link: shop, picture: Basket, tint: textOn(colors.appSecondryColor), ground: colors.appSecondryColor },
  ];
  return (
    <View style={styles.links}>
      <View style={styles.row}>
        {links.map(
          ({ link, picture, tint, ground }) =>
            link && (
              <CustomButton
                key={link.title}
                text={link.title}
                image={picture}
                imageStyle={[styles.picture, { tintColor: tint }]}
                numberOfLines={2}
                buttonStyle={[styles.link, { backgroundColor: ground }]}
                textStyle={{ color: textOn(ground) }}
                onPress={() => openURL(link.url)}
              />
            ),
        )}
      </View>
      <CustomButton
        text="More"
        label="More links"
        image={menu}
        imageStyle={[styles.picture, { tintColor: textOn(colors.appPrimaryColor) }]}
        buttonStyle={styles.more}
        onPress={() => setVisible(true)}
      />
      <ModalFrame visible={visible} onClose={close} label="More links" style={styles.list}>
        {customOptions5813.map(({ title, url }) => (
          <Touchable key={title} role="link" style={styles.entry} onPress={() => openURL(url)}>
            <Text look="name" tone="brand" style={styles.title}>
              {title}
            </Text>
            <Picture source={nextArrow} style={styles.arrow} tintColor={inkOn(colors.white, colors.appPrimaryColor)} />
          </Touchable>
        ))}
        <CustomButton look="danger" text="Close" buttonStyle={styles.close} onPress={close} />
      </ModalFrame>
    </View>
  );
}

const styles = StyleSheet.create({
  links: { gap: space.m, paddingHorizontal: pageMargin },
  row: { flexDirection: 'row', gap: space.m },
  link: { flex: 1, borderRadius: 24, paddingHorizontal: space.m },
  picture: { width: 20, height: 20, marginHorizontal: space.xs },
  more: { width: '70%', alignSelf: 'center', borderRadius: 24 },
  list: {
    width: 0.9 * layout.window.width,
    gap: space.m,
    padding: space.l,
    borderRadius: corner.sheet,
    backgroundColor: colors.white,
  },
  entry: {
    minHeight: 48,
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.m,
    paddingHorizontal: space.m,
    borderWidth: 1,
    borderColor: colors.lightgrey,
    borderRadius: corner.control,
  },
  title: { flex: 1 },
  arrow: { width: 16, height: 16 },
  close: { width: '50%', alignSelf: 'center' },
});
