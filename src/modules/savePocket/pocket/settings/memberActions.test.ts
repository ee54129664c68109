import type { PocketMember } from '@/domain/banking/endpoints';
import { getMemberName, mapActionTypeForMember } from './memberActions';

const member = (user_id: string, relation: PocketMember['relation']): PocketMember => ({
  user_id,
  first_name: 'Ada',
  last_name: 'Moss',
  relation,
});
const [owner, ada, ben] = [member('o', 'OWNER'), member('a', 'MEMBER'), member('b', 'MEMBER')];

test.each([
  ['o', ['owner', 'remove', 'remove']],
  ['a', ['owner', 'leave', 'none']],
])('what %s can do about the members', (userId, expected) => {
  const imOwner = userId === 'o';
  expect(
    [owner, ada, ben].map((each) => mapActionTypeForMember({ imOwner, member: each, userId })),
  ).toEqual(expected);
});

test('who has no preferred name goes by the whole one, as far as it is known', () => {
  expect(getMemberName({ ...ada, preferred_name: '' })).toBe('Ada Moss');
  expect(getMemberName({ ...ada, first_name: undefined })).toBe('Moss');
});
