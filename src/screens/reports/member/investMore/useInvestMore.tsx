import { useEffect, useState } from 'react';

import { passes, submit } from '@/components/messages';
import type { TwinName } from '@/config/tables/exchanges';
import { useAction } from '@/session/actions';
import { useAnswer } from '@/session/answers';
import { getExchangeFromLoginData } from '@/session/sessionStore';
import { ExchangeChooser } from '@/shared/invest/ExchangeChooser';
import { fetchBSEMOHMaster } from '@/shared/invest/holdingModes';
import { checkPermission } from '@/shared/invest/mayOrder';
import { mfuClients, type MfuClient } from '@/shared/invest/mfuClients';
import { firstPayment } from '@/shared/invest/payment';
import { findMfu, mfuStatus } from '@/shared/invest/waysToInvest';
import { checkRegistration } from '@/shared/onboarding/gate';

import type { FolioRecord } from '../folios';

import { MfuPurchase } from './MfuPurchase';
import { nseProduct, type NseDraft, type NseProduct } from './nse';
import { NsePurchase } from './NsePurchase';
import { clientCodes, type ClientCode, type TwinDraft } from './twin';
import { TwinPurchase } from './TwinPurchase';

/** What stands over the report: the choice of a way, or the order that goes this way. */
type Opened =
  | { way: 'choice' }
  | { way: TwinName; codes: ClientCode[] }
  | { way: 'NSE'; product: NseProduct }
  | { way: 'MFU'; accounts: MfuClient[] };

const contact = 'Please contact with your Distributor';

async function openExchange(
  memberId: string,
  { pcode }: FolioRecord,
  isInFront: () => boolean,
): Promise<Opened | undefined> {
  const exchange = getExchangeFromLoginData();
  if (exchange && !(await checkRegistration(exchange, 'report', isInFront))) return undefined;
  const alert = exchange === 'NSE' ? `Invest Online is not enabled to you. ${contact}` : contact;
  const faultOf = (setting?: { mayOrder: boolean }) => (setting?.mayOrder ? undefined : { title: 'Message', alert });
  if (!(await checkPermission(exchange, faultOf, contact)) || !exchange) return undefined;
  if (exchange === 'NSE') {
    const product = await submit(nseProduct(memberId, pcode));
    return product && { way: exchange, product };
  }
  const codes = await submit(clientCodes(exchange, memberId));
  return codes && { way: exchange, codes };
}

async function openMFU(memberId: string): Promise<Opened | undefined> {
  const refusal = 'You are not onboarded in the MFU.';
  const clients = await submit(mfuClients({ refused: refusal }, memberId));
  if (!clients || !passes(clients.length ? undefined : refusal)) return undefined;
  return { way: 'MFU', accounts: clients.filter(({ clientId }) => String(clientId) === memberId) };
}

interface Start {
  folio: FolioRecord;
  /** What the investor has chosen, where there is a choice. */
  way?: 'exchange' | 'MFU';
}

/** Adds money to one of the member's folios, straight from the report. */
export function useInvestMore(memberId: string) {
  const mfu = useAnswer(mfuStatus(memberId), { kept: 'session' });
  const [opened, setOpened] = useState<Opened & { folio: FolioRecord }>();
  const [twinDraft, setTwinDraft] = useState<TwinDraft>({ amount: '' });
  const [nseDraft, setNseDraft] = useState<NseDraft>({ payment: firstPayment });
  useEffect(() => void fetchBSEMOHMaster(), []);

  const [start, isStarting] = useAction(['invest more'], async (to: Start, isInFront) => {
    if (!to.way) {
      const status = await findMfu(mfu.answer, memberId);
      if (status && isInFront()) setOpened({ folio: to.folio, way: 'choice' });
      // Without an answer the investor has heard why.
      if (status || (status === undefined && !getExchangeFromLoginData())) return;
    }
    const next = to.way === 'MFU' ? await openMFU(memberId) : await openExchange(memberId, to.folio, isInFront);
    if (next && isInFront()) setOpened({ folio: to.folio, ...next });
  });
  // The same one for as long as the report is open: its cards are drawn anew for a new one.
  const [investMore] = useState(() => (to: FolioRecord) => start({ folio: to }));
  const close = () => {
    setOpened(undefined);
    // A cheque pays once: of the payment, its mode alone is kept.
    setNseDraft(({ payment, ...rest }) => ({ ...rest, payment: { ...firstPayment, mode: payment.mode } }));
  };

  const view = () => {
    if (!opened) return null;
    const { folio } = opened;
    const frame = { memberId, folio, onClose: close };
    const choose = (way: Start['way']) => () => {
      close();
      start({ folio, way });
    };
    switch (opened.way) {
      case 'choice':
        return <ExchangeChooser onClose={close} onExchange={choose('exchange')} onMFU={choose('MFU')} />;
      case 'MFU':
        return <MfuPurchase {...frame} accounts={opened.accounts} />;
      case 'NSE':
        return (
          <NsePurchase
            {...frame}
            product={opened.product}
            draft={nseDraft}
            change={(part) => setNseDraft((now) => ({ ...now, ...part }))}
          />
        );
      default:
        return (
          <TwinPurchase
            {...frame}
            exchange={opened.way}
            codes={opened.codes}
            draft={twinDraft}
            change={(part) => setTwinDraft((now) => ({ ...now, ...part }))}
          />
        );
    }
  };
  return { investMore, isStarting, order: view() };
}
