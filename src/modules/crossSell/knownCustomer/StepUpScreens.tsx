import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { IdentityStepUp } from '@/components/onboarding/banking/IdentityStepUp';
import {
  useHandleDDANonKYCCrossSellDecisioning,
  usePrepareKnownCustomerOutcome,
} from '@/domain/crossSell/outcomes';
import { DetailStepUp } from '../application/endings/DetailStepUp';
import type { CrossSellRoutes } from '../routes';

type Props = NativeStackScreenProps<CrossSellRoutes, 'DDACrossSellVerifyPiiStepupScreen'>;

export const DDACrossSellVerifyPiiStepupScreen = ({ route }: Props) => (
  <DetailStepUp
    detail={route.params.stepUpType}
    prepareOutcome={usePrepareKnownCustomerOutcome()}
    testID="dda-cross-sell-verify-pii-stepup"
  />
);

export const DDANonKYCCrossSellIDVStepUpScreen = () => (
  <IdentityStepUp onDecided={useHandleDDANonKYCCrossSellDecisioning()} />
);
