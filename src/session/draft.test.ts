import { afterEach, beforeEach, expect, test, vi } from 'vitest';

import { emptyStorage, saveForTests, stored } from '@/testing/storage';

import { openDraft } from './draft';
import { logoutActions } from './sessionActions';

const blank = { client: { name: '', isMinor: false, card: { uri: '' } }, bank: { ifsc: 'KNVB0' } };
const keys = { client: 'nseClientDetailsData', bank: 'nseBankData' };
const open = () => openDraft(blank, keys);

const type = (draft: ReturnType<typeof open>, name: string) =>
  draft.papers.setState(({ client }) => ({ client: { ...client, name } }));

beforeEach(async () => {
  await emptyStorage();
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
});
afterEach(() => void vi.useRealTimers());

const kept = async () => {
  vi.useRealTimers();
  return stored();
};

test('a letter is on the phone a moment later, and the last one when the wizard closes', async () => {
  const draft = open();
  type(draft, 'Ir');
  vi.advanceTimersByTime(300);
  type(draft, 'Ira');
  draft.close();
  const copies = await kept();
  expect(JSON.parse(copies.nseClientDetailsData!).name).toBe('Ira');
  expect(copies.nseBankData).toBeUndefined();

  const later = open();
  await later.read();
  expect(later.papers.getState()).toEqual({ ...blank, client: { ...blank.client, name: 'Ira' } });
});

test('a picture is in no copy, and a page without a place of its own in none either', async () => {
  const draft = openDraft(blank, { client: keys.client }, ['card']);
  draft.papers.setState({ client: { name: 'Ira', isMinor: false, card: { uri: 'file://card' } }, bank: { ifsc: 'Z' } });
  draft.close();
  const copies = await kept();
  expect(JSON.parse(copies.nseClientDetailsData!)).toEqual({ name: 'Ira', isMinor: false });
  expect(Object.keys(copies)).toEqual(['nseClientDetailsData']);
});

test('a stored value of another type costs that field alone, and pages that count for the copies replace them', async () => {
  vi.useRealTimers();
  await saveForTests({
    nseClientDetailsData: JSON.stringify({ name: 'Ira', isMinor: 'yes', card: null, former: 1 }),
    nseBankData: '{"ifsc":"ZRVB0"}',
  });
  const draft = open();
  await draft.read();
  expect(draft.papers.getState()).toEqual({ client: { ...blank.client, name: 'Ira' }, bank: { ifsc: 'ZRVB0' } });
  await open().read(async (copies) => ({ ...copies, bank: { ifsc: 'MNVB0' } }));
  await draft.read();
  expect(draft.papers.getState()).toEqual({ client: { ...blank.client, name: 'Ira' }, bank: { ifsc: 'MNVB0' } });
});

test.each<[string, (draft: ReturnType<typeof open>) => void]>([
  ['a sign-out', () => logoutActions()],
  ['the last use of the papers', ({ forget }) => forget()],
])('after %s nothing is written', async (_, end) => {
  const draft = open();
  type(draft, 'Ir');
  vi.advanceTimersByTime(300);
  type(draft, 'Ira');
  end(draft);
  type(draft, 'Ira N');
  draft.close();
  vi.runAllTimers();
  expect(await kept()).toEqual({});
});
