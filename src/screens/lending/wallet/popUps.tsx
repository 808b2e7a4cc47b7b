import { useAnswer } from '@/session/answers';
import { rupees } from '@/utils/money';

import { silent } from '../questions';

import { AmountPopUp } from './AmountPopUp';
import { useAddition, useWithdrawal } from './useWallet';
import { depositFault, walletLog, withdrawalFault } from './wallet';

export function AddFund({ onClose }: { onClose: () => void }) {
  const [add, isAdding] = useAddition(onClose);
  return (
    <AmountPopUp
      title="Add Fund in Wallet"
      button="Generate Link"
      faultOf={depositFault}
      isBusy={isAdding}
      onClose={onClose}
      onAmount={(typed, { pass }) => pass() && add(typed)}
    />
  );
}

export function Withdraw({ balance, onClose }: { balance: number | undefined; onClose: () => void }) {
  // While the amount is typed: what stands there before is no evidence of this withdrawal.
  useAnswer({ ...walletLog(), words: silent }, { kept: 'session' });
  const [withdraw, isWithdrawing] = useWithdrawal(onClose);
  return (
    <AmountPopUp
      title="Withdraw Amount"
      button="Withdraw"
      balance={rupees(balance)}
      faultOf={(typed) => withdrawalFault(typed, balance)}
      isBusy={isWithdrawing}
      onClose={onClose}
      onAmount={(typed, { tell }) => withdraw({ typed, tell })}
    />
  );
}
