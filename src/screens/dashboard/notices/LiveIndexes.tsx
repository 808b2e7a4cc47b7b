import { View } from 'react-native';

import { Pager } from '@/components/Pager';
import { Text } from '@/components/Text';
import { useAnswer } from '@/session/answers';

import { changeText, inPairs, liveIndexes, type IndexQuote } from './indexes';
import { useIndexStyles } from './indexStyles';

function IndexEntry({ quote }: { quote: IndexQuote }) {
  const styles = useIndexStyles();
  return (
    <View style={styles.entry}>
      <Text style={styles.name}>{quote.indexName}</Text>
      <Text style={styles.figure}>{quote.figure.replaceAll(',', '')}</Text>
      <Text style={[styles.change, quote.diff_amount >= 0 ? styles.rise : styles.fall]}>{changeText(quote)}</Text>
    </View>
  );
}

/**
 * The market's levels, two at a time. The home screen asks for them; their room is kept, so that they move nothing. They
 * have no day of their own, so older ones go once newer ones got lost.
 */
export function LiveIndexes() {
  const styles = useIndexStyles();
  const { answer, isAsking, isCurrent } = useAnswer(liveIndexes, { kept: 'session', asks: false });
  const quotes = isAsking || isCurrent ? (answer ?? []) : [];
  return (
    <View style={styles.ground}>
      <View style={styles.strip}>
        {quotes.length > 0 && (
          <Pager label="Market indexes" turnEvery={4000}>
            {inPairs(quotes).map((pair, place) => (
              <View key={place} style={styles.page}>
                {pair.map((quote) => (
                  <IndexEntry key={quote.indexName} quote={quote} />
                ))}
              </View>
            ))}
          </Pager>
        )}
      </View>
    </View>
  );
}
