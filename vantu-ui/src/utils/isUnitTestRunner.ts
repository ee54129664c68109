/**
 * True under tests, going by `NODE_ENV`, which Jest sets when it is empty.
 */
export const isUnitTestRunner = (): boolean => process.env.NODE_ENV === 'test';
