import { useState } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';

import { AnswerList } from '@/components/Answers';
import { CustomButton } from '@/components/buttons';
import { passes, type Fault } from '@/components/messages';
import { Page } from '@/components/Page';
import { useAnswer, usePull } from '@/session/answers';
import { AppNavigator, useParams } from '@/session/navigator';
import { useReturn } from '@/session/useReturn';
import type { MfuClient } from '@/shared/invest/mfuClients';
import type { MfuHolding } from '@/shared/invest/mfuSchemes';
import { space } from '@/theme/layout';

import { MfuHoldingCard } from './MfuHoldingCard';
import { holdingsOf } from './lists';
import { MfuMemberPicker, useMfuClient, withoutChoice } from './MfuMemberPicker';

interface Props {
  holding: MfuHolding;
  client: MfuClient;
  mayRedeem: boolean;
}

/** A flag that is missing allows nothing. */
const unless = (flags: readonly string[], fault: string): Fault => (flags.includes('Y') ? undefined : fault);

function Holding({ holding, client, mayRedeem }: Props) {
  const [isOpen, setIsOpen] = useState(false);
  const { purchase, sip, redemption, swp, switchOut, stpOut } = holding;

  const add = () => {
    if (!passes(unless([purchase, sip], 'Addition is not allowed for this scheme'))) return;
    void AppNavigator.navigate('MFUAddToCart', { client, scheme: holding, folioNo: holding.folioNo });
  };
  const redeem = () => {
    const fault = mayRedeem
      ? unless([redemption, swp], 'Redemption is not allowed for this scheme')
      : 'Redemption is not allowed to you.\nPlease contact your MFD.';
    if (passes(fault)) void AppNavigator.navigate('MFURedemptionAddToCart', { client, holding });
  };
  const move = () => {
    if (!passes(unless([switchOut, stpOut], 'Switch and STP is not allowed for this scheme'))) return;
    void AppNavigator.navigate('MFUSwitchAndStpAddToCart', { client, holding });
  };
  const button = (text: string, onPress: () => void, style: ViewStyle = styles.half) => (
    <CustomButton look="quiet" text={text} buttonStyle={style} onPress={onPress} />
  );
  return (
    <MfuHoldingCard holding={holding} action={{ text: 'Transact', onPress: () => setIsOpen(!isOpen) }}>
      {isOpen && (
        <View style={styles.buttons}>
          {button('Add. Purchase & SIP', add, styles.whole)}
          {button('Redemption & SWP', redeem)}
          {button('Switch & STP', move)}
        </View>
      )}
    </MfuHoldingCard>
  );
}

/** What a member holds, and can add to, sell or move. */
export function MfuHoldingsScreen() {
  const { mayRedeem } = useParams('MFUMyHoldings');
  const chosen = useMfuClient();
  const { client, family } = chosen;
  const holdings = useAnswer(client && holdingsOf(client), { kept: 'session', asks: false });
  // Orders change them, so whoever comes back from one sees them anew.
  useReturn(() => void holdings.askAgain(), { again: client?.can });
  const pulled = usePull(() => Promise.all([family.askAgain(), holdings.askAgain()]));
  return (
    <Page title="My Holdings">
      <AnswerList
        asked={{ ...holdings, ...pulled }}
        items={client ? holdings.answer : withoutChoice(family)}
        keyExtractor={({ folioNo, schemeCode }, place) => [client?.can, folioNo, schemeCode, place].join()}
        none={client ? 'No holdings yet.' : <></>}
        what="The holdings"
        ListHeaderComponent={<MfuMemberPicker {...chosen} />}
        renderItem={({ item }) => <Holding holding={item} client={client!} mayRedeem={mayRedeem} />}
      />
    </Page>
  );
}

const styles = StyleSheet.create({
  buttons: { flexDirection: 'row', flexWrap: 'wrap', gap: space.s },
  whole: { flexGrow: 1, flexBasis: '100%' },
  half: { flexGrow: 1, flexBasis: '40%', paddingHorizontal: space.s },
});
