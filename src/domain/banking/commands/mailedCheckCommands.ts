/*
 * Adds one mutation to the shared API, which sends `MAIL_A_CHECK` through the `transfer` builder,
 * not `command`.
 */
import { vantuApi } from '@/core/api/families/vantuApi';
import { bankingCommandsOf } from './bankingCommandsOf';

export const mailedCheckCommands = vantuApi.injectEndpoints({
  overrideExisting: false,
  endpoints: (build) => ({
    bankingCommandMailACheck: bankingCommandsOf(build).transfer('MAIL_A_CHECK'),
  }),
});
