import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Expander } from '@/components/Expander';
import { FigureLine } from '@/components/Figures';
import { useAnswer } from '@/session/answers';
import { space } from '@/theme/layout';

import { exact, type Holding } from './holdings';
import { chargesFor, type SaleDraft } from './sale';

/** What the order would cost as it stands now. */
export function Charges({ draft, holding }: { draft: SaleDraft; holding: Holding }) {
  const { answer } = useAnswer(chargesFor(draft, holding));
  const [isOpen, setIsOpen] = useState(false);
  return (
    <>
      <Expander
        text={`Total charges & taxes: ${exact(answer?.total) || '-'}`}
        isOpen={isOpen}
        onPress={() => setIsOpen(!isOpen)}
      />
      {isOpen && answer && (
        <View style={styles.parts}>
          {answer.parts.map(({ label, amount }) => (
            <FigureLine key={label} label={label} value={exact(amount)} />
          ))}
        </View>
      )}
    </>
  );
}

const styles = StyleSheet.create({ parts: { gap: space.s, paddingTop: space.m } });
