/*
 * Shows the offer's costs, the account that pays and the autopay switch, and sends all of it when
 * the customer presses the button. The offer and its documents come from one hook and the paying
 * account from another, so the account can be chosen while the offer is still on its way. The page
 * adds the wish for autopay; what is shown and sent is that wish checked against the documents.
 * Button, costs and terms appear together, once offer and documents are both there.
 */
import {
  type NavigationProp,
  type StaticScreenProps,
  useNavigation,
} from '@react-navigation/native';
import { useState } from 'react';
import { Box } from 'vantu-ui/atoms/Box';
import { CarefulButton } from 'vantu-ui/molecules/button/CarefulButton';
import { Card } from 'vantu-ui/molecules/cards/Card';
import { SwitchCell } from 'vantu-ui/molecules/cells/SwitchCell';
import { SectionTitle } from 'vantu-ui/molecules/SectionTitle';
import { useSheet } from 'vantu-ui/organisms/actionSheet/useSheet';
import { CardSectionSkeleton } from 'vantu-ui/templates/CardSectionSkeleton';
import { FactCell } from '@/components/FactCell';
import { PaymentAccountCell } from '@/components/paymentAccounts/PaymentAccountCell';
import { PaymentAccountSheet } from '@/components/paymentAccounts/PaymentAccountSheet';
import { usePaymentAccounts } from '@/components/paymentAccounts/usePaymentAccounts';
import { QuestionPage } from '@/components/QuestionPage';
import { toDateFormatInLocalTimezone } from '@/core/dates/formatDate';
import { toCurrencyFormat } from '@/core/format/currency';
import { LoadFailedCard } from '@/core/layout/LoadFailedCard';
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import { selectCreditBuilderId } from '@/domain/creditBuilder/onboarding/creditBuilderApplicationApi';
import type { CreditBuilderOffer } from '@/domain/creditBuilder/onboarding/endpoints';
import { selectLoanDefaultPaymentAccountId } from '@/domain/transfers/accounts/paymentAccounts';
import type { CreditBuilderOnboardingRoutes } from '../routes';
import { CreditBuilderPaymentReviewTermsAndConditionsV4 } from './CreditBuilderPaymentReviewTermsAndConditionsV4';
import { useAcceptCreditBuilder } from './useAcceptCreditBuilder';
import { useCreditBuilderOffer } from './useCreditBuilderOffer';
import './strings';

/**
 * Prefix of the page's test ids, such as `credit-builder-payment-review-button`.
 */
const TEST_ID = 'credit-builder-payment-review';

type Props = StaticScreenProps<CreditBuilderOnboardingRoutes['CreditBuilderPaymentReviewV4']>;

/** What the account costs and gives back, and what pays it. The last page before it is open. */
export function CreditBuilderPaymentReviewV4Scren({ route: { params } }: Props) {
  const { navigate } = useNavigation<NavigationProp<CreditBuilderOnboardingRoutes>>();
  const { actionSheetRef, openSheet, closeSheet } = useSheet();
  const { offer, documents, links, isLoading, retry } = useCreditBuilderOffer();
  // `params` is undefined when the page is opened without any, and then no account counts as
  // added.
  const { list, account, choose } = usePayingAccount(params?.paymentAccountId);
  // Holds the wish alone, apart from whether autopay can be had. If the agreement turns up late, a
  // switch that was forced off goes back to what the customer wanted.
  const [wantsAutopay, setWantsAutopay] = useState(true);
  const { accept, isBusy } = useAcceptCreditBuilder();
  const applicationId = useAppSelector(selectCreditBuilderId);
  // One constant for the button and for the terms that quote it, so the text the customer agrees
  // by is the text they press.
  const buttonText = templateTs1('creditBuilderReviewButton');
  // Both are needed, as `accept` sends the two together. The page looks at this before
  // `isLoading`, so a reload keeps the costs on screen, without a skeleton, as long as both stay
  // defined.
  const isKnown = offer !== undefined && documents !== undefined;
  // Undefined documents count as having autopay, so the switch isn't off and disabled just because
  // they are still loading. Once they are there without an agreement, it turns off and can't be
  // moved.
  const hasAutopay = documents === undefined || documents.autopay !== undefined;
  // This, not `wantsAutopay`, goes to the switch, the terms and `accept`, so what the customer
  // reads and what is sent can't differ.
  const isAutopayOn = wantsAutopay && hasAutopay;
  return (
    <QuestionPage
      title={templateTs1('creditBuilderReviewTitle')}
      subtitle={templateTs1('creditBuilderReviewSubtitle')}
      footer={
        isKnown ? (
          <CarefulButton
            color="productCreditBuilder"
            disabled={!account}
            loading={isBusy}
            onPress={() => account && accept({ offer, documents, account, isAutopayOn })}
            analytics={['CreditBuilderPaymentReviewAccept']}
            testID={`${TEST_ID}-button`}
          >
            {buttonText}
          </CarefulButton>
        ) : null
      }
      testID={TEST_ID}
    >
      {isKnown ? (
        <Costs offer={offer} />
      ) : isLoading ? (
        <CardSectionSkeleton numberOfCells={5} testID={`${TEST_ID}-skeleton`} />
      ) : (
        <LoadFailedCard
          title={templateTs1('creditBuilderReviewLoadFailed')}
          onRetry={retry}
          testID={`${TEST_ID}-failed`}
        />
      )}
      <SectionTitle size="small" title={templateTs1('payFromTitle')} />
      <Card variant="flat">
        <PaymentAccountCell
          transferAccount={account}
          isLoading={list.isLoading}
          onPress={openSheet}
          product="CreditBuilder"
          testID={`${TEST_ID}-account`}
        />
      </Card>
      <Card variant="flat" marginTop="m">
        <SwitchCell
          leftColumnPrimaryLabel={templateTs1('autopayTitle')}
          leftColumnSecondaryLabel={templateTs1(
            isAutopayOn ? 'creditBuilderReviewAutopayOn' : 'creditBuilderReviewAutopayOff',
          )}
          value={isAutopayOn}
          onValueChange={setWantsAutopay}
          disabled={!hasAutopay}
          product="CreditBuilder"
          analytics={['CreditBuilderPaymentReviewAutopay']}
          testID={`${TEST_ID}-autopay`}
        />
      </Card>
      {isKnown ? (
        <Box marginTop="m">
          <CreditBuilderPaymentReviewTermsAndConditionsV4
            {...links}
            autopayEnabled={isAutopayOn}
            buttonText={buttonText}
            testID={TEST_ID}
          />
        </Box>
      ) : null}
      <PaymentAccountSheet
        sheetRef={actionSheetRef}
        list={list}
        selectedId={account?.id}
        product="CreditBuilder"
        onSelect={({ id }) => {
          closeSheet();
          choose(id);
        }}
        onAddBank={() => navigate('PlaidForCreditBuilderScreen')}
        onAddCard={() =>
          navigate('DebitCard', {
            screen: 'AddDebitCardScreen',
            params: { product: 'CreditBuilder', applicationId },
          })
        }
      />
    </QuestionPage>
  );
}

/** What was chosen last, or added for this; else what pays most things. */
function usePayingAccount(addedId?: string) {
  const userId = useAppSelector(selectUserId);
  const list = usePaymentAccounts();
  const suggestedId = useAppSelector(selectLoanDefaultPaymentAccountId(userId));
  // `insteadOf` keeps the added account that was current when the choice was made, and so tells
  // whether the choice came after it.
  const [chosen, setChosen] = useState<{ id: string; insteadOf?: string }>();
  // An id that isn't in the list, or not yet, gives undefined and lets the next candidate have its
  // turn.
  const findAccount = (accountId?: string) => list.accounts.find(({ id }) => id === accountId);
  // Choose `a` with nothing added: `insteadOf` and `addedId` are both undefined, so `a` holds. Add
  // `b` after that: undefined is not `b`, so the choice lapses and `b` pays. Choose `a` again and
  // `insteadOf` is `b`, so `a` holds once more.
  const chosenId = chosen?.insteadOf === addedId ? chosen?.id : undefined;
  return {
    list,
    account: findAccount(chosenId) ?? findAccount(addedId) ?? findAccount(suggestedId),
    choose: (id: string) => setChosen({ id, insteadOf: addedId }),
  };
}

/**
 * Shows the figures as the offer has them and adds nothing up. The count is made a string for the
 * template: 12 gives `12 payments`. This constant may stand below the component that uses it,
 * because it is read only at render, when the module has loaded.
 */
const Costs = ({ offer }: { offer: CreditBuilderOffer }) => (
  <Card variant="flat" testID={`${TEST_ID}-costs`}>
    <FactCell
      label={templateTs1('creditBuilderReviewMonthly')}
      value={toCurrencyFormat(offer.monthly_payment_amount)}
      detail={templateTs1('creditBuilderReviewPayments', { count: `${offer.number_of_payments}` })}
    />
    <FactCell
      label={templateTs1('creditBuilderReviewFirst')}
      value={toDateFormatInLocalTimezone(offer.first_payment_date, 'lt_month_sn_day')}
      detail={templateTs1('creditBuilderReviewToday')}
    />
    <FactCell
      label={templateTs1('creditBuilderReviewFees')}
      value={toCurrencyFormat(offer.finance_charge)}
    />
    <FactCell
      label={templateTs1('creditBuilderReviewBack')}
      value={toCurrencyFormat(offer.total_amount)}
      isLast
    />
  </Card>
);
