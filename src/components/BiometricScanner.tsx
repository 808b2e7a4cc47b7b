import { useEffect, useEffectEvent } from 'react';

import { biometrics } from '@/session/biometrics';

interface Props {
  onSuccess: () => void;
  onError: (failure: unknown) => void;
}

/** Asks for finger or face as soon as it is there. It draws nothing: the prompt is the phone's own. */
export function BiometricScanner({ onSuccess, onError }: Props) {
  const succeed = useEffectEvent(onSuccess);
  const fail = useEffectEvent(onError);

  useEffect(() => {
    let isShown = true;
    biometrics.authenticate().then(
      () => isShown && succeed(),
      (failure) => isShown && fail(failure),
    );
    return () => {
      isShown = false;
      biometrics.release();
    };
  }, []);

  return null;
}
