/*
 * Builds the mutations that create, change and close pockets, each with an `isDone` check that
 * tells from the customer's records whether the command took effect. A check reads pockets, loans
 * or the user record through `readNow`, for the user id in the store, and compares them with the
 * command's arguments. Builders such as `becomes` hold the options that several commands share,
 * and fields written after a spread replace them. A check answers with a boolean, or with a
 * `reply` where the command gives a pocket id.
 */
import { type ApiStore, readNow } from '@/core/api/baseQuery/commands';
import {
  BANKING_POCKETS_AND_TRANSACTIONS_CACHE_TAG,
  BANKING_USER_CACHE_TAG,
} from '@/core/api/constants/generalConstants';
import { vantuApi } from '@/core/api/families/vantuApi';
import { selectUserId } from '@/core/store/slices/userSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import { bankingUsersApi } from '@/domain/bankingUser/bankingUsersApi';
import { bankingPocketsApi } from '../bankingPocketsApi';
import { type BankingPocket, OwnerRelation, type PocketIconConfig, PocketType } from '../endpoints';
import { findPocket, isUserGeneratedPocket } from '../pockets/pocketRules';
import { bankingCommandsOf } from './bankingCommandsOf';
import './strings';

type Pocket = { pocket_id: string };

const touches = [BANKING_POCKETS_AND_TRANSACTIONS_CACHE_TAG] as const;

/**
 * Takes the id on each call, so a check asks about the user who is in the store at that moment.
 */
const ownerOf = (store: ApiStore) => ({ userId: selectUserId(store.getState()) });
const readPockets = (store: ApiStore) =>
  readNow(store, bankingPocketsApi.endpoints.getBankingPockets, ownerOf(store));

const savings = {
  touches,
  // A function, so the text is looked up when it is called and not while this module loads.
  thing: () => templateTs1('commandThingSavings'),
  errorModalProduct: 'Savings' as const,
  mustShow: true,
};

/** The command is about one pocket, which then is so; it is absent once it is gone. */
const becomes = <Args extends Pocket>(
  isSo: (pocket: BankingPocket | undefined, args: Args, hasYes: boolean) => boolean,
) => ({
  ...savings,
  // Finds the pocket by the command's own `pocket_id`. A pocket that is gone reaches `isSo` as
  // undefined, so each test must settle what absence means: for a deletion it is success, for a
  // rename it is not.
  isDone: async (args: Args, store: ApiStore, hasYes: boolean) =>
    isSo(findPocket(await readPockets(store), args.pocket_id), args, hasYes),
});

/** Nothing where the record doesn't tell how the pocket looks. */
const hasIcon = (
  { pocket_icon_config: icon, pocket_emoji: emoji }: BankingPocket,
  wanted?: PocketIconConfig,
): boolean | undefined =>
  icon || emoji ? icon?.icon === wanted?.icon && icon?.color === wanted?.color : undefined;

/**
 * A missing goal reads as 0. With `goal_amount` 500 the record must say 500, while with 0 a record
 * without a goal is enough.
 */
const goalAmount = becomes<Pocket & { goal_amount: number }>(
  (pocket, { goal_amount }) => (pocket?.goal_amount ?? 0) === goal_amount,
);
/**
 * Stands apart from `becomes`, because this setting is on the user record: there is no pocket to
 * look up, and the cache tag is the user's.
 */
const savingsBackUp = (isOn: boolean) => ({
  touches: [BANKING_USER_CACHE_TAG] as const,
  thing: () => templateTs1('commandThingSettings'),
  mustShow: true,
  isDone: async (_: unknown, store: ApiStore) => {
    const { getBankingUsersUserId } = bankingUsersApi.endpoints;
    const user = await readNow(store, getBankingUsersUserId, ownerOf(store));
    // The inner comparison turns a missing flag into off. Undefined gives false, so switching off
    // counts as done and switching on does not.
    return (user.is_savings_backup_enabled === true) === isOn;
  },
});

/**
 * `isOn` is the state that the pocket must show afterwards, so one builder serves both directions.
 * Absent settings count as off.
 */
const payAutosave = (isOn: boolean) =>
  becomes((pocket) => (pocket?.pay_autosave_settings?.enabled === true) === isOn);
const roundUps = (isOn: boolean) =>
  becomes((pocket) => (pocket?.card_auto_save_enabled === true) === isOn);
/**
 * The spread has to come first: `thing` and `errorModalProduct` then replace those of `savings`,
 * while `touches` and `mustShow` stay.
 */
const overdraft = (isOn: boolean) => ({
  ...becomes((pocket) => (pocket?.overdraft_enabled === true) === isOn),
  thing: () => templateTs1('commandThingSettings'),
  errorModalProduct: 'Cash' as const,
});

export const pocketCommands = vantuApi.injectEndpoints({
  overrideExisting: false,
  endpoints(build) {
    const { command } = bankingCommandsOf(build);
    return {
      bankingCommandCreatePocket: command('CREATE_POCKET', {
        ...savings,
        // Whoever makes a goal hears once how that ended.
        showErrorModal: false,
        // No other pocket has its name. One that looks otherwise, or holds money already, was made elsewhere.
        isDone: async ({ pocket_name, pocket_icon_config }, store) => {
          // Names match whatever their case, so "Trip" finds "trip". If the record shows an icon
          // or emoji, icon and color decide; if it shows neither, `hasIcon` gives undefined and a
          // balance of 0 decides. With `||` in place of `??`, an icon that differs would wrongly
          // fall through to the balance.
          const pocket = (await readPockets(store)).find(
            (one) =>
              isUserGeneratedPocket(one) &&
              one.context_user_relation === OwnerRelation.Owner &&
              one.name.toLowerCase() === pocket_name.toLowerCase() &&
              (hasIcon(one, pocket_icon_config) ?? one.balance === 0),
          );
          // Has the shape of the `CREATE_POCKET` reply, so the pocket's id is at hand when success
          // is found this way. Without a match the answer is false.
          return pocket !== undefined && { reply: { pocket_id: pocket.pocket_id } };
        },
      }),
      bankingCommandSetFirstPocketGoal: command('UPDATE_POCKET_GOAL', {
        ...goalAmount,
        showErrorModal: false,
        // The first money waits for it.
        mustShow: false,
      }),
      bankingCommandUpdatePocketGoal: command('UPDATE_POCKET_GOAL', goalAmount),
      bankingCommandRenamePocket: command(
        'RENAME_POCKET',
        becomes(
          (pocket, { pocket_name, pocket_icon_config }, hasYes) =>
            pocket?.name === pocket_name && (hasIcon(pocket, pocket_icon_config) ?? hasYes),
        ),
      ),
      bankingCommandRenameLoan: command('RENAME_POCKET', {
        touches,
        thing: () => templateTs1('commandThingLoan'),
        errorModalProduct: 'Loans',
        mustShow: true,
        // Loans have their own endpoint, so `becomes`, which searches `getBankingPockets`, does
        // not fit. Only the name is compared, and a loan that is not found gives false.
        isDone: async ({ pocket_id, pocket_name }, store) => {
          const { getLoanPockets } = bankingPocketsApi.endpoints;
          const loans = await readNow(store, getLoanPockets, ownerOf(store));
          return findPocket(loans, pocket_id)?.name === pocket_name;
        },
      }),
      bankingCommandDeletePocket: command(
        'DELETE_POCKET',
        becomes((pocket) => pocket === undefined),
      ),
      bankingCommandRemovePocketMember: command(
        'REMOVE_POCKET_MEMBER',
        becomes(
          (pocket, { member_user_id }) =>
            !pocket?.members.some(({ user_id }) => user_id === member_user_id),
        ),
      ),
      bankingCommandTerminatePocketVirtualCard: command('TERMINATE_POCKET_VIRTUAL_CARD', {
        touches,
        thing: () => templateTs1('commandThingCard'),
        mustShow: true,
        // The arguments name a card and no pocket, so the whole list is searched. It is done once
        // no pocket carries that card id, which also holds for an empty list.
        isDone: async ({ pocket_virtual_card_id }, store) =>
          !(await readPockets(store)).some(
            (pocket) => pocket.pocket_virtual_card_id === pocket_virtual_card_id,
          ),
      }),

      bankingCommandSetUpPayAutosave: command('SET_UP_PAY_AUTOSAVE', {
        ...savings,
        hasKey: true,
        isDone: async ({ amount_type, amount }, store, hasYes) => {
          const pockets = await readPockets(store);
          const pocket = pockets.find(({ type }) => type === PocketType.PayAutosave);
          // The record may tell no more than that it's on, which it may have been before.
          const untold = hasYes ? { amount_type, amount } : {};
          // The record is spread last, so what it tells wins over the arguments. Say 50 was asked
          // for: a record with only `enabled: true` passes if `hasYes` and fails otherwise, as
          // `amount` is then undefined. A record that says 40 fails either way.
          const settings = { ...untold, ...pocket?.pay_autosave_settings };
          const isSetUp =
            settings.enabled && settings.amount_type === amount_type && settings.amount === amount;
          // `isSetUp` is undefined where the record has no `enabled`; the conditional turns that
          // into a plain false.
          return pocket && isSetUp ? { reply: { pocket_id: pocket.pocket_id } } : false;
        },
      }),
      bankingCommandEnablePayAutosavePocket: command(
        'ENABLE_PAY_AUTOSAVE_POCKET',
        payAutosave(true),
      ),
      bankingCommandDisablePayAutosavePocket: command(
        'DISABLE_PAY_AUTOSAVE_POCKET',
        payAutosave(false),
      ),
      bankingCommandEnableCardAutoSave: command('ENABLE_CARD_AUTO_SAVE', roundUps(true)),
      bankingCommandDisableCardAutoSave: command('DISABLE_CARD_AUTO_SAVE', roundUps(false)),
      bankingCommandEnableCardOverdraft: command('ENABLE_CARD_OVERDRAFT', overdraft(true)),
      bankingCommandDisableCardOverdraft: command('DISABLE_CARD_OVERDRAFT', overdraft(false)),
      bankingCommandEnableCardSavingsBackUp: command(
        'ENABLE_CARD_SAVINGS_BACK_UP',
        savingsBackUp(true),
      ),
      bankingCommandDisableCardSavingsBackUp: command('DISABLE_CARD_SAVINGS_BACK_UP', {
        ...savingsBackUp(false),
        // The back end itself may say why it stays on.
        showErrorModal: false,
      }),
    };
  },
});

/**
 * Creating a pocket and setting its first goal have no hook here; callers can reach both through
 * `pocketCommands.endpoints`.
 */
export const {
  useBankingCommandUpdatePocketGoalMutation,
  useBankingCommandRenamePocketMutation,
  useBankingCommandRenameLoanMutation,
  useBankingCommandDeletePocketMutation,
  useBankingCommandRemovePocketMemberMutation,
  useBankingCommandTerminatePocketVirtualCardMutation,
  useBankingCommandSetUpPayAutosaveMutation,
  useBankingCommandEnablePayAutosavePocketMutation,
  useBankingCommandDisablePayAutosavePocketMutation,
  useBankingCommandEnableCardAutoSaveMutation,
  useBankingCommandDisableCardAutoSaveMutation,
  useBankingCommandEnableCardOverdraftMutation,
  useBankingCommandDisableCardOverdraftMutation,
  useBankingCommandEnableCardSavingsBackUpMutation,
  useBankingCommandDisableCardSavingsBackUpMutation,
} = pocketCommands;
