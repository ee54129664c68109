import { readCardId, readRefusal } from './readVaultAnswer';

test.each([
  [{ wallet_device: { device_id: 'a' }, card_id: 'b' }, 'a'],
  [{ card_id: 'b', device_id: 'c' }, 'b'],
  [{ device_id: 'c' }, 'c'],
  [undefined, undefined],
])('an added card %j is known as "%s"', (body, id) => expect(readCardId(body)).toBe(id));

test('a refusal says why in its own words, or in ours', () => {
  const refusal = { type: 'CARD_ALREADY_ADDED', displayTitle: 'Known', displayText: 'It’s there' };
  expect(readRefusal(refusal)).toEqual({ headerText: 'Known', subheaderText: 'It’s there' });
  expect(readRefusal({ type: 'CARD_REFUSED' }).headerText).toBe('Your card wasn’t added');
});
