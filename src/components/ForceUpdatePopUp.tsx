import { storeURL } from '@/config/build';
import { openURL } from '@/platform/openURL';
import { useAppState } from '@/session/appState';

import { CustomButton } from './buttons';
import { ModalFrame } from './ModalFrame';
import { NoticePage } from './NoticePage';
import { SafeAreaComponent } from './SafeAreaComponent';

/** Covers the app once the platform no longer accepts this version; only the store leads on. */
export function ForceUpdatePopUp() {
  const isShown = useAppState((state) => state.showForceUpdatePopUp);
  return (
    <ModalFrame visible={isShown} animation="slide" place="fill" label="New Update Available">
      <SafeAreaComponent>
        <NoticePage
          title="New Update Available"
          tone="brand"
          text="To continue using our service, you need to update this app."
        >
          <CustomButton text="Update" onPress={() => openURL(storeURL)} />
        </NoticePage>
      </SafeAreaComponent>
    </ModalFrame>
  );
}
