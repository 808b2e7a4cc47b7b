import { Page } from '@/components/Page';

import type { Exchange } from '../exchanges/exchange';
import { firstOfEach, OrderMemberPicker, useMember } from '../parts/OrderMemberPicker';

import { MemberRecords } from './MemberRecords';
import { RegistrationCard } from './RegistrationCard';
import { registrationsOf } from './registeredClients';

/** Under which codes the exchange knows a member, and whom it does not know yet as a nominee. */
export function RegisteredClientsScreen({ exchange }: { exchange: Exchange }) {
  const chosen = useMember(exchange);
  const people = { ...chosen.asked, answer: chosen.asked.answer && firstOfEach(chosen.asked.answer) };
  return (
    <Page title="Registered Client List">
      <MemberRecords
        chosen={chosen}
        picker={
          <OrderMemberPicker
            {...chosen}
            asked={people}
            textOf={({ clientName, clientId }) => `${clientName} | ${clientId}`}
          />
        }
        questionFor={registrationsOf}
        what="The registrations"
        card={(registration) => <RegistrationCard registration={registration} />}
      />
    </Page>
  );
}
