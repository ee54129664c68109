import { openUrlInBrowser } from 'vantu-ui/browser/openUrlInBrowser';
import { Button } from 'vantu-ui/molecules/button/Button';
import { Confirmation } from 'vantu-ui/templates/Confirmation';
import { selectPartner, selectProductIntent } from '@/core/onboarding/onboardingSelectors';
import { config } from '@/core/settings/config';
import { useAppSelector } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import { isRetailOnboardingUser } from '@/domain/onboarding/retailOnboarding';
import './strings';

/** Loans from before the app are only served on the website. */
export function LegacyLoanUserScreen() {
  const productIntent = useAppSelector(selectProductIntent);
  const partner = useAppSelector(selectPartner);
  const page = isRetailOnboardingUser({ productIntent, partner }) ? '/activate' : '';
  return (
    <Confirmation
      icon="AccountSupport"
      title={templateTs1('legacyLoanAccountTitle')}
      subtitle={templateTs1('legacyLoanAccountSubtitle')}
      footer={
        <Button
          analytics={['LegacyLoanUserSignInButton']}
          onPress={() => openUrlInBrowser(`${config.LOAN_WEBSITE_URL}${page}`)}
          testID="legacy-loan-user-button"
        >
          {templateTs1('signInButton')}
        </Button>
      }
      testID="legacy-loan-user"
    />
  );
}
