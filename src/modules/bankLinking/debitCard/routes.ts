import type { ProductName } from 'vantu-ui/theme/productNames';
import type { AddressChoice } from '@/components/cardAddress/EditCardAddressPage';
import type { FormAddress } from '@/core/forms/address/addressShapes';
import type { TransferType } from '@/domain/transfers/accounts/transferTypes';

/** What a card is added for, and so what follows. */
export type DebitCardFlow = {
  /** Money can come from the card and go to it. */
  role?: 'BOTH';
  /** Of the credit builder that the card is to pay, while that is applied for. */
  applicationId?: string;
  /** An instant transfer waits for the card. */
  isDebitOCT?: boolean;
  transferType?: TransferType;
  isActivationChecklistFlow?: boolean;
  /** A savings goal that is being set up waits for the card. */
  isSavingGoalFlow?: boolean;
  product?: ProductName;
  /** What is bought with the card: the symbol of a coin or a share. */
  symbol?: string;
  /** The customer was asked for the amount on a screen of its own. */
  isCustomAmountAssetBuyFlow?: boolean;
  /** An order of this many dollars waits for the card. */
  isUnfundedFlow?: boolean;
  amount?: number;
};

/** Introduces instant transfers. Nothing leads there yet. */
export type DebitOCTDetailRoutes = {
  DebitOCTAddDebitCardInfo: { transferType?: TransferType } | undefined;
};

export type DebitCardRoutes = {
  AddDebitCardScreen: DebitCardFlow | undefined;
  /** The address is the one that the customer has entered on the next two screens. */
  DebitCardAddressConfirmationScreen: DebitCardFlow & { address?: FormAddress };
  EditDebitCardMailingAddress: { address?: FormAddress };
  SelectAddress: AddressChoice;
};
