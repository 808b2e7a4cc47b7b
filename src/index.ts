/*
 * Starts the app and registers its root component.
 */
import { registerRootComponent } from 'expo';

import { showTabIcon } from '@/platform/tabIcon';
import { checkLogoTimeStamp } from '@/session/logoTimeStamp';
import { colors } from '@/theme/colors';

import { App } from './App';

// Runs after this module has finished, registration included.
setTimeout(checkLogoTimeStamp, 0);
showTabIcon(colors.appPrimaryColor);

registerRootComponent(App);
