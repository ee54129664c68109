export interface Suggestion {
  name: string;
}

/** What a search bar offers for a text; nothing once the text is one of the names itself. */
export function findSuggestions<Found extends Suggestion>(
  suggestions: readonly Found[],
  text: string,
): readonly Found[] {
  const wanted = text.trim().toLowerCase();
  if (!wanted || suggestions.some(({ name }) => name.toLowerCase() === wanted)) return [];
  return suggestions.filter(({ name }) => name.toLowerCase().includes(wanted));
}
