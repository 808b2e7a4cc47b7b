import { CustomTextInput } from '@/components/CustomTextInput';
import { Text } from '@/components/Text';
import { Touchable } from '@/components/Touchable';
import { appTypes, kestraConstants } from '@/config/build';
import { rupeeSymbol } from '@/config/symbols';
import { AppNavigator } from '@/session/navigator';
import type { Member } from '@/shared/invest/members';

import type { SIPLimits } from '../exchanges/sip';
import { Advance, PlanDates } from '../parts/PlanDates';

export const amountLimits = (limits: SIPLimits | undefined) =>
  limits ? `Minimum Amount ${rupeeSymbol}${limits.leastAmount}\nMaximum Amount ${rupeeSymbol}${limits.mostAmount}` : '';

const canCreate = kestraConstants.appType === appTypes.robo;

export const MandateNote = ({ member }: { member: Member }) => (
  <Touchable onPress={() => void AppNavigator.navigate('BSEMandateList', { member })}>
    <Text look="note">
      Note: If you want to {canCreate ? 'create or ' : ''}check your existing mandates, then{' '}
      <Text tone="brand" style={{ textDecorationLine: 'underline' }}>
        Go to Mandates List
      </Text>
    </Text>
  </Touchable>
);

interface ScheduleProps {
  plan: {
    limits: SIPLimits | undefined;
    count: string;
    start: Date | undefined;
    end: Date | undefined;
    firstOrderToday: 'Y' | 'N';
  };
  isAsking: boolean;
  /** Tomorrow, unless the plan may begin earlier or is ordered later. */
  earliest?: Date;
  onCount: (count: string) => void;
  onStart: (start: Date) => void;
  /** Only where the end is the investor's own choice. */
  onEnd?: (end: Date) => void;
  onFirstToday: (choice: 'Y' | 'N') => void;
}

/** How often and from when: most investors leave it as it comes. */
export function ScheduleFields({ plan, isAsking, earliest, onCount, onStart, onEnd, onFirstToday }: ScheduleProps) {
  const { limits, count, ...dates } = plan;
  const counts = limits && `Number of Installments:\nMinimum: ${limits.leastCount}\nMaximum: ${limits.mostCount}`;
  return (
    <Advance>
      <CustomTextInput
        header="No. of Installments"
        placeHolder="No. of Installments"
        keyboardType="number-pad"
        value={count}
        onChangeText={onCount}
        showBottomText
        bottomText={counts}
        showRightView={isAsking}
        isLoading={isAsking}
      />
      <PlanDates
        {...dates}
        earliest={earliest}
        onStart={onStart}
        onEnd={onEnd}
        noStart="Please select SIP Start Date"
        onFirstToday={onFirstToday}
      />
    </Advance>
  );
}
