import { ifSet, sendQuestion, type Question } from '@/api/questions';
import type { FormFields } from '@/api/form';
import { API_URLS } from '@/api/urls';
import type { onboardingProcess } from '@/config/tables/onboarding';
import { getArnIDforAPI, getClientIDforAPI, getLoginData } from '@/session/sessionStore';
import { asyncStorageKeys as keys, readRecord } from '@/session/storage';
import { fieldsOf, textOf, type Fields } from '@/utils/fields';

declare module '@/session/routes' {
  interface RouteParams {
    /** With `isRestart` the record that the platform has of it counts no more. */
    BSERegistration: { switchToStep?: number; onboardingData?: Fields; isRestart?: boolean } | undefined;
    NSERegistration: { switchToStep?: number } | undefined;
    VideoKYCDashboard:
      { switchToStep: number; channelObject: Fields; onboardingObject: Fields; investorObject: Fields } | undefined;
  }
}

/** The steps of the video KYC, in the order of its pages. The platform remembers the last one by its title. */
export const videoKYCMenu = [
  'Personal Information',
  'Identity',
  'Address',
  'Correspondance Address',
  'Forms',
  'Fatca',
  'Signature',
  'Photo',
  'Video',
] as const;

type Process = (typeof onboardingProcess)['videoKYC' | 'bse'];

interface Step {
  type: Process;
  completedStep: string;
  stepNo: number;
  /** What else this process needs to go on, each in its place among the fields. */
  state?: Readonly<Record<string, string | boolean>>;
  papers?: Readonly<Record<string, string | boolean>>;
}

/**
 * Tells the platform how far the investor has come, so that it can go on here or on another phone. Nobody waits for it:
 * what gets lost comes with the next step.
 */
export const keepStep = ({ type, completedStep, stepNo, state, papers }: Step) =>
  sendQuestion({
    url: API_URLS.saveRoboStepData,
    form: {
      arnId: getArnIDforAPI(),
      clientId: getClientIDforAPI(),
      type,
      completedStep,
      stepNo,
      ...state,
      panNo: textOf(getLoginData().user_pan),
      email: textOf(getLoginData().user_email),
      ...papers,
    } satisfies FormFields,
    read: ifSet(() => true),
  });

const savedStep = <Params>(type: Process, paramsOf: (step: Fields) => Params | undefined): Question<Params> => ({
  url: API_URLS.fetchRoboStepData,
  form: {
    arnId: getArnIDforAPI(),
    clientId: getClientIDforAPI(),
    panNo: textOf(getLoginData().user_pan),
    type,
  },
  read: ifSet(({ data }) => (fieldsOf(data).type === type ? paramsOf(fieldsOf(data)) : undefined)),
  words: { refused: '', lost: '' },
});

/** With what the video KYC goes on; refused when it has to begin anew. */
export const savedKYCStep = () =>
  savedStep('Video KYC', ({ completedStep, channelObject, onboardingObject, investorObject }) => {
    const switchToStep = videoKYCMenu.findIndex((title) => title === textOf(completedStep)) + 1;
    if (switchToStep >= videoKYCMenu.length) return undefined;
    return {
      switchToStep,
      channelObject: fieldsOf(channelObject),
      onboardingObject: fieldsOf(onboardingObject),
      investorObject: fieldsOf(investorObject),
    };
  });

/** With what the exchange registration goes on; refused when it has to begin anew. */
export const savedBSEStep = () =>
  savedStep('BSE', (step) => {
    const last = Number.parseInt(textOf(step.stepNo), 10);
    return { switchToStep: step.userDetailsData && last >= 0 ? last + 1 : 0, onboardingData: step };
  });

/** With what the NSE registration goes on, once a page is finished; it is kept on the phone alone. */
export async function savedNSEStep() {
  const last = await readRecord<number>(keys.nseRegistrationStepCompleted);
  return typeof last === 'number' ? { switchToStep: last + 1 } : undefined;
}
