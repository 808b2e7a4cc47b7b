import { StyleSheet, View } from 'react-native';

import arrow from '@/assets/images/arrow.svg';
import bell from '@/assets/images/bell_icon.svg';
import downArrow from '@/assets/images/bseInvest/downArrow.svg';
import nextArrow from '@/assets/images/bseInvest/nextArrow.svg';
import checked from '@/assets/images/common/checked.svg';
import close from '@/assets/images/common/close.svg';
import downArrowBold from '@/assets/images/common/downArrowBold.svg';
import noInternet from '@/assets/images/common/noInternet.svg';
import hide from '@/assets/images/login/hide.svg';
import show from '@/assets/images/login/show.svg';
import menu from '@/assets/images/menu.svg';
import search from '@/assets/images/search/search.svg';
import background from '@/assets/images/splash/background.svg';
import logo from '@/assets/images/splash/logo.svg';
import ombraLogo from '@/assets/images/splash/ombra/logo.svg';
import { Picture } from '@/components/Picture';
import { Text } from '@/components/Text';
import { colors } from '@/theme/colors';
import { space } from '@/theme/layout';

import { Sample, Shelf } from './Shelf';

const tinted = {
  arrow, menu, bell, close, search, nextArrow, downArrow, downArrowBold, show, hide, checked, noInternet,
}; // prettier-ignore

export function Pictures() {
  return (
    <Shelf>
      {[30, 48].map((size) => (
        <Sample key={size} name={`Tinted, ${size} wide`}>
          <View style={styles.row}>
            {Object.entries(tinted).map(([name, picture]) => (
              <View key={name} style={styles.cell}>
                <Picture source={picture} tintColor={colors.appPrimaryColor} style={{ width: size, height: size }} />
                <Text look="note">{name}</Text>
              </View>
            ))}
          </View>
        </Sample>
      ))}
      <Sample name="Logos">
        <View style={styles.row}>
          <Picture source={logo} style={styles.logo} label="Platform" />
          <Picture source={ombraLogo} style={styles.logo} label="Ombra" />
          <Picture source={logo} style={styles.small} />
          <Picture source={ombraLogo} style={styles.small} />
        </View>
      </Sample>
      <Sample name="Background, covering">
        <Picture
          source={background}
          resizeMode="cover"
          tintColor={colors.appPrimaryColor}
          style={{ width: '100%', height: 400 }}
        />
      </Sample>
    </Shelf>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: space.m, alignItems: 'center' },
  cell: { width: 72, alignItems: 'center' },
  logo: { width: 120, height: 120 },
  small: { width: 45, height: 45 },
});
