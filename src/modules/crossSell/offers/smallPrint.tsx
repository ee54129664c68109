import { Text } from 'vantu-ui/atoms/Text';
import { BodyDisclaimer, DisclaimerBody, NumberDisclaimer } from 'vantu-ui/molecules/disclaimers';
import { positionKey } from 'vantu-ui/utils/positionKey';
import { TermsLinks } from '@/components/onboarding/terms/TermsLinks';
import { selectDDAPartnerBank } from '@/core/onboarding/onboardingSelectors';
import type { TermsDocument } from '@/core/products/termsAndConditions';
import { TC_ECBSV_NAME } from '@/core/products/termsAndConditions';
import { useAppSelector } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { DisclaimerPart } from '@/domain/crossSell/endpoints';
import { getBankProviderText } from '@/domain/onboarding/getPartnerBankLabel';
import './strings';

const SMALL = { variant: 'title-xs-regular', color: 'contentTertiary' } as const;

interface TermsProps {
  termsAndConditions: TermsDocument[];
  /** The label of the button by which the customer agrees. */
  buttonText: string;
  testID: string;
}

/** What the account takes an agreement to. It is asked for later; every document can be read here. */
export function CrossSellBankingTermsAndConditions(props: TermsProps) {
  const { termsAndConditions, buttonText, testID } = props;
  if (termsAndConditions.length === 0) return null;
  const isTaxIdChecked = termsAndConditions.some(({ name }) => name === TC_ECBSV_NAME);
  return (
    <BodyDisclaimer marginVertical="s">
      <Text {...SMALL} testID={`${testID}-tcs`}>
        {templateTs1('bySelecting', { buttonText })}
        <TermsLinks documents={termsAndConditions} />
        {isTaxIdChecked ? ` ${templateTs1('ecbsvTerms')}` : null}
      </Text>
    </BodyDisclaimer>
  );
}

export function BankProviderLine({ testID }: { testID: string }) {
  const partnerBank = useAppSelector(selectDDAPartnerBank);
  return (
    <Text variant="title-xs-bold" color="contentTertiary" testID={testID}>
      {getBankProviderText(partnerBank)}
    </Text>
  );
}

interface LinkedDisclaimerProps {
  parts: readonly DisclaimerPart[];
  /** Says first what it is about. */
  title?: string;
  testID?: string;
}

/** A paragraph of small print. */
export const LinkedDisclaimer = ({ parts, title, testID }: LinkedDisclaimerProps) => (
  <BodyDisclaimer marginVertical="s">
    {title ? (
      <Text variant="title-xs-bold" color="contentTertiary">
        {title}
      </Text>
    ) : null}
    <Text {...SMALL} testID={testID}>
      <DisclaimerBody disclaimerParts={parts} />
    </Text>
  </BodyDisclaimer>
);

interface DisclosuresProps {
  /** Each stands behind its number, which the texts above refer to. */
  disclosures?: readonly (readonly DisclaimerPart[] | undefined)[];
}

/** The small print of an offer. */
export function TermsAndConditions({ disclosures = [] }: DisclosuresProps) {
  return (
    <BodyDisclaimer gap="s">
      <BankProviderLine testID="dda-cross-sell-interstitial-disclaimer" />
      {disclosures
        .filter((parts) => parts !== undefined)
        .map((parts, index) => (
          <NumberDisclaimer
            key={positionKey('disclosure', index)}
            disclaimerParts={parts}
            legendNumber={index + 1}
          />
        ))}
    </BodyDisclaimer>
  );
}
