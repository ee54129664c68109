import * as v from 'valibot';
import { ROUTING_NUMBER } from '@/core/forms/patterns/patterns';
import { matches, required, text } from '@/core/forms/schemas/checks';

export const MAX_LENGTH_ROUTING_NUMBER = 9;

export const routingNumberSchema = v.object({
  routingNumber: v.pipe(text, matches(ROUTING_NUMBER), required()),
});
