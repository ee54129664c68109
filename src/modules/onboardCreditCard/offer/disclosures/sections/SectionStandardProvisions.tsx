/*
 * Renders the agreement as five titled groups, almost wholly from string names. Only the
 * card-and-account group and the agreement group receive schumerType; the other three are the same
 * for every document. Where the wording differs by card, the suffix from suffixMap is added to the
 * end of the string name, so a type added to that map needs a string under each suffixed name used
 * here.
 */
import { suffixMap } from '../../../strings/creditCardOfferSchumerStrings';
import { LegalGroup, LegalSection, LegalText, TitledParagraph } from '../legalForms';
import { legalText } from '../legalText';
import type { SchumerType } from '../schumerDocument';

/** The card agreement. */
export const SectionStandardProvisions = (props: { schumerType: SchumerType }) => (
  <LegalSection
    title={`StandardProvisionsSectionTitle${suffixMap[props.schumerType]}`}
    spacer="huge"
  >
    <InformationAboutCardAndAccount {...props} />
    <InformationAboutYou />
    <ImportantInformationAboutYourAccount />
    <InformationAboutTheAgreement {...props} />
    <ResolvingADisputeWithArbitration />
  </LegalSection>
);

/**
 * Prefix of the names in the group below: with "CreditLimit" added it gives
 * StandardProvisionsInformationAboutCardAndAccountCreditLimit. The titles of the two inner groups
 * don't start with it and are written out in full.
 */
const CARD = 'StandardProvisionsInformationAboutCardAndAccount';

/**
 * Nests two groups, on using the card and on paying, inside an outer one with a larger title.
 */
function InformationAboutCardAndAccount({ schumerType }: { schumerType: SchumerType }) {
  // Goes at the very end of a name, after "Description". For the transaction limits the title
  // varies by type as well as the text; for account use and the credit limit only the text does.
  const suffix = suffixMap[schumerType];
  // The cash-advance paragraph is left out for GROVANE_SPEND alone. COMBO keeps it, since that
  // document covers the cash-rewards card too.
  return (
    <LegalGroup title={CARD} titleVariant="title-m-bold" gap="m">
      <LegalGroup title="StandardProvisionsHowToUseYourAccountCard">
        <TitledParagraph
          title={`${CARD}UseOfYourAccount`}
          text={`${CARD}UseOfYourAccountDescription${suffix}`}
        />
        <TitledParagraph title={`${CARD}SpecialPromotions`} />
        <TitledParagraph title={`${CARD}YouPromiseToPay`} />
        {schumerType === 'GROVANE_SPEND' ? null : <TitledParagraph title={`${CARD}CashAdvances`} />}
        <TitledParagraph title={`${CARD}YourResponsibility`} />
        <TitledParagraph
          title={`${CARD}TransactionLimits${suffix}`}
          text={`${CARD}TransactionLimitsDescription${suffix}`}
        />
        <TitledParagraph
          title={`${CARD}CreditLimit`}
          text={`${CARD}CreditLimitDescription${suffix}`}
        />
      </LegalGroup>
      <LegalGroup title="StandardProvisionsHowAndWhenToMakePayments">
        <TitledParagraph title={`${CARD}WhenPaymentsAreDue`} />
        <TitledParagraph title={`${CARD}PaymentOptions`} />
        <TitledParagraph title={`${CARD}HowToMakeAPayment`} />
        <TitledParagraph title={`${CARD}PaymentAllocation`} />
      </LegalGroup>
    </LegalGroup>
  );
}

const YOU = 'StandardProvisionsInformationAboutYou';

/**
 * Each paragraph is given by its title's name alone, and the order here is the order on the page.
 */
const InformationAboutYou = () => (
  <LegalGroup title={YOU}>
    <TitledParagraph title={`${YOU}UsingYourInfo`} />
    <TitledParagraph title={`${YOU}AddressPhoneChange`} />
    <TitledParagraph title={`${YOU}ConsentToCommunications`} />
    <TitledParagraph title={`${YOU}TelephoneMonitoring`} />
  </LegalGroup>
);

const ACCOUNT = 'StandardProvisionsImportantInformationAboutYourAccount';

/**
 * DisputedAmounts is the one entry without a title: it goes through legalText into a plain
 * paragraph, so it reads on from the Default entry above it.
 */
const ImportantInformationAboutYourAccount = () => (
  <LegalGroup title={ACCOUNT}>
    <TitledParagraph title={`${ACCOUNT}ClosingYourAccount`} />
    <TitledParagraph title={`${ACCOUNT}CollectionCosts`} />
    <TitledParagraph title={`${ACCOUNT}CreditBureauReporting`} />
    <TitledParagraph title={`${ACCOUNT}Default`} />
    <LegalText>{legalText(`${ACCOUNT}DisputedAmounts`)}</LegalText>
    <TitledParagraph title={`${ACCOUNT}UnauthorizedUse`} />
  </LegalGroup>
);

const AGREEMENT = 'StandardProvisionsInformationAboutAgreement';

/**
 * The TamloAccount paragraph passes its text by name because that text carries the type's suffix
 * while its title doesn't; the other four pass a title only.
 */
const InformationAboutTheAgreement = ({ schumerType }: { schumerType: SchumerType }) => (
  <LegalGroup title={AGREEMENT}>
    <TitledParagraph title={`${AGREEMENT}Assignment`} />
    <TitledParagraph
      title={`${AGREEMENT}TamloAccount`}
      text={`${AGREEMENT}TamloAccountDescription${suffixMap[schumerType]}`}
    />
    <TitledParagraph title={`${AGREEMENT}Enforceability`} />
    <TitledParagraph title={`${AGREEMENT}GoverningLaw`} />
    <TitledParagraph title={`${AGREEMENT}Waiver`} />
  </LegalGroup>
);

const DISPUTE = 'StandardProvisionsResolvingADispute';

/**
 * The introduction stands directly under the group title, ahead of the two titled paragraphs on
 * claims and on rejecting arbitration.
 */
const ResolvingADisputeWithArbitration = () => (
  <LegalGroup title={DISPUTE}>
    <LegalText>{legalText(`${DISPUTE}Description`)}</LegalText>
    <TitledParagraph title={`${DISPUTE}ClaimsAndParties`} />
    <TitledParagraph title={`${DISPUTE}HowToReject`} />
  </LegalGroup>
);
