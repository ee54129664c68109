import { Box } from 'vantu-ui/atoms/Box';
import type { CreditCardOffer } from '@/domain/creditCard/application/endpoints';
import type { CreditCardConstants } from '@/domain/creditCard/sharedConstants';
import { CenteredHeading } from './legalForms';
import { SectionRatesAndFeesTable } from './ratesAndFees/SectionRatesAndFeesTable';
import { type SchumerDocument, schumerDocumentOf } from './schumerDocument';
import { SectionOtherImportantInformation } from './sections/SectionOtherImportantInformation';
import { SectionRatesFeesAndPaymentInformation } from './sections/SectionRatesFeesAndPaymentInformation';
import { SectionStandardProvisions } from './sections/SectionStandardProvisions';
import { SectionTamloRewardsTerms } from './sections/SectionTamloRewardsTerms';

interface CreditCardOfferSchumerProps {
  offer?: CreditCardOffer;
  /** Nothing is drawn before they have come. */
  constants?: CreditCardConstants;
  testID: string;
}

/** All that an applicant must be able to read before taking the card. */
export function CreditCardOfferSchumer(props: CreditCardOfferSchumerProps) {
  const { offer, constants, testID } = props;
  if (!constants) return null;
  return <CreditCardSchumerBox {...schumerDocumentOf(offer, constants)} testID={testID} />;
}

function CreditCardSchumerBox({ testID, ...document }: SchumerDocument & { testID: string }) {
  const { schumerType } = document;
  const isCombo = schumerType === 'COMBO';
  return (
    <Box gap="l" testID={testID}>
      <SectionRatesAndFeesTable {...document} />
      {isCombo ? <CenteredHeading title="PaymentInformationSectionTitleCombo1" /> : null}
      <SectionRatesFeesAndPaymentInformation schumerType={schumerType} />
      <SectionStandardProvisions schumerType={schumerType} />
      {isCombo ? (
        <>
          <CenteredHeading title="PaymentInformationSectionTitleCombo2" />
          <SectionRatesFeesAndPaymentInformation schumerType="GROVANE_SPEND" />
          <SectionStandardProvisions schumerType="GROVANE_SPEND" />
        </>
      ) : null}
      <SectionOtherImportantInformation schumerType={schumerType} />
      <SectionTamloRewardsTerms schumerType={schumerType} />
    </Box>
  );
}
