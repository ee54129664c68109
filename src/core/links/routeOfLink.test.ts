import { createStore } from '@/core/store/createStore';
import { vantuStore } from '@/core/store/vantuStore';
import { routeOfLink } from './routeOfLink';

const LEAD = '/link/partner-lead/callback';
const OAUTH = '/link/oauth/authorize';

beforeEach(() => vantuStore.setStore(createStore()));

test.each([
  [LEAD, 'no partner'],
  [`${LEAD}?partner=STRANGER&productType=vantu_banking`, 'an unknown partner'],
  [`${LEAD}?partner=ORRIN&productType=vantu_wallet`, 'another product'],
  [`${OAUTH}?client_id=c1`, 'no state'],
  [`${OAUTH}?client_id=&state=s1`, 'no client'],
  ['/link/home', 'nothing special about it'],
])('%s with %s has no route of its own', async (link) => {
  jest.spyOn(console, 'log').mockImplementation(() => {});
  expect(routeOfLink(link)).toBeUndefined();
  await Promise.resolve();
  expect(vantuStore.store.getState().oauth.isInFlow).toBe(false);
});
