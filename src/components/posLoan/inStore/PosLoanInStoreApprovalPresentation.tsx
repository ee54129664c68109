import type { ReactNode } from 'react';
import { Card } from 'vantu-ui/molecules/cards/Card';
import { IconCircle } from 'vantu-ui/molecules/IconCircle';
import { InformationWithFooterTemplate } from 'vantu-ui/templates/InformationWithFooterTemplate';
import { FactCell } from '@/components/FactCell';
import { safeToCurrencyFormat, toCurrencyFormat } from '@/core/format/currency';
import { templateTs1 } from '@/core/strings/templateTs1';
import { PosLoanInStoreLoanDisclosure } from './PosLoanInStoreLoanDisclosure';
import './strings';

interface Props {
  /** All that was approved, in dollars. */
  posLoanAmount?: number;
  /** The part of it that pays the sales tax. */
  tax: number;
  onContinue: () => void;
  /** Stands under the amounts. */
  children?: ReactNode;
}

const TEST_ID = 'pos-loan-in-store-arroval';

/** The loan's amount, which is what was asked for and the tax on it. */
export const PosLoanInStoreApprovalPresentation = ({
  posLoanAmount,
  tax,
  onContinue,
  children,
}: Props) => (
  <InformationWithFooterTemplate
    backgroundColor="backgroundSecondary"
    image={
      <IconCircle
        name="GenericCheck"
        product="Loans"
        testID={`${TEST_ID}-circle-well-check-icon`}
      />
    }
    title={templateTs1('posLoanInStoreApprovalHeader', {
      approvedAmount: safeToCurrencyFormat({ value: posLoanAmount }),
    })}
    content={
      <>
        {posLoanAmount !== undefined && (
          <Card
            variant="flat"
            backgroundColor="backgroundTertiary"
            marginTop="l"
            marginBottom="none"
          >
            {(
              [
                ['posLoanInStoreApprovalLoanOverviewRequested', posLoanAmount - tax],
                ['posLoanInStoreApprovalLoanOverviewTax', tax],
                ['posLoanInStoreApprovalLoanOverviewTotal', posLoanAmount],
              ] as const
            ).map(([label, amount], index) => (
              <FactCell
                key={label}
                label={templateTs1(label)}
                value={toCurrencyFormat(amount)}
                isLast={index === 2}
              />
            ))}
          </Card>
        )}
        {children}
      </>
    }
    makeFooterSticky
    buttonText={templateTs1('continue')}
    buttonColor="productLoans"
    buttonOnPress={onContinue}
    footerDisclaimer={<PosLoanInStoreLoanDisclosure textAlign="center" />}
    testID={`${TEST_ID}-page`}
  />
);
