import { storeURL } from '@/config/build';
import { useAppField } from '@/context/appContext';
import { openURL } from '@/platform/openURL';
import { colors } from '@/theme/colors';
import { fonts } from '@/theme/fonts';

import { CustomButton } from './buttons';
import { ModalFrame } from './ModalFrame';
import { NoticePage } from './NoticePage';
import { SafeAreaComponent } from './SafeAreaComponent';

/** Covers the app once the platform no longer accepts this version; only the store leads on. */
export function ForceUpdatePopUp() {
  const isShown = useAppField('showForceUpdatePopUp');
  return (
    <ModalFrame visible={isShown} animation="slide" place="fill" label="New Update Available">
      <SafeAreaComponent>
        <NoticePage
          title="New Update Available"
          titleStyle={{ color: colors.appPrimaryColor, fontFamily: fonts.ClanProMedium }}
          text="To continue using our service, you need to update this app."
          textStyle={{ color: colors.appPrimaryColor, fontFamily: fonts.ClanProNews }}
        >
          <CustomButton text="Update" buttonStyle={{ borderRadius: 8 }} onPress={() => openURL(storeURL)} />
        </NoticePage>
      </SafeAreaComponent>
    </ModalFrame>
  );
}
