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
      bankingCommandFreezeCard: command('FREEZE_CARD'),
      bankingCommandUnfreezeCard: command('UNFREEZE_CARD'),
      bankingCommandReplaceDamagedCard: command('REPLACE_DAMAGED_CARD'),
      bankingCommandReplaceMissingCard: command('REPLACE_MISSING_CARD'),
      bankingCommandReplaceStolenCard: command('REPLACE_STOLEN_CARD'),
    };
  },
});

export const {
  useBankingCommandUpgradeToBuilderCardMutation,
  useBankingCommandFreezeCardMutation,
  useBankingCommandUnfreezeCardMutation,
  useBankingCommandReplaceDamagedCardMutation,
  useBankingCommandReplaceMissingCardMutation,
  useBankingCommandReplaceStolenCardMutation,
} = cardCommands;
