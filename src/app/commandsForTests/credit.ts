import { creditBuilderCommands } from '@/domain/creditBuilder/creditBuilderCommands';
import { convertSelectedPaymentToDetails } from '@/domain/creditBuilder/onboarding/creditBuilderApplication';
import {
  creditBuilderApplicationCommands,
  readCreditBuilderApplication,
} from '@/domain/creditBuilder/onboarding/creditBuilderApplicationApi';
import type {
  CreditBuilderApplication,
  CreditBuilderOffer,
} from '@/domain/creditBuilder/onboarding/endpoints';
import '@/domain/creditInsights/enrollCreditInsights';
import { AmountType, PaymentSourceType } from '@/domain/loans/endpoints';
import { CARLOS, checkingOf, EVELYN, pocket } from './customers';
import { command, endpointNamed, store, type Visits } from './harness';
import { paidFrom } from './loans';

/** Has the last digits of a tax id with a fraud alert. */
const MARISOL = { phone: '+12125550133', userId: 'user-2125550133', taxId: '0014' };

const creditBuilder = creditBuilderCommands.endpoints;
export const builder = { pocket_id: 'vantu_credit_builder-2125550102' };
const builtFrom = (source: string, amount: number) => ({
  ...paidFrom(source),
  ...builder,
  amount_type: { type: AmountType.Custom, amount },
});

const application = creditBuilderApplicationCommands.endpoints;
/** The offer comes some reads after the application. */
const decided = async (): Promise<CreditBuilderApplication & { credit_builder_id: string }> => {
  const { credit_builder_id = '', ...rest } = await readCreditBuilderApplication(store);
  return rest.state === 'SUBMITTED' ? decided() : { ...rest, credit_builder_id };
};
const acceptance = async () => {
  const { credit_builder_id, offer, tcs_required = [] } = await decided();
  return {
    credit_builder_id,
    offer: offer as CreditBuilderOffer,
    selected_payment: {
      details: convertSelectedPaymentToDetails(checkingOf(MARISOL)),
      autopay_enabled: false,
    },
    tcs: Object.fromEntries(tcs_required.map(({ name }) => [name, 'acceptance'])),
  };
};

export const creditVisits: Visits = {
  lookedFor: [
    [
      'the credit builder',
      EVELYN,
      [
        command(creditBuilder.creditBuilderCommandUpdateAutopay, builtFrom('checking', 40)),
        command(creditBuilder.creditBuilderCommandDisableAutopay, builder),
        command(creditBuilder.creditBuilderCommandEnableAutopay, builtFrom('savings', 25)),
        command(creditBuilder.creditBuilderCommandSetAsideFunds, {
          credit_builder_pocket_id: builder.pocket_id,
          set_aside_funds_payment_source_id: pocket('savings').pocket_id,
          set_aside_amount: 50,
        }),
      ],
    ],
    [
      'a credit builder to open',
      { ...MARISOL, taxId: undefined },
      [
        command(application.creditBuilderCommandApply, { user_id: MARISOL.userId }),
        command(application.creditBuilderCommandlinkPlaidAccount, {
          user_id: MARISOL.userId,
          credit_builder_id: 'application',
          plaid_account_id: 'Harbor Bank:1234:checking',
          plaid_public_token: 'token',
        }),
        command(application.creditBuilderCommandAcceptCBApplication, acceptance),
      ],
    ],
  ],
  others: [
    [
      'where a credit builder’s savings go',
      EVELYN,
      [
        command(creditBuilder.creditBuilderCommandSetLoanPayoutDestination, {
          ...builder,
          payment_source: PaymentSourceType.Pocket,
          payment_source_id: pocket('savings').pocket_id,
        }),
      ],
    ],
    [
      'a fraud alert on the way to a credit builder',
      MARISOL,
      [
        command(application.creditBuilderCommandApply, { user_id: MARISOL.userId }),
        command(application.creditBuilderCommandAckFacta, decided),
      ],
    ],
    [
      'a credit score',
      CARLOS,
      [
        command(endpointNamed('enrollCreditInsights'), {
          accepted_tcs: [{ name: 'CREDIT_REPORT_AUTHORIZATION', version: 2 }],
        }),
      ],
    ],
  ],
};
