import { getMonthDayShortenedFromDate } from '@/core/dates/formatDate';
import { parseToLocalDate } from '@/core/dates/readDate';
import { toCurrencyFormatFromPennies } from '@/core/format/currency';
import { templateTs1 } from '@/core/strings/templateTs1';
import { describePayday } from '@/domain/crewline/advanceTexts';
import type {
  AdvanceCreateBody,
  AdvanceOffer,
  FennixDataReply,
  PaymentMethod,
} from '@/domain/crewline/endpoints';
import '../strings';

export type ChosenAdvance = {
  /** Cents. */
  amount: number;
  paymentMethod: PaymentMethod;
};

export const offerOf = (reply?: FennixDataReply): AdvanceOffer | undefined =>
  reply?.data.customer.currentPaystub?.advancingPosition?.offer;

/** The days on which an advance comes out of the customer's pay, as they are written. */
export const deductionDatesOf = (offer?: AdvanceOffer): string[] =>
  offer?.repayment.installmentOptions?.[0]?.events.map(({ date }) => {
    const day = parseToLocalDate(date);
    return day ? getMonthDayShortenedFromDate(day) : date;
  }) ?? [];

/** Cents only where there are some. */
export const toShortCurrencyFromPennies = (cents: number): string =>
  toCurrencyFormatFromPennies(cents, cents % 100 !== 0);

/** What the customer allows to be taken out of their pay. */
export function authorizationFor(offer: AdvanceOffer | undefined, cents: number) {
  const [date1 = describePayday(), date2] = deductionDatesOf(offer);
  const text = date2
    ? templateTs1('crewlineAuthorizationTwoInstallmentsDebitSection', {
        amount: toCurrencyFormatFromPennies(cents / 2),
        date1,
        date2,
      })
    : templateTs1('crewlineAuthorizationOneInstallmentDebitSection', {
        amount: toCurrencyFormatFromPennies(cents),
        date1,
      });
  return {
    title: templateTs1('fennixConfirmTermsLink'),
    text,
    buttonText: templateTs1('crewlineAuthorizationAgreeTermsButton'),
  };
}

/** The request for an advance on the current offer; throws where the offer lacks something for it. */
export function buildAdvance(
  reply: FennixDataReply | undefined,
  { amount, paymentMethod }: ChosenAdvance,
): AdvanceCreateBody {
  const paystub = reply?.data.customer.currentPaystub;
  const offer = offerOf(reply);
  if (!paystub || !offer) throw new Error('Paystub is missing required parameters');

  const option = offer.payment.methodOptions.find(
    (candidate) => candidate.paymentMethod === paymentMethod,
  );
  const device = option?.paymentDevices[0];
  if (!option || !device) throw new Error('Payment method option is missing required parameters');

  const { token } = offer;
  const repaymentDeviceID = offer.repayment.paymentDevice?.id;
  if (!device.id || !token || !repaymentDeviceID) throw new Error('Missing required parameters');

  return {
    input: {
      clientMutationId: '',
      offerToken: token,
      amount,
      paymentDeviceID: device.id,
      paystubID: paystub.id,
      repaymentDeviceID,
      fee: option.fee,
      expectedDeliveryDate: option.arrivalDate,
      authorization: authorizationFor(offer, amount),
      featureVariant: 'TAMLO',
    },
  };
}
