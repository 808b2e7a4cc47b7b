/*
 * Wraps the general `Choice` for client entries, showing names but handing back the whole entry.
 */
import { Choice } from '@/components/Choice';

import type { ClientListEntry } from './clients';

interface Props {
  /**
   * Undefined as long as the family's list has not been answered.
   */
  clients: readonly ClientListEntry[] | undefined;
  client: ClientListEntry | undefined;
  onChoose: (client: ClientListEntry) => void;
}

/** Chooses for whom a statement or a tax paper is. */
export const ClientPicker = ({ clients, client, onChoose }: Props) => (
  <Choice
    name="client"
    title="Select Client"
    placeholderText="Select Client"
    options={clients}
    textOf={({ clientName }) => clientName}
    chosen={client}
    onChoose={onChoose}
  />
);
