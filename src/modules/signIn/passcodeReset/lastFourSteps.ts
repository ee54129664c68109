import type {
  PasscodeResetLastFourAnswer,
  PasscodeResetLastFourStatus,
} from '@/core/authUser/passcodeResetTypes';

/** The keys of what each last-four step says. */
export const LAST_FOUR_STEPS: Record<
  PasscodeResetLastFourStatus,
  { title: string; label: string }
> = {
  LAST_FOUR_TIN: { title: 'passcodeResetIdTitle', label: 'passcodeResetIdLabel' },
  LAST_FOUR_CARD: { title: 'passcodeResetCardTitle', label: 'passcodeResetCardLabel' },
  LAST_FOUR_WALLET_CARD: {
    title: 'passcodeResetWalletCardTitle',
    label: 'passcodeResetWalletCardLabel',
  },
};

export const isLastFourStatus = (status: string): status is PasscodeResetLastFourStatus =>
  Object.hasOwn(LAST_FOUR_STEPS, status);

export function toLastFourAnswer(
  status: PasscodeResetLastFourStatus,
  digits: string,
): PasscodeResetLastFourAnswer {
  switch (status) {
    case 'LAST_FOUR_CARD':
      return { type: status, last4_card: digits };
    case 'LAST_FOUR_WALLET_CARD':
      return { type: status, last4_wallet_card: digits };
    default:
      return { type: 'LAST_FOUR_TIN', last4_tin: digits };
  }
}
