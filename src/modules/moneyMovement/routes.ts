import type { ProductName } from 'vantu-ui/theme/productNames';
import type { TransferType } from '@/domain/transfers/accounts/transferTypes';
import type { BillPayRoutes } from '@/modules/billPay/routes';
import type { CashAtRegisterRoutes } from '@/modules/cashAtRegister/routes';
import type { CheckDepositRoutes } from '@/modules/checkDeposit/routes';
import type { FennixRoutes } from '@/modules/crewline/fennix/routes';
import type { DirectDepositRoutes } from '@/modules/directDeposit/routes';
import type { MailACheckRoutes } from '@/modules/mailACheck/routes';
import type { GetPlusRoutes } from '@/modules/plus/routes';
import type { VantuToVantuRoutes } from '@/modules/vantuToVantu/routes';

/** How a screen that moves money between the customer's accounts is opened. */
export type TransferParams = {
  transferType?: TransferType;
  /** Empty: nothing is chosen yet. */
  fromAccountId?: string;
  toAccountId?: string;
  isRecurrent?: boolean;
  accountSelectOptions?: { canChangeFromAccount?: boolean; canChangeToAccount?: boolean };
  /** Lies over the screen that opened it, unless told otherwise. */
  isModal?: boolean;
  product?: ProductName;
  /** What the opener wants back on completion. */
  completionParams?: object;
  /** What the phone plan still lacks, in dollars. */
  wirelessAmountNeeded?: number;
  enableMobilePaymentRow?: boolean;
  enableExternalLinkedAccountRow?: boolean;
  /** Names this attempt, so that it moves money once. */
  idempotencyKey?: string;
};

export type MoveMoneyRoutes = BillPayRoutes &
  CashAtRegisterRoutes &
  CheckDepositRoutes &
  DirectDepositRoutes &
  FennixRoutes &
  GetPlusRoutes &
  MailACheckRoutes &
  VantuToVantuRoutes & {
    /** All on one page, for customers who don't have the two newer screens yet. */
    Transfer: TransferParams | undefined;
    TransferMoney: TransferParams | undefined;
    AddMoney: TransferParams | undefined;
    /** Where the customer confirms a card payment to the card's bank. */
    Checkout3ds: { url: string };
    LinkedAccountVerificationInfo: { canVerify: boolean };
    HowToAddMoneyInterstitial: undefined;
    RecurringTransfers: undefined;
    RecurringTransferDetails: { transferId: string };
    LinkedAccounts: undefined;
    LinkedAccountsPendingVerification: undefined;
  };
