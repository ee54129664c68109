import * as v from 'valibot';
import { addressSchema } from './addressSchema';

const schemaWith = <Mailing extends v.GenericSchema>(mailingAddress: Mailing) =>
  v.object({
    homeAddress: addressSchema(false),
    sendCardToDifferentAddress: v.optional(v.boolean()),
    mailingAddress,
  });

const sendsCardElsewhere = (values: unknown) =>
  (values as { sendCardToDifferentAddress?: boolean }).sendCardToDifferentAddress === true;

/** A home address and, where the card goes elsewhere, a mailing address, which may be a PO box. */
export const homeAndMailingAddressSchema = () =>
  v.lazy((values) =>
    sendsCardElsewhere(values) ? schemaWith(addressSchema(true)) : schemaWith(v.optional(v.any())),
  );
