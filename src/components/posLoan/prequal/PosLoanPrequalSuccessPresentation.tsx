import { useHeaderHeight } from '@react-navigation/elements';
import { useEffect, useEffectEvent, useState } from 'react';
import { Box } from 'vantu-ui/atoms/Box';
import { ThemedImage } from 'vantu-ui/atoms/ThemedImage';
import { Button } from 'vantu-ui/molecules/button/Button';
import { PageTitle } from 'vantu-ui/molecules/CopyHeader';
import CurrencyAmountInput from 'vantu-ui/molecules/currency/CurrencyAmountInput';
import { SectionTitle } from 'vantu-ui/molecules/SectionTitle';
import { useSheet } from 'vantu-ui/organisms/actionSheet/useSheet';
import { ListMessage } from 'vantu-ui/organisms/list/ListMessage';
import { ScrollLayout } from 'vantu-ui/templates/ScrollLayout';
import { toCurrencyFormat } from '@/core/format/currency';
import { useDebounceState } from '@/core/hooks/debounce';
import { LoadFailedCard } from '@/core/layout/LoadFailedCard';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { PosLoanOffer } from '@/domain/posLoan/endpoints';
import { hasCents } from '@/domain/transfers/accounts/transferTerms';
import { PosLoanOnboardingOfferCard } from './PosLoanOnboardingOfferCard';
import { PosLoanPrequalCategoryEligibleItemsSheet } from './PosLoanPrequalCategoryEligibleItemsSheet';
import './strings';

interface Props {
  /** Dollars, until the shopper tries another amount. */
  financeAmount: number;
  preQualifiedAmount?: number;
  preQualifiedMinAmount: number;
  /** For the amount that was last reported. */
  offers: PosLoanOffer[];
  isLoading: boolean;
  hasFailed: boolean;
  onRetry: () => void;
  onRequestedAmountChange: (amount: number) => void;
  onContinue: () => void;
}

const PICTURE = require('../../../../assets/images/posLoan/posLoanFtux/PosLoanFtuxCharm1.png');
const TEST_ID = 'pos-loan-prequal-success';
const format = (amount: number) => toCurrencyFormat(amount, hasCents(amount));

/** How much the shopper could borrow, and what any part of it would cost. */
export function PosLoanPrequalSuccessPresentation(props: Props) {
  const { preQualifiedAmount, isLoading, onRequestedAmountChange, onContinue } = props;
  const { actionSheetRef, openSheet } = useSheet();
  const [typedAmount, type] = useState<number>();
  const amount = typedAmount ?? props.financeAmount;
  const restedAmount = useDebounceState(amount, { msDelay: 700 });
  const errorText = getLimitText(amount, props);
  const report = useEffectEvent((rested: number) => {
    if (typedAmount !== undefined && !errorText) onRequestedAmountChange(rested);
  });
  useEffect(() => report(restedAmount), [restedAmount]);

  return (
    <ScrollLayout
      headerHeight={useHeaderHeight()}
      keyboardShouldPersistTaps="handled"
      footer={
        <Button
          color="productLoans"
          onPress={onContinue}
          analytics={['PosLoanPrequalSuccessContinueButton']}
          testID={`${TEST_ID}-button`}
        >
          {templateTs1('posLoanPrequalContinueButton')}
        </Button>
      }
      testID={TEST_ID}
    >
      <ThemedImage source={PICTURE} width={96} height={96} alignSelf="center" aria-hidden />
      <PageTitle
        alignCenter
        title={
          preQualifiedAmount === undefined
            ? templateTs1('posLoanPrequalSuccessTitleWithoutAmount')
            : templateTs1('posLoanPrequalSuccessTitle', { amount: format(preQualifiedAmount) })
        }
        subtitle={templateTs1('posLoanPrequalSuccessSubtitle')}
        testID={TEST_ID}
      />
      <CurrencyAmountInput
        label={templateTs1('posLoanPrequalAmountLabel')}
        value={amount}
        onChangeText={type}
        errorText={errorText}
        tooltipText={
          preQualifiedAmount === undefined
            ? undefined
            : templateTs1('posLoanPrequalAmountRange', {
                minAmt: format(props.preQualifiedMinAmount),
                maxAmt: format(preQualifiedAmount),
              })
        }
        maxLength={7}
        product="Loans"
        testID={`${TEST_ID}-amount`}
      />
      {errorText ? null : <Offers {...props} isLoading={isLoading || restedAmount !== amount} />}
      <Button
        variant="tertiary"
        color="productLoans"
        onPress={openSheet}
        analytics={['PosLoanPrequalEligibleItemsButton']}
        testID={`${TEST_ID}-eligible-items`}
      >
        {templateTs1('posLoanPrequalEligibleItemsButton')}
      </Button>
      <PosLoanPrequalCategoryEligibleItemsSheet actionSheetRef={actionSheetRef} />
    </ScrollLayout>
  );
}

type Limits = Pick<Props, 'preQualifiedAmount' | 'preQualifiedMinAmount'>;

function getLimitText(amount: number, { preQualifiedAmount, preQualifiedMinAmount }: Limits) {
  if (amount < preQualifiedMinAmount) {
    const minAmt = format(preQualifiedMinAmount);
    return templateTs1('posLoanPrequalAmountMinErrorText', { minAmt });
  }
  if (preQualifiedAmount !== undefined && amount > preQualifiedAmount) {
    const maxAmt = format(preQualifiedAmount);
    return templateTs1('posLoanPrequalAmountMaxErrorText', { maxAmt });
  }
  return '';
}

type OffersProps = Pick<Props, 'offers' | 'isLoading' | 'hasFailed' | 'onRetry'>;

function Offers({ offers, isLoading, hasFailed, onRetry }: OffersProps) {
  if (hasFailed && !isLoading) {
    return (
      <LoadFailedCard
        title={templateTs1('posLoanPrequalOffersFailed')}
        onRetry={onRetry}
        testID={`${TEST_ID}-failed`}
      />
    );
  }
  const shown = isLoading && offers.length === 0 ? [undefined, undefined] : offers;
  return (
    <Box marginTop="m" marginBottom="m" gap="m" aria-busy={isLoading}>
      <SectionTitle size="small" title={templateTs1('posLoanPrequalOffersTitle')} />
      {shown.length === 0 ? <ListMessage title={templateTs1('posLoanPrequalNoOffers')} /> : null}
      {shown.map((offer, index) => (
        <PosLoanOnboardingOfferCard
          key={offer?.offer_id ?? index}
          item={offer}
          isLoading={isLoading}
        />
      ))}
    </Box>
  );
}
