import { readMember } from './readMember';

/** Whether a request failed with this status and a body that names the failure so. */
export const isErrorOfType = (error: unknown, status: number, type: string) =>
  readMember(error, 'status') === status && readMember(error, 'data', 'type') === type;
