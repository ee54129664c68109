import { BANKING_CARDS_CACHE_TAG } from '@/core/api/constants/generalConstants';
import { vantuApi } from '@/core/api/families/vantuApi';
import { bankingCommandsOf } from './bankingCommandsOf';

const cardCommands = vantuApi.injectEndpoints({
  overrideExisting: false,
  endpoints(build) {
    const { command } = bankingCommandsOf(build);
    return {
      bankingCommandUpgradeToBuilderCard: command('UPGRADE_TO_BUILDER_CARD', {
        invalidates: [BANKING_CARDS_CACHE_TAG],
      }),
    };
  },
});

export const { useBankingCommandUpgradeToBuilderCardMutation } = cardCommands;
