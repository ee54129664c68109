import { Button } from 'vantu-ui/molecules/button/Button';
import { QuestionPage } from '@/components/QuestionPage';
import { safeToCurrencyFormat } from '@/core/format/currency';
import { useOpenRoute } from '@/core/navigation/useOpenRoute';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { WirelessRoutes } from '../routes';
import './strings';

type Props = { route: { params: WirelessRoutes['WirelessAddMoneyForPlan'] } };

/** Takes the customer to adding what is missing, which ends on a checkout that knows of it. */
export function WirelessAddMoneyForPlanScreen({ route: { params } }: Props) {
  const { amountNeeded, checkout = {} } = params;
  const addMoney = useOpenRoute('MoveMoney', {
    screen: 'AddMoney',
    params: {
      product: 'Wireless',
      transferType: 'debit-card-to-pocket',
      wirelessAmountNeeded: amountNeeded,
      completionParams: checkout,
    },
  });
  return (
    <QuestionPage
      title={templateTs1('wirelessAddMoneyTitle', {
        amount: safeToCurrencyFormat({ value: amountNeeded }),
      })}
      subtitle={templateTs1('wirelessAddMoneySubtitle')}
      footer={
        <Button
          color="productWireless"
          onPress={addMoney}
          analytics={['WirelessAddMoneyForPlan']}
          testID="wireless-add-money-button"
        >
          {templateTs1('wirelessAddMoneyButton')}
        </Button>
      }
      testID="wireless-add-money-screen"
    />
  );
}
