import { LegalGroup, TitledList, TitledParagraph } from '../legalForms';
import { legalItems } from '../legalText';

const CONSENT = 'RatesTableConsentToElectronicCommunications';

/** The applicant agrees to receive no paper. */
export const ConsentToElectronicCommunications = () => (
  <LegalGroup title={CONSENT}>
    <TitledParagraph title={`${CONSENT}Scope`} />
    <TitledParagraph title={`${CONSENT}Consent`} />
    <TitledParagraph title={`${CONSENT}CategoriesOfCommunications`} />
    <TitledParagraph title={`${CONSENT}MethodOfCommunications`} />
    <TitledList
      title={`${CONSENT}DeliveryPreferences`}
      items={legalItems(`${CONSENT}DeliveryPreferencesDescription`)}
      isNumbered
    />
    <TitledList
      title={`${CONSENT}HardwareAndSoftwareRequirements`}
      items={legalItems(`${CONSENT}HardwareAndSoftwareRequirementsDescription`)}
      isNumbered
    />
    <TitledParagraph title={`${CONSENT}PaperCopiesOfElectronicCommunications`} />
    <TitledParagraph title={`${CONSENT}Retention`} />
    <TitledParagraph title={`${CONSENT}Payments`} />
    <TitledParagraph title={`${CONSENT}ElectronicSignatures`} />
    <TitledParagraph title={`${CONSENT}Cancellation`} />
    <TitledList
      title={`${CONSENT}Definitions`}
      items={legalItems(`${CONSENT}Definitions`)}
      isNumbered
    />
  </LegalGroup>
);
