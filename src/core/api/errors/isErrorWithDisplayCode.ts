import { readMember } from './readMember';

/** Whether a request was refused with texts to display under this name, and this code. */
export const isErrorWithDisplayCode = (error: unknown, name: string, code: string) =>
  readMember(error, 'status') === 400 &&
  readMember(error, 'data', 'data', 'display_data', name, 'code') === code;
