import { Loader } from '@/components/loaders';
import { ModalFrame } from '@/components/ModalFrame';
import { colors } from '@/theme/colors';

/** Hides the whole app while another investor's sign-in link is being confirmed. */
export const GivingWay = () => (
  <ModalFrame visible isForGivingWay place="fill" label="Signing in" style={{ backgroundColor: colors.white }}>
    <Loader loadingText="Signing in..." />
  </ModalFrame>
);
