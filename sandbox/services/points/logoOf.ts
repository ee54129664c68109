const COLORS = ['#6b3fd4', '#0b7a75', '#b5461f', '#22577a', '#8a1c4a', '#4f6d1b'];

/** A merchant's logo: its first letter, always on the same colour. */
export function logoOf(merchant: string): string {
  const letter = merchant.charAt(0);
  const color = COLORS[merchant.length % COLORS.length];
  const picture = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 40 40"><rect width="40" height="40" fill="${color}"/><text x="20" y="28" font-family="sans-serif" font-size="22" font-weight="700" fill="#fff" text-anchor="middle">${letter}</text></svg>`;
  return `data:image/svg+xml,${encodeURIComponent(picture)}`;
}
