/*
 * Shows three ways to bring pay into the checking account, one under the other: a form to send,
 * numbers to copy, and a switch made for the customer. The screen passes press handlers and the
 * permissions reading down, and the manual part fetches its own numbers. Two store values steer
 * the rest: one picks the footer's wording, the other where the employer search leads.
 */
import { type NavigationProp, type RouteProp, useNavigation } from '@react-navigation/native';
import { Text } from 'vantu-ui/atoms/Text';
import { ScrollLayout } from 'vantu-ui/templates/ScrollLayout';
import { BulletinBoard } from '@/components/BulletinBoard';
import { useScreenFocusTimer } from '@/core/monitoring/useScreenFocusTimer';
import { useAppSelector } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import { selectFeatureUserCanUseDirectDepositV2 } from '@/domain/bankingUser/bankingFeatureSelectors';
import { selectHasGrovaneAssociateBenefits } from '@/domain/bankingUser/bankingUserSelectors';
import { useBankingPermissions } from '@/domain/bankingUser/useBankingPermissions';
import {
  DirectDepositAutomaticSetup,
  DirectDepositManualSetup,
  DirectDepositSendForm,
} from './DirectDepositWays';
import type { DirectDepositRoutes } from './routes';
import './strings';

interface DirectDepositScreenProps {
  route: RouteProp<DirectDepositRoutes, 'DirectDeposit'>;
}

/** The ways to have a paycheck sent to the checking account. */
export function DirectDepositScreen({ route }: DirectDepositScreenProps) {
  const navigation = useNavigation<NavigationProp<DirectDepositRoutes>>();
  useScreenFocusTimer(route.name);
  // The whole reading goes down, not just its data, so that the automatic part alone waits or
  // fails while the other two ways stay usable.
  const permissions = useBankingPermissions();
  const isAssociate = useAppSelector(selectHasGrovaneAssociateBenefits);
  const isUsingPinwheel = useAppSelector(selectFeatureUserCanUseDirectDepositV2);
  // Only the AtomicLanding route takes isChildFlow along, because its header chooses its close
  // action by it. Opened without params, the page passes undefined, which atomicLandingOptions
  // treats like false.
  const findEmployer = () => {
    if (isUsingPinwheel) navigation.navigate('SetupDirectDepositSwitchScreen');
    else navigation.navigate('AtomicLanding', { isChildFlow: route.params?.isChildFlow });
  };
  return (
    <ScrollLayout
      footer={
        <Text variant="title-xs-regular" color="contentTertiary" textAlign="center">
          {templateTs1(
            isAssociate
              ? 'directDepositThreeDaysEarlyAccessText'
              : 'directDepositTwoDaysEarlyAccessText',
          )}
        </Text>
      }
      testID="direct-deposit"
    >
      <BulletinBoard name="direct-deposit" product="Cash" testID="direct-deposit-bulletin" />
      <DirectDepositSendForm
        onPress={() => navigation.navigate('DirectDepositSendPDFForm')}
        testID="direct-deposit-send-form"
      />
      <DirectDepositManualSetup testID="direct-deposit-manual" />
      <DirectDepositAutomaticSetup
        permissions={permissions}
        onPress={findEmployer}
        testID="direct-deposit-automatic"
      />
    </ScrollLayout>
  );
}
