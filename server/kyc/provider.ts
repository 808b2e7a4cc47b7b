import { randomBytes } from 'node:crypto';

import type { Client } from '../data/people';

import type { Onboarding, Values } from './onboarding';
import { sectionFault } from './sections';
import { isPaper, readingOf } from './readings';

/** With this login the platform's investors come to the provider. */
export const channelLogin = { username: 'kaveri-channel', password: 'sample-channel-password' };

const token = () => randomBytes(24).toString('base64url');

/** The provider turns a request down, with this status and these words. */
export class Refusal extends Error {
  constructor(
    readonly statusCode: number,
    message: string,
  ) {
    super(message);
  }
}

function must<Value>(value: Value | undefined | false | '', message: string, status = 422): Value {
  if (!value) throw new Refusal(status, message);
  return value;
}

const recordOf = (value: unknown) => (value && typeof value === 'object' ? (value as Values) : {});

const sections = [
  'identityProof',
  'addressProof',
  'corrAddressProof',
  'kycdata',
  'fatca',
  'signature',
  'userPhoto',
  'userForensics',
  'esign',
];

/** Checks identities, for as many distributors as come with a login. */
export class KycProvider {
  /** Whether whoever begins has to read a number from a picture first. */
  asksCaptcha = false;
  readonly captchas = new Map<string, string>();
  readonly files = new Map<string, string>();
  readonly onboardings: Onboarding[] = [];
  private readonly channels = new Map<string, string>();
  private readonly investors = new Map<string, Onboarding>();

  constructor(private readonly clients: Client[]) {}

  logInChannel({ username, password }: Values) {
    must(username === channelLogin.username && password === channelLogin.password, 'login failed', 401);
    const channel = { id: token(), userId: 'channel-118042' };
    this.channels.set(channel.id, channel.userId);
    return { ...channel, ttl: 1_209_600 };
  }

  newCaptcha() {
    const id = token();
    const text = String(Math.floor(10_000 + Math.random() * 90_000));
    this.captchas.set(id, text);
    return { id, text };
  }

  checkCaptcha(id: string, text: string) {
    must(this.captchas.get(id) === text && text, 'The captcha is wrong.', 404);
    return { id };
  }

  begin(access: string, channel: string, fields: Values) {
    must(this.channels.get(access) === channel, 'Authorization Required', 401);
    const person =
      this.clients.find(({ email }) => email === fields.email) ??
      this.clients.find(({ mobile }) => mobile === fields.phone);
    const onboarding: Onboarding = {
      id: token(),
      username: String(fields.username),
      password: token(),
      person,
      sections: new Map(),
      isVerified: false,
    };
    this.onboardings.push(onboarding);
    return { id: onboarding.id, createdObj: { id: onboarding.password, username: onboarding.username } };
  }

  logInInvestor({ username, password }: Values) {
    const found = this.onboardings.find((known) => known.username === username && known.password === password);
    const onboarding = must(found, 'login failed', 401);
    const id = token();
    this.investors.set(id, onboarding);
    return { id, userId: onboarding.id, ttl: 1_209_600, grants: { onboardings: ['execute', 'updateForm'] } };
  }

  /** Who asks; tokens that nobody was given are turned away. */
  investor(access: string, merchantId: unknown) {
    const onboarding = must(this.investors.get(access), 'Authorization Required', 401);
    must(onboarding.id === merchantId, 'Authorization Required', 401);
    return onboarding;
  }

  save(onboarding: Onboarding, fields: Values) {
    const name = fields.save === 'esign' ? 'esign' : String(fields.type);
    const data = recordOf(fields.data);
    const fault = sectionFault(name, data, { onboarding, files: this.files });
    if (fault) throw new Refusal(422, fault);
    onboarding.sections.set(name, data);
    return { object: { saved: name } };
  }

  execute(onboarding: Onboarding, input: Values, origin: string): object {
    const data = recordOf(input.data);
    const { service, type, task } = input as Record<string, string>;
    if (service === 'verificationEngine') return this.verify(onboarding, input);
    if (type === 'aadhaarDigiLocker') return this.askDigiLocker(onboarding, input, origin);
    if (service === 'identity' && task === 'autoRecognition') return this.read(onboarding, type, data);
    if (service === 'video') return task === 'start' ? this.startFilm(onboarding) : this.checkFilm(onboarding, data);
    if (service === 'esign') return this.handleContract(onboarding, task, data, origin);
    throw new Refusal(422, `There is no task ${service} ${task}.`);
  }

  private read({ person }: Onboarding, type: string, { images }: Values) {
    must(isPaper(type), `Papers of the kind ${type} cannot be read.`);
    const sides = Array.isArray(images) ? images : [];
    const wanted = type === 'individualPan' || type === 'drivingLicence' ? 1 : 2;
    must(sides.length === wanted && sides.every((side) => this.files.get(side)?.startsWith('image/')), 'No picture.');
    return { object: { result: person ? readingOf(type, person) : {} } };
  }

  private askDigiLocker(onboarding: Onboarding, input: Values, origin: string) {
    if (input.task === 'createUrl') {
      const back = must(String(recordOf(input.essentials).redirectUrl ?? ''), 'redirectUrl is missing');
      onboarding.digiLocker = { page: token(), back, isAllowed: false };
      return { result: { url: `${origin}/digilocker/${onboarding.digiLocker.page}` } };
    }
    must(onboarding.digiLocker?.isAllowed, 'The investor has not allowed this.');
    return { result: { output: onboarding.person ? readingOf('aadhaar', onboarding.person) : {} } };
  }

  private startFilm(onboarding: Onboarding) {
    const randNumber = String(Math.floor(1000 + Math.random() * 9000));
    onboarding.film = { transactionId: token(), randNumber, isVerified: false };
    return { object: [{ transactionId: onboarding.film.transactionId, randNumber }] };
  }

  private checkFilm({ film, sections }: Onboarding, { video, transactionId, matchImage }: Values) {
    const isFilm = this.files.get(String(video))?.startsWith('video/');
    must(film && isFilm && film.transactionId === transactionId, 'The film belongs to no number.');
    must(sections.has('identityProof') && this.files.has(String(matchImage)), 'There is no face to compare with.');
    film!.isVerified = true;
    return { object: { result: { verified: true } } };
  }

  private handleContract(onboarding: Onboarding, task: string, data: Values, origin: string) {
    if (task === 'createPdf') {
      const missing = sections.find((name) => name !== 'esign' && !onboarding.sections.has(name));
      must(!missing, `The form ${missing} is missing.`);
      onboarding.contract = { file: `${origin}/files/${token()}.pdf`, page: token(), back: '', isSigned: false };
      return { object: { result: { combinedPdf: onboarding.contract.file } } };
    }
    const contract = must(onboarding.contract, 'There is no contract.');
    if (task === 'createEsignUrl') {
      must(data.inputFile === contract.file && data.signatureType === 'aadhaaresign', 'This is not the contract.');
      contract.back = must(String(data.redirectUrl ?? ''), 'redirectUrl is missing');
      return { object: { result: { url: `${origin}/esign/${contract.page}` } } };
    }
    must(contract.isSigned, 'The contract has not been signed.');
    return { object: { result: { esignedFile: `${contract.file}?signed` } } };
  }

  private verify(onboarding: Onboarding, { merchantId }: Values) {
    must(merchantId === onboarding.id, 'merchantId is wrong');
    const missing = sections.find((name) => !onboarding.sections.has(name));
    must(!missing, `The form ${missing} is missing.`);
    const isSeen = onboarding.film?.isVerified || onboarding.sections.get('addressProof')?.type === 'aadhaarDigiLocker';
    must(isSeen, 'Nobody has seen the investor.');
    onboarding.isVerified = true;
    return { object: { result: { verified: true } } };
  }
}
