import { act, renderHook, waitFor } from '@testing-library/react-native';
import { aProduct } from '../../samples/aProduct';
import { BasketNotFoundError, NetworkError } from '@/domain/errors';
import { anEmptyBasket, type Basket } from '@/domain/marketplace/Basket';
import { LONGEST_SILENCE } from '@/domain/mayHaveBeenDone';
import { aSession, queryClient, within } from '@/testing/within';
import { useAddItemsBatch, useAddProduct, useEmptyBasket, useFetchBasket, useUpdateProduct } from './basket';
import { useTakeOut } from './useTakeOut';

afterEach(() => {
  queryClient.clear();
  jest.restoreAllMocks();
});

const product = aProduct('1');
/** The units of product 1, and of further ones. */
const holding = (...quantities: number[]): Basket => ({
  ...anEmptyBasket(),
  basketItems: quantities.flatMap((quantity, index) =>
    quantity ? [{ product: aProduct(`${index + 1}`), quantity, createdAt: new Date(0), updatedAt: new Date(0) }] : [],
  ),
});

/** One screen shows the basket, another changes it. */
function shop(basketsRepository: object) {
  const events: unknown[] = [];
  const session = aSession();
  const ports = within({
    basketsRepository,
    braze: { logEvent: (...event: unknown[]) => events.push(event) },
    auth: session.auth,
    clock: { sleep: () => new Promise((resolve) => setTimeout(resolve)) },
  });
  const shown = renderHook(() => useFetchBasket(), ports).result;
  const changes = renderHook(
    () => ({ ...useAddProduct(), ...useUpdateProduct(), ...useEmptyBasket(), ...useAddItemsBatch(), ...useTakeOut() }),
    ports,
  ).result;
  const shows = (quantities: number[]) =>
    waitFor(() => expect(shown.current.basket?.basketItems.map(({ quantity }) => quantity)).toEqual(quantities));
  return { events, changes, session, shows };
}

it('shows what the service answered last, and nothing that it refused', async () => {
  const fetchBasket = jest.fn(async () => holding(4));
  const addProduct = jest.fn(async () => holding(8));
  const { events, changes, shows } = shop({ fetchBasket, addProduct, emptyBasket: async () => undefined });
  await shows([4]);

  await act(() => changes.current.addProduct({ product }));
  await shows([8]);
  addProduct.mockRejectedValueOnce(new Error('sold out'));
  await act(() => expect(changes.current.addProduct({ product })).rejects.toThrow('sold out'));
  await shows([8]);
  expect(events).toEqual([['product_added', { product_id: '1' }]]);

  await act(() => changes.current.emptyBasket());
  await shows([]);
  expect(fetchBasket).toHaveBeenCalledTimes(1);
});

it('keeps the late answer of a former shop from the next one, which is changing its own basket', async () => {
  const answers: ((basket: Basket) => void)[] = [];
  const updateProduct = () => new Promise<Basket>((resolve) => answers.push(resolve));
  const { changes, shows } = shop({ fetchBasket: async () => holding(4), updateProduct });
  await shows([4]);
  const change = () =>
    act(async () => void changes.current.updateProduct({ productId: product.productId, quantity: 12 }));
  await change();
  queryClient.clear();
  await change();

  await act(async () => answers[0]!(holding(12)));
  expect(queryClient.getQueryData(['fetchBasket'])).not.toEqual(holding(12));
  await act(async () => answers[1]!(holding(8)));
  expect(queryClient.getQueryData(['fetchBasket'])).toEqual(holding(8));
});

it('does not let a slow read from before a change undo it', async () => {
  const answers: ((basket: Basket) => void)[] = [];
  const fetchBasket = () => new Promise<Basket>((resolve) => answers.push(resolve));
  queryClient.setQueryData(['fetchBasket'], holding(4));
  const { changes } = shop({ fetchBasket, updateProduct: async () => holding(8) });

  await act(() => changes.current.updateProduct({ productId: product.productId, quantity: 8 }));
  await act(async () => answers[0]!(holding(4)));
  expect(queryClient.getQueryData(['fetchBasket'])).toEqual(holding(8));
});

it.each([
  { name: 'the later answers first', order: [1, 0] },
  { name: 'both answer in turn', order: [0, 1] },
])('reads the basket again after two changes at once, where $name', async ({ order }) => {
  const answers: ((basket: Basket) => void)[] = [];
  const updateProduct = () => new Promise<Basket>((resolve) => answers.push(resolve));
  const fetchBasket = jest.fn(async () => holding(24));
  fetchBasket.mockResolvedValueOnce(holding(4));
  const { changes, shows } = shop({ fetchBasket, updateProduct });
  await shows([4]);
  await act(async () => {
    for (const quantity of [12, 8]) void changes.current.updateProduct({ productId: product.productId, quantity });
  });
  for (const index of order) await act(async () => answers[index]!(holding([12, 8][index]!)));
  await shows([24]);
});

it('takes an order out although another change never gets an answer', async () => {
  const updateProduct = jest.fn(async () => holding(8));
  const fetchBasket = jest.fn(async () => holding(updateProduct.mock.calls.length ? 8 : 12));
  const { changes, shows } = shop({ fetchBasket, updateProduct, addItemsBatch: () => new Promise(() => undefined) });
  await shows([12]);
  await act(async () => void changes.current.addItemsBatch({ itemsBatch: [] }));
  await act(() => changes.current.takeOut({ ordered: holding(4), hasLeft: true }));
  expect(updateProduct).toHaveBeenCalledWith({ productId: product.productId, quantity: 8 });
  await shows([8]);
});

it.each([
  { lost: 'request', isDone: false, sent: 2 },
  { lost: 'answer', isDone: true, sent: 1 },
])('takes an order out once although the $lost was lost', async ({ isDone, sent }) => {
  let held = holding(4);
  const fetchBasket = async () => held;
  const emptyBasket = jest.fn(async () => void (held = anEmptyBasket()));
  emptyBasket.mockImplementationOnce(async () => {
    // Another phone has filled the basket since.
    if (isDone) held = holding(12);
    throw new NetworkError();
  });
  const { changes, shows } = shop({ fetchBasket, emptyBasket });
  await shows([4]);
  await act(() => changes.current.takeOut({ ordered: holding(4), hasLeft: false }));
  await shows(isDone ? [12] : []);
  expect(emptyBasket).toHaveBeenCalledTimes(sent);
});

it('keeps what was pressed last, also where a read still shows the basket from before', async () => {
  const emptyBasket = jest.fn();
  const updateProduct = jest.fn(async () => holding(12, 8));
  const { changes, shows } = shop({ fetchBasket: async () => holding(4), updateProduct, emptyBasket });
  await shows([4]);
  await act(() => changes.current.updateProduct({ productId: product.productId, quantity: 12 }));
  await act(() => changes.current.takeOut({ ordered: holding(4), hasLeft: true }));
  expect(updateProduct).toHaveBeenLastCalledWith({ productId: product.productId, quantity: 8 });
  expect(emptyBasket).not.toHaveBeenCalled();
});

it('takes an order out although a further try can read no basket, and another phone had put more in', async () => {
  const updateProduct = jest.fn(async () => holding(8)).mockRejectedValueOnce(new NetworkError());
  const fetchBasket = jest.fn(async () => holding(8));
  const { changes, shows } = shop({ fetchBasket: fetchBasket.mockResolvedValueOnce(holding(4)), updateProduct });
  await shows([4]);
  fetchBasket.mockResolvedValueOnce(holding(12)).mockRejectedValueOnce(new NetworkError());
  await act(() => changes.current.takeOut({ ordered: holding(4), hasLeft: false }));
  expect(updateProduct.mock.calls).toEqual(Array(2).fill([{ productId: product.productId, quantity: 8 }]));
  await shows([8]);
});

it.each([
  { end: 'all succeed', left: [8], sent: 3 },
  { end: 'one is lost', left: [8], sent: 4 },
  { end: 'one is refused', left: [4, 8], sent: 3 },
  { end: 'the shop signs out', left: [4, 4, 8], sent: 1 },
])('takes the lines of an order out one after another, where $end', async ({ end, left, sent }) => {
  let held = holding(4, 4, 4, 8);
  const removeProduct = jest.fn(async (productId: string) => {
    // A service that reads, changes and writes the whole basket.
    const basketItems = held.basketItems.filter((item) => item.product.productId !== productId);
    await new Promise((resolve) => setTimeout(resolve));
    if (end === 'the shop signs out') await session.change();
    return (held = { ...held, basketItems });
  });
  if (end === 'one is lost') removeProduct.mockRejectedValueOnce(new NetworkError());
  if (end === 'one is refused') {
    removeProduct.mockImplementationOnce(async () => {
      jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 2 * LONGEST_SILENCE);
      throw new BasketNotFoundError();
    });
  }
  const { changes, session } = shop({ fetchBasket: async () => held, removeProduct });
  const failed = jest.fn();
  await act(() => changes.current.takeOut({ ordered: holding(4, 4, 4), hasLeft: false }).catch(failed));
  expect(failed).toHaveBeenCalledTimes(end === 'one is refused' ? 1 : 0);
  expect(held.basketItems.map(({ quantity }) => quantity)).toEqual(left);
  expect(removeProduct).toHaveBeenCalledTimes(sent);
});

it('sends no refused emptying again, and none after a sign-out', async () => {
  const emptyBasket = jest.fn().mockRejectedValueOnce(new BasketNotFoundError());
  const { changes, session, shows } = shop({ fetchBasket: async () => holding(4), emptyBasket });
  await shows([4]);
  const takeOut = () => changes.current.takeOut({ ordered: holding(4), hasLeft: false });
  await act(() => expect(takeOut()).rejects.toThrow(BasketNotFoundError));
  emptyBasket.mockImplementationOnce(async () => {
    await session.change();
    throw new NetworkError();
  });
  await act(takeOut);
  expect(emptyBasket).toHaveBeenCalledTimes(2);
});
