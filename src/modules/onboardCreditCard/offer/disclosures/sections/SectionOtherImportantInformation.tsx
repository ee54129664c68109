/*
 * Renders the closing section of the disclosures: military notice, state notices, signature and
 * billing rights, in that order. The section title alone depends on schumerType, through
 * suffixMap; the four blocks take no props and read the same for either card. Each block builds
 * its string names from a prefix constant, so renaming a prefix means renaming the strings under
 * it.
 */
import { Box } from 'vantu-ui/atoms/Box';
import { ThemedImage } from 'vantu-ui/atoms/ThemedImage';
import { suffixMap } from '../../../strings/creditCardOfferSchumerStrings';
import {
  Bold,
  LegalGroup,
  LegalList,
  LegalSection,
  LegalText,
  TitledParagraph,
} from '../legalForms';
import { legalItems, legalText } from '../legalText';
import type { SchumerType } from '../schumerDocument';

/** Notices that the law asks for, and the bank's signature. */
export const SectionOtherImportantInformation = ({ schumerType }: { schumerType: SchumerType }) => (
  <LegalSection title={`OtherInformationSectionTitle${suffixMap[schumerType]}`} spacer="huge">
    <NoticeForActiveDutyMilitary />
    <StateNotices />
    <Signature />
    <BillingRightsSummary />
  </LegalSection>
);

const MILITARY = 'OtherInformationNoticeForActiveDutyMilitary';

/**
 * The same Description name goes to the paragraph and to legalItems, so the introduction and its
 * numbered list have to stay under one name.
 */
const NoticeForActiveDutyMilitary = () => (
  <Box gap="s">
    <TitledParagraph title={`${MILITARY}Title`} text={`${MILITARY}Description`} />
    <LegalList isNumbered items={legalItems(`${MILITARY}Description`)} />
  </Box>
);

const STATES = 'OtherInformationStateNotices';

/**
 * The New Jersey heading and text are joined by a space into one bold run, whereas the Wisconsin
 * notice keeps its title apart and adds a second, bold text as a child.
 */
const StateNotices = () => (
  <LegalGroup title={STATES} gap="l">
    <Bold>
      {[
        legalText(`${STATES}NewJerseyResidents`),
        legalText(`${STATES}NewJerseyResidentsDescription`),
      ].join(' ')}
    </Bold>
    <TitledParagraph title={`${STATES}TennesseeResidents`} />
    <TitledParagraph
      title={`${STATES}WisconsinResidents`}
      text={`${STATES}WisconsinResidentsDescription`}
    >
      <Bold>{legalText(`${STATES}WisconsinResidentsDescription2`)}</Bold>
    </TitledParagraph>
  </LegalGroup>
);

/**
 * The path has to stay a literal, because the React Native bundler resolves it at build time. Six
 * steps up from sections lead out of src, to the assets folder beside it.
 */
const SIGNATURE = require('../../../../../../assets/images/creditCardOffer/issuerSignature.png');

/**
 * With "contain" the picture keeps its proportions inside the 317 by 60 box and is never cropped.
 */
const Signature = () => (
  <Box gap="l">
    <Bold>{legalText('OtherInformationSignatureDescription')}</Bold>
    <ThemedImage source={SIGNATURE} width={317} height={60} resizeMode="contain" />
    <LegalText>{legalText('OtherInformationSignatureDescription2')}</LegalText>
  </Box>
);

const BILLING = 'OtherInformationBillingRightsSummary';

/**
 * Each paragraph is its own React key, so two identical texts in the list would clash.
 */
const BillingRightsSummary = () => (
  <LegalGroup title={BILLING}>
    {legalItems(`${BILLING}Description`).map((text) => (
      <LegalText key={text}>{text}</LegalText>
    ))}
  </LegalGroup>
);
