import { vantuApi } from '@/core/api/families/vantuApi';
import { bankingCommandsOf } from './bankingCommandsOf';

export const mailedCheckCommands = vantuApi.injectEndpoints({
  overrideExisting: false,
  endpoints: (build) => ({
    // Whoever sends the check tells the customer what became of it.
    bankingCommandMailACheck: bankingCommandsOf(build).transfer('MAIL_A_CHECK', {
      showErrorModal: false,
    }),
  }),
});
