import { convertToAddressFormSchema } from './convertToAddressFormSchema';
import type { AnyAddress } from './types';

/** Whether nothing is filled in; the country comes by itself. */
export const isEmptyAddress = (address: AnyAddress): boolean =>
  Object.values(convertToAddressFormSchema(address)).every((line) => !line.trim());
