/** The grey that the makers of phones ask for around their badges. */
export const BADGE_BORDER = { borderColor: '#A6A6A6' };
