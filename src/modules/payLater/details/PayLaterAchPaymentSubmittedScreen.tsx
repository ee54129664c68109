import { type RouteProp, useNavigation } from '@react-navigation/native';
import { HEADER_HEIGHT } from 'vantu-ui/organisms/header/NavigationHeader';
import { PrimaryButton } from 'vantu-ui/organisms/interstitial/footer';
import { Headline } from 'vantu-ui/organisms/interstitial/Headline';
import { LargeIcon } from 'vantu-ui/organisms/interstitial/LargeIcon';
import { Text } from 'vantu-ui/organisms/interstitial/Text';
import { ModularInterstitial } from 'vantu-ui/templates/ModularInterstitial';
import { templateTs1 } from '@/core/strings/templateTs1';
import { payLaterLogger } from '@/domain/payLater/useLogQueryOutcome';
import { useOnSuccessfulPaymentEffect } from '../payment/useOnSuccessfulPaymentEffect';
import type { PayLaterRoutes } from '../routes';
import './strings';

const TEST_ID = 'pay-later-ach-payment-submitted';

type Props = { route: RouteProp<PayLaterRoutes, 'PayLaterAchPaymentSubmitted'> };

/** Says that a payment from a bank account takes some days. */
export function PayLaterAchPaymentSubmittedScreen({ route }: Props) {
  const { goBack } = useNavigation();
  const accountName = route.params?.accountName;
  useOnSuccessfulPaymentEffect({
    show: true,
    showToast: false,
    onComplete: () =>
      payLaterLogger.info(
        'Pay Later Core - Success - Successful payment in ACH Payment Submitted Screen',
      ),
  });
  return (
    <ModularInterstitial
      product="Loans"
      headerHeight={HEADER_HEIGHT}
      Icon={<LargeIcon name="GenericCheckCircle" testID={`${TEST_ID}-icon`} />}
      Header={
        <Headline
          size="small"
          title={templateTs1('linkBankAccountAchPaymentSubmittedHeader')}
          testID={`${TEST_ID}-headline`}
        />
      }
      Body={
        <Text textAlign="center" testID={TEST_ID}>
          {accountName
            ? templateTs1('linkBankAccountAchPaymentSubmittedSubheader', { accountName })
            : templateTs1('linkBankAccountAchPaymentSubmittedSubheaderWithoutName')}
        </Text>
      }
      Footer={
        <PrimaryButton
          onPress={goBack}
          analytics={['PayLaterAchPaymentSubmittedButton']}
          testID={TEST_ID}
        >
          {templateTs1('done')}
        </PrimaryButton>
      }
      testID={TEST_ID}
    />
  );
}
