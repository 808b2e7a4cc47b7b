/*
 * Asks in a modal which route an order should take and hands the answer to its owner through
 * callbacks. The login's exchange, read from the session on each render, decides whether a second
 * button stands beside MFU. No open state is kept here: the frame is rendered as visible, so the
 * owner opens and closes the chooser by mounting and unmounting it.
 */
import Landmark from 'lucide-react-native/icons/landmark';
import Layers from 'lucide-react-native/icons/layers';
import { StyleSheet, View } from 'react-native';

import { ModalFrame } from '@/components/ModalFrame';
import { Picture, type PictureSource } from '@/components/Picture';
import { PopUpHead } from '@/components/PopUpHead';
import { Text } from '@/components/Text';
import { Touchable } from '@/components/Touchable';
import { getExchangeFromLoginData } from '@/session/sessionStore';
import { brandStyles } from '@/theme/brandStyles';
import { colors } from '@/theme/colors';
import { inkOn } from '@/theme/contrast';
import { corner, space } from '@/theme/layout';

interface Props {
  /**
   * Runs from the frame and the head. The route buttons don't call it, so an owner that wants the
   * chooser gone after a choice sees to that in onExchange and onMFU.
   */
  onClose: () => void;
  onExchange: () => void;
  onMFU: () => void;
}

function Way({ name, picture, onPress }: { name: string; picture: PictureSource; onPress: () => void }) {
  const styles = useStyles();
  return (
    <Touchable aria-label={name} style={styles.way} onPress={onPress}>
      <Picture source={picture} style={styles.picture} />
      <Text look="title">{name}</Text>
    </Touchable>
  );
}

/**
 * For an investor who may order through the login's exchange and through MFU. It stays until its owner takes it away.
 */
export function ExchangeChooser({ onClose, onExchange, onMFU }: Props) {
  const styles = useStyles();
  // BSE and NSE get a button of their own; with another value, or none, MFU stands alone.
  const exchange = getExchangeFromLoginData();
  return (
    <ModalFrame visible onClose={onClose} label="Invest through" style={styles.card}>
      <PopUpHead title="Invest through" onClose={onClose} />
      <View style={styles.ways}>
        {(exchange === 'BSE' || exchange === 'NSE') && <Way name={exchange} picture={Landmark} onPress={onExchange} />}
        <Way name="MFU" picture={Layers} onPress={onMFU} />
      </View>
    </ModalFrame>
  );
}

/**
 * The digits appended to the brand colour are hex alpha, 60 about 38 per cent and 10 about 6, so
 * appPrimaryColor has to be a six-digit hex colour. The radius of 56 is half of 112, which makes
 * each way a circle.
 */
const useStyles = brandStyles(() =>
  StyleSheet.create({
    card: {
      width: '90%',
      gap: space.m,
      paddingBottom: space.xxl,
      borderRadius: corner.sheet,
      backgroundColor: colors.white,
    },
    ways: { flexDirection: 'row', justifyContent: 'space-evenly' },
    way: {
      width: 112,
      height: 112,
      alignItems: 'center',
      justifyContent: 'center',
      gap: space.s,
      borderWidth: 1,
      borderColor: `${colors.appPrimaryColor}60`,
      borderRadius: 56,
      backgroundColor: `${colors.appPrimaryColor}10`,
    },
    picture: { width: 32, height: 32, tintColor: inkOn(colors.white, colors.appPrimaryColor) },
  }),
);
