import { type StaticScreenProps, useNavigation } from '@react-navigation/native';
import { LowContentInterstitialTemplate } from 'vantu-ui/templates/interstitials/LowContentInterstitialTemplate';
import {
  selectMinMonthlyBalanceFormatted,
  useGetConstantsQuery,
} from '@/core/api/sharedConstants/sharedConstantsApi';
import { toDateFormatInLocalTimezone } from '@/core/dates/formatDate';
import { selectCreditBuilderIds } from '@/core/enrollments/enrollmentIdSelectors';
import { selectIsBankingActiveUser } from '@/core/enrollments/enrollmentSelectors';
import { safeToCurrencyFormat } from '@/core/format/currency';
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useGetBankingUserPlusStatusQuery } from '@/domain/bankingUser/bankingUsersApi';
import { useGetCreditBuilderPocketsQuery } from '@/domain/creditBuilder/creditBuilderPocketsApi';
import {
  selectCreditBuilderPocket,
  useDefaultCreditBuilderPocket,
} from '@/domain/creditBuilder/creditBuilderSelectors';
import type { CreditBuilderPocket } from '@/domain/creditBuilder/endpoints';
import type { CreditBuilderDetailRoutes } from '../routes';
import { useSavingsNews } from './useSavingsNews';
import './strings';

type PropsOf<Name extends keyof CreditBuilderDetailRoutes> = StaticScreenProps<
  CreditBuilderDetailRoutes[Name]
>;

/** The account was closed because a payment stayed away. */
export function CreditBuilderAutoCancelledScreen({ route }: PropsOf<'CreditBuilderAutoCancelled'>) {
  const pocketIds = useAppSelector(selectCreditBuilderIds) ?? '';
  useGetCreditBuilderPocketsQuery({ pocketIds }, { skip: !pocketIds });
  const pocket = useAppSelector(selectCreditBuilderPocket(pocketIds, route.params.pocketId));
  const text = templateTs1('creditBuilderAutoCancelledUnpaidBalanceFullDescription', {
    dueDate: describeDueDate(pocket),
  });
  return (
    <CancelledPage
      title={templateTs1('creditBuilderAutoCancelledHeader')}
      text={sentences(text, useSavingsNews(pocket))}
      buttonText={templateTs1('okUpperCase')}
      buttonAnalytics="CreditBuilderAutoCancelledCloseButton"
      testID="credit-builder-auto-cancelled-screen"
    />
  );
}

const sentences = (...texts: (string | undefined)[]) => texts.filter(Boolean).join(' ');

/** Stands in the middle of a sentence that is whole without it. */
export function describeDueDate(pocket?: CreditBuilderPocket): string {
  const date =
    pocket?.credit_builder_payment_summary?.due_date ??
    pocket?.credit_builder_payment_summary_snapshot?.due_date;
  return date ? ` ${toDateFormatInLocalTimezone(date, 'st_month_sn_day')}` : '';
}

/** The customer has closed the account. */
export function CreditBuilderManualCancelledScreen() {
  const { pocketIds, pocket } = useDefaultCreditBuilderPocket();
  useGetCreditBuilderPocketsQuery({ pocketIds }, { skip: !pocketIds });
  useGetConstantsQuery();
  const amount = usePaycheckGoal();
  const balance = useAppSelector(selectMinMonthlyBalanceFormatted);
  const text =
    amount && balance
      ? templateTs1('creditBuilderManualCancelledDescription', {
          amount: safeToCurrencyFormat({ value: amount, includeCents: false }),
          balance,
        })
      : templateTs1('creditBuilderManualCancelledShortDescription');
  return (
    <CancelledPage
      title={templateTs1('creditBuilderManualCancelledHeader')}
      text={sentences(useSavingsNews(pocket), text)}
      buttonText={templateTs1('okUpperCase')}
      buttonAnalytics="CreditBuilderManualCancelledOkButton"
      testID="credit-builder-manual-canceled-screen"
    />
  );
}

/** Dollars of direct deposits that a new account takes, for customers who can have one. */
function usePaycheckGoal(): number | undefined {
  const userId = useAppSelector(selectUserId);
  const hasChecking = useAppSelector(selectIsBankingActiveUser);
  const { data } = useGetBankingUserPlusStatusQuery(
    { userId },
    { skip: !hasChecking, refetchOnMountOrArgChange: true },
  );
  return data?.current_month_paycheck_amount_goal;
}

/** The account was closed for bankruptcy, or because its owner has died. */
export const CreditBuilderBKDeceasedCancelledScreen = ({
  route: { params },
}: PropsOf<'CreditBuilderBKDeceasedCancelled'>) => (
  <CancelledPage
    title={templateTs1('creditBuilderBankruptcyDeceasedCancelledHeader')}
    text={params?.description}
    buttonText={templateTs1('close')}
    buttonAnalytics="CreditBuilderCancelledCloseButton"
    testID="credit-builder-interstitial"
  />
);

type CancelledPageProps = {
  title: string;
  text?: string;
  buttonText: string;
  buttonAnalytics: string;
  testID: string;
};

function CancelledPage(props: CancelledPageProps) {
  const { title, text, buttonText, buttonAnalytics, testID } = props;
  const { goBack } = useNavigation();
  return (
    <LowContentInterstitialTemplate
      backgroundColor="backgroundPrimary"
      iconName="AccountSupport"
      product="CreditBuilder"
      title={title}
      subtitle={text}
      primaryButtonLabel={buttonText}
      primaryAnalyticsKey={buttonAnalytics}
      onContinue={goBack}
      testID={testID}
    />
  );
}
