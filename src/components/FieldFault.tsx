import { createContext, useContext, useEffect, useRef, useState, type RefObject } from 'react';
import { StyleSheet, View } from 'react-native';

import { space } from '@/theme/layout';

import { stillWrong, tellFault, type FieldCheck, type ToldFault } from './faults';
import { useReveal } from './FormScroll';
import { Text } from './Text';

/** A form's checks at its button. */
export function useChecks(checks: readonly FieldCheck<string>[]) {
  const [told, setTold] = useState<ToldFault>();
  const tell = (present: typeof checks) => {
    const fault = tellFault(present);
    setTold(fault);
    return !fault;
  };
  return {
    /** For the form's `FaultArea`. */
    told: stillWrong(told, checks),
    /** Tells what is wrong; true when nothing is. */
    pass: () => tell(checks),
    /** The same by checks that know more than the form has drawn yet. */
    tell,
  };
}

export type Checks = Omit<ReturnType<typeof useChecks>, 'told'>;

export type TellChecks = Checks['tell'];

const Told = createContext<ToldFault | undefined>(undefined);

/** Part of a form: the field in it that bears the fault's name shows it. */
export const FaultArea = Told.Provider;

export const useToldFault = () => useContext(Told);

interface Props {
  /** The field's name, if its form has given it one; several where it asks for several things. */
  of: string | readonly string[] | undefined;
  /** The whole field, where it may be higher than a line of text: then it comes into sight from its top on. */
  field?: RefObject<View | null>;
}

/** Every field ends with it. */
export function FieldFault({ of: names, field }: Props) {
  const told = useToldFault();
  const reveal = useReveal();
  const view = useRef<View>(null);
  const isHere = told !== undefined && [names].flat().includes(told.field);
  useEffect(() => {
    if (!isHere) return;
    if (field) reveal(field.current, space.xxl);
    else reveal(view.current);
  }, [told, isHere, reveal, field]);
  return (
    isHere && (
      <View ref={view} style={styles.place}>
        <Text look="label" tone="danger" role="alert">
          {told.words}
        </Text>
      </View>
    )
  );
}

/** For a field that ends with room of its own: the words stand nearer to it than to the next one. */
export const FaultBelow = (props: Props) => (
  <View style={styles.below}>
    <FieldFault {...props} />
  </View>
);

const styles = StyleSheet.create({
  place: { marginTop: space.xs },
  below: { marginTop: -10, marginBottom: 10 },
});
