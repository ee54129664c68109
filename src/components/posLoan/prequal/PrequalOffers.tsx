import { type ComponentType, useEffect, useEffectEvent, useState } from 'react';
import { Box } from 'vantu-ui/atoms/Box';
import CurrencyAmountInput from 'vantu-ui/molecules/currency/CurrencyAmountInput';
import { SectionTitle } from 'vantu-ui/molecules/SectionTitle';
import { ListMessage } from 'vantu-ui/organisms/list/ListMessage';
import { toCurrencyFormat } from '@/core/format/currency';
import { useDebounceState } from '@/core/hooks/debounce';
import { LoadFailedCard } from '@/core/layout/LoadFailedCard';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { PosLoanOffer } from '@/domain/posLoan/endpoints';
import { hasCents } from '@/domain/transfers/accounts/transferTerms';
import { PosLoanOnboardingOfferCard } from './PosLoanOnboardingOfferCard';
import './strings';

export interface OfferExampleProps {
  /** Absent while it is loaded. */
  item?: PosLoanOffer;
  isLoading: boolean;
  /** All that are shown, and the place among them. */
  offers: PosLoanOffer[];
  index: number;
}

export interface PrequalOffersProps {
  /** Dollars, until the shopper tries another amount. */
  financeAmount: number;
  preQualifiedAmount?: number;
  preQualifiedMinAmount: number;
  /** For the amount that was last reported. */
  offers: PosLoanOffer[];
  isLoading: boolean;
  hasFailed: boolean;
  onRequestedAmountChange: (amount: number) => void;
}

interface Props extends PrequalOffersProps {
  /** Draws one offer. */
  Example?: ComponentType<OfferExampleProps>;
  testID: string;
}

/** An amount is written without cents where it has none. */
export const formatPrequalAmount = (amount: number) => toCurrencyFormat(amount, hasCents(amount));

/** Whoever asked for more than they can have sees what the most of it costs. */
export const getFirstPrequalAmount = (askedAmount?: number, limit?: number) =>
  Math.min(askedAmount ?? limit ?? 0, limit ?? Infinity);

/** What any amount that the shopper tries would cost. Nothing is chosen here. */
export function PrequalOffers(props: Props) {
  const {
    preQualifiedAmount,
    isLoading,
    onRequestedAmountChange,
    testID,
    financeAmount,
    preQualifiedMinAmount,
  } = props;
  const [typedAmount, type] = useState<number>();
  const amount = typedAmount ?? financeAmount;
  const restedAmount = useDebounceState(amount, { msDelay: 700 });
  const errorText = typedAmount === undefined ? '' : getLimitText(typedAmount, props);
  const report = useEffectEvent((rested: number) => {
    if (typedAmount !== undefined && !errorText) onRequestedAmountChange(rested);
  });
  useEffect(() => report(restedAmount), [restedAmount]);
  return (
    <>
      <CurrencyAmountInput
        label={templateTs1('posLoanPrequalAmountLabel')}
        value={amount}
        onChangeText={type}
        errorText={errorText}
        tooltipText={
          preQualifiedAmount === undefined
            ? undefined
            : templateTs1('posLoanPrequalAmountRange', {
                minAmt: formatPrequalAmount(preQualifiedMinAmount),
                maxAmt: formatPrequalAmount(preQualifiedAmount),
              })
        }
        maxLength={7}
        product="Loans"
        testID={`${testID}-amount`}
      />
      {errorText ? null : <Examples {...props} isLoading={isLoading || restedAmount !== amount} />}
    </>
  );
}

type Limits = Pick<Props, 'preQualifiedAmount' | 'preQualifiedMinAmount'>;

function getLimitText(amount: number, { preQualifiedAmount, preQualifiedMinAmount }: Limits) {
  if (amount < preQualifiedMinAmount) {
    const minAmt = formatPrequalAmount(preQualifiedMinAmount);
    return templateTs1('posLoanPrequalAmountMinErrorText', { minAmt });
  }
  if (preQualifiedAmount !== undefined && amount > preQualifiedAmount) {
    const maxAmt = formatPrequalAmount(preQualifiedAmount);
    return templateTs1('posLoanPrequalAmountMaxErrorText', { maxAmt });
  }
  return '';
}

function Examples(props: Props) {
  const { offers, isLoading, hasFailed, testID, Example = PosLoanOnboardingOfferCard } = props;
  if (hasFailed && !isLoading) {
    return (
      <LoadFailedCard
        title={templateTs1('posLoanPrequalOffersFailed')}
        testID={`${testID}-failed`}
      />
    );
  }
  const shown = isLoading && offers.length === 0 ? [undefined, undefined] : offers;
  return (
    <Box marginTop="m" marginBottom="m" gap="m" aria-busy={isLoading}>
      {shown.length > 0 ? (
        <SectionTitle size="small" title={templateTs1('posLoanPrequalOffersTitle')} />
      ) : (
        <ListMessage title={templateTs1('posLoanPrequalNoOffers')} />
      )}
      {shown.map((offer, index) => (
        <Example
          key={offer?.offer_id ?? index}
          item={offer}
          isLoading={isLoading}
          offers={offers}
          index={index}
        />
      ))}
    </Box>
  );
}
