/** What a device says of itself where no device-risk service does: as one word, like the service's own. */
export function blackboxOf(facts: object): string {
  const text = JSON.stringify({ ...facts, at: Date.now() });
  return btoa(String.fromCharCode(...new TextEncoder().encode(text)));
}
