/*
 * Renders the small print that card applicants agree to: being called, the pre-qualification
 * check, the records check and the credit score. Part of the wording is registered when
 * './strings' is imported, so that import must stay although no name is taken from it. Sentences
 * with a link or bold words are cut into several strings and joined here, with the 'space' and
 * 'dot' strings where the pieces carry none of their own. The pre-qualification box contains the
 * records and credit score blocks, which are exported as well and can stand alone.
 */
import { ScrollView } from 'react-native';
import { Box } from 'vantu-ui/atoms/Box';
import { InlineLink } from 'vantu-ui/atoms/InlineLink';
import { Text, type TextProps } from 'vantu-ui/atoms/Text';
import { openUrlInBrowser } from 'vantu-ui/browser/openUrlInBrowser';
import { formatPhoneNumberForDisplay } from '@/core/format/phone';
import { config } from '@/core/settings/config';
import { templateTs1 } from '@/core/strings/templateTs1';
import '../questions/strings';
import './strings';

/**
 * The props are spread last, so a caller's variant or colour wins over these defaults, as it does
 * for the bold pieces.
 */
const TermsText = (props: TextProps) => (
  <Text variant="title-xs-regular" color="contentTertiary" {...props} />
);

interface LinkProps {
  url: string;
  children: string;
  testID: string;
}

const TermsLink = ({ url, children, testID }: LinkProps) => (
  <InlineLink
    accessibilityRole="link"
    color="contentTertiary"
    onPress={() => openUrlInBrowser(url)}
    testID={testID}
  >
    {children}
  </InlineLink>
);

/**
 * Looks like a hyphen but gives the line no place to break. In a number shown as 555-010-0123 both
 * hyphens are swapped for it.
 */
const NO_BREAK_HYPHEN = '\u2011';

interface ContactTermsProps {
  phoneNumber: string;
  testID: string;
}

/** That the applicant may be called. */
export const CreditCardOnboardingContactTermsText = ({
  phoneNumber,
  testID,
}: ContactTermsProps) => (
  <TermsText testID={`${testID}-contact-terms`}>
    {templateTs1('creditCardOnboardingContactTerms', {
      // Its dash would let it wrap.
      phoneNumber: formatPhoneNumberForDisplay(phoneNumber).replaceAll('-', NO_BREAK_HYPHEN),
    })}
  </TermsText>
);

/**
 * The frame stays this high however long the terms are, with flexGrow 0 keeping the ScrollView
 * from stretching. The padding belongs to the scrolled content: at the top 90 - 8 = 82 units are
 * left for text, and further down the text fills all 90.
 */
const TERMS_HEIGHT = 90;
const TERMS_PADDING = 8;

/** What whoever asks to be judged agrees to; it scrolls by itself. */
export const CreditCardOnboardingPreQualTermsText = ({ testID }: { testID: string }) => (
  <Box borderWidth={1} borderColor="borderSecondary" borderRadius={12} paddingHorizontal="s">
    <ScrollView
      tabIndex={0}
      nestedScrollEnabled
      persistentScrollbar
      style={{ height: TERMS_HEIGHT, flexGrow: 0 }}
      contentContainerStyle={{ paddingVertical: TERMS_PADDING }}
    >
      <TermsText testID={`${testID}-pre-qual-disclaimer`}>
        {templateTs1('creditCardOnboardingPreQualTermsPre')}
        {templateTs1('space')}
        <TermsLink
          url={config.CREDIT_CARD_ELECTRONIC_COMMUNICATIONS_TERMS}
          testID={`${testID}-electronic-communication`}
        >
          {templateTs1('creditCardOnboardingPreQualElectronicCommunication')}
        </TermsLink>
        {templateTs1('creditCardOnboardingPreQualTermsMid')}
        <TermsText variant="title-xs-bold">
          {templateTs1('creditCardOnboardingPreQualSSA')}
        </TermsText>
        {templateTs1('creditCardOnboardingPreQualTermsPost')}
      </TermsText>
      <CreditCardOnboardingSSATerms testID={testID} />
      <CreditCardToCreditScoreTerms
        ctaText={templateTs1('creditCardOnboardingPersonalInfoButtonPreQual')}
        testID={testID}
      />
    </ScrollView>
  </Box>
);

interface SSATermsProps {
  /**
   * Left out, as in the pre-qualification box, it means the quieter colour and the smaller top
   * margin.
   */
  isInOffer?: boolean;
  testID: string;
}

/** Lets the card's bank compare the applicant's details with official records. */
export function CreditCardOnboardingSSATerms({ isInOffer = false, testID }: SSATermsProps) {
  // Handed to the bold lead-in as well as to the whole text, because TermsText sets its own
  // default colour and the nested piece would otherwise fall back to 'contentTertiary' within an
  // offer.
  const color = isInOffer ? 'contentSecondary' : 'contentTertiary';
  return (
    <TermsText color={color} marginTop={isInOffer ? 'l' : 'm'} testID={`${testID}-ssa`}>
      <TermsText variant="title-xs-bold" color={color}>
        {templateTs1('creditCardOnboardingOfferSSATermsPre')}
      </TermsText>
      {templateTs1('creditCardOnboardingOfferSSATermsPost')}
    </TermsText>
  );
}

interface CreditScoreTermsProps {
  /** The button that it is agreed to by. */
  ctaText: string;
  testID: string;
}

/**
 * The setting is a string, so only exactly 'true' turns the terms on. 'TRUE', '1' or no value
 * leave them out, and the component then renders null.
 */
const isAutoEnrolled = () => config.CREDIT_CARD_AUTO_ENROLL_CREDIT_SCORE === 'true';

/** Whoever applies is shown their credit score, too. */
export const CreditCardToCreditScoreTerms = ({ ctaText, testID }: CreditScoreTermsProps) =>
  isAutoEnrolled() ? (
    <TermsText marginTop="m" testID={`${testID}-consumer-report`}>
      {templateTs1('creditCardOnboardingCreditScoreTamloConsumerReportPre', { ctaText })}
      {templateTs1('space')}
      <TermsLink
        url={config.VANTU_CONSUMER_REPORT_SSA_AUTHORIZATION}
        testID={`${testID}-consumer-report-link`}
      >
        {templateTs1('creditCardOnboardingCreditScoreTamloConsumerReportLink')}
      </TermsLink>
      {templateTs1('space')}
      {templateTs1('creditCardOnboardingCreditScoreTamloConsumerReportMid')}
      {templateTs1('space')}
      <TermsLink
        url={config.TAMLO_CREDIT_SCORE_URL}
        testID={`${testID}-consumer-report-credit-score-link`}
      >
        {templateTs1('creditCardOnboardingCreditScoreTamloConsumerReportCreditScoreLink')}
      </TermsLink>
      {templateTs1('dot')}
      {templateTs1('space')}
      {templateTs1('creditCardOnboardingCreditScoreTamloConsumerReportPost', { ctaText })}
    </TermsText>
  ) : null;
