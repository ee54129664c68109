import { convertToAddressFormSchema } from './convertToAddressFormSchema';
import type { AddressFormSchema } from './types';

const FIELDS = Object.keys(convertToAddressFormSchema({}));

export const isAddressFormSchema = (value: unknown): value is AddressFormSchema =>
  typeof value === 'object' &&
  value !== null &&
  FIELDS.every((field) => typeof (value as Record<string, unknown>)[field] === 'string');
