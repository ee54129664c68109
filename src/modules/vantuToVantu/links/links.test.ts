/*
 * Pins down which scanned links are followed, when a link is the customer's own, and which screen
 * each kind of customer reaches. The first two groups test the link helpers directly; the last one
 * runs the whole choice of screen from a set of default options.
 */
import { getAllBankingAvailabilityFlagsWithStatus } from '@/domain/banking/availability/availabilityFlags';
import {
  BANKING_FEATURE_AVAILABLE,
  BANKING_FEATURE_LEDGER_OUTAGE,
} from '@/domain/banking/availability/availabilityStatuses';
import { handleVantuToVantuLink, type VantuToVantuLinkOptions } from './handleVantuToVantuLink';
import { canNavigate, isAuthUsernameInVantuToVantuLink, toSendLink } from './personLinks';

const PATH = '/link/vantuToVantu/send/joanna/QRCode';

// The refused rows include a known host placed before "@", where it is only user info, and one
// inside a query. The path must match in case, and ".." is resolved before its start is compared.
test.each([
  [`https://link.tamlo.example${PATH}`, true],
  [`https://link.vantu.example${PATH}`, true],
  [toSendLink('joanna'), true],
  [`https://other.example${PATH}`, false],
  [`https://link.tamlo.example@other.example${PATH}`, false],
  [`https://other.example/?next=https://link.tamlo.example${PATH}`, false],
  [`http://link.tamlo.example${PATH}`, false],
  ['https://link.tamlo.example/link/vantutovantu/send/joanna/QRCode', false],
  ['https://link.tamlo.example/link/vantuToVantu/../oauth/authorize', false],
  ['WIFI:S:Home;;', false],
])('a scanned %s is followed: %s', (text, isFollowed) => {
  expect(canNavigate(text)).toBe(isFollowed);
});

// The user name must equal the whole decoded segment: "ann" is part of "joanna" and "link" is part
// of the path, yet neither matches. The action may be in capitals, and a missing user name matches
// nothing.
test.each([
  ['joanna', toSendLink('joanna'), true],
  ['jo anna/é', toSendLink('jo anna/é'), true],
  ['joanna', 'https://link.tamlo.example/link/vantuToVantu/REQUEST/joanna/QRCode', true],
  ['ann', toSendLink('joanna'), false],
  ['link', toSendLink('joanna'), false],
  ['ann', `${toSendLink('joanna')}?from=ann`, false],
  [undefined, toSendLink('joanna'), false],
])('for the user name %s, %s is one’s own: %s', (username, link, isOwn) => {
  expect(isAuthUsernameInVantuToVantuLink(link, username)).toBe(isOwn);
});

describe('where a link leads', () => {
  const outage = getAllBankingAvailabilityFlagsWithStatus(BANKING_FEATURE_LEDGER_OUTAGE);
  // By default the customer has everything and reaches VantuToVantuTransfer, so each row states
  // only what differs.
  const follow = (options: Partial<VantuToVantuLinkOptions>) =>
    handleVantuToVantuLink({
      path: PATH,
      isDownstateEnabled: true,
      bankingFlagsAvailability: getAllBankingAvailabilityFlagsWithStatus(BANKING_FEATURE_AVAILABLE),
      isVantuToVantuEnabled: true,
      isVantuToVantuOnboardingCompleted: true,
      isVantuToVantuExperimentalFlowEnabled: false,
      ...options,
    });
  const isNew = { isVantuToVantuExperimentalFlowEnabled: true };
  const notSetUp = { isVantuToVantuOnboardingCompleted: false };

  // Rows that combine options fix the order of the checks: a customer without access goes to
  // Balance even when not set up. The last three paths lead to the search for different reasons:
  // no user name, another action, and an escape that can't be decoded.
  test.each<[string, Partial<VantuToVantuLinkOptions>]>([
    ['VantuToVantuTransferV2', isNew],
    ['VantuToVantuLanding', notSetUp],
    ['VantuToVantuLandingV2', { ...notSetUp, ...isNew }],
    ['Balance', { ...notSetUp, isVantuToVantuEnabled: false }],
    ['Balance', { bankingFlagsAvailability: outage }],
    ['VantuToVantuTransfer', { bankingFlagsAvailability: outage, isDownstateEnabled: false }],
    ['VantuToVantuRecipientSearch', { path: '/link/vantuToVantu/onboarding' }],
    ['VantuToVantuRecipientSearch', { path: '/link/vantuToVantu/request/joanna/QRCode' }],
    ['VantuToVantuRecipientSearch', { path: '/link/vantuToVantu/send/%E0%A4/QRCode' }],
  ])('%#: %s', (name, options) => {
    expect(follow(options).name).toBe(name);
  });

  // Comparing the whole target also shows that nothing from the query slips into the params.
  test('only the path says who is paid', () => {
    expect(follow({ path: `${PATH}?username=thief&phoneNumber=1` })).toEqual({
      name: 'VantuToVantuTransfer',
      params: {
        username: 'joanna',
        source: 'QRCode',
        transferType: 'INTERNAL_SEND',
        action: 'send',
      },
    });
  });
});
