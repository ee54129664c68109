import { vantuApi } from '@/core/api/families/vantuApi';
import { bankingCommandsOf } from './bankingCommandsOf';

export const pocketCommands = vantuApi.injectEndpoints({
  overrideExisting: false,
  endpoints(build) {
    const { command } = bankingCommandsOf(build);
    return {
      // Whoever makes a goal hears once how that ended.
      bankingCommandCreatePocket: command('CREATE_POCKET', { showErrorModal: false }),
      bankingCommandSetFirstPocketGoal: command('UPDATE_POCKET_GOAL', { showErrorModal: false }),
      bankingCommandUpdatePocketGoal: command('UPDATE_POCKET_GOAL'),
      bankingCommandRenamePocket: command('RENAME_POCKET'),
      bankingCommandDeletePocket: command('DELETE_POCKET'),
      bankingCommandRemovePocketMember: command('REMOVE_POCKET_MEMBER'),
      bankingCommandSetUpPayAutosave: command('SET_UP_PAY_AUTOSAVE'),
      bankingCommandEnablePayAutosavePocket: command('ENABLE_PAY_AUTOSAVE_POCKET'),
      bankingCommandDisablePayAutosavePocket: command('DISABLE_PAY_AUTOSAVE_POCKET'),
      bankingCommandEnableCardAutoSave: command('ENABLE_CARD_AUTO_SAVE'),
      bankingCommandDisableCardAutoSave: command('DISABLE_CARD_AUTO_SAVE'),
      bankingCommandEnableCardOverdraft: command('ENABLE_CARD_OVERDRAFT'),
      bankingCommandDisableCardOverdraft: command('DISABLE_CARD_OVERDRAFT'),
      bankingCommandEnableCardSavingsBackUp: command('ENABLE_CARD_SAVINGS_BACK_UP'),
      bankingCommandDisableCardSavingsBackUp: command('DISABLE_CARD_SAVINGS_BACK_UP', {
        showErrorModal: false,
      }),
      bankingCommandTerminatePocketVirtualCard: command('TERMINATE_POCKET_VIRTUAL_CARD'),
    };
  },
});

export const {
  useBankingCommandUpdatePocketGoalMutation,
  useBankingCommandRenamePocketMutation,
  useBankingCommandDeletePocketMutation,
  useBankingCommandRemovePocketMemberMutation,
  useBankingCommandSetUpPayAutosaveMutation,
  useBankingCommandEnablePayAutosavePocketMutation,
  useBankingCommandDisablePayAutosavePocketMutation,
  useBankingCommandEnableCardAutoSaveMutation,
  useBankingCommandDisableCardAutoSaveMutation,
  useBankingCommandEnableCardOverdraftMutation,
  useBankingCommandDisableCardOverdraftMutation,
  useBankingCommandEnableCardSavingsBackUpMutation,
  useBankingCommandDisableCardSavingsBackUpMutation,
  useBankingCommandTerminatePocketVirtualCardMutation,
} = pocketCommands;
