/*
 * Covers the decisions behind inviting friends that need neither a store nor a rendered hook: what
 * a failure is called, whether the programme runs, which campaign is meant and whether a sent
 * invitation needs a row. Plain values go in, and the results are compared.
 */
import { determineReferAFriendApiErrorType } from './bankingReferrerApi';
import { isAnyPhoneAlreadyInList } from './invitations';
import { isReferralCampaignActive, referralStartDate } from './referralProgram';
import { findReferralCampaign } from './useReferralCampaign';

test.each([
  [{ status: 400, data: { type: 'CAMPAIGN_EXPIRED' } }, 'CAMPAIGN_EXPIRED'],
  [{ status: 404, data: { type: 'CAMPAIGN_NOT_FOUND' } }, 'CAMPAIGN_NOT_FOUND'],
  [{ status: 404, data: { type: 'REFERRER_NOT_FOUND' } }, 'SERVER_ERROR'],
  [{ status: 500, data: {} }, 'SERVER_ERROR'],
  [{ status: 'FETCH_ERROR', error: 'offline' }, 'SERVER_ERROR'],
])('what a friend is told of %j', (error, type) => {
  expect(determineReferAFriendApiErrorType(error)).toBe(type);
});

test('the programme runs only under its exact word, and its days begin on this device', () => {
  expect(
    ['Active', 'active', 'Paused'].map((status) => isReferralCampaignActive({ status })),
  ).toEqual([true, false, false]);
  expect(isReferralCampaignActive(undefined)).toBe(false);
  // Date counts months from 0, so 2 is March. Local midnight is expected: read as UTC, the same
  // text would still be 29 February in places west of Greenwich.
  expect(referralStartDate({ start_date: '2024-03-01' })).toEqual(new Date(2024, 2, 1));
  expect(referralStartDate({ start_date: '' })).toBeUndefined();
});

test('a campaign is found by its name or else its id, and never another in its place', () => {
  const content = { header: 'Invite' } as never;
  // Campaign "0" has no content and so is passed over, which is why empty parameters give "1".
  const campaigns = [
    { campaign_id: '0' },
    { campaign_id: '1', campaign_name: 'may', campaign_content: content },
    { campaign_id: '2', campaign_name: 'june', campaign_content: content },
  ];
  const idOf = (params: object) => findReferralCampaign(campaigns, params)?.campaign_id;
  // The name wins over the id: "1" is the campaign of May, yet June's is found.
  expect(idOf({ campaignName: 'june', campaignId: '1' })).toBe('2');
  expect(idOf({ campaignId: '2' })).toBe('2');
  expect(idOf({ campaignName: 'july' })).toBeUndefined();
  expect(idOf({})).toBe('1');
});

test('a list that isn’t there yet needs no row for a sent invitation', () => {
  const list = {
    invited: [{ name: 'Bo', phone_numbers: ['+1', '+2'], rewards_status: 'JOINED' as const }],
    rewards_from_app_onboarded_users: 0,
  };
  // The second number of a contact counts as much as the first.
  expect(isAnyPhoneAlreadyInList(['+2'], list)).toBe(true);
  expect(isAnyPhoneAlreadyInList(['+3'], list)).toBe(false);
  expect(isAnyPhoneAlreadyInList(['+3'])).toBe(true);
});
