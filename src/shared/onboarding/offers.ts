import { showAlert, showAlertWithCustomActions, type AlertButton } from '@/components/messages';
import { isIOS } from '@/config/build';
import { AppNavigator } from '@/session/navigator';
import { getStorageItems, save } from '@/session/storage';
import { canShowRoboAlert, pastMoment } from '@/utils/timing';

import { manners, offerTexts, type Asker, type OfferTexts, type Process } from './askers';
import { quietAnswer } from './registration';
import { savedBSEStep, savedKYCStep, savedNSEStep } from './steps';

const textsFor = (process: Process, asker: Asker): OfferTexts =>
  ({
    'Video KYC': {
      missing: 'Your Video KYC is not verified. Kindly complete the Video KYC process.',
      halfDone: 'You have not completed Video KYC Process.\nKindly resume the Video KYC process.',
    },
    BSE: manners[asker].bse,
    NSE: offerTexts('NSE'),
    ICEX: offerTexts('ICEX'),
  })[process];

const begin: Record<Process, () => Promise<unknown>> = {
  'Video KYC': () => AppNavigator.navigate('KYCInstructions'),
  BSE: () => AppNavigator.navigate('BSERegistration'),
  NSE: () => AppNavigator.navigate('NSERegistration'),
  ICEX: () => AppNavigator.navigate('BSERegistration'),
};

interface Begun {
  /** Goes on where the investor has stopped. */
  resume: () => unknown;
  /** Whoever starts over wants empty pages; the NSE's and the KYC's keep what was typed. `goBack` offers both once more. */
  restart?: (goBack: () => void) => unknown;
}

interface Options extends Partial<Begun> {
  asker: Asker;
  onCancel?: () => void;
  /** What is open has served, and "back" leads home from the next process. */
  isFromHome?: boolean;
}

/** Offers to begin what is missing, or to go on with what was begun. */
export function offer(process: Process, options: Options): void {
  const { asker, resume, restart = begin[process], onCancel, isFromHome } = options;
  const { missing, halfDone } = textsFor(process, asker);
  if (!resume) {
    return showAlert({
      title: 'Message',
      message: missing,
      buttonCancel: process === 'Video KYC' ? 'Cancel' : 'cancel',
      cancelAction: onCancel,
      primaryButton: 'Ok',
      async action() {
        if (isFromHome) await AppNavigator.navigate('Dashboard');
        await begin[process]();
      },
    });
  }
  const name = process === 'Video KYC' ? process : `${process} Registration`;
  const actions: AlertButton[] = [
    { text: `Resume ${name} Process`, onPress: resume },
    { text: `Restart ${name} Process`, onPress: () => restart(() => offer(process, options)) },
    { text: 'Cancel', style: 'destructive', onPress: onCancel },
  ];
  return showAlertWithCustomActions({
    title: 'Message',
    message: halfDone,
    actions: isIOS ? actions : actions.reverse(),
  });
}

const begunOf: Record<Process, () => Promise<Begun | undefined>> = {
  async 'Video KYC'() {
    const step = await quietAnswer(savedKYCStep());
    return step && { resume: () => AppNavigator.navigate('VideoKYCDashboard', step) };
  },
  async BSE() {
    const step = await quietAnswer(savedBSEStep());
    if (!step) return undefined;
    const { onboardingData } = step;
    return {
      resume: () => AppNavigator.navigate('BSERegistration', step),
      // It stands right beside the other button, and nothing brings the pages back.
      restart: (goBack) =>
        showAlert({
          title: 'Start with empty pages?',
          message: 'What you have filled in so far will be gone, on this phone and on any other.',
          buttonCancel: 'Cancel',
          cancelAction: goBack,
          primaryButton: 'Restart',
          action: () => AppNavigator.navigate('BSERegistration', { onboardingData, isRestart: true }),
        }),
    };
  },
  async NSE() {
    const step = await savedNSEStep();
    return step && { resume: () => AppNavigator.navigate('NSERegistration', step) };
  },
  // Nobody can say at which exchange a registration was begun: it is BSE's.
  ICEX: async () => undefined,
};

async function isOfToday(stamp: string) {
  const last = await getStorageItems(stamp).catch(() => null);
  return last !== null && !canShowRoboAlert(pastMoment(Number.parseInt(last, 10)));
}

/** Offers what is missing in the asker's manner, to whoever has not gone elsewhere meanwhile. */
export async function offerToGoOn(process: Process, asker: Asker, isInFront: () => boolean) {
  const { offersToResume, daily } = manners[asker];
  const stamp = daily?.[process];
  if (stamp && (await isOfToday(stamp))) return;
  const begun = offersToResume ? await begunOf[process]() : undefined;
  if (!isInFront()) return;
  offer(process, { asker, ...begun });
  if (stamp) void save(stamp, Date.now());
}
