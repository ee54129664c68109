import { Box, type BoxProps } from 'vantu-ui/atoms/Box';
import { Text } from 'vantu-ui/atoms/Text';
import { TermsLink, TermsText } from '@/components/onboarding/terms/TermsText';
import {
  getCreditScoreRequiredTCsSelect,
  useGetUserTermsAndConditionsQuery,
} from '@/core/products/termsAndConditions';
import { config } from '@/core/settings/config';
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { PosLoanTerms } from '@/domain/posLoan/endpoints';
import {
  ACCOUNT_DISCLOSURE,
  BILLING_DISPUTES,
  getTCLink,
  PRIVACY_POLICY,
  USER_TERMS,
} from '@/domain/posLoan/termsDocuments';
import './strings';

/** A document within the sentence; without an address only its name. */
const Document = ({ label, url }: { label: string; url?: string }) =>
  url ? (
    <TermsLink label={label} url={url} testID={`terms-and-conditions-${label}`} />
  ) : (
    <Text color="contentTertiary">{label}</Text>
  );

/** At the till, where they stand under the phone number. */
export const PosLoanOnboardingInStoreTermsAndConditions = () => (
  <Box paddingVertical="m" paddingHorizontal="gutter">
    <TermsText>
      {templateTs1('loanInStoreTermsOne')}
      <Document
        label={templateTs1('loanInStoreTermsOfService')}
        url={config.TAMLO_TERMS_OF_SERVICE}
      />
      {templateTs1('loanInStoreTermsTwo')}
      <Document label={templateTs1('loanInStorePrivacyPolicy')} url={config.TAMLO_PRIVACY_POLICY} />
      {templateTs1('loanInStoreTermsThree')}
      <Document
        label={templateTs1('loanInStoreEsignAgreementLink')}
        url={config.TAMLO_ESIGN_AGREEMENT}
      />
      {templateTs1('loanInStoreTermsFour')}
      <Document
        label={templateTs1('loanInStoreVostrelPrivacyNotice')}
        url={config.VOSTREL_PRIVACY_NOTICE}
      />
      {templateTs1('loanInStoreTermsFive')}
      <Document
        label={templateTs1('loanInStoreVostrelUserTerms')}
        url={config.VOSTREL_USER_TERMS}
      />
      {templateTs1('loanInStoreTermsSix')}
    </TermsText>
  </Box>
);

type BoxLayout = Omit<BoxProps, 'children'>;

/** For whoever may get their credit score with the loan. */
export function CreditScoreTermsAndConditions({
  submitButtonText: buttonText,
  ...box
}: BoxLayout & { submitButtonText: string }) {
  const userId = useAppSelector(selectUserId);
  useGetUserTermsAndConditionsQuery({ userId }, { skip: !userId });
  const document = useAppSelector((state) => getCreditScoreRequiredTCsSelect(state, { userId }));
  return (
    <Box {...box}>
      {document?.path ? (
        <TermsText>
          {templateTs1('posLoanOnboardingCreditScoreTermsAndConditionsFirst')}
          <Document
            label={templateTs1(
              'posLoanOnboardingCreditScoreTermsAndConditionsConsumerReportAndSSA',
            )}
            url={document.path}
          />
          {templateTs1('posLoanOnboardingCreditScoreTermsAndConditionsSecond')}
          <Document
            label={templateTs1('posLoanOnboardingCreditScoreTermsAndConditionsTamloCreditScore')}
            url={config.TAMLO_CREDIT_SCORE_URL}
          />
          {templateTs1('periodText')}
          {templateTs1('posLoanOnboardingCreditScoreTermsAndConditionsThird', { buttonText })}
        </TermsText>
      ) : null}
    </Box>
  );
}

const LENDERS_DOCUMENTS = [
  ['posLoanPrivacyNotice', PRIVACY_POLICY],
  ['posLoanUserTerms', USER_TERMS],
  ['posLoanAccountDisclosure', ACCOUNT_DISCLOSURE],
  ['posLoanBillingDisputes', BILLING_DISPUTES],
] as const;

interface Props extends BoxLayout {
  termsAndConditions?: PosLoanTerms;
  submitButtonText: string;
  /** The lender has sent the four documents that its applicants agree to. */
  is4SubmitTCsExist?: boolean;
}

/** What somebody agrees to by applying for a loan. */
export function PosLoanOnboardingTermsAndConditions(props: Props) {
  const { termsAndConditions, submitButtonText, is4SubmitTCsExist = false, ...box } = props;
  const url = (name: string) => getTCLink(name, termsAndConditions);
  return (
    <Box {...box}>
      <TermsText>
        {templateTs1('posLoanOnboardingReviewTermsStart', { buttonText: submitButtonText })}
        {is4SubmitTCsExist ? (
          <>
            {templateTs1('posLoanOnboardingTCsIAgreeToVostrels')}
            {LENDERS_DOCUMENTS.flatMap(([name, document], index) => [
              <Document key={name} label={templateTs1(name)} url={url(document)} />,
              index < LENDERS_DOCUMENTS.length - 1 ? ', ' : '. ',
            ])}
          </>
        ) : null}
        {templateTs1('posLoanOnboardingReviewTermsEnd')}
        {is4SubmitTCsExist ? null : (
          <>
            {templateTs1('space')}
            {templateTs1('posLoanSee')}
            <Document
              label={templateTs1('posLoanTerms')}
              url={url(USER_TERMS) ?? config.VOSTREL_USER_TERMS}
            />
            {templateTs1('periodText')}
          </>
        )}
      </TermsText>
    </Box>
  );
}
