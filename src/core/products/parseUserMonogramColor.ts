/** The colour behind a customer's initials. */
export const parseUserMonogramColor = (colorName?: string | null) => colorName ?? 'accentA';
