import { Loader } from '@/components/loaders';
import { ModalFrame } from '@/components/ModalFrame';
import { useAppState } from '@/session/appState';
import { colors } from '@/theme/colors';

/** Hides the whole app while another investor's sign-in link is being confirmed. */
export function GivingWay() {
  const isShown = useAppState((state) => state.isGivingWay);
  return (
    <ModalFrame visible={isShown} place="fill" label="Signing in" style={{ backgroundColor: colors.white }}>
      <Loader loadingText="Signing in..." />
    </ModalFrame>
  );
}
