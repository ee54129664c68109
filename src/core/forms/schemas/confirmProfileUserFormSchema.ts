import * as v from 'valibot';
import { addressSchema } from '../address/addressSchema';
import { type EmailSchemaOptions, emailSchema } from './emailSchema';
import { nameSchema } from './personSchemas';

/** Who the customer is and where they live, checked before an application goes out. */
export const confirmProfileUserFormSchema = (options: EmailSchemaOptions) =>
  v.object({
    ...nameSchema.entries,
    ...emailSchema(options).entries,
    homeAddress: addressSchema(true),
  });
