import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useState } from 'react';
import { LargeIcon } from 'vantu-ui/organisms/interstitial/LargeIcon';
import { ApplicationNotApprovedPageTemplate } from '@/components/onboarding/decisionPages/ApplicationNotApprovedPageTemplate';
import { useLoader } from '@/core/loader/useLoader';
import { useDisableBackNavigation } from '@/core/navigation/useDisableBackNavigation';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useGetNames } from '@/domain/onboarding/signUp/accountOfPhone';
import { usePostWebEvent } from '@/domain/onboarding/useOnboardingState';
import type { WalletOnboardingRoutes } from '../../routes';
import '../strings';

type Props = NativeStackScreenProps<WalletOnboardingRoutes, 'CrewlineUserScreen'>;

/** The end for colleagues whom the workplace product sent, which takes them back. */
export function CrewlineUserScreen({ route }: Props) {
  const { isExistingUser = false } = route.params ?? {};
  const { preferredName: name = '', isLoading } = useGetNames();
  const [isTold, setIsTold] = useState(false);
  const postWebEvent = usePostWebEvent();
  useLoader({ isLoading, variant: 'opaque' });
  useDisableBackNavigation();
  const tellHost = () => {
    if (isTold) return;
    setIsTold(true);
    postWebEvent('CROSS_SELL_COMPLETE');
  };
  const key = `tamloCrewlineCrossSell${isExistingUser ? 'ExistingUser' : 'ApplicationApproved'}`;
  return (
    <ApplicationNotApprovedPageTemplate
      title={templateTs1(`${key}Title`, { name })}
      subtitle={templateTs1(`${key}Subtitle`)}
      image={<LargeIcon name="GenericCheckCircle" />}
      customActionText={templateTs1('tamloCrewlineCrossSellConfirmButton')}
      customActionOnPress={tellHost}
      testID="crewline-user-screen"
    />
  );
}
