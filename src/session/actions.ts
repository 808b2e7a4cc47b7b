import { NavigationContext } from '@react-navigation/native';
import { useIsMutating, useMutation, useQueryClient, type MutationKey } from '@tanstack/react-query';
import { useContext, useEffect, useRef } from 'react';

import { queryClient } from '@/api/queries';
import { currentSession } from '@/api/requestSession';
import { closeFailure } from '@/platform/toast';
import { waitFor } from '@/utils/timing';

/**
 * Something that must not happen twice: an order, a sign-in, a registration. It is held from the very tap,
 * before any drawing, until `act` has finished, so a second tap in the same moment starts nothing.
 *
 * It belongs to its key and not to the view: who leaves a slow withdrawal and comes back finds its button busy. It ends
 * wherever the investor is by then, but only the screen in front moves on: ask `isInFront()` before opening another.
 */
export function useAction<Input = void>(
  key: MutationKey,
  act: (input: Input, isInFront: () => boolean) => Promise<unknown>,
) {
  const client = useQueryClient();
  const screen = useContext(NavigationContext);
  const isInFront = () => screen?.isFocused() ?? true;
  const { mutate } = useMutation({ mutationKey: key, mutationFn: (input: Input) => act(input, isInFront) });
  const isBusy = useIsMutating({ mutationKey: key, exact: true }) > 0;
  const start = (input: Input) => {
    if (client.isMutating({ mutationKey: key, exact: true })) return;
    // What the last try said would cover this one's progress.
    closeFailure();
    mutate(input);
  };
  return [start, isBusy] as const;
}

/** Whether the pop-up that began an act is still there. */
export function useIsOpen() {
  const isOpen = useRef(true);
  useEffect(() => () => void (isOpen.current = false), []);
  return () => isOpen.current;
}

/** Whether such an act is under way, whoever has started it. */
export const isUnderWay = (key: MutationKey) => queryClient.isMutating({ mutationKey: key, exact: true }) > 0;

/** Waits, and tells whether the same investor is still signed in: after a sign-out nothing goes on by itself. */
export async function waitSignedIn(seconds: number) {
  const session = currentSession();
  await waitFor(seconds);
  return session === currentSession();
}
