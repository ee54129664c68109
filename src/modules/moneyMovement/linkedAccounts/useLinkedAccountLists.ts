import { selectLoansAccountId } from '@/core/enrollments/enrollmentIdSelectors';
import { useJsonFlag } from '@/core/flags/jsonFlags';
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { useGetBankingLinkedAccountsQuery } from '@/domain/banking/bankingLinkedAccountsApi';
import {
  useGetBankingPocketsQuery,
  useGetLoanPocketsQuery,
} from '@/domain/banking/bankingPocketsApi';
import { useGetBankingWalletDevicesSourcesQuery } from '@/domain/banking/bankingWalletDevicesApi';
import { PocketType } from '@/domain/banking/endpoints';
import { useGetCreditBuilderPocketsQuery } from '@/domain/creditBuilder/creditBuilderPocketsApi';
import { useDefaultCreditBuilderPocket } from '@/domain/creditBuilder/creditBuilderSelectors';
import { useGetAccountAutopayQuery } from '@/domain/creditCard/creditCardApi';
import { useCreditCardAccount } from '@/domain/creditCard/useCreditCardAccount';
import { isBankExternalOrPlaidDevice } from '@/domain/financialDevices/devices';
import type { FinancialDevicesArgs } from '@/domain/financialDevices/endpoints';
import { useGetFinancialDevicesQuery } from '@/domain/financialDevices/financialDevicesApi';
import { selectAllPosLoanPocketNotCompleted } from '@/domain/loans/loanPocketSelectors';
import { useGetLoansOverviewQuery } from '@/domain/payLater/payLaterApi';
import { selectAllInProgressLoans } from '@/domain/payLater/payLaterSelectors';
import { selectAllLinkedAccounts } from '@/domain/transfers/accounts/linkedAccountSelectors';
import { selectAllWalletDeviceTransferAccounts } from '@/domain/transfers/accounts/transferAccountSelectors';

const anew = { refetchOnMountOrArgChange: true };

/** The customer's accounts and cards outside, and the debts that they may be tied to. */
export function useLinkedAccountLists() {
  const userId = useAppSelector(selectUserId);
  const hasDevices = useFinancialDevicesFeatureFlag();
  const banks = useGetBankingLinkedAccountsQuery(banksOf(userId), { ...anew, skip: hasDevices });
  const devices = useGetFinancialDevicesQuery(devicesOf(userId), { ...anew, skip: !hasDevices });
  const pockets = useGetBankingPocketsQuery({ userId }, anew);
  // Without the debts nobody could tell what has to stay.
  const queries = [
    hasDevices ? devices : banks,
    useGetBankingWalletDevicesSourcesQuery(cardsOf(userId), anew),
    pockets,
    useGetLoanPocketsQuery({ userId }, anew),
  ];
  const missing = queries.filter(({ data }) => data === undefined);
  const linkedAccounts = useAppSelector(selectAllLinkedAccounts(userId));
  return {
    isLoading: missing.length > 0,
    hasFailed: missing.some(({ isError }) => isError),
    retry: () => Promise.all(queries.map(({ refetch }) => refetch())),
    accounts: hasDevices ? [] : linkedAccounts,
    devices: hasDevices ? (devices.data?.data.filter(isBankExternalOrPlaidDevice) ?? []) : [],
    cards: useAppSelector(selectAllWalletDeviceTransferAccounts(cardsOf(userId))),
    debts: {
      creditLine: pockets.data?.find(({ type }) => type === PocketType.Borrowing),
      loans: useAppSelector(selectAllPosLoanPocketNotCompleted(userId)),
      payLaterLoans: usePayLaterLoans(),
      ...usePayersOfCredit(),
    },
  };
}

/** What pays the credit card and the credit builder by itself. Until that is known, only the bank refuses to part with it. */
function usePayersOfCredit() {
  const { pocketIds, pocket } = useDefaultCreditBuilderPocket();
  useGetCreditBuilderPocketsQuery({ pocketIds }, { ...anew, skip: !pocketIds });
  const isOpen = pocket?.credit_builder_loan_terms?.loan_status === 'ACTIVE';
  const { ccAccountId: account_id = '', autopayEnabled } = useCreditCardAccount();
  const card = useGetAccountAutopayQuery({ account_id }, { ...anew, skip: !autopayEnabled });
  return {
    creditCardPayer: card.currentData?.financial_device_id,
    creditBuilderPayer: isOpen ? pocket.auto_pay?.payment_source_id : undefined,
  };
}

/** The lender's, which are no pockets of the bank. They are known as far as the payers above are. */
function usePayLaterLoans() {
  const accountId = useAppSelector(selectLoansAccountId) ?? '';
  useGetLoansOverviewQuery({ accountId }, { ...anew, skip: !accountId });
  return useAppSelector(selectAllInProgressLoans);
}

/** What the lists are asked for with, and so kept under. */
export const banksOf = (userId: string) => ({ userId, nameWithoutLastFour: true });

export const cardsOf = (userId: string) => ({ userId, oneTimeUse: 'false' as const });

export const devicesOf = (userId: string): FinancialDevicesArgs => ({
  user_id: userId,
  device_type: ['BANK_ACCOUNT'],
});

/** Whether bank accounts are listed as the financial-devices service knows them. */
export const useFinancialDevicesFeatureFlag = (): boolean =>
  useJsonFlag('financial-devices-enablements').some((name) => name === 'ALL' || name === 'FD-API');
