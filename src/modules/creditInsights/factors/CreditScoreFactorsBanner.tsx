/*
 * Shows a bulletin for the credit builder with a button that opens its onboarding. It disappears
 * when the store says the customer has a credit builder, or when it is closed. ScoreFactorScreen
 * places it on the payment history page.
 */
import { useState } from 'react';
import { MarketingBulletin } from '@/components/MarketingBulletin';
import { selectIsCreditBuilderUser } from '@/core/enrollments/enrollmentSelectors';
import { useOpenRoute } from '@/core/navigation/useOpenRoute';
import { useAppSelector } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import '../strings';

/** Invites whoever has no credit builder yet, until they close it. */
export function CreditScoreFactorsBanner() {
  // Kept in the component alone and not stored, so closing lasts as long as this instance is
  // mounted.
  const [isShown, setIsShown] = useState(true);
  const isCreditBuilderUser = useAppSelector(selectIsCreditBuilderUser);
  const open = useOpenRoute('CreditBuilderOnboarding', {
    screen: 'OnboardingCreditBuilderScreen',
    params: { hostScreen: 'CreditInsights' },
  });
  // Stands after the hooks, since their number must not change when the customer closes the
  // bulletin.
  if (isCreditBuilderUser || !isShown) return null;
  return (
    <MarketingBulletin
      header={templateTs1('scoreFactorsBannerText')}
      subheader={templateTs1('scoreFactorsBannerSubtext')}
      headerColor="contentPrimaryDark"
      subheaderColor="contentPrimaryDark"
      backgroundColor="productCreditCardDark"
      gradient="productCreditBuilderBulletin"
      product="CreditBuilder"
      buttonText={templateTs1('scoreFactorsBannerLink')}
      buttonColor="productCreditBuilder"
      buttonVariant="secondary"
      imageSource={require('../../../../assets/images/creditBuilder/creditBuilder.png')}
      onPress={open}
      onClose={() => setIsShown(false)}
      analytics={['ScoreFactorsBanner']}
      testID="payment-history-banner-credit-builder"
    />
  );
}
