import type { CardFieldName, CardVaultBackEnd } from './cardVaultTypes';

type StandInField = { backEnd: CardVaultBackEnd; name: CardFieldName; read: () => string };

/** In the order in which they were mounted. */
const fields = new Set<StandInField>();

/** Lets a field be read when its form is sent, and at no other time. */
export function addStandInField(field: StandInField): () => void {
  fields.add(field);
  return () => void fields.delete(field);
}

/** Of two screens with the same fields, the later one counts. */
export const readStandInFields = (backEnd: CardVaultBackEnd): Record<string, string> =>
  Object.fromEntries(
    Array.from(fields)
      .filter((field) => field.backEnd === backEnd)
      .map(({ name, read }) => [name, read()]),
  );
