import Plus from 'lucide-react-native/icons/plus';

import { passes } from '@/components/messages';
import { Page } from '@/components/Page';
import { isForNewcomers } from '@/config/build';
import { AppNavigator, useParams } from '@/session/navigator';

import type { Exchange } from '../exchanges/exchange';
import { OrderMemberPicker, useMember } from '../parts/OrderMemberPicker';
import { RoundButton } from '../parts/RoundButton';

import { MandateCard } from './MandateCard';
import { mandatesOf } from './mandates';
import { MemberRecords } from './MemberRecords';

/** From which accounts a member's instalments are paid, and what the banks say of it. */
export function MandateListScreen({ exchange }: { exchange: Exchange }) {
  const chosen = useMember(exchange, useParams('BSEMandateList')?.member);
  const { member } = chosen;
  const create = () => {
    if (member?.clientCode && member.memberId) void AppNavigator.navigate('CreateMandate', { member });
    else passes('Member ID and Client code is not available');
  };
  return (
    <Page title="BSE Mandate List">
      <MemberRecords
        chosen={chosen}
        picker={<OrderMemberPicker {...chosen} />}
        questionFor={mandatesOf}
        what="The mandates"
        card={(mandate, owner) => <MandateCard mandate={mandate} member={owner} />}
      />
      {isForNewcomers && <RoundButton label="Create Mandate" image={Plus} onPress={create} />}
    </Page>
  );
}
