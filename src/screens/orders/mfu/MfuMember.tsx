import { AppNavigator } from '@/session/navigator';
import { MemberCard } from '@/shared/invest/MemberCard';
import type { MfuClient } from '@/shared/invest/mfuClients';

/** For whom an order is. Every form opens from the screen on which the member was chosen. */
export const MfuMember = ({ client: { clientName, clientId, can, moh } }: { client: MfuClient }) => (
  <MemberCard
    member={{ clientName, clientId: String(clientId), clientCode: can, moh }}
    codeName="CAN"
    onPress={() => AppNavigator.goBack()}
  />
);
