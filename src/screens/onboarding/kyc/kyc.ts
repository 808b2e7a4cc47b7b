import { createContext, useContext } from 'react';

import type { Ask } from '@/components/outside/useOverlay';
import type { WizardDraft } from '@/session/draft';

import type { useFacts } from './facts';
import type { Papers } from './papers';
import type { openPlace } from './place';
import type { Provider } from './provider';

/** What all pages of the video KYC share. */
export interface Kyc {
  draft: WizardDraft<Papers>;
  provider: Provider;
  /** Draws a picker, the recorder or another party's page above the wizard. */
  ask: Ask;
  /** Does one thing at a time, covered by the loader. Where it halts, the investor is told. */
  run: (work: () => Promise<unknown>) => void;
  /** What the loader says. */
  say: (text: string) => void;
  facts: ReturnType<typeof useFacts>;
  place: ReturnType<typeof openPlace>;
  /** Shows a page and notes at the platform that the one before it is done. */
  goTo: (index: number) => void;
}

export const KycContext = createContext<Kyc | undefined>(undefined);

export const useKyc = () => useContext(KycContext)!;
