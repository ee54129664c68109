/*
 * Checks which fields a partner link's query yields in the lead, and whether an offer's address
 * ends up as a path in the app or as an outside page.
 */
import { toDestination, toPartnerLead } from './partnerLead';

/**
 * The round trip through JSON drops keys whose value is undefined, so a test sees what a JSON body
 * would carry.
 */
const leadOf = (query: string) =>
  JSON.parse(
    JSON.stringify(
      toPartnerLead({
        partner: 'GROVANE_SHOPPER',
        productIntent: ['vantu_banking'],
        query: new URLSearchParams(query),
        metadata: {},
      }),
    ),
  );

// A key that is present but empty counts as missing: code and context vanish from the lead, while
// signature, timestamp and transaction_id become empty strings.
test('what a link lacks is left out or empty, as the back end expects it', () => {
  expect(leadOf('code=&context=')).toEqual({
    product_types: ['vantu_banking'],
    partner_id: 'GROVANE_SHOPPER',
    signature: '',
    timestamp: '',
    share_profile: false,
    transaction_id: '',
    metadata: {},
  });
});

test.each([
  ['y', true],
  ['Y', false],
  ['yes', false],
])('shareProfile=%s shares the profile: %s', (agreed, isShared) => {
  expect(leadOf(`shareProfile=${agreed}`).share_profile).toBe(isShared);
});

const destinationOf = (url: string, isCookieless = false) =>
  Object.values(toDestination(url, { metadata: { utm_source: 'shop' }, isCookieless }))[0];

// Own hosts lose their origin, while outside pages gain the campaign. Of a key given twice the
// last value stays, so x=1&x=2 becomes x=2, and utm_source=old gives way to shop.
test.each([
  ['https://web.vantu.example/onboarding?a=1', '/onboarding?a=1'],
  ['https://eu.web.vantu.example/onboarding', '/onboarding'],
  ['https://link.tamlo.example/onboarding', '/onboarding'],
  ['https://web.vantu.example.b.example/', 'https://web.vantu.example.b.example/?utm_source=shop'],
  ['https://notweb.vantu.example/', 'https://notweb.vantu.example/?utm_source=shop'],
  ['https://b.example/?x=1&x=2&utm_source=old', 'https://b.example/?x=2&utm_source=shop'],
])('%s leads to %s', (url, destination) => {
  expect(destinationOf(url)).toBe(destination);
});

test('only pages outside learn that the browser keeps no cookies', () => {
  expect(destinationOf('https://web.vantu.example/a', true)).toBe('/a');
  expect(destinationOf('https://b.example/a', true)).toBe(
    'https://b.example/a?utm_source=shop&cookieless=true',
  );
});

// The first and last of these fail to parse as absolute addresses; the script address parses and
// is refused by the check for web addresses.
test.each(['not a url', 'javascript:alert(1)', '/relative'])('%s leads nowhere', (url) => {
  expect(() => destinationOf(url)).toThrow();
});
