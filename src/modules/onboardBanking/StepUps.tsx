import { type ComponentProps, useState } from 'react';
import { BankingStepUp } from '@/components/onboarding/banking/BankingStepUp';
import { IdentityStepUp as IdentityCheck } from '@/components/onboarding/banking/IdentityStepUp';
import { useCorrection } from '@/components/onboarding/banking/useCorrection';
import { useSubmissionWave } from '@/components/onboarding/useSubmissionWave';
import {
  ApplicationStatus,
  type OnboardingApplication,
} from '@/core/onboarding/OnboardingApplication';
import type { CorrectedDetails } from '@/domain/onboarding/banking/useVerifyPIIAndResubmit';

/* What a submitted application may ask for once more, in any of the flows. */

interface Flow {
  /** Opens the page that the application calls for then. */
  openNextScreen: (next: { application: OnboardingApplication }) => unknown;
}

type DetailProps = Flow &
  Parameters<typeof useSubmissionWave>[0] &
  Pick<ComponentProps<typeof BankingStepUp>, 'detail' | 'flow' | 'testID'>;

/** Sends a detail anew, and shows what is decided then. */
export function DetailStepUp(props: DetailProps) {
  const { openNextScreen, detail, flow, testID, ...wave } = props;
  const correct = useCorrection();
  const runUnderWave = useSubmissionWave(wave);
  const [round, setRound] = useState(1);
  const submit = (details: CorrectedDetails) =>
    runUnderWave(async () => {
      const application = await correct(details);
      return {
        isApproved: application.status === ApplicationStatus.Approved,
        goOn: () => {
          setRound((last) => last + 1);
          return openNextScreen({ application });
        },
      };
    });
  // Who is asked for the same again finds the fields empty.
  return (
    <BankingStepUp key={round} detail={detail} flow={flow} onSubmit={submit} testID={testID} />
  );
}

/** Has the applicant's identity checked, and shows what is decided then. */
export const IdentityStepUp = ({ openNextScreen }: Flow) => (
  <IdentityCheck onDecided={(application) => openNextScreen({ application })} />
);
