import { TRN_CODE } from '../../../../src/domain/transactions/trnCodes.ts';
import type { Customer } from '../../../customers/Customer.ts';
import { notFound, typeError } from '../../../framework/ApiError.ts';
import { toDollars } from '../../../framework/money.ts';
import { perState } from '../../../framework/perState.ts';
import { openGet, openPost, type Route } from '../../../framework/route.ts';
import type { SandboxState } from '../../../framework/SandboxState.ts';
import { bankingCommand } from '../bankingCommand.ts';
import { receive } from '../creditBuilder/creditBuilderPayments.ts';
import { findCreditBuilder, requirePayable } from '../creditBuilder/creditBuilders.ts';
import { book } from '../ledger/ledger.ts';
import { requireUsableCard, toPaymentCard } from '../outside/walletDevices.ts';
import { spendWalletToken } from '../outside/walletTokens.ts';
import { requireAmount, requirePocket } from '../pockets/pockets.ts';
import { LEAST_CARD_FUNDING, requireWithinLimit } from '../users/limits.ts';
import { CARD_CHECK_PATH, cardCheckPage, cardCheckUrl } from './cardCheckPage.ts';
import { OUTCOME, outcomeOf, refuseForRisk } from './outcomes.ts';

type Funding = { customer: Customer; finish: () => void };

/** Fundings that wait for the customer's word: to the card's bank, or for taking a part. */
const waitingFundings = perState(() => new Map<string, Funding>());

/** The money comes in only when it is wanted. */
function endFunding(state: SandboxState, id: string, isWanted: boolean): Funding {
  const funding = waitingFundings(state).get(id);
  if (!funding) throw notFound('FUNDING_NOT_FOUND');
  waitingFundings(state).delete(id);
  if (isWanted) funding.finish();
  return funding;
}

const DECLINES: Partial<Record<number, string>> = {
  [OUTCOME.NO_FUNDS]: 'INSUFFICIENT_FUNDS',
  [OUTCOME.ISSUER_DECLINE]: 'DEBIT_FUNDING_ISSUER_DECLINE',
  [OUTCOME.NETWORK_DECLINE]: 'CHECKOUT_NETWORK_DECLINE',
};

export const cardFundingCommands = [
  bankingCommand('DEBIT_CARD_TO_POCKET_START_SEND', ({ customer, state, headers, body }) => {
    const builder = findCreditBuilder(customer, body.pocket_id);
    const pocket = builder ? undefined : requirePocket(customer, body.pocket_id);
    const cents = requireAmount(body.amount);
    if (builder) requirePayable(builder, cents);
    const card =
      body.payment_type === 'WALLET_DEVICE'
        ? requireUsableCard(customer, body.payment_token.device_id)
        : spendWalletToken(customer, { wallet: body.payment_type, ...body.payment_token, cents });
    if (body.amount < LEAST_CARD_FUNDING) throw typeError(422, 'MINIMUM_NOT_MET');
    requireWithinLimit(customer, TRN_CODE.CARD_FUNDING, cents);
    refuseForRisk(body.amount);
    const outcome = outcomeOf(body.amount);
    const decline = DECLINES[outcome];
    if (decline) throw typeError(402, decline, { issuer: card.info.issuer });

    const debit_card_funding_id = `funding-${body.idempotency_key}`;
    const from = card.info.display_name ?? 'Debit card';
    const fund = (funded: number) => {
      if (builder) receive(customer, builder, { cents: funded, from });
      if (!pocket) return;
      book(customer, pocket, {
        description: from,
        category: 'Transfer',
        trn_code: TRN_CODE.CARD_FUNDING,
        source_type: 'DEBIT_CARD_FUNDING',
        debit_aft_source_details: toPaymentCard(card),
        cents: funded,
      });
    };
    const wait = (funded: number) =>
      waitingFundings(state).set(debit_card_funding_id, { customer, finish: () => fund(funded) });

    if (outcome === OUTCOME.PARTLY_ALLOWED) {
      const part = Math.floor(cents / 2);
      wait(part);
      throw typeError(402, 'PARTIAL_AUTH_DECLINE', {
        debit_card_funding_id,
        amount: toDollars(part),
      });
    }
    if (outcome === OUTCOME.CARD_CHECK) {
      wait(cents);
      const redirect_url = cardCheckUrl(headers, debit_card_funding_id);
      return { debit_card_funding_id, funding_response: 'pending', redirect_url };
    }
    fund(cents);
    return { debit_card_funding_id, funding_response: 'approved' };
  }),

  bankingCommand('DEBIT_CARD_TO_POCKET_CAPTURE_PARTIAL', ({ customer, state, body }) => {
    const { debit_card_funding_id: id, capture } = body;
    if (waitingFundings(state).get(id)?.customer !== customer) throw notFound('FUNDING_NOT_FOUND');
    endFunding(state, id, capture);
  }),
];

/** Plays the card's bank, which knows its customer without the app's session. */
export const cardCheckRoutes: Route[] = [
  openGet(CARD_CHECK_PATH, cardCheckPage),
  openPost<{ is_confirmed: boolean }>(CARD_CHECK_PATH, ({ state, params, body }) => {
    endFunding(state, params.fundingId ?? '', body.is_confirmed);
  }),
];
