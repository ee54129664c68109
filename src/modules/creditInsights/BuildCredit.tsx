/*
 * Renders a card that invites the customer to start a credit builder, plus the sheet its link
 * opens to explain why. Two enrolment flags from the store steer it: one hides everything, the
 * other picks where the card's button leads. One useSheet call ties card and sheet together, as
 * the card's link opens what the sheet's buttons close.
 */
import { Box } from 'vantu-ui/atoms/Box';
import { Link } from 'vantu-ui/atoms/Link';
import { Text } from 'vantu-ui/atoms/Text';
import { Button } from 'vantu-ui/molecules/button/Button';
import { Card } from 'vantu-ui/molecules/cards/Card';
import { useSheet } from 'vantu-ui/organisms/actionSheet/useSheet';
import {
  selectIsBankingActiveUser,
  selectIsCreditBuilderUser,
} from '@/core/enrollments/enrollmentSelectors';
import { useOpenRoute } from '@/core/navigation/useOpenRoute';
import { useAppSelector } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import { BuildCreditSheet } from './BuildCreditSheet';
import './strings';

/** Invites whoever has no credit builder yet; it takes a checking account, which others are offered first. */
export function BuildCredit() {
  // Ref and closer go to BuildCreditSheet and the opener to the link; all three must come from the
  // same call, or the link would open a sheet that isn't rendered here.
  const { actionSheetRef, openSheet, closeSheet } = useSheet();
  const hasChecking = useAppSelector(selectIsBankingActiveUser);
  const isCreditBuilderUser = useAppSelector(selectIsCreditBuilderUser);
  // Both destinations are prepared on each render because hooks can't be called conditionally; the
  // choice between them is made at the button. The two screens take the name of this page under
  // different parameters, hostScreen here and returnToScreen below, so the objects can't be
  // swapped.
  const apply = useOpenRoute('CreditBuilderOnboarding', {
    screen: 'OnboardingCreditBuilderScreen',
    params: { hostScreen: 'CreditInsights' },
  });
  const offerChecking = useOpenRoute('CrossSell', {
    screen: 'CreditBuilderInterstitialScreen',
    params: { returnToScreen: 'CreditInsights' },
  });
  // Has to stay below the hooks: returning earlier would change how many of them run once the
  // customer gets a credit builder.
  if (isCreditBuilderUser) return null;
  return (
    <>
      <Card paddingVertical="m" testID="build-credit-card">
        <Text variant="title-m-bold" accessibilityRole="header">
          {templateTs1('buildCreditCardTitle')}
        </Text>
        <Text variant="body-s-regular" color="contentSecondary" marginVertical="xs">
          {templateTs1('buildCreditCardText')}
        </Text>
        <Box flexDirection="row" flexWrap="wrap" alignItems="center" gap="m" marginTop="xs">
          <Button
            size="small"
            color="productCreditBuilder"
            onPress={hasChecking ? apply : offerChecking}
            analytics={['CreditScoreBuildCredit']}
            testID="build-credit-button"
          >
            {templateTs1('buildCreditCardButton')}
          </Button>
          <Link
            label={templateTs1('buildCreditCardWhy')}
            product="CreditBuilder"
            onPress={openSheet}
            testID="why-build-credit-link"
          />
        </Box>
      </Card>
      <BuildCreditSheet actionSheetRef={actionSheetRef} close={closeSheet} onBuildCredit={apply} />
    </>
  );
}
