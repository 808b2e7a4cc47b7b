import { useWindowDimensions, type ViewStyle } from 'react-native';

import { appArea } from '@/platform/appArea';

/** Measured once at start; later changes of the window do not move what is drawn. */
export const layout = { window: appArea, drawerWidth: 0.8 * appArea.width };

export const isNarrow = appArea.width < 360;

/** For what spans the app: a foldable that is closed, or a tablet that is turned, leaves it less than at the start. */
export const useAppWidth = () => Math.min(useWindowDimensions().width, appArea.width);

/** Room between things, in steps of 4. */
export const space = { xs: 4, s: 8, m: 12, l: 16, xl: 24, xxl: 32 };

/** What a page leaves free at both sides. */
export const pageMargin = space.l;

/** What each part of a form leaves free above and below itself, a field or not. */
export const formRoom = { marginVertical: 10 };

/** Corners: of what is tapped or typed in, of cards, and of what lies above a page. */
export const corner = { control: 8, card: 12, sheet: 16 };

/** Cards lie on a page, sheets and floating bars above it. */
export const shadow = {
  card: { boxShadow: '0 1px 4px #00000014' },
  sheet: { boxShadow: '0 4px 16px #00000029' },
} satisfies Record<string, ViewStyle>;
