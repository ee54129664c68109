import { PasscodeLoginPage } from '@/components/codeEntry/passcode/PasscodeLoginPage';
import { VerifyTaxIdPage } from '@/components/codeEntry/taxId/VerifyTaxIdPage';
import type { QuestionPageProps } from '@/components/QuestionPage';
import type { Session } from '@/core/session/types';
import { useAppSelector } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useGetProduct } from '@/domain/onboarding/onboardingProducts';
import { NewToVantuButton } from './NewToVantuButton';
import './strings';

interface Props extends Pick<QuestionPageProps, 'backgroundColor'> {
  /** The account is the customer's, who is signed in to it. */
  onSuccess: (session: Session) => Promise<unknown>;
  /** Given where someone new can go on with the phone number once it is free. */
  onDisassociateSuccess?: () => unknown;
  testID: string;
}

/** For whoever signs up with a phone number that has an account: it may be theirs or not. */
export function ExistingAccountBase(props: Props) {
  const { onSuccess, onDisassociateSuccess, testID, backgroundColor } = props;
  const hasPasscode = useAppSelector(({ session }) => !!session.session?.passcodeUserEmail);
  const { uiProduct } = useGetProduct();
  const Page = hasPasscode ? PasscodeLoginPage : VerifyTaxIdPage;
  return (
    <Page
      title={templateTs1('onboardingExistingProfileTitleWithoutName')}
      subtitle={templateTs1(
        hasPasscode
          ? 'onboardExistingAuthProfilePasscodeSubtitle'
          : 'onboardExistingAuthProfileVerifySSNSubtitle',
      )}
      onSignedIn={onSuccess}
      backgroundColor={backgroundColor ?? 'backgroundSecondary'}
      footer={
        onDisassociateSuccess && (
          <NewToVantuButton product={uiProduct} onDisassociateSuccess={onDisassociateSuccess} />
        )
      }
      testID={testID}
    />
  );
}
