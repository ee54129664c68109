import type { ProductName } from 'vantu-ui/theme/productNames';
import type { AddressChoice } from '@/components/cardAddress/EditCardAddressPage';
import type { FormAddress } from '@/core/forms/address/addressShapes';
import type { TransferType } from '@/domain/transfers/accounts/transferTypes';

/** What a card is added for, and so what follows. */
export type DebitCardFlow = {
  /** Money can come from the card and go to it. */
  role?: 'BOTH';
  /** An instant transfer waits for the card. */
  isDebitOCT?: boolean;
  transferType?: TransferType;
  isActivationChecklistFlow?: boolean;
  product?: ProductName;
};

export type DebitCardRoutes = {
  AddDebitCardScreen: DebitCardFlow | undefined;
  /** The address is the one that the customer has entered on the next two screens. */
  DebitCardAddressConfirmationScreen: DebitCardFlow & { address?: FormAddress };
  EditDebitCardMailingAddress: { address?: FormAddress };
  SelectAddress: AddressChoice;
};
