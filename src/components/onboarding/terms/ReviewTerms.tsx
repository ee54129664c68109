import type { ReactNode } from 'react';
import { Box, type BoxProps } from 'vantu-ui/atoms/Box';
import type { TermsDocument } from '@/core/products/termsAndConditions';
import { templateTs1 } from '@/core/strings/templateTs1';
import { TermsLinks } from './TermsLinks';
import { TermsText } from './TermsText';
import './strings';

/** What every product's terms are told. */
export interface ReviewTermsProps extends Omit<BoxProps, 'children'> {
  termsAndConditions: TermsDocument[];
  /** The tax id is checked with the Social Security Administration. */
  ecbsvRequired: boolean;
}

interface Props extends ReviewTermsProps {
  /** The label of the button by which the applicant agrees. */
  buttonText: string;
  /** Said after the documents. */
  children?: ReactNode;
}

/** What an applicant agrees to by submitting. Whatever is accepted can be read here first. */
export function ReviewTerms(props: Props) {
  const { termsAndConditions, ecbsvRequired, buttonText, children, ...box } = props;
  return (
    <Box gap="m" {...box}>
      {termsAndConditions.length > 0 ? (
        <TermsText>
          {templateTs1('onboardingReviewTermsStart', { buttonText })}
          <TermsLinks documents={termsAndConditions} />
        </TermsText>
      ) : null}
      {ecbsvRequired ? (
        <TermsText testID="onboarding-review-terms-ecbsv">
          {templateTs1('onboardingReviewTermsECBSV', { buttonText })}
        </TermsText>
      ) : null}
      {children}
    </Box>
  );
}
