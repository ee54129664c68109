export const createUuid = (): string => globalThis.crypto.randomUUID();
