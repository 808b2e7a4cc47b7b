import { CustomTextInput } from '@/components/CustomTextInput';
import { Text } from '@/components/Text';
import { Touchable } from '@/components/Touchable';
import { isForNewcomers } from '@/config/build';
import { AppNavigator } from '@/session/navigator';
import type { Member } from '@/shared/invest/members';
import { formRoom } from '@/theme/layout';
import type { Day } from '@/utils/dates';

import { Advance, PlanDates } from '../parts/PlanDates';

export const MandateNote = ({ member }: { member: Member }) => (
  <Touchable
    style={{ marginBottom: formRoom.marginVertical }}
    onPress={() => void AppNavigator.navigate('BSEMandateList', { member })}
  >
    <Text look="note">
      Note: If you want to {isForNewcomers ? 'create or ' : ''}check your existing mandates, then{' '}
      <Text tone="brand" style={{ textDecorationLine: 'underline' }}>
        Go to Mandates List
      </Text>
    </Text>
  </Touchable>
);

interface ScheduleProps {
  plan: {
    count: string;
    start: Day | undefined;
    end: Day | undefined;
    firstOrderToday: 'Y' | 'N';
  };
  /** How many instalments there may be, in the exchange's words. */
  counts: string | undefined;
  isAsking: boolean;
  /** Tomorrow, unless the plan may begin earlier or is ordered later. */
  earliest?: Day;
  onCount: (count: string) => void;
  onStart: (start: Day) => void;
  /** Only where the end is the investor's own choice. */
  onEnd?: (end: Day) => void;
  onFirstToday: (choice: 'Y' | 'N') => void;
}

/** How often and from when: most investors leave it as it comes. */
export function ScheduleFields({
  plan,
  counts,
  isAsking,
  earliest,
  onCount,
  onStart,
  onEnd,
  onFirstToday,
}: ScheduleProps) {
  const { count, ...dates } = plan;
  return (
    <Advance fields={['count', 'start', 'end']}>
      <CustomTextInput
        name="count"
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
