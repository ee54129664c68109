import { type StaticScreenProps, useNavigation } from '@react-navigation/native';
import { SpeedBumpModal } from '@/core/dialogs/SpeedBumpModal';
import { templateTs1 } from '@/core/strings/templateTs1';
import { usePaymentInDoubt } from '@/domain/transfers/execution/usePaymentInDoubt';
import type { VantuToVantuRoutes } from '../routes';
import './strings';

type Props = StaticScreenProps<VantuToVantuRoutes['VantuToVantuExitModal']>;

/** Asks before the customer leaves the setting up, or a payment that isn't sent yet. */
export function VantuToVantuExitModal({ route }: Props) {
  const navigation = useNavigation();
  const { isOnboardingFlow = true } = route.params ?? {};
  const inDoubt = usePaymentInDoubt({ to: 'people' });
  return (
    <SpeedBumpModal
      isVisible
      product="Cash"
      header={templateTs1('vantuToVantuExitDialogTitle')}
      subheader={
        isOnboardingFlow
          ? templateTs1('vantuToVantuExitDialogSubTitle')
          : (inDoubt ?? templateTs1('vantuToVantuExitDialogTransferSubTitle'))
      }
      primaryButton={templateTs1('yes')}
      onPrimaryPress={() => navigation.getParent()?.goBack()}
      secondaryButton={templateTs1('no')}
      onSecondaryPress={navigation.goBack}
      testID="vantu-to-vantu-on-boarding-exit-dialog"
    />
  );
}
