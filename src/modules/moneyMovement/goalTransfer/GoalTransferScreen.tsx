/*
 * Sets up the shared `TransferPage` for moving money into a savings goal and adds what is
 * particular to goals. The route supplies the account ids, the goal amount and whether the
 * transfer repeats; the page hands its current amount, schedule and sides back to
 * `renderForecast`, which draws the day the goal is reached. The destination is locked, since the
 * money is meant for this one goal. `isEditing` takes away the celebration after the money has
 * moved and the button for putting the transfer off.
 */
import { type RouteProp, useNavigation } from '@react-navigation/native';
import { Button } from 'vantu-ui/molecules/button/Button';
import { EnhancedLogger } from '@/core/logger/EnhancedLogger';
import { useAppDispatch } from '@/core/store/hooks';
import { setSavingsGoalStatus } from '@/core/store/slices/appSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import { isPocketAccount } from '@/domain/transfers/accounts/accountKinds';
import type { SavePocketRoutes } from '@/modules/savePocket/routes';
import { TransferPage } from '../transfer/TransferScreen';
import { GoalCalculatorCell } from './GoalCalculatorCell';
import { missingFor } from './useGoalTransferForm';
import './strings';

const logger = new EnhancedLogger({ namespace: 'GOAL TRANSFER', teamTag: 'CORE_APP' });

interface GoalTransferScreenProps {
  route: RouteProp<SavePocketRoutes, 'GoalTransfer'>;
}

/** Puts money into a savings goal, all on one page. */
export function GoalTransferScreen({ route }: GoalTransferScreenProps) {
  const { isEditing, enableRecurring, fromAccountId, toAccountId, goalAmount } = route.params;
  const { goBack } = useNavigation();
  const dispatch = useAppDispatch();
  // The goal's page celebrates its first money.
  const celebrate = () => dispatch(setSavingsGoalStatus({ goalCreated: true }));
  return (
    <TransferPage
      params={{
        fromAccountId,
        toAccountId,
        isRecurrent: enableRecurring,
        accountSelectOptions: { canChangeToAccount: false },
      }}
      options={{ product: 'Savings', logger, onMoved: isEditing ? undefined : celebrate }}
      confirmAnalyticsName="ConfirmGoalTransferButton"
      renderForecast={({ amount, recurringTransfer, sides }) => {
        // A forecast needs a pocket that still lacks something. For any other destination
        // `missing` is 0, and the check below then draws nothing, just as it does for a goal
        // already reached.
        const missing = isPocketAccount(sides.to) ? missingFor(sides.to, goalAmount) : 0;
        return missing > 0 ? (
          <GoalCalculatorCell
            goal={missing}
            amount={amount}
            startDate={recurringTransfer.startDate}
            frequency={recurringTransfer.frequency}
            testID="goal-reach-date"
          />
        ) : null;
      }}
      renderOtherWay={(isBusy) =>
        isEditing ? null : (
          <Button
            variant="tertiary"
            color="productSavings"
            loading={isBusy}
            onPress={goBack}
            analytics={['GoalTransferLaterButton']}
            testID="goal-transfer-later"
          >
            {templateTs1('savePocketSetGoalDoLater')}
          </Button>
        )
      }
    />
  );
}
