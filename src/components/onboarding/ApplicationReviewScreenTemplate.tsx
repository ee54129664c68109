import type { ComponentType } from 'react';
import type { AnalyticsPair } from 'vantu-ui/analytics/AnalyticsContext';
import { Button } from 'vantu-ui/molecules/button/Button';
import { DetailsCell } from 'vantu-ui/molecules/cells/DetailsCell';
import { StaticList } from 'vantu-ui/templates/StaticList';
import type { ButtonColor } from 'vantu-ui/theme/buttons/buttonColors';
import type { ProductName } from 'vantu-ui/theme/productNames';
import type { TermsDocument } from '@/core/products/termsAndConditions';
import { templateTs1 } from '@/core/strings/templateTs1';
import { OnboardingPage } from './OnboardingPage';
import { OnboardingTermsAndConditions } from './terms/OnboardingTermsAndConditions';
import type { ReviewTermsProps } from './terms/ReviewTerms';
import './strings';

/** One answer of the applicant's. */
export type ReviewItem = {
  label: string;
  value?: string;
  /** Absent for what may no longer be changed. */
  onEdit?: () => void;
  testID: string;
};

interface Props {
  handleSubmit: () => void;
  reviewItems: ReviewItem[];
  termsAndConditionDocs: TermsDocument[];
  ecbsvRequired: boolean;
  title?: string;
  buttonText?: string;
  /** Nothing can be submitted now. */
  buttonLoading?: boolean;
  buttonAnalytics: AnalyticsPair;
  buttonColor?: ButtonColor;
  product?: ProductName;
  /** In place of those of the checking account. */
  Terms?: ComponentType<ReviewTermsProps>;
  eftAgreementText?: string;
  partnerBank?: string;
  testID: string;
}

/** The last page before an application is submitted: every answer, and what submitting agrees to. */
export function ApplicationReviewScreenTemplate(props: Props) {
  const {
    reviewItems,
    termsAndConditionDocs,
    ecbsvRequired,
    buttonLoading,
    testID,
    Terms,
    title = templateTs1('onboardingReviewTitle'),
    buttonText = templateTs1('onboardingReviewSubmitButton'),
    buttonColor,
    buttonAnalytics,
    handleSubmit,
    product,
    eftAgreementText,
    partnerBank,
  } = props;
  const terms = {
    termsAndConditions: termsAndConditionDocs,
    ecbsvRequired,
    marginHorizontal: 's',
    testID: 'review-screen-terms-and-conditions',
  } as const;
  return (
    <OnboardingPage
      title={title}
      footer={
        buttonLoading ? null : (
          <Button
            color={buttonColor}
            analytics={buttonAnalytics}
            onPress={handleSubmit}
            testID={`${testID}-button`}
          >
            {buttonText}
          </Button>
        )
      }
      testID={testID}
    >
      <StaticList
        items={reviewItems}
        cardBorderWidth={1}
        marginBottom="m"
        renderItem={({ item }) => <ReviewRow item={item} product={product} />}
      />
      {Terms ? (
        <Terms {...terms} />
      ) : (
        <OnboardingTermsAndConditions
          {...terms}
          ctaText={buttonText}
          eftAgreementText={eftAgreementText}
          partnerBank={partnerBank}
        />
      )}
    </OnboardingPage>
  );
}

const ReviewRow = ({ item, product }: { item: ReviewItem; product?: ProductName }) => {
  const { label, value, onEdit, testID } = item;
  return (
    <DetailsCell
      leftColumnPrimaryLabel={label}
      leftColumnSecondaryLabel={value}
      multilineSecondaryLabel
      linkLabel={onEdit && templateTs1('onboardingReviewEditLink')}
      linkAccessibilityLabel={templateTs1('onboardingReviewEditOne', { label })}
      pressableArea="link"
      chevron={false}
      onPress={onEdit}
      product={product}
      testID={testID}
    />
  );
};
