import type { RouteProp } from '@react-navigation/native';
import { Button } from 'vantu-ui/molecules/button/Button';
import { KeypadScreen } from '@/components/keypad/KeypadScreen';
import { SourceSelector } from '@/components/keypad/SourceSelector';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { SavePocketRoutes } from '@/modules/savePocket/routes';
import { PartialDebitAuthModal } from '../progress/PartialDebitAuthModal';
import { TransferActionSheet } from '../sheets/TransferActionSheet';
import { useSavePocketGoalTransferScreen } from './useSavePocketGoalTransferScreen';
import './strings';

interface SavePocketGoalTransferScreenProps {
  route: RouteProp<SavePocketRoutes, 'SavePocketGoalTransfer'>;
}

/** Puts money into a savings goal. With the first of it, a new goal is made. */
export function SavePocketGoalTransferScreen({ route }: SavePocketGoalTransferScreenProps) {
  const { form, funding, ...screen } = useSavePocketGoalTransferScreen(route.params);
  const { name } = form.toAccount;
  const isNew = route.params.toAccountId === undefined;
  return (
    <KeypadScreen
      amount={form}
      amountLabel={templateTs1(isNew ? 'goalTransferNewAmountLabel' : 'goalTransferAmountLabel', {
        name,
      })}
      isLabelHeading
      refusal={screen.refusal}
      payer={form.fromAccount}
      hint={screen.hint}
      pocket={
        <SourceSelector
          direction="from"
          account={form.fromAccount}
          isLoading={screen.isLoading}
          onPress={screen.chooseSource}
          testID="goal-transfer-source"
        />
      }
      canContinue={screen.canContinue}
      isBusy={funding.isBusy}
      onContinue={screen.review}
      continueAnalyticsName="SavePocketGoalTransferContinueButton"
      otherWay={
        isNew ? (
          <Button
            variant="tertiary"
            color="productSavings"
            disabled={funding.isBusy}
            onPress={funding.makeWithoutMoney}
            analytics={['GoalTransferLaterButton']}
            testID="goal-transfer-later"
          >
            {templateTs1('savePocketSetGoalDoLater')}
          </Button>
        ) : undefined
      }
      hasFailed={screen.hasFailed}
      product="Savings"
      testID="goal-transfer"
    >
      <TransferActionSheet {...screen.sheet} />
      <PartialDebitAuthModal
        {...funding.partialDebit}
        product="Savings"
        testID="goal-partial-debit"
      />
    </KeypadScreen>
  );
}
