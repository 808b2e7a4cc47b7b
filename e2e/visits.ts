import type { Page } from '@playwright/test';

import type { PlatformServer } from '../server';

import { accountVisits } from './accountVisits';
import { passSplash, typeDigits } from './app';
import { choose, giveFile, press } from './forms';
import { fillUpToPhoto, givePaper, signContract } from './kyc';
import { equityVisits } from './equityVisits';
import { lendingVisits } from './lendingVisits';
import { orderVisits } from './orderVisits';
import { mfuVisits } from './mfuVisits';
import { nseOrderVisits } from './nseOrderVisits';
import { nseRegistrationVisits } from './nseRegistrationVisits';
import { partnerVisits } from './partnerVisits';

export interface Visit {
  /** The screen's route, where a screen has several visits. */
  route?: string;
  /** The screen that leads there at once, where it hands over more than a test would write down. */
  from?: string;
  /** What the screen before hands over. */
  params?: object;
  /** The build in which the screen exists. */
  brand?: string;
  /** Before sign-in; the others open from the home screen. */
  isSignIn?: boolean;
  /** The app itself leads there, so its start is spoiled as well. */
  isStart?: boolean;
  /** The same screen as another visit's, with other addresses: it is spoiled there. */
  isTwin?: boolean;
  /** Addresses whose spoiled replies would rightly lead away from the screen. */
  sound?: string[];
  /** Changes the sample family beforehand. */
  prepare?: (server: PlatformServer) => unknown;
  /** What the investor does there until the app has asked for everything. */
  act?: (page: Page, server: PlatformServer) => Promise<unknown>;
}

async function fill(page: Page, fields: Record<string, string>) {
  for (const [name, text] of Object.entries(fields)) await page.getByLabel(name, { exact: true }).last().fill(text);
}

const newcomer = {
  panNo: 'BQTPS4821K',
  name: 'Nisha Sawant',
  emailId: 'nisha@example.com',
  moblieNo: '9820011223',
  dateOfBirth: '14/08/1991',
};

async function register(page: Page) {
  await fill(page, { 'PAN Number': newcomer.panNo });
  await press(page, 'Fetch Details');
  const name = page.getByLabel('Name', { exact: true });
  await name.waitFor();
  if (await name.isEditable()) await name.fill(newcomer.name);
  await fill(page, { 'Email ID': newcomer.emailId, 'Mobile Number': newcomer.moblieNo });
  await page.getByRole('button', { name: /^Date of Birth/ }).click();
  await press(page, 'OK');
  await press(page, 'Submit');
  await page.getByRole('checkbox').click();
  await press(page, 'Continue');
}

const member = { ID: '310401', Name: 'Vikram Nadkarni' };
const folio = { folio: '10294417', pcode: 'SHY101', FundName: 'Sahyadri Large Cap Fund - Growth' };
const client = { clientID: '310401', clientName: 'Vikram Nadkarni', clientPan: 'AFXPN4521K' };
const heldAway = { folio: '40127755', pcode: 'PLS318', fundDesc: 'Palash Small Companies Fund - Growth' };

/** Sends a statement in the dialog that is open. */
export async function uploadStatement(page: Page, button: string, text = '%PDF-1.7') {
  const file = { name: 'cas.pdf', mimeType: 'application/pdf', buffer: Buffer.from(text) };
  await giveFile(page, page.getByRole('button', { name: 'Select CAS PDF', exact: true }), file);
  await page.getByRole('dialog').getByRole('button', { name: button, exact: true }).click();
}

// prettier-ignore
const assets = [
  'EquityDetail', 'PostOfficeDetail', 'FDDetail', 'CommodityDetail', 'RealEstateDetail', 'PMSDetail',
  'EquiTradeDetail', 'FDFixerraDetail', 'LifeInsuranceDetail', 'MediclaimDetail', 'AccidentalDetail', 'VehicleDetail',
  'OthersDetail', 'VoltDetail',
];

/** A registration of which only the last page is left. */
const papers = {
  userDetailsData: {
    gender: 'Male',
    genderCode: 'M',
    occupationName: 'Services',
    occupationCode: '02',
    occupationType: 'S',
    mohName: 'Single',
    mohCode: 'SI',
    address: '27, Fourth Cross',
    city: 'Bengaluru',
    pincode: '560003',
    stateName: 'Karnataka',
    stateCode: 'KA',
  },
  fatcaDetailsData: { birthPlace: 'Hubballi', wealthSourceCode: '02', incomeSlabCode: '33' },
  bankDetailsData: { accountNumber1: '123456789012' },
};

/** Makes the signed-in client one whose papers are in, but who is registered nowhere. */
async function begin(page: Page, { state }: PlatformServer) {
  state.registrations.splice(0);
  Object.assign(state.account('investor')!, { kycDone: false, kycHandedIn: true });
  await page.evaluate(() => {
    const record = { ...JSON.parse(localStorage.getItem('loginData')!), videoKycStatus: 'N', BSE_reg_status: 0 };
    localStorage.setItem('loginData', JSON.stringify(record));
    for (const key of ['isKYCDone', 'isBSEDone', 'lastAlertOfBSEOn']) localStorage.removeItem(key);
  });
  await page.reload();
  await passSplash(page);
}

/** Whether the app may be used at all. */
const sound = ['/api/api/check-client-status'];

/** Every screen, by its route, with what it takes to see all that it can show. */
export const visits: Record<string, Visit> = {
  Splash: { isStart: true, brand: 'kaveri', prepare: ({ state }) => (state.version = '9.9') },
  'A sign-in link': {
    route: 'Splash',
    isStart: true,
    brand: 'kaveri',
    async act(page, server) {
      const link = server.signInLink('investor').split('?')[1];
      await Promise.all([
        page.waitForResponse(/confirm-sign-in-link/),
        page.evaluate((link) => void (location.hash = link), link),
      ]);
      await page.clock.runFor(2100);
    },
  },
  Login: {
    isSignIn: true,
    async act(page) {
      await fill(page, { Username: 'investor', Password: 'invest123' });
      await press(page, 'Login');
    },
  },
  Register: { isSignIn: true, act: register },
  VerifyOTP: {
    isSignIn: true,
    params: { registerData: newcomer },
    async act(page) {
      await typeDigits(page, '123456');
      await press(page, 'Verify');
    },
  },
  ForgotPassword: {
    isSignIn: true,
    async act(page) {
      await fill(page, { Username: 'investor', 'Mobile Number': '9845031041' });
      await press(page, 'Send');
    },
  },
  LoginViaOTP: {
    isSignIn: true,
    async act(page) {
      await fill(page, { Username: 'investor' });
      await press(page, 'Send OTP');
    },
  },
  VerifyLoginViaOTP: {
    isSignIn: true,
    params: { username: 'investor' },
    async act(page) {
      await typeDigits(page, '123456');
      await press(page, 'Verify');
    },
  },
  SetPIN: { isSignIn: true },
  VerifyPIN: { isSignIn: true, params: { showBiometricFirst: false } },
  OnboardingInstructions: { isSignIn: true },
  QuenaLanding: { isSignIn: true },

  Dashboard: {
    isStart: true,
    sound,
    async act(page) {
      await press(page, 'More');
      await press(page, 'Upload CAS');
      await press(page, 'Proceed To Upload');
    },
  },
  "What's New": {
    route: 'Dashboard',
    isStart: true,
    sound,
    async act(page) {
      await press(page, 'Menu');
      await press(page, "What's New");
    },
  },
  'Recommended funds': {
    route: 'Dashboard',
    async act(page) {
      await press(page, 'Large Cap');
      await press(page, 'Invest Sahyadri Large Cap Fund - Growth');
      await page.getByRole('option').first().click();
    },
  },
  'A newcomer at home': {
    route: 'Dashboard',
    isStart: true,
    brand: 'kaveri-start',
    sound,
    async act(page, server) {
      await begin(page, server);
      await press(page, 'cancel');
      server.state.onboarding.confirm(
        server.state.onboarding.register(server.state.account('investor')!, 'BSE', 'SI')!,
      );
      await press(page, 'Transact');
      await press(page, 'Back');
      await press(page, 'Show BSE Instructions');
    },
  },
  'A new registration': {
    route: 'BSERegistration',
    act: (page) => Promise.all([page.waitForRequest(/get-data-pincode/), fill(page, { Pincode: '5600' })]),
  },
  BSERegistration: {
    params: { switchToStep: 2, onboardingData: papers },
    // Who holds alone already registers with others only.
    prepare: ({ state }) => state.registrations.splice(0),
    async act(page) {
      await Promise.all([page.waitForRequest(/by-ifsc-code/), fill(page, { 'IFSC Code': 'KNVB0001042' })]);
      await press(page, 'Next');
      await page.getByRole('checkbox').click();
      await press(page, 'Next');
    },
  },
  BSERegistrationV2: {},
  ...nseRegistrationVisits,
  KYCInstructions: {},
  Process: {},
  'A new KYC': {
    route: 'VideoKYCDashboard',
    async act(page) {
      await fill(page, { City: 'Mysuru' });
      await press(page, 'Next');
    },
  },
  VideoKYCDashboard: {
    sound: [
      '/api/channels/login',
      '/api/channels/channel-118042/onboardings',
      '/api/onboardings/login',
      '/api/onboardings/updateForm',
      '/api/files/upload',
    ],
    async act(page, server) {
      await fillUpToPhoto(page, server, 'investor');
      await givePaper(page, server, 'investor', 'Photo', 'face');
      await press(page, 'Next');
      await signContract(page);
      await page.getByRole('heading', { name: 'THANK YOU' }).waitFor();
    },
  },
  VendrelWebView: {},
  VendrelPassbook: { params: { vendrelData: { folio: '10294425' } } },
  VendrelBenefits: {},
  WebView: { params: { title: 'Stocks' } },
  Portfolio: {
    async act(page) {
      const tabs = await page.getByRole('tab').all();
      // At once, not when the pages have come to rest.
      for (const tab of [...tabs, tabs[0]]) await tab.dispatchEvent('click');
      page.context().once('page', (document) => document.close());
      const link = page.getByRole('button', { name: 'Open the report document' });
      if (await link.count()) await link.dispatchEvent('click');
    },
  },
  MemberReport: {
    params: { member },
    async act(page) {
      await page.getByRole('button', { name: 'Invest More' }).first().click();
      await choose(page, /^Select Client/, /NADK0401/);
      await page.getByRole('textbox', { name: /^Amount/ }).fill('2500');
      await press(page, 'Checkout');
    },
  },
  'More money through MFU': {
    route: 'MemberReport',
    params: { member: { ID: '310403', Name: 'Aditya Nadkarni' } },
    async act(page) {
      await page.getByRole('button', { name: 'Invest More' }).first().click();
      await press(page, 'MFU');
      await choose(page, /^Select Client/, /Aditya/);
      await page.getByLabel('Lumpsum Amount').fill('5000');
      await press(page, 'Checkout');
    },
  },
  TransactionDetails: { params: { member, folio } },
  FundAnalysis: { params: { member, folio } },
  GraphicalAnalysis: { params: { member } },
  CasReport: {
    params: { member: client },
    async act(page) {
      await page.getByRole('button', { name: 'Upload CAS', exact: true }).click();
      await press(page, 'Proceed To Upload');
      await uploadStatement(page, 'Upload CAS');
    },
  },
  CasTransactionDetails: { params: { member: client, folio: heldAway } },
  GoalTracker: { prepare: ({ state }) => state.goals.splice(0), act: (page) => press(page, 'Contact Us') },
  GoalDetails: { from: 'GoalTracker', params: { goalId: 8101 } },
  ...Object.fromEntries(assets.map((route) => [route, { params: { member } }])),
  ...orderVisits,
  ...nseOrderVisits,
  ...mfuVisits,
  ...lendingVisits,
  ...equityVisits,
  ...accountVisits,
  ...partnerVisits,
};
