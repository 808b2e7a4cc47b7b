import { appArea } from '@/platform/appArea';

/** Measured once at start; later changes of the window do not move what is drawn. */
export const layout = { window: appArea, drawerWidth: 0.8 * appArea.width };

/** Room between things, in steps of 4. */
export const space = { xs: 4, s: 8, m: 12, l: 16, xl: 24, xxl: 32 };
