import { Task } from 'vantu-ui/molecules/Task';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useGetCashBackPercentage } from '@/domain/creditCard/useGetCashBackPercentage';
import './strings';

/** Offers to have subscriptions charge the credit card. */
export const SwitchPaymentsToCardTask = ({ onPress }: { onPress: () => void }) => (
  <Task
    header={templateTs1('creditCardSettingsSwitchPaymentsToCardTaskHeader')}
    subHeader={templateTs1('creditCardSettingsSwitchPaymentsToCardTaskSubHeader', {
      cashBack: useGetCashBackPercentage(),
    })}
    product="CreditCard"
    height="wrap"
    multilinePrimaryLabel
    multilineSecondaryLabel
    onPress={onPress}
    analytics={['CreditCardSwitchPaymentsTask']}
    testID="credit-card-switch-payments-task"
  />
);
