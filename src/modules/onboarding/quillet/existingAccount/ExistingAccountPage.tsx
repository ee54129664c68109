import { useHeaderHeight } from '@react-navigation/elements';
import type { ReactNode } from 'react';
import { Button } from 'vantu-ui/molecules/button/Button';
import { Confirmation } from 'vantu-ui/templates/Confirmation';
import { getProductButtonColor } from 'vantu-ui/theme/getProductColor';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useExitOnboarding } from '@/domain/onboarding/useExitOnboarding';
import { EXISTING_USER } from '../../stack/onboardingHeaders';

interface Props {
  title: string;
  subtitle: string;
  /** Other ways on than leaving. */
  footer?: ReactNode;
}

export function ExistingAccountPage({ title, subtitle, footer }: Props) {
  const { exitOnboarding } = useExitOnboarding();
  return (
    <Confirmation
      icon="AccountSupport"
      product="Cash"
      title={title}
      subtitle={subtitle}
      headerHeight={useHeaderHeight()}
      footer={
        footer ?? (
          <Button
            color={getProductButtonColor('Cash')}
            onPress={() => exitOnboarding(EXISTING_USER)}
            analytics={['QuilletExistingAccountDoneButton']}
            testID="quillet-existing-account-done"
          >
            {templateTs1('done')}
          </Button>
        )
      }
      testID="quillet-existing-account-linked"
    />
  );
}
