export function addCountryCodeToPhoneNumber(phone: string): string {
  if (phone.startsWith('+')) return phone;
  if (phone.length === 10) return `+1${phone}`;
  if (phone.length === 11) return `+${phone}`;
  return phone;
}
