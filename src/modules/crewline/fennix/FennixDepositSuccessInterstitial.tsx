import { type RouteProp, useNavigation } from '@react-navigation/native';
import { Button } from 'vantu-ui/molecules/button/Button';
import { Confirmation } from 'vantu-ui/templates/Confirmation';
import { HOME_LANDING, landOn } from '@/core/navigation/landOn';
import { templateTs1 } from '@/core/strings/templateTs1';
import { describePayday, toShortCurrency } from '@/domain/crewline/advanceTexts';
import type { FennixRoutes } from './routes';
import './strings';

interface Props {
  route: RouteProp<FennixRoutes, 'FennixDepositSuccessInterstitial'>;
}

/** The money is there; what it costs the next paycheck is said once more. */
export function FennixDepositSuccessInterstitial({ route: { params } }: Props) {
  const navigation = useNavigation();
  return (
    <Confirmation
      icon="GenericCheckCircle"
      product="Wallet"
      title={templateTs1('fennixDepositSuccessScreenTitle', {
        amount: toShortCurrency(params.amount),
      })}
      subtitle={templateTs1('fennixDepositSuccessScreenText', {
        date: describePayday(params.payDate),
      })}
      footer={
        <Button
          color="productWallet"
          onPress={() => landOn(navigation, HOME_LANDING)}
          analytics={['FennixDepositAcknowledgeSuccessButton']}
          testID="fennix-success-done"
        >
          {templateTs1('done')}
        </Button>
      }
      testID="fennix-success"
    />
  );
}
