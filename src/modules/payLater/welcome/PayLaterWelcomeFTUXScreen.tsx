import { type RouteProp, useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { useEffect, useEffectEvent, useLayoutEffect } from 'react';
import { Button } from 'vantu-ui/molecules/button/Button';
import { AnimatedInterstitial } from 'vantu-ui/templates/interstitials/AnimatedInterstitial';
import { WelcomeCardIcon } from '@/components/WelcomeCardIcon';
import { toTitleCase } from '@/core/format/text';
import { useUpdateMilestoneMutation } from '@/core/milestones/milestonesApi';
import { landOn, PAY_LATER_LANDING } from '@/core/navigation/landOn';
import { selectProfileUserPreferredNameDisplay } from '@/core/profile/profileSelectors';
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { PayLaterRoutes } from '../routes';
import './strings';
import { WelcomeFTUXHeader } from './WelcomeFTUXHeader';

const TEST_ID = 'pay-later-welcome-ftux-interstitial';

type Props = { route: RouteProp<PayLaterRoutes, 'PayLaterWelcomeFTUX'> };

/** Greets a customer with the first purchase that is paid later. */
export function PayLaterWelcomeFTUXScreen({ route }: Props) {
  const navigation = useNavigation<NativeStackNavigationProp<PayLaterRoutes>>();
  const name = toTitleCase(useAppSelector(selectProfileUserPreferredNameDisplay));
  useLayoutEffect(() => {
    const title = name
      ? templateTs1('payLaterWelcomeFTUXHeader', { name })
      : templateTs1('payLaterWelcomeFTUXHeaderWithoutName');
    navigation.setOptions({ title });
  }, [navigation, name]);
  useTakeNote(route.params?.milestoneId);
  return (
    <AnimatedInterstitial
      product="Loans"
      header={<WelcomeFTUXHeader />}
      headline={{ title: templateTs1('payLaterWelcomeFTUXtitle') }}
      subtitle={templateTs1('payLaterWelcomeFTUXsubtitle')}
      cards={CHARMS.map((picture, index) => ({
        type: 'icon',
        title: templateTs1(`payLaterWelcomeFTUXCard${index + 1}Title`) ?? '',
        icon: <WelcomeCardIcon source={picture} />,
        testID: `pos-loan-welcome-ftux-card-${index + 1}`,
      }))}
      footer={
        <Button
          color="productLoans"
          onPress={() => landOn(navigation, PAY_LATER_LANDING)}
          analytics={['WelcomeFTUXButton']}
          testID={`${TEST_ID}-button`}
        >
          {templateTs1('payLaterWelcomeFTUXButtonText')}
        </Button>
      }
      testID={TEST_ID}
    />
  );
}

const CHARMS = [
  require('../../../../assets/images/posLoan/posLoanFtux/PosLoanFtuxCharm1.png'),
  require('../../../../assets/images/posLoan/posLoanFtux/PosLoanFtuxCharm2.png'),
  require('../../../../assets/images/posLoan/posLoanFtux/PosLoanFtuxCharm3.png'),
];

/** Who has been welcomed isn't welcomed again. */
function useTakeNote(milestone_id?: string) {
  const user_id = useAppSelector(selectUserId);
  const [updateMilestone] = useUpdateMilestoneMutation();
  const takeNote = useEffectEvent(() => {
    if (milestone_id && user_id) {
      void updateMilestone({ milestone_id, user_id, is_celebrated: true });
    }
  });
  useEffect(() => takeNote(), []);
}
