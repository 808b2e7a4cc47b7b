import dayjs from 'dayjs';
import ChevronDown from 'lucide-react-native/icons/chevron-down';
import ChevronLeft from 'lucide-react-native/icons/chevron-left';
import ChevronRight from 'lucide-react-native/icons/chevron-right';
import { useEffect, useRef, useState } from 'react';
import { ScrollView, View } from 'react-native';

import { months } from '@/config/tables/timing';
import { arrowKeys, listBox } from '@/platform/arrowKeys';
import { dateOf, inMonth, partsOf, type Day } from '@/utils/dates';

import { daysOfMonth, hasAllowedDay, isAllowed, nearestAllowed, yearsWithin, type Bounds } from './calendar';
import { useCalendarStyles, choiceHeight } from './calendarStyles';
import { ModalFrame } from './ModalFrame';
import { Picture } from './Picture';
import { Touchable } from './Touchable';
import { Text } from './Text';

interface ChoiceProps {
  text: string;
  label?: string;
  columns: number;
  isChosen: boolean;
  isPossible?: boolean;
  onPress: () => void;
}

function Choice({ text, label, columns, isChosen, isPossible = true, onPress }: ChoiceProps) {
  const styles = useCalendarStyles();
  return (
    <Touchable
      role="option"
      aria-label={label}
      aria-selected={isChosen}
      tabIndex={isChosen ? 0 : -1}
      disabled={!isPossible}
      onPress={onPress}
      style={[styles.choice, { width: `${100 / columns}%` }, isChosen && styles.chosen]}
    >
      <Text style={[styles.choiceText, !isPossible && styles.impossible, isChosen && styles.chosenText]}>{text}</Text>
    </Touchable>
  );
}

interface ViewProps extends Bounds {
  chosen: Day;
  onChoose: (day: Day) => void;
}

function Days({ chosen, onChoose, ...bounds }: ViewProps) {
  const styles = useCalendarStyles();
  const [year, month] = partsOf(chosen);
  return (
    <>
      <View style={styles.choices} aria-hidden>
        {['Sun', 'Mon', 'Tue', 'Wed', 'Thu', 'Fri', 'Sat'].map((weekday) => (
          <Text key={weekday} style={styles.weekday}>
            {weekday}
          </Text>
        ))}
      </View>
      <View style={styles.choices} aria-label="Day" {...listBox} {...arrowKeys(7)}>
        {daysOfMonth(year, month).map((day, place) =>
          day ? (
            <Choice
              key={place}
              text={String(dateOf(day))}
              label={dayjs(day).format('D MMMM YYYY')}
              columns={7}
              isChosen={day === chosen}
              isPossible={isAllowed(day, bounds)}
              onPress={() => onChoose(day)}
            />
          ) : (
            <View key={place} style={{ width: `${100 / 7}%` }} />
          ),
        )}
      </View>
    </>
  );
}

function Months({ chosen, onChoose, ...bounds }: ViewProps) {
  const styles = useCalendarStyles();
  const [year, present] = partsOf(chosen);
  return (
    <View style={styles.choices} aria-label="Month" {...listBox} {...arrowKeys(3)}>
      {months.map((name, place) => (
        <Choice
          key={name}
          text={name}
          columns={3}
          isChosen={place + 1 === present}
          isPossible={hasAllowedDay(year, place + 1, bounds)}
          onPress={() => onChoose(inMonth(chosen, year, place + 1))}
        />
      ))}
    </View>
  );
}

function Years({ chosen, onChoose, ...bounds }: ViewProps) {
  const styles = useCalendarStyles();
  const list = useRef<ScrollView>(null);
  const [years] = useState(() => yearsWithin(bounds));
  const [present, month] = partsOf(chosen);
  const row = Math.floor(years.indexOf(present) / 4);
  useEffect(() => {
    list.current?.scrollTo({ y: (row - 2) * choiceHeight, animated: false });
  }, [row]);
  return (
    <ScrollView ref={list}>
      <View style={styles.choices} aria-label="Year" {...listBox} {...arrowKeys(4)}>
        {years.map((year) => (
          <Choice
            key={year}
            text={String(year)}
            columns={4}
            isChosen={year === present}
            onPress={() => onChoose(inMonth(chosen, year, month))}
          />
        ))}
      </View>
    </ScrollView>
  );
}

interface Props extends Bounds {
  selectedDate: Day;
  onPick: (day: Day) => void;
  onDismiss: () => void;
}

/** A calendar in which a far year is two taps away, since dates of birth lie decades back. */
export function CalendarDialog({ selectedDate, onPick, onDismiss, ...bounds }: Props) {
  const styles = useCalendarStyles();
  const [chosen, setChosen] = useState(() => nearestAllowed(selectedDate, bounds));
  const [view, setView] = useState<'days' | 'months' | 'years'>('days');
  const [year, month] = partsOf(chosen);
  const chooseAndShow = (next: typeof view) => (day: Day) => {
    setChosen(nearestAllowed(day, bounds));
    setView(next);
  };
  const arrow = (label: string, icon: typeof ChevronLeft, toMonth: number) => {
    const isPossible = hasAllowedDay(year, toMonth, bounds);
    return (
      <Touchable
        aria-label={label}
        disabled={!isPossible}
        style={[styles.arrow, !isPossible && styles.off]}
        onPress={() => chooseAndShow('days')(inMonth(chosen, year, toMonth))}
      >
        <Picture source={icon} style={styles.icon} />
      </Touchable>
    );
  };
  const change = (label: string, text: string, to: typeof view) => (
    <Touchable aria-label={label} style={styles.switch} onPress={() => setView(view === to ? 'days' : to)}>
      <Text style={styles.switchText}>{text}</Text>
      <Picture source={ChevronDown} style={styles.down} />
    </Touchable>
  );

  return (
    <ModalFrame visible onClose={onDismiss} label="Choose a date" style={styles.dialog}>
      <Text style={styles.date} aria-live="polite">
        {dayjs(chosen).format('ddd, D MMM YYYY')}
      </Text>
      <View style={styles.bar}>
        {arrow('Previous month', ChevronLeft, month - 1)}
        {change('Change month', months[month - 1] ?? '', 'months')}
        {change('Change year', String(year), 'years')}
        {arrow('Next month', ChevronRight, month + 1)}
      </View>
      <View style={styles.view}>
        {view === 'days' && <Days chosen={chosen} onChoose={setChosen} {...bounds} />}
        {view === 'months' && <Months chosen={chosen} onChoose={chooseAndShow('days')} {...bounds} />}
        {view === 'years' && <Years chosen={chosen} onChoose={chooseAndShow('months')} {...bounds} />}
      </View>
      <View style={styles.buttons}>
        <Touchable style={styles.button} onPress={onDismiss}>
          <Text style={styles.buttonText}>Cancel</Text>
        </Touchable>
        <Touchable style={styles.button} onPress={() => onPick(chosen)}>
          <Text style={[styles.buttonText, styles.confirm]}>OK</Text>
        </Touchable>
      </View>
    </ModalFrame>
  );
}
