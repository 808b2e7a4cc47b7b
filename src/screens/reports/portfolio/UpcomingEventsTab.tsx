import { memo } from 'react';
import { View } from 'react-native';

import { Card } from '@/components/Card';
import { Figures } from '@/components/Figures';
import { Text } from '@/components/Text';
import { getFormattedDateForSpecificString } from '@/utils/dates';
import { rupeesOf } from '@/utils/money';

import { MemberTab } from './MemberTab';
import { upcomingEventsOf, type UpcomingEvent } from './upcomingEvents';

const EventCard = memo(function EventCard({ item: event }: { item: UpcomingEvent }) {
  return (
    <Card>
      <View>
        <Text look="title">{event.fund_name}</Text>
        <Text look="label">Policy Number: {event.policyNumber}</Text>
      </View>
      <Figures
        of={[
          { label: 'Event', value: event.event_name },
          { label: 'Date', value: getFormattedDateForSpecificString(event.event_date) },
          { label: 'Amount', value: rupeesOf(event.event_amount_show) },
        ]}
      />
    </Card>
  );
});

export const UpcomingEventsTab = ({ isShown }: { isShown: boolean }) => (
  <MemberTab
    isShown={isShown}
    questionFor={upcomingEventsOf}
    row={EventCard}
    nothing="No upcoming events available."
    what="The upcoming events"
  />
);
