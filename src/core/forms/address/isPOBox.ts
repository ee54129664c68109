const PO_BOX = /\b(p\W*o\W*b(ox)?|post(al)?(\s+office)?\s+box)\b/i;
/** Without a street in front, a box can only be one of the post office; so too in Puerto Rico. */
const BOX_ALONE = /^\W*(box|apartado|apdo)\W*\d/i;

/** Whether either line of an address names a box at the post office. */
export const isPOBox = (line1: string, line2 = ''): boolean =>
  PO_BOX.test(line1) || PO_BOX.test(line2) || BOX_ALONE.test(line1);
