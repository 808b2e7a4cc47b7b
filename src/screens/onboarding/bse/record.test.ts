import { beforeEach, expect, test } from 'vitest';

import { endRequests } from '@/api/requestSession';
import { API_URLS } from '@/api/urls';
import { openDraft } from '@/session/draft';
import { setLoginData } from '@/session/sessionStore';
import { answerWith, sentFields } from '@/testing/platform';

import { underTaxStatus, withAllowedMode, withRegisteredName } from './applicant';
import { arrived, copiesFor, firstSeen, sending } from './known';
import { pincodes } from './lists';
import { blankHolder, blankPapers, type Papers, type User } from './papers';
import { latestPages, openRecord } from './platformRecord';
import { openingPage, recordOf } from './record';

const minor = { name: 'ON BEHALF OF MINOR', code: '02' };

beforeEach(() =>
  setLoginData(JSON.stringify({ name: 'Diya Anand Rao', user_pan: 'AKRPR2210D', user_dob: '1990-01-05T00:00:00Z' })),
);

const withUser = (user: Partial<User>, others: Partial<Papers> = {}): Papers => {
  const papers = blankPapers();
  return { ...papers, ...others, user: { ...papers.user, ...user } };
};

const holders = {
  ...blankPapers().holders,
  ...blankHolder('third'),
  addthirdUser: true,
  secondHolderFirstName: 'Asha',
  secondApplicantEmail: 'asha@example.com',
  thirdHolderFirstName: 'Nilesh',
};

test('the record has the fields that the exchange wants, and eight more for joint holders', () => {
  const single = recordOf(withUser({ mohCode: 'SI' }));
  expect(Object.keys(single)).toHaveLength(109);
  expect(single).toMatchObject({ dob: '05/01/1990', nominee_percent: 0, nominee_soa: '', CO_BIR_INC: 'IN' });
  expect(Object.keys(recordOf(withUser({ mohCode: 'JO' }, { holders })))).toHaveLength(117);
});

test('nothing is left of a holder who was there before, nor of a guardian, a nominee or an address abroad', () => {
  const record = recordOf(
    withUser(
      {
        mohCode: 'SI',
        clientGuardianPan: 'AFXPN4521K',
        guardianKyc: 'K',
        foreignCity: 'Dubai',
        nominee1_email: 'a@b.in',
      },
      { holders },
    ),
  );
  for (const trace of ['Asha', 'asha@example.com', 'AFXPN4521K', 'K', 'Dubai', 'a@b.in']) {
    expect(
      Object.entries(record).filter(([field, value]) => value === trace && field !== 'primary_holder_kyc'),
    ).toEqual([]);
  }
  const withoutThird = { ...holders, addthirdUser: false };
  expect(recordOf(withUser({ mohCode: 'AS' }, { holders: withoutThird }))).toMatchObject({
    second_applicant_email: 'asha@example.com',
    third_applicant_first_name: '',
    third_applicant_email_belongTo: '',
  });
});

test('a minor bears neither the name for the guardian’s PAN nor the adult’s joint mode', () => {
  const adult = withRegisteredName({ ...blankPapers().user, mohName: 'Joint', mohCode: 'JO' }, 'Suresh Rao');
  expect(adult).toMatchObject({ primaryHolderFirstName: 'Suresh', panNumber: 'AKRPR2210D' });
  const child = { ...adult, ...underTaxStatus(minor, adult), taxStatusCode: '02', clientGuardianPan: 'AKRPR2210D' };
  expect(withRegisteredName(child, 'Suresh Rao')).toMatchObject({
    primaryHolderFirstName: 'Diya',
    primaryHolderLastName: 'Anand Rao',
    isNameFetchedByPAN: false,
    mohCode: '',
    guardianKyc: 'K',
  });
  expect(recordOf(withUser({ ...child, guardian_pan_exempt: 'N' }))).toMatchObject({ pan_no_1: 'AKRPR2210D' });
});

test('"Single" is no answer where nobody may register alone', () => {
  const single = { ...blankPapers().user, mohName: 'Single', mohCode: 'SI' };
  expect([undefined, 1, 3].map((modes) => withAllowedMode(single, modes).mohCode)).toEqual(['SI', 'SI', '']);
});

test('a suggested pincode without a country leaves the investor in India: nobody can choose it there', () => {
  const suggested = pincodes('56').read({ status: true, data: { bse: [{ pincode: '560034', country: null }] } });
  expect(suggested).toMatchObject([{ pincode: '560034', countryName: 'India', countryCode: '101' }]);
});

test('a resumed registration opens no page behind an incomplete one', () => {
  const user = {
    genderCode: 'F',
    email: 'diya@example.com',
    mobileNumber: '9900310455',
    occupationCode: '02',
    mohCode: 'SI',
    address: '9, Jayanagar',
    city: 'Bengaluru',
    pincode: '560003',
    stateCode: 'KA',
  };
  expect(openingPage(withUser({}), 3)).toBe(0);
  expect(openingPage(withUser(user), 3)).toBe(1);
  expect(openingPage(withUser(user), 0)).toBe(0);
  const fatca = { ...blankPapers().fatca, birthPlace: 'Hubballi', wealthSourceCode: '02', incomeSlabCode: '33' };
  const bank = { ...blankPapers().bank, accountNumber1: '1234567890', ifscCode1: 'KNVB0001042' };
  expect(openingPage(withUser(user, { fatca, bank }), 7)).toBe(3);
  expect(openingPage(withUser({ ...user, mohCode: 'JO' }, { fatca, bank }), 7)).toBe(1);
});

test('a name that comes late does not count for a PAN that was corrected meanwhile, nor for an emptied field', () => {
  const nameFor = (panNumber: string) =>
    withRegisteredName({ ...blankPapers().user, panNumber }, 'Suresh Rao').primaryHolderFirstName;
  expect(['AKRPR2210D', 'akrpr2210d', 'ABCPK1234F', ''].map(nameFor)).toEqual(['Suresh', 'Suresh', 'Diya', 'Diya']);
});

const account = (accountNumber1: string) => ({ ...blankPapers().bank, accountNumber1 });

test.each([
  ['what has arrived', '2', '9'],
  ['what may have arrived', '3', '9'],
  ['what another phone has sent', '1', '1'],
])('whoever comes back to a half typed page, while the platform holds %s', async (_, held, shown) => {
  const send = (papers: Papers, number: string, isHeard: boolean) => {
    const now = { ...papers, bank: account(number) };
    const copies = copiesFor(now, 2);
    const sent = { ...now, ...sending(copies)(now) };
    return isHeard ? { ...sent, ...arrived(copies, 'Bank Details')(sent) } : sent;
  };
  const one = send(withUser({ mohCode: 'SI' }), '1', true);
  const papers = { ...send(send(one, '2', true), '3', false), bank: account('9') };
  answerWith(() => ({ data: { status: 1, data: { type: 'BSE', stepNo: '2', bankDetailsData: account(held) } } }));
  expect((await latestPages({})(papers)).bank.accountNumber1).toBe(shown);
});

test('a late reply tells nothing of what was sent since: whatever of it the platform holds, nobody else has changed it', async () => {
  const send = (papers: Papers, number: string) => {
    const now = { ...papers, bank: account(number) };
    const copies = copiesFor(now, 2);
    return { copies, papers: { ...now, ...sending(copies)(now) } };
  };
  const first = send(withUser({ mohCode: 'SI' }), '1');
  const second = send(first.papers, '2').papers;
  const papers = { ...second, ...arrived(first.copies, 'Bank Details')(second), bank: account('9') };
  answerWith(() => ({ data: { status: 1, data: { type: 'BSE', stepNo: '2', bankDetailsData: account('2') } } }));
  expect((await latestPages({})(papers)).bank.accountNumber1).toBe('9');
});

const recordWith = (city: string) => ({ type: 'BSE', stepNo: '0', userDetailsData: withUser({ city }).user });

test('no page that waits its turn covers what another phone has changed', async () => {
  const draft = openDraft(withUser({ city: 'Mysuru' }), {});
  const { papers } = draft;
  papers.setState((now) => firstSeen(now, recordWith('Mysuru')));
  const saved: unknown[] = [];
  answerWith(({ url, data }) => {
    if (url === API_URLS.saveRoboStepData) saved.push(data);
    return { data: { status: 1, data: recordWith('Udupi') } };
  });
  const record = openRecord(draft);
  papers.setState(withUser({ city: 'Hassan' }, { known: papers.getState().known }));
  expect(await Promise.all([record.keep(0), record.keep(1)])).toEqual(['changed', 'same']);
  expect(saved).toEqual([]);
  expect(await record.keep(0)).toBe('same');
  expect(saved).toHaveLength(1);
});

test('a record that was read before the last page arrived there passes for no other phone’s, and waits for nothing', async () => {
  const draft = openDraft(withUser({ city: 'Hassan' }), {});
  draft.papers.setState((now) => firstSeen(now, recordWith('Mysuru')));
  const record = openRecord(draft);
  const kept = record.keep(0);
  let looks = 0;
  answerWith(async ({ url }) => {
    if (url !== API_URLS.saveRoboStepData && looks++ === 0) await kept;
    return { data: { status: 1, data: recordWith('Mysuru') } };
  });
  expect(await record.look()).toBe('same');
  expect(draft.papers.getState().user.city).toBe('Hassan');
});

test('nor does a page of a discarded wizard that was still on its way', async () => {
  const papers = withUser({ city: 'Hassan' });
  const seen = { ...papers, ...firstSeen(papers, recordWith('Mysuru')) };
  const copies = copiesFor(seen, 0);
  const left = { ...seen, ...sending(copies)(seen) };
  const draft = openDraft(await latestPages({ onboardingData: recordWith('Mysuru'), isRestart: true })(left), {});
  answerWith(() => ({ data: { status: 1, data: { type: 'BSE', stepNo: '0', userDetailsData: copies.user } } }));
  expect(await openRecord(draft).look()).toBe('same');
  expect(draft.papers.getState().user.city).toBe('');
});

test('a page that waits for the one before it is not kept in the name of whoever signs in meanwhile', async () => {
  const record = openRecord(openDraft(withUser({ mohCode: 'SI' }), {}));
  const asked: unknown[] = [];
  answerWith(({ url }) => {
    asked.push(url);
    endRequests();
    return { data: { status: 0 } };
  });
  expect(await Promise.all([record.keep(0), record.keep(1)])).toEqual(['gone', 'gone']);
  expect(asked).toHaveLength(1);
});

test('what a wizard has sent that was left arrives before the pages of the one opened anew', async () => {
  const saved: unknown[] = [];
  let looks = 0;
  answerWith(async (request) => {
    if (request.url === API_URLS.saveRoboStepData) {
      const pages = Object.fromEntries(sentFields(request));
      saved.push(JSON.parse(String(pages.userDetailsData)).city);
    } else if (looks++ === 0) await new Promise((resolve) => setTimeout(resolve, 20));
    return { data: { status: 0 } };
  });
  const keepWith = (city: string) => openRecord(openDraft(withUser({ city }), {})).keep(0);
  await Promise.all([keepWith('Mysuru'), keepWith('Hassan')]);
  expect(saved).toEqual(['Mysuru', 'Hassan']);
});

test('whoever has to register anew finds the account that the exchange got, also where its page was lost on the way', async () => {
  const draft = openDraft(withUser({ mohCode: 'SI' }, { bank: account('2') }), {});
  draft.papers.setState((now) => firstSeen(now, { bankDetailsData: account('1') }));
  const saved: unknown[] = [];
  answerWith((request) => {
    if (request.url !== API_URLS.saveRoboStepData) return { data: { status: 0 } };
    const { completedStep, bankDetailsData } = Object.fromEntries(sentFields(request));
    saved.push([completedStep, bankDetailsData && JSON.parse(String(bankDetailsData)).accountNumber1]);
    return { data: { status: 1 } };
  });
  openRecord(draft).end(3);
  await expect
    .poll(() => saved)
    .toEqual([
      ['Bank Details', '2'],
      ['Declaration', undefined],
    ]);
});
