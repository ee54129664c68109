import { randomUUID } from 'expo-crypto';

export const createUuid = (): string => randomUUID();
