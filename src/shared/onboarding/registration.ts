import { hasStatus, sendQuestion, type Question } from '@/api/questions';
import { API_URLS } from '@/api/urls';
import type { ExchangeName } from '@/config/tables/exchanges';
import { deletePath } from '@/platform/files';
import { keyValueStore } from '@/platform/keyValueStore';
import { setAppState } from '@/session/appState';
import { getArnIDforAPI, getClientIDString, getClientIDforAPI } from '@/session/sessionStore';
import { setBSEStatus, setICEXStatus, setNSEStatus } from '@/session/statusFlags';
import { asyncStorageKeys as keys, readRecord } from '@/session/storage';
import { proofIn } from '@/shared/sendOnce';
import { fieldsOf, numberOf, textOf, type Fields } from '@/utils/fields';

const ids = () => ({ arnId: getArnIDforAPI(), clientId: getClientIDforAPI() });

interface Check {
  url: string;
  isYes: (reply: Fields) => boolean;
  setFlag: (isRegistered: boolean) => void;
  /** What the wizard has kept on this phone. */
  papers: string[];
}

const bsePapers = [
  keys.bseRegistrationStepCompleted,
  keys.userDetailsData,
  keys.seconduserDetailsData,
  keys.fatcaDetailsData,
  keys.bankDetailsData,
];
const nsePapers = [
  keys.nseRegistrationData,
  keys.nseRegistrationStepCompleted,
  keys.nseClientDetailsData,
  keys.nseNomineeData,
  keys.nseBankData,
  keys.nseFatcaData,
  keys.nseUploadDocData,
];

const checks: Record<ExchangeName, Check> = {
  BSE: {
    url: API_URLS.checkBSERegistration,
    isYes: ({ status, clientStatus }) => Boolean(status) && numberOf(clientStatus) === 3,
    setFlag: setBSEStatus,
    papers: bsePapers,
  },
  NSE: {
    url: API_URLS.checkNSERegisteration,
    isYes: ({ status, NSE_reg_status }) => status === 1 && numberOf(NSE_reg_status) === 1,
    setFlag: setNSEStatus,
    papers: nsePapers,
  },
  ICEX: {
    url: API_URLS.checkICEXRegistration,
    isYes: ({ status, clientStatus }) => Boolean(status) && numberOf(clientStatus) === 3,
    setFlag: setICEXStatus,
    papers: bsePapers,
  },
};

/** A half-filled registration keeps the picture of a cheque: it goes before the entry that names it. */
async function deleteCheque() {
  const uri = textOf(fieldsOf(await readRecord(keys.nseUploadDocData)).imgCancelChequeUri);
  if (uri) await deletePath(uri).catch(() => {});
}

/** What a wizard has kept on this phone goes. */
export function forgetPapers(exchange: ExchangeName) {
  if (exchange === 'NSE') void deleteCheque();
  keyValueStore.removeMany(checks[exchange].papers).catch(() => {});
}

/**
 * Whether the investor may order at this exchange. Only an answer changes what the app remembers of it: a lost one must
 * send nobody to register again. Once it is yes, the wizard's papers leave the phone.
 */
export function registrationCheck(exchange: ExchangeName): Question<boolean> {
  const { url, isYes, setFlag } = checks[exchange];
  return {
    url,
    ...(exchange === 'NSE' ? { json: { arn_id: getArnIDforAPI(), client_id: getClientIDforAPI() } } : { form: ids() }),
    read: (reply) => (hasStatus(reply) ? isYes(reply) : undefined),
    notice(reply) {
      if (hasStatus(reply)) setFlag(isYes(reply));
      if (!isYes(reply)) return;
      forgetPapers(exchange);
      if (exchange === 'BSE') setAppState({ bseRegCountDown: false });
    },
  };
}

const second = 1000;
const day = 24 * 3600 * second;
const usualDays = 5;

/**
 * The moment until which BSE's mail can be confirmed, in milliseconds; 0 when none was sent. It may have passed.
 */
export const mailDeadline = (): Question<number> => ({
  url: API_URLS.checkLastBSERegisterTimeStamp,
  form: ids(),
  read: endOfMail,
  notice: (reply) => setAppState({ bseRegCountDown: isMailValid(endOfMail(reply) ?? 0) }),
  words: { refused: '' },
});

function endOfMail({ status, data }: Fields) {
  if (!status) return 0;
  const { timestamp, linkExpireInDays } = fieldsOf(data);
  const sent = Number.parseInt(textOf(timestamp), 10);
  const days = Number.parseInt(textOf(linkExpireInDays), 10);
  return sent ? sent * second + (days || usualDays) * day : undefined;
}

/** A mail that ends within this second is of no use to anybody. */
export const isMailValid = (ends: number) => ends - Date.now() >= second;

/** Whether the exchange's mails still have to be explained to this investor. */
const instructionsCheck = (): Question<boolean> => ({
  url: API_URLS.bseRegisterStatus,
  form: { arn_id: getArnIDforAPI(), client_id: getClientIDString() },
  read: ({ status }) => status === 1,
  words: { lost: '' },
});

/**
 * The answer alone, for what nobody has to hear of. Nothing is sent where there is none: the investor may have gone, and
 * somebody else be signed in.
 */
export async function quietAnswer<Answer>(question: Question<Answer>) {
  const told = await sendQuestion(question);
  return told.end === 'accepted' ? told.answer : undefined;
}

/** Lets the app know whether BSE's mails still have to be explained. */
export async function checkInstructions() {
  const isShown = await quietAnswer(instructionsCheck());
  if (isShown !== undefined) setAppState({ bseInstructionsModal: isShown });
}

/** What shows that the exchange has got a registration: its word, or a mail of BSE's that was not there before. */
export const registrationProof = (exchange: ExchangeName) =>
  proofIn(
    async () => {
      const isThere = await quietAnswer(registrationCheck(exchange));
      if (isThere !== false || exchange !== 'BSE') return isThere;
      const ends = await quietAnswer(mailDeadline());
      return ends === undefined ? undefined : isMailValid(ends) && `mail until ${ends}`;
    },
    { mayStandBefore: exchange === 'BSE' },
  );
