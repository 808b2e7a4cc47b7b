import { Figures } from '@/components/Figures';
import { AppNavigator, useParams } from '@/session/navigator';
import { MemberCard } from '@/shared/invest/MemberCard';
import { returnFigures } from '@/shared/invest/schemes';
import { SchemeCard } from '@/shared/invest/SchemeCard';

import { nse } from '../exchanges/nse';
import { targetsFor } from '../exchanges/nseExits';
import { HoldingCard } from '../holdings/HoldingCard';
import { TargetPage } from '../parts/TargetPage';
import { useAddToCart } from '../parts/useAddToCart';
import { useLast } from '../parts/useLast';
import { useTargetSearch } from '../parts/useTargetSearch';

import { NseMoveForm } from './NseMoveForm';

const { move } = nse.exits;

/** Moves a holding into another scheme of its fund house through NSE. */
export function NseMoveScreen() {
  const { holding, member } = useParams('TransferAddToCardNSE');
  const order = useAddToCart(nse, member);
  const search = useTargetSearch((text) => targetsFor(text, holding));
  // What was filled in waits here while another target is sought.
  const target = useLast(search.target);
  return (
    <TargetPage
      title={move.title}
      exchange={nse}
      member={member}
      order={order}
      search={search}
      source={
        <>
          <MemberCard member={member} onPress={() => void AppNavigator.navigate(move.list)} />
          <HoldingCard holding={holding} />
        </>
      }
    >
      {target && (
        <>
          <SchemeCard scheme={target}>
            <Figures of={returnFigures(target)} />
          </SchemeCard>
          <NseMoveForm holding={holding} member={member} target={target} order={order} />
        </>
      )}
    </TargetPage>
  );
}
