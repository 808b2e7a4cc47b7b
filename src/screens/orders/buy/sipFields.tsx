import dayjs from 'dayjs';
import { useState } from 'react';

import downArrow from '@/assets/images/bseInvest/downArrow.svg';
import { CustomButton } from '@/components/buttons';
import { CustomTextInput } from '@/components/CustomTextInput';
import { DateField } from '@/components/DateField';
import { Text } from '@/components/Text';
import { TickBox } from '@/components/TickBox';
import { Touchable } from '@/components/Touchable';
import { appTypes, kestraConstants } from '@/config/build';
import { rupeeSymbol } from '@/config/symbols';
import { AppNavigator } from '@/session/navigator';
import type { Member } from '@/shared/invest/members';
import { getFormattedDate } from '@/utils/dates';

import type { SIPLimits } from '../exchanges/sip';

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
  /** A plan may start today; otherwise tomorrow at the earliest. */
  startsToday?: boolean;
  onCount: (count: string) => void;
  onStart: (start: Date) => void;
  /** Only where the end is the investor's own choice. */
  onEnd?: (end: Date) => void;
  onFirstToday: (choice: 'Y' | 'N') => void;
}

/** How often and from when: most investors leave it as it comes. */
export function ScheduleFields({
  plan,
  isAsking,
  startsToday = false,
  onCount,
  onStart,
  onEnd,
  onFirstToday,
}: ScheduleProps) {
  const [isOpen, setIsOpen] = useState(false);
  const { limits, count, start, end, firstOrderToday } = plan;
  const earliest = dayjs()
    .add(startsToday ? 0 : 1, 'day')
    .toDate();
  const counts = limits && `Number of Installments:\nMinimum: ${limits.leastCount}\nMaximum: ${limits.mostCount}`;
  return (
    <>
      <CustomButton look="link" text="Advance" rightImage={downArrow} onPress={() => setIsOpen(!isOpen)} />
      {isOpen && (
        <>
          <CustomTextInput
            header="No. of Installments"
            placeHolder="No. of Installments"
            keyboardType="number-pad"
            value={count}
            onChangeText={(text) => onCount(String(parseInt(text.replace(/\D/g, ''), 10) || 0))}
            showBottomText
            bottomText={counts}
            showRightView={isAsking}
            isLoading={isAsking}
          />
          <DateField
            header="Start Date"
            placeHolder="Start Date"
            value={start ? getFormattedDate(start) : ''}
            selectedDate={start ?? earliest}
            minimumDate={earliest}
            onDateChange={onStart}
          />
          {onEnd ? (
            <DateField
              header="End Date"
              placeHolder="End Date"
              value={end ? getFormattedDate(end) : ''}
              selectedDate={end ?? start}
              minimumDate={start && dayjs(start).add(1, 'day').toDate()}
              refusal={start ? undefined : 'Please select SIP Start Date'}
              onDateChange={onEnd}
            />
          ) : (
            <CustomTextInput
              header="End Date"
              placeHolder="End Date"
              value={end ? getFormattedDate(end) : ''}
              editable={false}
            />
          )}
          <TickBox
            text="First Order Today"
            isTicked={firstOrderToday === 'Y'}
            onChange={(isTicked) => onFirstToday(isTicked ? 'Y' : 'N')}
          />
        </>
      )}
    </>
  );
}
