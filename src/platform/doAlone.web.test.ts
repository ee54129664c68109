import { doAlone } from './doAlone.web';

const heldElsewhere = new Set<string>();
const locks = {
  request: async (name: string, _: object, use: (lock: object | null) => Promise<unknown>) =>
    use(heldElsewhere.has(name) ? null : {}),
};
const refusing = {
  request: async () => {
    throw new Error('Access to the Locks API is denied in this context.');
  },
};
const setLocks = (value: object | undefined) =>
  Object.defineProperty(navigator, 'locks', { value, configurable: true });
afterEach(() => void Reflect.deleteProperty(navigator, 'locks'));

test('a payment is made by one tab alone', async () => {
  setLocks(locks);
  heldElsewhere.add('paid elsewhere');
  const pay = jest.fn(async () => 'paid');
  expect(await doAlone('paid elsewhere', pay)).toBeUndefined();
  expect(await doAlone('free', pay)).toEqual({ result: 'paid' });
  expect(pay).toHaveBeenCalledTimes(1);
});

test.each([
  ['the browser refuses locks', refusing],
  ['the page has none', undefined],
])('it is made all the same, and once, where %s', async (_, value) => {
  setLocks(value);
  const pay = jest.fn(async () => 'paid');
  const tries = [doAlone('payment', pay), doAlone('payment', pay)];
  expect(await Promise.all(tries)).toEqual([{ result: 'paid' }, undefined]);
  expect(pay).toHaveBeenCalledTimes(1);
});

test.each([locks, refusing])('one that fails isn’t made again', async (value) => {
  setLocks(value);
  const pay = jest.fn(() => Promise.reject(new Error('refused')));
  await expect(doAlone('payment', pay)).rejects.toThrow('refused');
  expect(pay).toHaveBeenCalledTimes(1);
});

test('one that is under way when Safari puts the page away goes on, and tells how it ended', async () => {
  const ending = {
    request: async (_: string, __: object, use: (lock: object) => Promise<unknown>) => {
      void use({});
      throw new DOMException('The page was kept', 'AbortError');
    },
  };
  setLocks(ending);
  const pay = jest.fn(async () => 'paid');
  expect(await doAlone('payment', pay)).toEqual({ result: 'paid' });
  expect(pay).toHaveBeenCalledTimes(1);
});
