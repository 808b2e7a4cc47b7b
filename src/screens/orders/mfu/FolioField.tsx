import { AnswerChoice } from '@/components/AnswerChoice';
import { useAnswer, type Asked } from '@/session/answers';
import type { MfuClient } from '@/shared/invest/mfuClients';
import type { MfuScheme } from '@/shared/invest/mfuSchemes';
import { getFolioNameForMFU, newFolioInMFU } from '@/utils/folios';

import { foliosWith } from '../exchanges/schemes';

/** The member's folios with the scheme's fund house. */
export const useFolios = (client: MfuClient, { fundCode }: MfuScheme) =>
  useAnswer(foliosWith(fundCode, { clientId: String(client.clientId) }));

interface Props {
  folios: Asked<string[]>;
  folio: string;
  onChoose: (folio: string) => void;
}

/** The folio of a purchase, which may open a new one. */
export const FolioField = ({ folios, folio, onChoose }: Props) => (
  <AnswerChoice
    title="Select Folio"
    placeholderText="Select Folio"
    asked={{ ...folios, answer: [newFolioInMFU, ...(folios.answer ?? [])] }}
    what="The member’s own folios"
    textOf={getFolioNameForMFU}
    chosen={folio}
    onChoose={onChoose}
  />
);
