/** Only a plus in front of the first digit tells a country code, as in "+44 20…" or "(+44) 20…". */
const COUNTRY_CODE = /^\D*\+\D*(\d)/;

/** Whether the number says that it belongs to another country than the United States. */
export function hasForeignCountryCode(phone: string): boolean {
  const firstDigit = COUNTRY_CODE.exec(phone)?.[1];
  return firstDigit !== undefined && firstDigit !== '1';
}
