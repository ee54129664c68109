import { config } from '@/core/settings/config';
import { suffixMap } from '../../../strings/creditCardOfferSchumerStrings';
import { DisclosureTable, labeledRow } from '../DisclosureTable';
import {
  Bold,
  LegalGroup,
  LegalList,
  LegalSection,
  LegalText,
  TitledParagraph,
} from '../legalForms';
import { legalText } from '../legalText';
import type { SchumerDocument, SchumerType } from '../schumerDocument';
import { ConsentToElectronicCommunications } from './ConsentToElectronicCommunications';
import { InterestRatesAndChargesTable } from './InterestRatesAndChargesTable';

/** What the card costs, and the notices that go with an application. */
export function SectionRatesAndFeesTable(document: SchumerDocument) {
  const { schumerType } = document;
  return (
    <LegalSection
      title={`RatesTableSectionTitle${suffixMap[schumerType]}`}
      titleVariant="title-m-bold"
      spacer="xl"
    >
      <InterestRatesAndChargesTable {...document} testID="interest-rates-and-charges-table" />
      <ExtraInfoTable />
      {schumerType === 'GROVANE_SPEND' ? null : (
        <LegalText variant="title-s-regular">
          {legalText('RatesTableAprWillVaryDisclosure', { maxApr: config.CREDIT_CARD_MAX_APR })}
        </LegalText>
      )}
      <OstranePremierWorldMastercardDisclosure />
      <ApplicationDisclosures schumerType={schumerType} />
      <StateNoticesDisclosure />
      <ConsentToElectronicCommunications />
    </LegalSection>
  );
}

const LOOK = { shares: [2, 3], tint: 'backgroundSecondary', labelVariant: 'title-m-bold' } as const;

const ExtraInfoTable = () => (
  <DisclosureTable
    title="RatesTableHowWeCalculateBalance"
    rows={[
      labeledRow({
        ...LOOK,
        id: 'how-we-will-calculate-your-balance',
        label: 'RatesTableHowWeCalculateBalance',
        content: 'RatesTableHowWeCalculateBalanceDescription',
      }),
      labeledRow({
        ...LOOK,
        id: 'billing-rights',
        label: 'RatesTableBillingRights',
        content: 'RatesTableBillingRightsDescription',
      }),
    ]}
    testID="extra-info-table-fees-table"
  />
);

const NETWORK = 'RatesTableOstranePremierWorldMastercardDisclosure';

const OstranePremierWorldMastercardDisclosure = () => (
  <LegalGroup title={`${NETWORK}Title`}>
    <LegalText>{legalText(`${NETWORK}Description`)}</LegalText>
    <LegalText>{legalText(`${NETWORK}Description2`)}</LegalText>
    <LegalText>{legalText(`${NETWORK}Description3`)}</LegalText>
  </LegalGroup>
);

const APPLICATION = 'RatesTableApplicationDisclosures';

function ApplicationDisclosures({ schumerType }: { schumerType: SchumerType }) {
  const suffix = suffixMap[schumerType];
  return (
    <LegalGroup title={APPLICATION}>
      <LegalText>{legalText(`${APPLICATION}Description${suffix}`)}</LegalText>
      <LegalList
        isNumbered
        items={[
          legalText(`${APPLICATION}Description1${suffix}`),
          legalText(`${APPLICATION}Description2`),
          legalText(`${APPLICATION}Description3`),
          legalText(`${APPLICATION}Description4`),
          legalText(`${APPLICATION}Description5`),
          legalText(`${APPLICATION}Description6`),
          legalText(`${APPLICATION}Description7a`) +
            legalText(`${APPLICATION}Description7b`) +
            legalText(`${APPLICATION}Description7c`),
        ]}
      />
      <LegalText>{legalText(`${APPLICATION}Footer`)}</LegalText>
    </LegalGroup>
  );
}

const StateNoticesDisclosure = () => (
  <LegalGroup title="RatesTableStateNotices">
    <TitledParagraph title="RatesTableCaliforniaResidents" />
    <TitledParagraph title="RatesTableNewYorkResidents" />
    <TitledParagraph title="RatesTableOhioResidents" />
    <TitledParagraph
      title="RatesTableWisconsinResidents"
      text="RatesTableWisconsinResidentsDescription1"
    >
      <Bold>{legalText('RatesTableWisconsinResidentsDescription2')}</Bold>
    </TitledParagraph>
  </LegalGroup>
);
