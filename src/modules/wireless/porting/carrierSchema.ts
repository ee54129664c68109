import * as v from 'valibot';

/** The carrier that has the number now. */
export const carrierSchema = v.object({
  currentCarrier: v.object({ name: v.pipe(v.string(), v.minLength(1)) }),
});
