const PO_BOX = /\b(p\W*o\W*b(ox)?|post(al)?(\s+office)?\s+box)\b/i;
/** Without a street in front, a box can only be one of the post office. */
const BOX_ALONE = /^\W*box\W*\d/i;
/** Spanish for a post-office box. */
const APARTADO = /\b(apartado|apdo)\b/i;

/** Soldiers abroad have a box in place of a street. */
const isMilitary = (state: string, city: string) =>
  ['AA', 'AE', 'AP'].includes(state) || /^\s*(apo|fpo|dpo)\s*$/i.test(city);

export function isPOBox(line1: string, line2: string, state = '', city = ''): boolean {
  if (PO_BOX.test(line1) || PO_BOX.test(line2)) return true;
  if (state === 'PR' && (APARTADO.test(line1) || APARTADO.test(line2))) return true;
  return BOX_ALONE.test(line1) && !isMilitary(state, city);
}
