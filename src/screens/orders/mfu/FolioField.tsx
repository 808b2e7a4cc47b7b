import { FormChoice } from '@/components/Choice';
import { useAnswer } from '@/session/answers';
import type { MfuClient } from '@/shared/invest/mfuClients';
import type { MfuScheme } from '@/shared/invest/mfuSchemes';
import { getFolioNameForMFU, newFolioInMFU } from '@/utils/folios';

import { foliosWith } from '../exchanges/schemes';

/** The member's folios with the scheme's fund house. */
export const useFolios = (client: MfuClient, { fundCode }: MfuScheme) =>
  useAnswer(foliosWith(fundCode, { clientId: String(client.clientId) }));

interface Props {
  folios: readonly string[] | undefined;
  /** A purchase may open a new one. */
  mayBeNew?: boolean;
  folio: string;
  onChoose: (folio: string) => void;
}

export const FolioField = ({ folios = [], mayBeNew = false, folio, onChoose }: Props) => (
  <FormChoice
    title="Select Folio"
    placeholderText="Select Folio"
    options={mayBeNew ? [newFolioInMFU, ...folios] : folios}
    textOf={getFolioNameForMFU}
    chosen={folio}
    onChoose={onChoose}
  />
);
