import { useEffect } from 'react';

import { Loader } from '@/components/loaders';
import { ModalFrame } from '@/components/ModalFrame';
import { appState, setAppState } from '@/session/appState';
import { colors } from '@/theme/colors';
import { waitFor } from '@/utils/timing';

let isThere = false;

function SigningIn() {
  useEffect(() => {
    isThere = true;
    return () => void (isThere = false);
  }, []);
  return <Loader loadingText="Signing in..." />;
}

/** Hides the whole app while another investor's sign-in link is being confirmed, and while a sign-in ends its screens. */
export const GivingWay = () => (
  <ModalFrame visible isForGivingWay place="fill" label="Signing in" style={{ backgroundColor: colors.white }}>
    <SigningIn />
  </ModalFrame>
);

/**
 * Waits until all other pop-ups have closed, unless the session ends by itself. An iPhone keeps one for ever that goes with
 * its screen while it holds another.
 */
export async function giveWay() {
  setAppState({ isGivingWay: true });
  while (!isThere && appState().isGivingWay) await waitFor(0.05);
}
