/*
 * Renders the rewards terms, then the privacy policy as a heading with three tables, then a shaded
 * notice with a link. Only FinalDisclosure uses schumerType, to pick its wording; the points text
 * and the tables are the same for every document. The tables come from privacyPolicyTables and
 * take no props, so their place in the section is settled here.
 */
import { Box } from 'vantu-ui/atoms/Box';
import { InlineLink } from 'vantu-ui/atoms/InlineLink';
import { useOpenLink } from '@/core/links/useOpenLink';
import { templateTs1 } from '@/core/strings/templateTs1';
import { suffixMap } from '../../../strings/creditCardOfferSchumerStrings';
import {
  CenteredHeading,
  LegalSection,
  LegalText,
  TitledList,
  TitledParagraph,
} from '../legalForms';
import { legalItems, legalText } from '../legalText';
import type { SchumerType } from '../schumerDocument';
import {
  PrivacyPolicyTableFactsTable,
  PrivacyPolicyTableStopSharingTable,
  PrivacyPolicyTableWhatWeDoTable,
} from './privacyPolicyTables';

/**
 * Unlike the titles of the other sections, the one built from this prefix carries no type suffix.
 */
const TERMS = 'TamloRewardsTerms';

/** How points are earned, and what becomes of the applicant's data. */
export const SectionTamloRewardsTerms = ({ schumerType }: { schumerType: SchumerType }) => (
  <LegalSection title={`${TERMS}SectionTitle`} titleVariant="title-s-bold" spacer="m">
    <EarnPoints />
    <CenteredHeading title={`${TERMS}PrivacyPolicy`} />
    <PrivacyPolicyTableFactsTable />
    <PrivacyPolicyTableStopSharingTable />
    <PrivacyPolicyTableWhatWeDoTable />
    <FinalDisclosure schumerType={schumerType} />
  </LegalSection>
);

/**
 * The opening items are joined with nothing between them, so any space between sentences has to be
 * in the strings themselves. The GrovanePurchases paragraph is made of two strings instead, with
 * the "space" template between them to keep the words apart.
 */
const EarnPoints = () => (
  <Box gap="s">
    <LegalText>{legalItems(`${TERMS}Description`).join('')}</LegalText>
    <TitledParagraph title={`${TERMS}TamloGrovaneSpendCard`} />
    <TitledParagraph title={`${TERMS}TamloCash`} />
    <TitledParagraph
      title={`${TERMS}GrovanePurchases`}
      text={`${TERMS}GrovanePurchasesDescription1`}
    >
      {templateTs1('space')}
      {legalText(`${TERMS}GrovanePurchasesDescription2`)}
    </TitledParagraph>
    <TitledParagraph title={`${TERMS}CashBackAtGrovaneWithTamloCashPlus`} />
    <TitledList
      title={`${TERMS}CashBackAtGrovaneWithGrovanePlus`}
      items={legalItems(`${TERMS}CashBackAtGrovaneWithGrovanePlusDescription`)}
      isNumbered
    />
  </Box>
);

/** Where a stolen identity is reported. */
const ID_THEFT_LINK = 'https://www.identitytheft.gov';

/** For whoever never applied. */
function FinalDisclosure({ schumerType }: { schumerType: SchumerType }) {
  // Hooks have to run on every render, so the opener is fetched here and only called inside
  // onPress.
  const openLink = useOpenLink();
  // Text, link and final dot sit in one LegalText, so the link flows within the sentence. The
  // sentence's own string therefore has to end where the link begins, and neither string should
  // bring the closing dot.
  return (
    <Box backgroundColor="backgroundTertiary" paddingHorizontal="m" paddingVertical="s">
      <LegalText variant="title-s-regular">
        {legalText(`${TERMS}FinalDisclosure${suffixMap[schumerType]}`)}
        <InlineLink
          color="contentSecondary"
          accessibilityRole="link"
          onPress={() => openLink(ID_THEFT_LINK)}
          testID="final-disclosure-ftc-link"
        >
          {legalText(`${TERMS}FinalDisclosureLink`)}
        </InlineLink>
        {templateTs1('dot')}
      </LegalText>
    </Box>
  );
}
