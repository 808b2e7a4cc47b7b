import AsyncStorage from '@react-native-async-storage/async-storage';
import { beforeEach, describe, expect, test, vi } from 'vitest';

vi.mock('@react-native-async-storage/async-storage', () => {
  const entries = new Map<string, string>();
  return {
    default: {
      getItem: async (key: string) => entries.get(key) ?? null,
      setItem: async (key: string, value: string) => void entries.set(key, value),
      clear: async () => entries.clear(),
      multiSet: async (pairs: [string, string][]) => pairs.forEach(([key, value]) => entries.set(key, value)),
      multiGet: async (keys: string[]) => keys.map((key) => [key, entries.get(key) ?? null]),
      multiRemove: async (keys: string[]) => keys.forEach((key) => entries.delete(key)),
      getAllKeys: async () => [...entries.keys()],
    },
  };
});

const keychain = vi.hoisted(() => ({ entries: new Map<string, string>(), isFailing: false }));
vi.mock('expo-secure-store', () => {
  const safely =
    <Given extends unknown[], Result>(act: (...given: Given) => Result) =>
    async (...given: Given) => {
      if (keychain.isFailing) throw new Error('The keychain fails');
      return act(...given);
    };
  return {
    AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY: 1,
    getItemAsync: safely((name: string) => keychain.entries.get(name) ?? null),
    setItemAsync: safely((name: string, text: string) => keychain.entries.set(name, text)),
    deleteItemAsync: safely((name: string) => keychain.entries.delete(name)),
  };
});

// Without the ending, tests get the browser's half.
const { keyValueStore } = await vi.importActual<typeof import('./keyValueStore')>('./keyValueStore.ts');

beforeEach(async () => {
  await AsyncStorage.clear();
  keychain.entries.clear();
  keychain.isFailing = false;
});

test('a text longer than an Android phone reads at once comes back whole, and leaves nothing behind', async () => {
  const report = '₹1,00,000 👪'.repeat(300_000);
  await keyValueStore.set('report', report);
  await keyValueStore.set('other', 'short');
  const lengths = (await AsyncStorage.multiGet(await AsyncStorage.getAllKeys())).map(([, text]) => text!.length);
  expect(Math.max(...lengths) * 3).toBeLessThan(2_000_000);

  expect(await keyValueStore.get('report')).toBe(report);
  expect(await keyValueStore.getMany(['report', 'other', 'none'])).toEqual({ report, other: 'short', none: null });
  expect(await keyValueStore.allKeys()).toEqual(expect.arrayContaining(['report', 'other']));
  expect(await keyValueStore.allKeys()).toHaveLength(2);

  await keyValueStore.set('report', 'short by now');
  expect(await keyValueStore.get('report')).toBe('short by now');
  await keyValueStore.removeMany(['report']);
  expect(await AsyncStorage.getAllKeys()).toEqual(['other']);
});

test('a long text of which a part was lost counts as absent', async () => {
  await keyValueStore.set('report', 'a'.repeat(1_200_000));
  const [part] = (await AsyncStorage.getAllKeys()).filter((name) => name !== 'report' && name.startsWith('report'));
  await AsyncStorage.multiRemove([part!]);
  expect(await keyValueStore.get('report')).toBeNull();
});

describe('the PIN', () => {
  const record = '{"salt":"0102","hash":"0304"}';

  test('lies in the keychain, and leaves with the session', async () => {
    await keyValueStore.set('localPin', record);
    expect(await AsyncStorage.getItem('localPin')).not.toContain('salt');
    expect(await keyValueStore.getMany(['localPin', 'clientID'])).toEqual({ localPin: record, clientID: null });
    await keyValueStore.removeMany(['localPin']);
    expect(await keyValueStore.get('localPin')).toBeNull();
    expect([...keychain.entries]).toEqual([]);
  });

  test('moves there from where earlier versions kept it, as soon as the keychain takes it', async () => {
    await AsyncStorage.setItem('localPin', record);
    keychain.isFailing = true;
    expect(await keyValueStore.get('localPin')).toBe(record);
    keychain.isFailing = false;
    expect(await keyValueStore.get('localPin')).toBe(record);
    expect(await AsyncStorage.getItem('localPin')).not.toContain('salt');
    expect(await keyValueStore.get('localPin')).toBe(record);
  });

  test('is known to be lost when the keychain fails, or is that of another phone', async () => {
    await keyValueStore.set('localPin', record);
    keychain.isFailing = true;
    await expect(keyValueStore.get('localPin')).rejects.toThrow();
    await expect(keyValueStore.set('localPin', 'another')).rejects.toThrow();
    keychain.isFailing = false;
    expect(await keyValueStore.get('localPin')).toBe(record);
    keychain.entries.clear();
    await expect(keyValueStore.getMany(['localPin'])).rejects.toThrow();
  });

  test('opens nothing after a sign-out that the ordinary store refuses', async () => {
    await keyValueStore.set('localPin', record);
    vi.spyOn(AsyncStorage, 'multiRemove').mockRejectedValueOnce(new Error('The store is full'));
    await expect(keyValueStore.removeMany(['clientID', 'localPin'])).rejects.toThrow();
    await expect(keyValueStore.getMany(['clientID', 'localPin'])).rejects.toThrow();
  });

  test('of a deleted app does not open the next installation', async () => {
    await keyValueStore.set('localPin', record);
    await AsyncStorage.clear();
    expect(await keyValueStore.get('localPin')).toBeNull();
    keychain.isFailing = true;
    await expect(keyValueStore.set('localPin', 'another')).rejects.toThrow();
    keychain.isFailing = false;
    await expect(keyValueStore.get('localPin')).rejects.toThrow();
  });
});

describe('in a browser', () => {
  const reload = vi.fn();

  beforeEach(() => {
    vi.resetModules();
    reload.mockClear();
    vi.stubGlobal('window', { location: { reload } });
    localStorage.removeItem('clientID');
  });

  const openTab = async () => (await import('./keyValueStore.web')).keyValueStore;

  test.each([
    ['somebody else in', '520771'],
    ['its investor out', ''],
  ])('a tab leaves the store alone and begins anew once another one has signed %s', async (_, clientID) => {
    const tab = await openTab();
    await tab.set('clientID', '310401');
    if (clientID) localStorage.setItem('clientID', clientID);
    else localStorage.removeItem('clientID');
    localStorage.setItem('dashboardData', 'not this tab’s');
    void tab.set('dashboardData', 'the first family’s');
    void tab.removeMany(['clientID', 'dashboardData']);
    expect(reload).toHaveBeenCalled();
    expect([localStorage.getItem('clientID') ?? '', localStorage.getItem('dashboardData')]).toEqual([
      clientID,
      'not this tab’s',
    ]);
  });

  test('a session for which there was no room goes on', async () => {
    const tab = await openTab();
    vi.spyOn(localStorage, 'setItem').mockImplementationOnce(() => {
      throw new Error('The store is full');
    });
    await expect(tab.set('clientID', '310401')).rejects.toThrow();
    await tab.set('dashboardData', 'this tab’s');
    expect(localStorage.getItem('dashboardData')).toBe('this tab’s');
    expect(reload).not.toHaveBeenCalled();
  });
});
