import * as v from 'valibot';
import { addressSchema } from '@/core/forms/schemas/addressSchema';
import { nameSchema } from '@/core/forms/schemas/nameSchemas';
import { type EmailSchemaOptions, emailSchema } from './emailSchema';

/** Who the customer is and where they live, checked before an application goes out. */
export const confirmProfileUserFormSchema = (options: EmailSchemaOptions) =>
  v.object({
    ...nameSchema.entries,
    ...emailSchema(options).entries,
    homeAddress: addressSchema(true),
  });
