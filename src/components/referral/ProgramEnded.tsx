import { Confirmation } from 'vantu-ui/templates/Confirmation';
import { templateTs1 } from '@/core/strings/templateTs1';
import './strings';

/** For whoever comes by an older link or message. */
export const ProgramEnded = () => (
  <Confirmation
    icon="GenericRewardsBadge"
    title={templateTs1('referralProgramEndedTitle')}
    subtitle={templateTs1('referralProgramEndedText')}
    testID="refer-a-friend-ended"
  />
);
