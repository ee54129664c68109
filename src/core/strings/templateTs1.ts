import { stringTable } from './stringTable';

const PLACEHOLDER = /\$\{([^}]+)\}/g;

/** The text of a key with its placeholders filled in. */
export function templateTs1(key: string, variables?: Record<string, unknown>): string | undefined {
  return stringTable[key]?.replace(PLACEHOLDER, (_, name: string) =>
    String(variables?.[name] ?? ''),
  );
}
