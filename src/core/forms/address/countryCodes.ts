/** The United States and its territories, where customers live. */
export const COUNTRY_CODE = {
  US: 'USA',
  PR: 'PRI',
  GU: 'GUM',
  VI: 'VIR',
  AS: 'ASM',
  MP: 'MNP',
} as const;

export const COUNTRY_CODE_ALPHA3_TO_ALPHA2: Record<string, string | undefined> = Object.fromEntries(
  Object.entries(COUNTRY_CODE).map(([alpha2, alpha3]) => [alpha3, alpha2]),
);

const TO_ALPHA3: Record<string, string | undefined> = COUNTRY_CODE;

type Wanted = { threeDigitCountryCode?: boolean };

/** The address with its country's code in three letters, or else in two. */
export function withCountryCode<Address extends { country?: string }>(
  address: Address,
  { threeDigitCountryCode = false }: Wanted = {},
): Address {
  const { country } = address;
  const isOtherForm = country?.length === (threeDigitCountryCode ? 2 : 3);
  if (!country || !isOtherForm) return { ...address };
  const codes = threeDigitCountryCode ? TO_ALPHA3 : COUNTRY_CODE_ALPHA3_TO_ALPHA2;
  return { ...address, country: codes[country] };
}
