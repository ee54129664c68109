import { dollarsToPennies } from '@/core/format/currency';
import type { AppDispatch } from '@/core/store/createStore';
import { templateTs1 } from '@/core/strings/templateTs1';
import { pointsLedgerApi } from '@/domain/points/pointsLedgerApi';
import { getDollarToPoints } from '@/domain/points/pointsValue';
import type { PocketTransferAccount } from '@/domain/transfers/accounts/TransferAccount';
import type { Payment } from '@/domain/transfers/execution/createPaymentDesk';
import { getAccountDisplayName } from '@/domain/transfers/texts/accountTexts';
import './strings';

export type Redemption = { dollars: number } & (
  | { pocket: PocketTransferAccount }
  | { creditCardAccountId: string }
);

/** The same redemption is the same payment, whichever visit asks for it. */
export function redemptionPayment(dispatch: AppDispatch, redemption: Redemption): Payment {
  const { redeemPoints, redeemPointsCreditCard } = pointsLedgerApi.endpoints;
  const { dollars } = redemption;
  const isToPocket = 'pocket' in redemption;
  const to = isToPocket ? redemption.pocket.id : redemption.creditCardAccountId;
  const points = getDollarToPoints(dollars);
  const cents = dollarsToPennies(dollars);
  return {
    name: JSON.stringify(['points', to, points]),
    amount: dollars,
    payee: isToPocket
      ? getAccountDisplayName(redemption.pocket)
      : templateTs1('redeemPointsCreditCardPayee'),
    trail: { type: 'points-redemption', cents },
    check: 'as often as asked',
    async send(idempotency_key) {
      const order = { points, idempotency_key };
      await (isToPocket
        ? dispatch(redeemPoints.initiate({ ...order, pocket_id: to }, { track: false })).unwrap()
        : dispatch(
            redeemPointsCreditCard.initiate({ ...order, account_id: to }, { track: false }),
          ).unwrap());
    },
  };
}
