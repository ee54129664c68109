import { addStrings } from '@/core/strings/stringTable';
import '@/core/products/productStrings';

addStrings({
  wirelessLandingBack: 'Home',
  wirelessPaymentDetailScreenTitle: 'Payment',
  wirelessCarrierLockInfoScreenTitle: 'Carrier lock',

  wirelessPlanCardTitle: 'Phone plan',
  wirelessPlanCardPrice: 'Plan',
  wirelessPlanCardPricePerPeriod: '${price} every ${count} ${unit}s',
  wirelessPlanCardPricePerUnit: '${price} a ${unit}',
  wirelessPlanCardUnknown: 'Its status can’t be shown right now',
  wirelessPlanCardSettingUp: 'Your plan is being set up',
  wirelessPlanCardNumberTransferError: 'Your number couldn’t be transferred',
  wirelessPlanCardPendingInfoError: 'Your old carrier needs more details',
  wirelessPlanCardTransferInProgress: 'Your number is being transferred',
  wirelessPlanCardAwaitingTransferRequest: 'Your number is ready to transfer',
  wirelessPlanCardActivateEsim: 'Your eSIM is ready to activate',
  wirelessPlanCardCanceled: 'Canceled',
  wirelessPlanCardCanceledUntil: 'Canceled, works until ${date}',
  wirelessPlanCardActive: 'Active',
});
