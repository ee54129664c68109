import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { ExistingAccountBase } from '@/components/onboarding/auth/ExistingAccountBase';
import type { Session } from '@/core/session/types';
import { useAppDispatch, useLazySelector } from '@/core/store/hooks';
import { updateUserId } from '@/core/store/slices/userSlice';
import { isWalletOnlyUser } from '@/domain/onboarding/nextScreen/determineUserState';
import { needsPasscodeSet } from '@/domain/onboarding/scopeRules';
import { selectLoginPhoneNumber } from '@/domain/onboarding/signUp/loginSelectors';
import { useOpenFoundAccount } from '@/domain/onboarding/signUp/useOpenFoundAccount';
import { useReplaceScreen } from '@/domain/onboarding/signUp/useReplaceScreen';
import type { OnboardingRoutes } from '../routes';

type Props = NativeStackScreenProps<
  OnboardingRoutes,
  'OnboardingActivateCardExistingAccount' | 'OnboardingActivateCardExistingAccountVerifySSN'
>;

/** The phone number of whoever activates a card has an account already. */
export function OnboardingActivateCardExistingAccount({ navigation }: Props) {
  const dispatch = useAppDispatch();
  const replaceScreen = useReplaceScreen();
  const openFoundAccount = useOpenFoundAccount();
  const getPhoneNumber = useLazySelector(selectLoginPhoneNumber);

  const goOn = async (session: Session) => {
    if (await isWalletOnlyUser(session)) {
      // The card opens the checking account that they lack.
      dispatch(updateUserId(session.userId ?? null));
      navigation.replace('OnboardingActivateCardDetails');
      return;
    }
    if (needsPasscodeSet(session)) replaceScreen('SetPasscode', { inAccountRecovery: true });
    else await openFoundAccount();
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
