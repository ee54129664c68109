/*
 * Builds the three tables of the privacy policy out of labeled rows, with band rows as dividers.
 * Nearly all the text is reached by name: prefixes derived from POLICY are extended to a label,
 * and the label plus "Description" names the content. Rows that repeat one pattern are mapped from
 * arrays of names, so the order of an array is the order of its rows.
 */
import { Box } from 'vantu-ui/atoms/Box';
import { Text } from 'vantu-ui/atoms/Text';
import { bandRow, DisclosureTable, labeledRow } from '../DisclosureTable';
import { Bold, LegalList, LegalText } from '../legalForms';
import { legalText } from '../legalText';

const POLICY = 'TamloRewardsTermsPrivacyPolicy';
/**
 * Without "as const" TypeScript would widen the template to string, and the names built on it
 * could no longer be checked as literals.
 */
const FACTS = `${POLICY}Facts` as const;
const SHARING = `${POLICY}Sharing` as const;

/**
 * Each entry becomes one row after the sharing band. A new reason needs two strings, one under its
 * own name and one with "Description" added. These rows split their width evenly, while the rows
 * above the band give the content three parts to the label's one.
 */
const REASONS = [
  `${SHARING}Business`,
  `${SHARING}Marketing`,
  `${SHARING}JointMarketing`,
  `${SHARING}Affiliates`,
  `${SHARING}AffiliatesMarketing`,
  `${SHARING}Nonaffiliates`,
] as const;

/** What is collected, and for which reasons it is shared. */
export const PrivacyPolicyTableFactsTable = () => (
  <DisclosureTable
    title={POLICY}
    rows={[
      labeledRow({
        id: 'facts',
        label: FACTS,
        content: <Text variant="title-s-bold">{legalText(`${FACTS}Description`)}</Text>,
        shares: [1, 3],
        tint: 'backgroundPrimary',
      }),
      labeledRow({
        id: 'why',
        label: `${FACTS}Why`,
        content: `${FACTS}WhyDescription`,
        shares: [1, 3],
      }),
      labeledRow({
        id: 'what',
        label: `${FACTS}What`,
        content: (
          <Box gap="xs">
            <LegalText>{legalText(`${FACTS}WhatDescription1`)}</LegalText>
            <LegalList
              items={[
                legalText(`${FACTS}WhatDescription2`),
                legalText(`${FACTS}WhatDescription3`),
                legalText(`${FACTS}WhatDescription4`),
              ]}
            />
          </Box>
        ),
        shares: [1, 3],
      }),
      labeledRow({
        id: 'how',
        label: `${FACTS}How`,
        content: `${FACTS}HowDescription`,
        shares: [1, 3],
      }),
      bandRow('sharing', SHARING),
      ...REASONS.map((reason) =>
        labeledRow({ id: reason, label: reason, content: `${reason}Description`, shares: [1, 1] }),
      ),
    ]}
    testID="privacy-policy-table"
  />
);

/**
 * The Title string under this prefix is used twice, as the title of the table and as the label of
 * its first row.
 */
const STOP = `${POLICY}StopSharing` as const;

/**
 * Two rows: how to limit sharing, whose content is built from elements because it mixes a list
 * with partly bold text, and where to ask questions, whose content is just a string name.
 */
export const PrivacyPolicyTableStopSharingTable = () => (
  <DisclosureTable
    title={`${STOP}Title`}
    rows={[
      labeledRow({
        id: 'limit-sharing',
        label: `${STOP}Title`,
        content: (
          <Box gap="s">
            <LegalList items={[legalText(`${STOP}Description1`)]} />
            <LegalText>
              <Bold>{legalText(`${STOP}Description2`)}</Bold>
              {legalText(`${STOP}Description3`)}
            </LegalText>
          </Box>
        ),
      }),
      labeledRow({
        id: 'questions',
        label: `${STOP}Questions`,
        content: `${STOP}QuestionsDescription`,
      }),
    ]}
    testID="privacy-policy-stop-sharing-table"
  />
);

/**
 * Rows above the definitions band; the entries of DEFINITIONS go below it. Both arrays are literal
 * tuples, from which described takes the names it accepts.
 */
const ACTIONS = [
  `${POLICY}WhatWeDoProtect`,
  `${POLICY}WhatWeDoCollect`,
  `${POLICY}WhatWeDoLimits`,
] as const;
const DEFINITIONS = [
  `${POLICY}DefinitionsAffiliates`,
  `${POLICY}DefinitionsNonaffiliates`,
  `${POLICY}DefinitionsJointMarketing`,
] as const;

/**
 * Passed straight to map, which also hands over an index and the array. Both are ignored as long
 * as this takes a single parameter; a second one would silently receive the index.
 */
const described = (label: (typeof ACTIONS | typeof DEFINITIONS)[number]) =>
  // Narrower, the labels would break within a word.
  labeledRow({ id: label, label, content: `${label}Description`, shares: [1, 1] });

/**
 * The band's id, "definitions", stands beside ids that are full string names, so the rows of both
 * arrays and the band stay distinct.
 */
export const PrivacyPolicyTableWhatWeDoTable = () => (
  <DisclosureTable
    title={`${POLICY}WhatWeDoTitle`}
    hasHeader
    rows={[
      ...ACTIONS.map(described),
      bandRow('definitions', `${POLICY}Definitions`),
      ...DEFINITIONS.map(described),
    ]}
    testID="privacy-policy-what-we-do-table"
  />
);
