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
