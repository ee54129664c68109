import { TRN_CODE } from '../../../../src/domain/transactions/trnCodes.ts';
import { typeError } from '../../../framework/ApiError.ts';
import { dayOf } from '../../../framework/bankTime.ts';
import { bankingCommand } from '../bankingCommand.ts';
import { DAY_IN_MS } from '../calendar.ts';
import { book } from '../ledger/ledger.ts';
import { requireOwnPocket } from '../pockets/pockets.ts';
import { refuseForRisk } from '../transfers/outcomes.ts';
import { chargeFee, requireFundsWithFee } from '../users/fees.ts';

const MAIL_TAKES_MS = 7 * DAY_IN_MS;
const service = 'MAIL_A_CHECK';

/** Checks that customers have the bank print and mail. */
export const mailedCheckCommands = [
  bankingCommand('MAIL_A_CHECK', ({ customer, body }) => {
    const { recipient_name, recipient_address, memo, amount } = body;
    if (!body.idempotency_key) throw typeError(400, 'IDEMPOTENCY_KEY_MISSING');
    if (!recipient_name?.trim()) throw typeError(400, 'RECIPIENT_MISSING');
    const { address1, city, state, postal_code } = recipient_address;
    if (!(address1 && city && state && postal_code)) throw typeError(400, 'INVALID_ADDRESS');
    const pocket = requireOwnPocket(customer, body.pocket_id);
    const cents = requireFundsWithFee(customer, pocket, { amount, service });
    refuseForRisk(amount);

    const now = customer.clock.now();
    const estimated_arrival_date = dayOf(now + MAIL_TAKES_MS);
    const { trn_id } = book(customer, pocket, {
      description: recipient_name,
      category: 'Check',
      trn_code: TRN_CODE.BILL_PAY,
      source_type: 'CHECK',
      client_display: { title: recipient_name, description: `To ${recipient_name}` },
      cents: -cents,
      mailed_check: {
        estimated_arrival_date,
        check_timeline: [
          {
            description: 'Check created',
            complete_date: `${dayOf(now)}T00:00:00.000Z`,
            status_group: 'GREEN_PATH',
          },
          { description: 'Check mailed', status_group: 'GREEN_PATH' },
          { description: 'Check cashed', status_group: 'GREEN_PATH' },
        ],
        recipient: { name: recipient_name, address1, city, state, postal_code },
        memo,
      },
    });
    chargeFee(customer, pocket, {
      service,
      description: 'Mailed check fee',
      trn_code: TRN_CODE.MAIL_A_CHECK_FEE,
      source_type: 'MAIL_A_CHECK_FEE',
      originatingId: trn_id,
    });
    return { estimated_arrival_date };
  }),
];
