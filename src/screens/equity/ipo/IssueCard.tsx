import { StyleSheet, View } from 'react-native';

import { CustomButton } from '@/components/buttons';
import { Card } from '@/components/Card';
import { Figures } from '@/components/Figures';
import { showToast } from '@/components/messages';
import { Tag } from '@/components/Tag';
import { Text } from '@/components/Text';
import { Touchable } from '@/components/Touchable';
import { onTap } from '@/platform/tap';
import { AppNavigator } from '@/session/navigator';
import { colors } from '@/theme/colors';
import { space } from '@/theme/layout';

import { fullDay } from '../moments';

import { periodOf, phaseOf, priceBand, smallestInvestment, type Issue } from './issues';

export const IssueName = ({ issue: { symbol, name, isSME } }: { issue: Pick<Issue, 'symbol' | 'name' | 'isSME'> }) => (
  <View style={styles.name}>
    <View style={styles.symbol}>
      <Text look="title">{symbol}</Text>
      {isSME && <Tag text="SME" colour={colors.greyText} />}
    </View>
    {!!name && <Text look="body">{name}</Text>}
  </View>
);

interface Props {
  issue: Issue;
  onApply: (symbol: string) => void;
}

const buttons = { open: 'Apply', upcoming: 'Upcoming', closed: 'Closed' };

function open(issue: Issue) {
  const phase = phaseOf(issue);
  if (phase === 'closed') showToast('This IPO is closed');
  else if (phase === 'upcoming') showToast(`This IPO will open on ${fullDay(issue.opens)}`);
  else void AppNavigator.navigate('IPODetail', { symbol: issue.symbol });
}

/** An issue in the list. A tap shows its details; the button leads straight to the bid. */
export function IssueCard({ issue, onApply }: Props) {
  const phase = phaseOf(issue);
  const text = buttons[phase];
  const figures = [
    { label: 'Price Range', value: priceBand(issue) },
    { label: 'Min Qty', value: issue.lotSize },
    { label: 'Min Investment', value: smallestInvestment(issue) },
  ];
  return (
    <Card>
      <View style={styles.head}>
        <Touchable style={styles.names} onPress={() => open(issue)}>
          <IssueName issue={issue} />
          <Text look="label" tone={phase === 'closed' ? 'quiet' : 'brand'}>
            {periodOf(issue)}
          </Text>
        </Touchable>
        <CustomButton
          look={phase === 'open' ? 'primary' : 'quiet'}
          text={text}
          label={`${text} ${issue.symbol}`}
          disabled={phase !== 'open'}
          buttonStyle={styles.button}
          onPress={() => onApply(issue.symbol)}
        />
      </View>
      {phase !== 'closed' && (
        <View {...onTap(() => open(issue))}>
          <Figures of={figures} />
        </View>
      )}
    </Card>
  );
}

const styles = StyleSheet.create({
  name: { gap: space.xs },
  symbol: { flexDirection: 'row', alignItems: 'center', gap: space.s },
  head: { flexDirection: 'row', alignItems: 'center', gap: space.m },
  names: { flex: 1, gap: space.xs },
  button: { minWidth: 88, minHeight: 40, paddingHorizontal: space.m, paddingVertical: space.s },
});
