interface Place {
  keychainService?: string;
}

/** As the kits keep them: a service has values and a key of its own. */
const store = (entries: Record<string, string>) => {
  const kept = new Map(Object.entries(entries));
  const spoilt = new Set<string | undefined>();
  const at = (key: string, { keychainService }: Place = {}) => (keychainService ? `${keychainService}-${key}` : key);
  const useKey = ({ keychainService }: Place = {}) => {
    if (spoilt.has(keychainService)) throw new Error('Keystore operation failed');
  };
  return {
    kept,
    spoilt,
    get: jest.fn(async (key: string, place?: Place) => {
      const value = kept.get(at(key, place));
      if (value !== undefined) useKey(place);
      return value ?? null;
    }),
    set: jest.fn(async (key: string, value: string, place?: Place) => {
      useKey(place);
      kept.set(at(key, place), value);
    }),
    delete: jest.fn(async (key: string, place?: Place) => void kept.delete(at(key, place))),
  };
};

/** The stores as a start of the application finds them. */
function start({ isIOS = true, secrets = {}, plain = {} }: { isIOS?: boolean; secrets?: object; plain?: object }) {
  const [secret, open] = [store({ ...secrets }), store({ ...plain })];
  jest.resetModules();
  jest.doMock('./getPlatform', () => ({ getPlatform: () => ({ isIOS }) }));
  jest.doMock('@react-native-async-storage/async-storage', () => ({ getItem: open.get, setItem: open.set }));
  jest.doMock('expo-secure-store', () => ({
    getItemAsync: secret.get,
    setItemAsync: secret.set,
    deleteItemAsync: secret.delete,
  }));
  return { secret, open, ...jest.requireActual<typeof import('./secureStore')>('./secureStore') };
}

const secrets = { ACCESS_TOKEN: 'an access token' };

it('decrypts a value once, and gives nobody one that has been replaced or deleted', async () => {
  const { secret, readSecret, writeSecret, deleteSecret } = start({ isIOS: false, secrets });
  expect(await Promise.all([1, 2, 3].map(() => readSecret('ACCESS_TOKEN')))).toEqual(Array(3).fill('an access token'));
  expect(secret.get.mock.calls.filter(([, place]) => !place?.keychainService)).toHaveLength(1);
  await writeSecret('ACCESS_TOKEN', 'the next');
  await writeSecret('ACCESS_TOKEN', 'the next');
  expect(await readSecret('ACCESS_TOKEN')).toBe('the next');
  expect(secret.set).toHaveBeenCalledTimes(1);

  await deleteSecret('ACCESS_TOKEN');
  expect(await readSecret('ACCESS_TOKEN')).toBeNull();
  secret.kept.set('ACCESS_TOKEN', 'readable again');
  expect(await readSecret('ACCESS_TOKEN')).toBe('readable again');

  secret.set.mockRejectedValue(new Error('The disk is full'));
  await expect(writeSecret('ACCESS_TOKEN', 'never kept')).rejects.toThrow();
  expect(await readSecret('ACCESS_TOKEN')).toBe('readable again');
});

it.each([true, false])(
  'replaces an Android key that is spoilt, and gives no former value; for good: %s',
  async (isForGood) => {
    const former = start({ isIOS: false, secrets });
    former.secret.spoilt.add(undefined);
    await expect(former.readSecret('ACCESS_TOKEN')).rejects.toThrow();
    // The application is closed before the former value is deleted.
    former.secret.delete.mockResolvedValueOnce(undefined);
    await former.writeSecret('ACCESS_TOKEN', 'the next');

    const { secret, readSecret, writeSecret, deleteSecret } = start({
      isIOS: false,
      secrets: Object.fromEntries(former.secret.kept),
    });
    if (isForGood) secret.spoilt.add(undefined);
    expect(await readSecret('ACCESS_TOKEN')).toBe('the next');
    await writeSecret('ACCESS_TOKEN', 'the last');
    expect([...secret.kept.values()]).toEqual(['the last']);
    await deleteSecret('ACCESS_TOKEN');
    expect(secret.kept.size).toBe(0);
  },
);

it('keeps a secret while one of five Android keys works', async () => {
  const { secret, readSecret, writeSecret } = start({ isIOS: false, secrets });
  const places = () => secret.set.mock.calls.map(([, , place]) => place?.keychainService);
  for (const value of ['1st', '2nd', '3rd', '4th']) {
    // A system update spoils every key that has been used.
    for (const place of [undefined, ...places()]) secret.spoilt.add(place);
    await writeSecret('ACCESS_TOKEN', value);
    expect([await readSecret('ACCESS_TOKEN'), ...secret.kept.values()]).toEqual([value, value]);
  }
  places().forEach((place) => secret.spoilt.add(place));
  await expect(writeSecret('ACCESS_TOKEN', 'refused')).rejects.toThrow();
  secret.spoilt.delete(undefined);
  await writeSecret('ACCESS_TOKEN', 'the last');
  expect([...secret.kept.values()]).toEqual(['the last']);
});

it.each([
  { phone: 'an iPhone with a new installation', isKept: false },
  { phone: 'an iPhone that has been started before', plain: { '@installation': 'started' }, isKept: true },
  { phone: 'an iPhone whose starts left no mark yet', plain: { '@objFeaturesFlags': '{}' }, isKept: true },
  { phone: 'Android, which deletes it with the application', isIOS: false, isKept: true },
])('the session in the store of $phone is kept: $isKept', async ({ isKept, ...phone }) => {
  const { open, secret, readSecret } = start({ secrets, ...phone });
  expect(Boolean(await readSecret('ACCESS_TOKEN'))).toBe(isKept);
  // The next start finds a mark, and whoever has signed in meanwhile.
  const next = start({ secrets, plain: Object.fromEntries(open.kept), isIOS: phone.isIOS });
  expect(await next.readSecret('ACCESS_TOKEN')).toBe('an access token');
  expect(secret.kept.has('ACCESS_TOKEN')).toBe(isKept);
});

it('ends no session because a store could not be read', async () => {
  jest.spyOn(console, 'error').mockImplementation();
  const { open, readSecret } = start({ secrets });
  open.get.mockRejectedValueOnce(new Error('No access'));
  expect(await readSecret('ACCESS_TOKEN')).toBe('an access token');
});
