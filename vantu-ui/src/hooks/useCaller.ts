/** Who raised an overlay; builds for customers don't trace it. */
export const useCaller = (): string => '';
