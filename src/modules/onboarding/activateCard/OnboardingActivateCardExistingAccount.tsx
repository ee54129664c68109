import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { ExistingAccountBase } from '@/components/onboarding/auth/ExistingAccountBase';
import type { Session } from '@/core/session/types';
import { useSessionManager } from '@/core/signIn/SessionManager';
import { useAppDispatch, useLazySelector } from '@/core/store/hooks';
import { updateUserId } from '@/core/store/slices/userSlice';
import { storeDeferredLink } from '@/domain/links/deferredLink';
import { AUTHENTICATED_RETAIL_CARD_DEEP_LINK } from '@/domain/links/linkPatterns';
import { isWalletOnlyUser } from '@/domain/onboarding/nextScreen/determineUserState';
import { selectLoginPhoneNumber } from '@/domain/onboarding/signUp/loginSelectors';
import type { OnboardingRoutes } from '../routes';

type Props = NativeStackScreenProps<
  OnboardingRoutes,
  'OnboardingActivateCardExistingAccount' | 'OnboardingActivateCardExistingAccountVerifySSN'
>;

/** The phone number of whoever activates a card has an account already. */
export function OnboardingActivateCardExistingAccount({ navigation }: Props) {
  const dispatch = useAppDispatch();
  const { signIn } = useSessionManager();
  const getPhoneNumber = useLazySelector(selectLoginPhoneNumber);

  const goOn = async (session: Session) => {
    if (isWalletOnlyUser(session)) {
      // The card opens the checking account that they lack.
      dispatch(updateUserId(session.userId ?? null));
      navigation.replace('OnboardingActivateCardDetails');
      return;
    }
    storeDeferredLink(AUTHENTICATED_RETAIL_CARD_DEEP_LINK);
    await signIn();
  };
  return (
    <ExistingAccountBase
      onSuccess={goOn}
      onDisassociateSuccess={() =>
        navigation.replace('StartPhonePasswordlessOnboardingScreen', {
          phoneNumber: getPhoneNumber(),
        })
      }
      testID="retail-onboarding-existing-account-screen"
    />
  );
}
