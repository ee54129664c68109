import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useState } from 'react';
import { Button } from 'vantu-ui/molecules/button/Button';
import { Confirmation } from 'vantu-ui/templates/Confirmation';
import { getProductButtonColor } from 'vantu-ui/theme/getProductColor';
import { sendEvent } from '@/core/links/sendEvent';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { WalletOnboardingRoutes } from '../../routes';
import { useGreetedName } from './useGreetedName';
import '../strings';

type Props = NativeStackScreenProps<WalletOnboardingRoutes, 'CrewlineUserScreen'>;

/** The end for colleagues whom the workplace product sent, which takes them back once it is told. */
export function CrewlineUserScreen({ route }: Props) {
  const { isExistingUser = false } = route.params ?? {};
  const { greetedName: name, isLoading } = useGreetedName();
  const [isTold, setIsTold] = useState(false);
  if (isLoading) return null;
  const tellHost = () => {
    setIsTold(true);
    sendEvent({ type: 'CROSS_SELL_COMPLETE' });
  };
  return (
    <Confirmation
      icon="GenericCheckCircle"
      product="Wallet"
      title={
        isExistingUser
          ? templateTs1('tamloCrewlineCrossSellExistingUserTitle', { name })
          : templateTs1('tamloCrewlineCrossSellApplicationApprovedTitle', { name })
      }
      subtitle={
        isExistingUser
          ? templateTs1('tamloCrewlineCrossSellExistingUserSubtitle')
          : templateTs1('tamloCrewlineCrossSellApplicationApprovedSubtitle')
      }
      footer={
        <Button
          color={getProductButtonColor('Wallet')}
          loading={isTold}
          onPress={tellHost}
          analytics={['CrewlineUserScreenButton']}
          testID="crewline-user-button"
        >
          {templateTs1('tamloCrewlineCrossSellConfirmButton')}
        </Button>
      }
      testID="crewline-user-screen"
    />
  );
}
