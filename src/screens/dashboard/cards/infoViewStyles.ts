import { StyleSheet } from 'react-native';

import { brandStyles } from '@/theme/brandStyles';
import { colors } from '@/theme/colors';
import { fontSize } from '@/theme/fontSize';
import { fonts } from '@/theme/fonts';
import { layout, space } from '@/theme/layout';
import { amountText } from '@/theme/text';

import { cardMargin } from './cardStyles';

const picture = 25;

export const valueSize = fontSize.FourteenPoint;

/** What half a card leaves beside the picture. */
export const valueRoom = layout.window.width / 2 - cardMargin - picture - 2 * space.s - space.m;

export const arrowRoom = 1.5 * fontSize.TenPoint;

export const infoViewStyles = brandStyles(() =>
  StyleSheet.create({
    tile: { flex: 1, flexDirection: 'row', paddingVertical: space.m },
    box: { paddingHorizontal: space.s, paddingLeft: space.m, justifyContent: 'center' },
    picture: { width: picture, height: picture },
    texts: { flex: 1, justifyContent: 'space-between' },
    title: { color: colors.greyText, fontFamily: fonts.ClanProNews, fontSize: fontSize.TwelvePoint },
    values: {
      flexDirection: 'row',
      alignItems: 'center',
      marginTop: 6,
      marginRight: space.s,
      minHeight: 1.4 * valueSize,
    },
    value: { color: colors.black, fontFamily: fonts.ClanProMedium, ...amountText },
    arrow: { marginLeft: 2, color: colors.laPalma, fontSize: fontSize.TenPoint },
    loss: { color: colors.appRed },
    next: { width: 16, height: 16, alignSelf: 'center', marginRight: space.s },
  }),
);
