import { BANKING_BASE_URL } from '../../../src/core/api/constants/generalConstants.ts';
import { STAND_IN_PATHS } from '../../../src/core/api/constants/standInPaths.ts';
import { commandRoute, type Service } from '../../framework/service.ts';
import {
  globalTransferCommands,
  globalTransferMayLack,
  globalTransferRoutes,
} from '../globalTransfer/globalTransfer.ts';
import { billerRoutes } from './billPay/billers.ts';
import { billPayCommands } from './billPay/billPayments.ts';
import { cardControls } from './cards/cardControls.ts';
import { cardCommands, cardRoutes, cardsMayLack } from './cards/cards.ts';
import { newCardCommands } from './cards/newCards.ts';
import {
  cashBarcodeCommands,
  cashBarcodeRoutes,
  cashBarcodesMayLack,
} from './cashBarcodes/cashBarcodes.ts';
import {
  checkDepositCommands,
  checkDepositsMayLack,
} from './checkDeposits/checkDepositCommands.ts';
import { checkDepositRoutes } from './checkDeposits/checkDeposits.ts';
import { checklistRoutes, checklistsMayLack } from './checklist/checklists.ts';
import {
  creditBuilderCommands,
  creditBuilderMayLack,
  creditBuilderRoutes,
} from './creditBuilder/creditBuilderRoutes.ts';
import { deskFundingRoutes } from './deskFunding.ts';
import { disputeRoutes } from './disputes/disputes.ts';
import { cashFlowRoutes } from './ledger/cashFlow.ts';
import { detailsRoutes } from './ledger/details.ts';
import { transactionCommands } from './ledger/transactionCommands.ts';
import { transactionRoutes, transactionsMayLack } from './ledger/transactions.ts';
import { valueShowcaseRoutes } from './ledger/valueShowcase.ts';
import { loanAutopayCommands } from './loans/loanAutopay.ts';
import { loanPaymentCommands } from './loans/loanPayments.ts';
import { loanRoutes, loansMayLack } from './loans/loanRoutes.ts';
import { mailedCheckCommands } from './mailedChecks/mailedChecks.ts';
import { cardVerificationRoutes } from './outside/cardVerification.ts';
import { linkedAccountCommands } from './outside/linkedAccountCommands.ts';
import { linkedAccountRoutes, linkedAccountsMayLack } from './outside/linkedAccounts.ts';
import { walletDeviceRoutes, walletDevicesMayLack } from './outside/walletDevices.ts';
import { contactRoutes, contactsMayLack } from './people/contacts.ts';
import { peopleOnboardingCommands } from './people/onboarding.ts';
import { paymentRoutes } from './people/payments.ts';
import { sendLimitRoutes, sendLimitsMayLack } from './people/sendLimits.ts';
import { sendCommands } from './people/sends.ts';
import { pocketCommands } from './pockets/pocketCommands.ts';
import { pocketRoutes, pocketsMayLack } from './pockets/pocketRoutes.ts';
import { bankTransferCommands } from './transfers/bankTransfers.ts';
import { cardCheckRoutes, cardFundingCommands } from './transfers/cardFundings.ts';
import { cardPushCommands, cardPushRoutes } from './transfers/cardPushes.ts';
import { pocketTransferCommands } from './transfers/pocketTransfers.ts';
import {
  recurringTransferCommands,
  recurringTransferRoutes,
} from './transfers/recurringTransfers.ts';
import { verificationCommands } from './transfers/verifications.ts';
import { upToDate } from './upToDate.ts';
import { documentRoutes } from './users/documents.ts';
import { feeRoutes } from './users/fees.ts';
import { limitRoutes } from './users/limits.ts';
import { userRoutes, usersMayLack } from './users/users.ts';
import { unlessWithheld } from './users/withheld.ts';

export const banking: Service = {
  at: `${STAND_IN_PATHS.ZARROW}/${BANKING_BASE_URL}`,
  mayLack: [
    ...pocketsMayLack,
    ...cardsMayLack,
    ...transactionsMayLack,
    ...checklistsMayLack,
    ...usersMayLack,
    ...creditBuilderMayLack,
    ...walletDevicesMayLack,
    ...sendLimitsMayLack,
    ...loansMayLack,
    ...contactsMayLack,
    ...linkedAccountsMayLack,
    ...checkDepositsMayLack,
    ...cashBarcodesMayLack,
    ...globalTransferMayLack,
  ],
  routes: [
    ...pocketRoutes,
    ...valueShowcaseRoutes,
    ...transactionRoutes,
    ...detailsRoutes,
    ...cashFlowRoutes,
    ...disputeRoutes,
    ...userRoutes,
    ...limitRoutes,
    ...feeRoutes,
    ...cashBarcodeRoutes,
    ...cardRoutes,
    ...documentRoutes,
    ...linkedAccountRoutes,
    ...walletDeviceRoutes,
    ...cardVerificationRoutes,
    ...recurringTransferRoutes,
    ...cardPushRoutes,
    ...cardCheckRoutes,
    ...paymentRoutes,
    ...sendLimitRoutes,
    ...checkDepositRoutes,
    ...billerRoutes,
    ...globalTransferRoutes,
    ...checklistRoutes,
    ...loanRoutes,
    ...creditBuilderRoutes,
    ...contactRoutes,
    ...deskFundingRoutes,
    commandRoute(
      [
        ...pocketCommands,
        ...pocketTransferCommands,
        ...bankTransferCommands,
        ...cardFundingCommands,
        ...cardPushCommands,
        ...sendCommands,
        ...loanPaymentCommands,
        ...loanAutopayCommands,
        ...recurringTransferCommands,
        ...verificationCommands,
        ...transactionCommands,
        ...peopleOnboardingCommands,
        ...linkedAccountCommands,
        ...checkDepositCommands,
        ...mailedCheckCommands,
        ...billPayCommands,
        ...globalTransferCommands,
        ...cashBarcodeCommands,
        ...creditBuilderCommands,
        ...cardCommands,
        ...cardControls,
        ...newCardCommands,
      ].map(unlessWithheld),
    ),
  ].map(upToDate),
};
