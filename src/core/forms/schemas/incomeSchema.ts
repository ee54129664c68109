import * as v from 'valibot';

/** Whole dollars. The blank message marks the field without words. */
export const incomeSchema = v.object({
  income: v.pipe(v.optional(v.number(' '), Number.NaN), v.integer(' ')),
});
