import { config } from '@/core/settings/config';
import { isPartnerPage } from './partnerPages';

const { hostname } = new URL(config.GROVANE_COM_MAIN_URL);

test.each([
  [`https://${hostname}/checkout`, true],
  [`https://shop.${hostname}/`, true],
  [`http://${hostname}/`, false],
  [`https://not${hostname}/`, false],
  [`https://${hostname}.evil.example/`, false],
  ['javascript:alert(1)', false],
  ['', false],
])('%s is a partner’s page: %s', (address, expected) => {
  expect(isPartnerPage(address)).toBe(expected);
});
