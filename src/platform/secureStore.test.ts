const store = (entries: Record<string, string>) => {
  const kept = new Map(Object.entries(entries));
  return {
    kept,
    get: jest.fn(async (key: string) => kept.get(key) ?? null),
    set: jest.fn(async (key: string, value: string) => void kept.set(key, value)),
    delete: jest.fn(async (key: string) => void kept.delete(key)),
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
  expect(secret.get).toHaveBeenCalledTimes(1);
  await writeSecret('ACCESS_TOKEN', 'the next');
  await writeSecret('ACCESS_TOKEN', 'the next');
  expect(await readSecret('ACCESS_TOKEN')).toBe('the next');
  expect(secret.set).toHaveBeenCalledTimes(1);

  await deleteSecret('ACCESS_TOKEN');
  expect(await readSecret('ACCESS_TOKEN')).toBeNull();
  secret.kept.set('ACCESS_TOKEN', 'readable again');
  expect(await readSecret('ACCESS_TOKEN')).toBe('readable again');

  secret.set.mockRejectedValueOnce(new Error('The disk is full'));
  await expect(writeSecret('ACCESS_TOKEN', 'never kept')).rejects.toThrow();
  expect(await readSecret('ACCESS_TOKEN')).toBe('readable again');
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
