/*
 * Lays out two tables and a closing group on interest, fees and the minimum payment. The document
 * type comes in as a prop and changes three things: the section title, the text on when interest
 * begins, and whether the cash-advance fee is listed. MinimumPaymentCalculation takes no type and
 * is the same for either card.
 */
import { suffixMap } from '../../../strings/creditCardOfferSchumerStrings';
import { DisclosureTable, labeledRow } from '../DisclosureTable';
import { LegalGroup, LegalList, LegalSection, LegalText } from '../legalForms';
import { legalItems, legalText } from '../legalText';
import type { SchumerType } from '../schumerDocument';

/** How interest, fees and the minimum payment are worked out. */
export const SectionRatesFeesAndPaymentInformation = (props: { schumerType: SchumerType }) => (
  <LegalSection title={`PaymentInformationSectionTitle${suffixMap[props.schumerType]}`} spacer="xl">
    <InterestCalculationInformationTable {...props} />
    <HowFeesWorkTable {...props} />
    <MinimumPaymentCalculation />
  </LegalSection>
);

const INTEREST = 'PaymentInformationInterest';

/**
 * Only the "begins" row adds the type's suffix to its content, so a type added to suffixMap needs
 * its own string there; the other two rows share one text.
 */
const InterestCalculationInformationTable = ({ schumerType }: { schumerType: SchumerType }) => (
  <DisclosureTable
    title={INTEREST}
    hasHeader
    rows={[
      labeledRow({
        id: 'begins',
        label: `${INTEREST}Begins`,
        content: `${INTEREST}BeginsDescription${suffixMap[schumerType]}`,
      }),
      labeledRow({
        id: 'avoided',
        label: `${INTEREST}Avoided`,
        content: `${INTEREST}AvoidedDescription`,
      }),
      labeledRow({
        id: 'amount',
        label: `${INTEREST}Amount`,
        content: `${INTEREST}AmountDescription`,
      }),
    ]}
    testID="interest-calculation-table"
  />
);

const FEES = 'PaymentInformationFees';

function HowFeesWorkTable({ schumerType }: { schumerType: SchumerType }) {
  // The order matters: the line below keeps the first two entries for GROVANE_SPEND, so
  // CashAdvance has to stay last. "as const" keeps the literal names through the slice and the
  // map.
  const fees = [`${FEES}LatePayment`, `${FEES}ReturnedPayment`, `${FEES}CashAdvance`] as const;
  // The partner's card takes no cash advances.
  const ownFees = schumerType === 'GROVANE_SPEND' ? fees.slice(0, 2) : fees;
  // Each name serves three times, as row id, as label and, with "Description" added, as content.
  // COMBO gets all three rows, GROVANE_SPEND two.
  return (
    <DisclosureTable
      title={FEES}
      hasHeader
      rows={ownFees.map((label) =>
        labeledRow({ id: label, label, content: `${label}Description` }),
      )}
      testID="how-fees-work-table"
    />
  );
}

const MINIMUM = 'PaymentInformationMinimumPayment';

/**
 * The paragraph and the list are read under the same Description name, by legalText and
 * legalItems; the note follows in bold.
 */
const MinimumPaymentCalculation = () => (
  <LegalGroup title={MINIMUM} testID="minimum-payment-calculation">
    <LegalText>{legalText(`${MINIMUM}Description`)}</LegalText>
    <LegalList items={legalItems(`${MINIMUM}Description`)} />
    <LegalText variant="title-xs-bold">{legalText(`${MINIMUM}Note`)}</LegalText>
  </LegalGroup>
);
