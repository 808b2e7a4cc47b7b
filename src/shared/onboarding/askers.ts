import { showAlert, showToast } from '@/components/messages';
import type { ExchangeName } from '@/config/tables/exchanges';
import { asyncStorageKeys as keys } from '@/session/storage';
import { getCountDownTime } from '@/utils/timing';

/** What an investor has to finish before the first order. */
export type Process = 'Video KYC' | ExchangeName;

/**
 * Who asks what is missing: the home screen by itself; a recommended fund, the hub of all ways to invest and
 * "Invest More" at a tap; and the KYC at its end.
 */
export type Asker = 'home' | 'recommended' | 'hub' | 'report' | 'kyc';

export interface OfferTexts {
  missing: string;
  halfDone: string;
}

type ByExchange = Partial<Record<ExchangeName, string>>;

interface Manner {
  /** BSE's offer reads differently wherever it is made. */
  bse: OfferTexts;
  /** The exchange knows the investor, whose identity papers are still looked at. */
  pending?: ByExchange;
  /** The exchange does not know the investor. Said before anything is offered. */
  unregistered?: ByExchange;
  /** BSE has the papers, and its mail waits for the investor. */
  tellMail?: (ends: number) => void;
  /** What was begun can be gone on with, and not only begun anew. */
  offersToResume?: boolean;
  /** Where the moment of the last offer lies: it comes once a day. */
  daily?: Partial<Record<Process, string>>;
}

export const offerTexts = (exchange: string): OfferTexts => ({
  missing: `You are not registered in ${exchange}, Please follow the process of ${exchange} client registration.`,
  halfDone: `You have not completed ${exchange} Registration Process.\nKindly resume the ${exchange} Registration process.`,
});

const needed = 'You are not registered in BSE Star MF which is required for Online MF transactions, Please follow the';
const atHome = {
  missing: `${needed} process of BSE Star MF client registration.`,
  halfDone: offerTexts('BSE Star MF').halfDone,
};
const pending = 'Your KYC request is pending.\nPlease try after sometimes';
const openMail = 'Kindly process UCC authentication by clicking on the mail received on your mail ID.';
const registrations = { BSE: keys.lastAlertOfBSEOn, NSE: keys.lastAlertOfNSEOn };

export const manners: Record<Asker, Manner> = {
  home: {
    bse: atHome,
    pending: { BSE: pending, NSE: pending },
    offersToResume: true,
    daily: { 'Video KYC': keys.lastAlertOfKYCOn, ...registrations },
  },
  recommended: {
    bse: atHome,
    unregistered: { BSE: 'You are not registered in BSE Star MF.', NSE: 'You are not registered in NSE.' },
    tellMail: () => showAlert({ title: 'Message', message: openMail }),
    offersToResume: true,
    daily: registrations,
  },
  hub: {
    bse: {
      missing: `${needed} process of BSE client registration.`,
      halfDone:
        'You have not completed BSE Star MF Registration Process, which is required for Online MF transactions.\n' +
        'Kindly resume the BSE Registration process.',
    },
    pending: { BSE: 'Your KYC request is pending.\nPlease try after sometime.', NSE: pending },
    tellMail(ends) {
      const { days, hours, minutes } = getCountDownTime(ends);
      const left = `The link will be expired after ${days} days, ${hours} hours, ${minutes} minutes.`;
      showAlert({ title: 'Message', message: `${openMail} ${left}` });
    },
    offersToResume: true,
  },
  report: { bse: offerTexts('BSE'), tellMail: () => showToast(openMail) },
  kyc: { bse: offerTexts('BSE') },
};
