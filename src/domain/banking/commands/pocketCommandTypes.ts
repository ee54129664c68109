/*
 * Gives each pocket command a function type: the parameter is what the command takes, the return
 * type what it replies. Only `CREATE_POCKET` replies with data, the id of the pocket.
 */
import type { PocketIconConfig } from '../endpoints/pocketTypes';

type Pocket = { pocket_id: string };

/** Commands that open, change or protect pockets, by their `command_name`. */
export type PocketCommands = {
  CREATE_POCKET(pocket: {
    pocket_name: string;
    type: 'Saving';
    pocket_icon_config: PocketIconConfig;
  }): Pocket;
  UPDATE_POCKET_GOAL(goal: Pocket & { goal_amount: number }): void;
  /**
   * The name is required even if just the icon changes.
   */
  RENAME_POCKET(
    pocket: Pocket & {
      pocket_name: string;
      pocket_emoji?: string;
      pocket_icon_config?: PocketIconConfig;
    },
  ): void;

  ENABLE_PAY_AUTOSAVE_POCKET(pocket: Pocket): void;
  DISABLE_PAY_AUTOSAVE_POCKET(pocket: Pocket): void;
  ENABLE_CARD_AUTO_SAVE(pocket: Pocket): void;
  DISABLE_CARD_AUTO_SAVE(pocket: Pocket): void;
  ENABLE_CARD_OVERDRAFT(pocket: Pocket): void;
  DISABLE_CARD_OVERDRAFT(pocket: Pocket): void;
  /**
   * Takes the customer's id, as this setting is kept on the user record and not on a pocket.
   */
  ENABLE_CARD_SAVINGS_BACK_UP(customer: { user_id: string }): void;
  DISABLE_CARD_SAVINGS_BACK_UP(customer: { user_id: string }): void;

  TERMINATE_POCKET_VIRTUAL_CARD(card: { pocket_virtual_card_id: string }): void;
};
