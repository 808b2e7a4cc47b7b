import { addFile, formOf } from '@/api/form';
import { kycHeaders } from '@/api/headers';
import { sendQuestion, type Question } from '@/api/questions';
import { kycProvider } from '@/config/environment';
import type { PickedFile } from '@/platform/formFile';
import { getConfigKeys, getVideoKYCConstants, getVideoKYCCredentials } from '@/session/configKeys';
import { fieldsOf, textOf, type Fields } from '@/utils/fields';

const { channelHost, fileHost, channelEmail, redirectURL } = kycProvider;

export const kycUrls = {
  channelLogin: `${channelHost}/api/channels/login`,
  generateCaptcha: `${channelHost}/organs/captchax/captchas`,
  verifyCaptcha: (text: string, id: string) =>
    `${channelHost}/organs/captchax/captchas?filter[where][text]=${encodeURIComponent(text)}` +
    `&filter[where][id]=${encodeURIComponent(id)}`,
  createOnboarding: (userId: string) => `${channelHost}/api/channels/${encodeURIComponent(userId)}/onboardings`,
  investorLogin: `${channelHost}/api/onboardings/login`,
  uploadFile: `${fileHost}/api/files/upload`,
  execute: `${channelHost}/api/onboardings/execute`,
  update: `${channelHost}/api/onboardings/updateForm`,
};

export const isCaptchaAsked = () => !getVideoKYCConstants().byPassCaptcha;

export const somethingWrong = 'Something went wrong. Please try again.';
const sessionExpired = 'Seesion Expired!!!\nPlease start KYC Registration progress again.';

/** Ends what was going on. The investor hears these words, if there are any. */
export class Halt extends Error {}

/** A film or a photograph may need long on a slow line. */
const uploadTime = 300_000;

const unauthorised = 401;

/** Later steps need both, so half a login is none. */
const isLogin = ({ id, userId }: Fields) => textOf(id) && textOf(userId);

/** With it the investor logs in to an onboarding. */
const passwordOf = ({ createdObj }: Fields) => textOf(fieldsOf(createdObj).id);

/** The logins with which an investor goes on: at the platform they wait for the next phone. */
export interface Session {
  channelObject: Fields;
  onboardingObject: Fields;
  investorObject: Fields;
}

export interface Captcha {
  id: string;
  text: string;
}

interface Person {
  name: string;
  email: string;
  mobileNumber: string;
}

type Input = Readonly<Record<string, unknown>>;

/** The way to the provider for as long as the wizard is open. What fails halts with its words. */
export function openProvider(saved: Partial<Session> = {}) {
  const username = `solvane_${Date.now()}`;
  const session: Session = { channelObject: {}, onboardingObject: {}, investorObject: {}, ...saved };
  let loggingIn: Promise<Fields> | undefined;
  let opened: { for: string; onboardingObject: Fields } | undefined;
  const wizard = new AbortController();

  /** Gives the reply, or halts. */
  async function ask(question: Omit<Question<Fields>, 'read'>, isAnswer: (reply: Fields) => unknown) {
    const read = (reply: Fields) => (isAnswer(reply) ? reply : undefined);
    const told = await sendQuestion({ ...question, read }, wizard.signal);
    if (told.end === 'accepted') return told.answer;
    if (told.end === 'gone') throw new Halt();
    // An old login does not get better by trying again.
    const isExpired = told.end === 'lost' && told.status === unauthorised && question.headers?.Authorization;
    throw new Halt(isExpired ? sessionExpired : somethingWrong);
  }

  async function logIn() {
    await getVideoKYCCredentials(wizard.signal);
    const { channel_login_username, channel_login_password } = getConfigKeys();
    return ask(
      {
        url: kycUrls.channelLogin,
        headers: kycHeaders(),
        json: { username: channel_login_username, password: channel_login_password },
      },
      isLogin,
    );
  }

  /** Logs in for the distributor, once; a login that failed is tried anew by whoever needs it. */
  function channel() {
    loggingIn ??= logIn();
    loggingIn.catch(() => {
      loggingIn = undefined;
    });
    return loggingIn;
  }

  const create = ({ name, email, mobileNumber }: Person, channelObject: Fields) =>
    ask(
      {
        url: kycUrls.createOnboarding(textOf(channelObject.userId)),
        headers: kycHeaders(textOf(channelObject.id)),
        json: { name, email, username, phone: mobileNumber, channelEmail, redirectUrl: redirectURL },
      },
      (onboarding) => textOf(onboarding.id) && passwordOf(onboarding),
    ).catch((halt) => {
      loggingIn = undefined;
      throw halt;
    });

  async function open(person: Person, captcha?: Captcha): Promise<Session> {
    const channelObject = await channel();
    // Where only the login was lost, it is all that is missing.
    const wanted = JSON.stringify(person);
    if (opened?.for !== wanted) opened = { for: wanted, onboardingObject: await create(person, channelObject) };
    const { onboardingObject } = opened;
    const investorObject = await ask(
      {
        url: kycUrls.investorLogin,
        headers: kycHeaders(),
        json: {
          username,
          password: passwordOf(onboardingObject),
          platform: '1',
          ...(captcha && { signzyCaptchaResponse: captcha }),
        },
      },
      isLogin,
    );
    return { channelObject, onboardingObject, investorObject };
  }

  const merchantId = () => textOf(session.investorObject.userId);
  const headers = () => {
    const id = textOf(session.investorObject.id);
    if (!id) throw new Halt(sessionExpired);
    return kycHeaders(id);
  };

  const execute = (inputData: Input, isAnswer: (reply: Fields) => unknown) =>
    ask({ url: kycUrls.execute, headers: headers(), json: { merchantId: merchantId(), inputData } }, isAnswer);

  /** What a task has brought about. */
  async function resultOf(inputData: Input) {
    const { object } = await execute(inputData, ({ object }) => fieldsOf(object).result);
    return fieldsOf(fieldsOf(object).result);
  }

  const update = (form: Input) =>
    ask(
      { url: kycUrls.update, headers: headers(), json: { merchantId: merchantId(), ...form } },
      ({ object }) => object,
    );

  return {
    session: () => session,
    merchantId,
    channel,

    /** Opens an onboarding for this person and goes on as the investor. */
    async begin(person: Person, captcha?: Captcha) {
      Object.assign(session, await open(person, captcha));
      return textOf(session.onboardingObject.id);
    },

    checkCaptcha: ({ text, id }: Captcha) =>
      ask({ url: kycUrls.verifyCaptcha(text, id), method: 'GET', headers: kycHeaders() }, () => true),

    /** Stores a file with the provider and gives its address there. */
    async upload(file: PickedFile) {
      const form = await addFile(formOf({ ttl: getConfigKeys().ttl }), 'file', file).catch(() => {
        throw new Halt('This file is no longer there. Please take it again.');
      });
      const reply = await ask({ url: kycUrls.uploadFile, form, timeout: uploadTime }, ({ file }) =>
        textOf(fieldsOf(file).directURL),
      );
      return textOf(fieldsOf(reply.file).directURL);
    },

    execute,

    resultOf,

    /** The one text for which a task was given. */
    async textFrom(inputData: Input, name: string) {
      const text = textOf((await resultOf(inputData))[name]);
      if (!text) throw new Halt(somethingWrong);
      return text;
    },

    /** Saves one section of the investor's papers. */
    save: (type: string, data: Input) => update({ save: 'formData', type, data }),

    saveContract: (signedPdf: string) => update({ save: 'esign', data: { signedPdf } }),

    /** Ends what is under way: nothing of it may reach a wizard that is opened anew, or hold it up. */
    close: () => wizard.abort(),
  };
}

export type Provider = ReturnType<typeof openProvider>;
