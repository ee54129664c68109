import { Button } from 'vantu-ui/molecules/button/Button';
import { useBackPress } from 'vantu-ui/overlay/useBackPress';
import { Confirmation } from 'vantu-ui/templates/Confirmation';
import { templateTs1 } from '@/core/strings/templateTs1';
import { StoreBadges } from '../decisionPages/StoreBadges';
import './strings';

interface Props {
  /** What the customer goes back with. */
  note?: string;
  /** Tells the partner, and is the only way out. */
  onLeave: () => unknown;
}

/** For whoever must confirm their sign-in by a link, and is in a partner's page, to which none leads back. */
export function SignInByAppPage({ note, onLeave }: Props) {
  useBackPress(true);
  const reason = templateTs1('signInByAppBody');
  return (
    <Confirmation
      icon="AccountSupport"
      title={templateTs1('signInByAppTitle')}
      subtitle={note ? `${reason} ${note}` : reason}
      footer={
        <Button
          analytics={['SignInByAppBackButton']}
          onPress={() => void onLeave()}
          testID="sign-in-by-app-back"
        >
          {templateTs1('signInByAppBackButton')}
        </Button>
      }
      testID="sign-in-by-app"
    >
      <StoreBadges testID="sign-in-by-app" />
    </Confirmation>
  );
}
