/*
 * Wraps the loan pages' content in the shared loading frame, so that each page writes only what it
 * shows of a known loan. The query goes to LoadedContent together with the loan texts for a failed
 * and an outdated reading, and with a skeleton shaped like a card above a timeline. The two bare
 * imports register strings and must stay, although no name is taken from them.
 */
import type { ReactNode } from 'react';
import { Card } from 'vantu-ui/molecules/cards/Card';
import { TimelineSkeleton } from 'vantu-ui/molecules/timeline/TimelineSkeleton';
import { ProductCardSkeleton } from '@/components/productCards/ProductCardSkeleton';
import type { Reading } from '@/core/api/reading';
import { LOANS_CARD_GRADIENT } from '@/core/layout/cardGradients';
import { LoadedContent } from '@/core/layout/LoadedContent';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { PayLaterLoanWithSchedule } from '@/domain/payLater/endpoints';
import './strings';
import '@/core/products/productStrings';

interface LoadedLoanProps {
  query: Reading<PayLaterLoanWithSchedule>;
  /**
   * A function rather than finished elements: the page's content is built only when there is a
   * loan to hand over, so it needs no check for a missing one.
   */
  children: (loan: PayLaterLoanWithSchedule) => ReactNode;
}

/** What a page says of its loan, or in its place as long as the loan isn't known. */
export const LoadedLoan = ({ query, children }: LoadedLoanProps) => (
  <LoadedContent
    query={query}
    failedTitle={templateTs1('loanDetailsLoadFailed')}
    outdatedText={templateTs1('loanDetailsOutdated')}
    skeleton={<PayLaterDetailsCardSkeleton />}
    mayBeGone
    testID="loan-details"
  >
    {children}
  </LoadedContent>
);

/** Keeps the place of a loan and its activity. */
const PayLaterDetailsCardSkeleton = () => (
  <>
    <ProductCardSkeleton
      name="Pay Later Details Card"
      eyebrow="payLater"
      borderColors={LOANS_CARD_GRADIENT}
      rows={1}
      testID="pay-later-details-card-skeleton"
    />
    <Card variant="flat">
      <TimelineSkeleton timelineHeight="m" testID="loan-activity-skeleton" />
    </Card>
  </>
);
