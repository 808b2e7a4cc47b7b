import { registerRootComponent } from 'expo';

import { checkLogoTimeStamp } from '@/session/logoTimeStamp';

import { App } from './App';

setTimeout(checkLogoTimeStamp, 0);

registerRootComponent(App);
