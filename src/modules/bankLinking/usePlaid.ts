import {
  useBankingCommandLinkPlaidAccountMutation,
  useBankingCommandVerifyPlaidSameDayDepositMutation,
} from '@/domain/banking/commands/linkedAccountCommands';
import type { LinkedAccount, LinkedAccountStatus } from '@/domain/banking/endpoints';
import { useCreditBuilderCommandlinkPlaidAccountMutation } from '@/domain/creditBuilder/onboarding/creditBuilderApplicationApi';
import type { BankLinkingOutcome } from '@/platform/bankLinking/bankLinking';
import { isConfirmedAlready, useBankSession } from './useBankSession';

export type PlaidResult =
  | {
      action: 'LINKED';
      linked_account_id: string;
      status: LinkedAccountStatus;
      display_name?: string;
    }
  | { action: 'VERIFIED'; verifiedLinkedAccountId: string; status: LinkedAccountStatus };

/** Of who links a bank that pays the credit builder they apply for; its id is the application's. */
export type OnboardingContexts = { userId: string; applicationId: string };

/** Why a session ends without a result; of a refusal the customer has been told. */
export type PlaidExit = 'closed' | 'alreadyLinked' | 'refused';

type Options = {
  onboardingContexts?: OnboardingContexts;
  linkToken?: string;
  /** An account that waits for its small deposits to be confirmed. */
  linkedAccountIdToVerify?: string;
  linkedAccountList: LinkedAccount[];
  onSuccess: (result: PlaidResult) => void;
  onExit: (exit: PlaidExit) => void;
};

/** Lets the customer link a bank, and passes on to our back end what comes of it. */
export function usePlaid(options: Options) {
  const { linkToken, linkedAccountIdToVerify, linkedAccountList, onSuccess, onExit } = options;
  const openSession = useBankSession();
  const [link] = useBankingCommandLinkPlaidAccountMutation();
  const [linkForCreditBuilder] = useCreditBuilderCommandlinkPlaidAccountMutation();
  const [verify] = useBankingCommandVerifyPlaidSameDayDepositMutation();

  async function verifyAccount(linkedAccountId: string) {
    const { data } = await verify({ linked_account_id: linkedAccountId });
    if (data)
      onSuccess({
        action: 'VERIFIED',
        status: data.status,
        verifiedLinkedAccountId: linkedAccountId,
      });
    else onExit('refused');
  }

  async function linkAccount(plaid_account_id: string, plaid_public_token: string) {
    const account = { plaid_account_id, plaid_public_token };
    const { userId: user_id, applicationId: credit_builder_id } = options.onboardingContexts ?? {};
    const linked =
      user_id && credit_builder_id
        ? (await linkForCreditBuilder({ ...account, user_id, credit_builder_id })).data
            ?.linked_account
        : (await link(account)).data;
    if (linked) onSuccess({ ...linked, action: 'LINKED' });
    else onExit('refused');
  }

  async function finish(outcome: BankLinkingOutcome) {
    if (outcome.type === 'exit') {
      if (linkedAccountIdToVerify && isConfirmedAlready(outcome)) {
        await verifyAccount(linkedAccountIdToVerify);
      }
      return onExit('closed');
    }
    const [account] = outcome.accounts;
    if (account && isAlreadyLinked(linkedAccountList, outcome.institution.name, account)) {
      return onExit('alreadyLinked');
    }
    if (linkedAccountIdToVerify) return verifyAccount(linkedAccountIdToVerify);
    return account ? linkAccount(account.id, outcome.publicToken) : onExit('closed');
  }

  const initialize = async () => {
    if (linkToken) await finish(await openSession(linkToken));
  };
  return { initialize, plaidReady: true };
}

/** Whether a customer has linked the account before, as far as its bank, number and kind tell. */
const isAlreadyLinked = (
  linkedAccounts: LinkedAccount[],
  bank: string,
  { mask, subtype }: { mask: string; subtype: string },
): boolean =>
  linkedAccounts.some(
    (account) =>
      account.plaid_institution_name === bank &&
      account.account_number_last_four === mask &&
      account.plaid_account_subtype === subtype,
  );
