import { createContext, useContext, useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { space } from '@/theme/layout';

import { stillWrong, tellFault, type FieldCheck, type ToldFault } from './faults';
import { useReveal } from './FormScroll';
import { Text } from './Text';

/** A form's checks at its button. */
export function useChecks(checks: readonly FieldCheck[]) {
  const [told, setTold] = useState<ToldFault>();
  return {
    /** For the form's `FaultArea`. */
    told: stillWrong(told, checks),
    /** Tells what is wrong; true when nothing is. */
    pass() {
      const fault = tellFault(checks);
      setTold(fault);
      return !fault;
    },
  };
}

const Told = createContext<ToldFault | undefined>(undefined);

/** Part of a form: the field in it that bears the fault's name shows it. */
export const FaultArea = Told.Provider;

export const useToldFault = () => useContext(Told);

/** Every field ends with it. */
export function FieldFault({ of: field }: { of: string }) {
  const told = useToldFault();
  const reveal = useReveal();
  const view = useRef<View>(null);
  const isHere = told?.field === field;
  useEffect(() => {
    if (isHere) reveal(view.current);
  }, [told, isHere, reveal]);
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

const styles = StyleSheet.create({ place: { marginTop: space.xs } });
