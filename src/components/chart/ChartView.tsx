import { memo, useEffect, useEffectEvent, useRef, useState } from 'react';
import { View } from 'react-native';

import { untilAnswered } from '@/api/queries';
import { WebPage, type WebPageHandle } from '@/platform/WebPage';

import { useTries } from '../useTries';

import type { Chart } from './charts';
import { ChartShape } from './ChartShape';
import { chartStyles as styles } from './chartStyles';
import { chartWords } from './words';

let known: string | undefined;

/** The page is large: on a slow line it would hold up what the screen asks for, and what is tapped meanwhile. */
async function fetchPage() {
  if (!known) {
    await untilAnswered();
    known = (await import('./page.generated.json')).page;
  }
  return known;
}

interface Props {
  title: string;
  chart: Chart;
  /** Hears when the page begins to load and when it has ended. Must stay the same function. */
  onLoading?: (isLoading: boolean) => void;
}

/** Draws any chart of the app. The page is loaded once; new figures are sent to it, and only when they differ. */
export const ChartView = memo(
  function ChartView({ title, chart, onLoading }: Props) {
    const frame = useRef<WebPageHandle>(null);
    const [page, setPage] = useState<string>();
    // A phone short of memory drops pages and loads them again.
    const [loads, setLoads] = useState(0);
    const figures = JSON.stringify(chart);

    const [tries, tryAgain] = useTries();
    const askAgain = useEffectEvent(tryAgain);
    useEffect(() => {
      // Until its page is there the chart's shape stands in its place.
      fetchPage().then(setPage, askAgain);
    }, [tries]);

    useEffect(() => {
      if (loads) frame.current?.send(figures);
    }, [loads, figures]);

    return (
      <View
        accessible
        role="img"
        aria-label={chartWords(title, chart)}
        style={[styles.box, { height: chart.height, backgroundColor: chart.backgroundColor }]}
      >
        {!loads && (
          <View style={styles.beneath}>
            <ChartShape kind={chart.kind} height={chart.height} />
          </View>
        )}
        {page && (
          <WebPage
            ref={frame}
            source={{ html: page }}
            title={title}
            scrollEnabled={false}
            isPicture
            style={!loads && styles.hidden}
            onLoadStart={() => onLoading?.(true)}
            onLoadEnd={() => {
              setLoads((count) => count + 1);
              onLoading?.(false);
            }}
          />
        )}
      </View>
    );
  },
  (before, after) => JSON.stringify(before) === JSON.stringify(after),
);
