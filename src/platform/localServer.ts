import { TurboModuleRegistry, type TurboModule } from 'react-native';

import { localPorts } from './localPorts';

interface SourceCode extends TurboModule {
  getConstants(): { scriptURL?: string | null };
}

/** During development the app's script comes from the machine that runs the local platform server as well. */
const script = TurboModuleRegistry.get<SourceCode>('SourceCode')?.getConstants().scriptURL;
const host = script?.match(/^https?:\/\/([^:/]+)/)?.[1] ?? 'localhost';

export const localServer = {
  platform: `http://${host}:${localPorts.platform}`,
  outside: `http://${host}:${localPorts.outside}`,
};
