/** Numbers from advertisements and keyboards that never belonged to a taxpayer. */
const DENIED = ['078051120', '219099999', '123456789', '987654321'];
const ONE_DIGIT_ONLY = /^(\d)\1{8}$/;

export function isDeniedTaxId(value: string): boolean {
  const digits = value.replaceAll('-', '');
  return DENIED.includes(digits) || ONE_DIGIT_ONLY.test(digits);
}
