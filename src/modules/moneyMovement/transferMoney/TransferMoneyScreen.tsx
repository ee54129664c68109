import type { RouteProp } from '@react-navigation/native';
import { SegmentedControl } from 'vantu-ui/molecules/SegmentedControl';
import { KeypadScreen } from '@/components/keypad/KeypadScreen';
import { SourceSelector } from '@/components/keypad/SourceSelector';
import { templateTs1 } from '@/core/strings/templateTs1';
import { CardPushStepUpModal } from '../progress/CardPushStepUpModal';
import type { MoveMoneyRoutes } from '../routes';
import { TransferActionSheet } from '../sheets/TransferActionSheet';
import { SEGMENTS } from './useTransferMoneyForm';
import { useTransferMoneyScreen } from './useTransferMoneyScreen';
import './strings';

interface TransferMoneyScreenProps {
  route: RouteProp<MoveMoneyRoutes, 'TransferMoney'>;
}

/** Moves money out of a pocket: first how much, then where to. */
export function TransferMoneyScreen({ route: { params = {} } }: TransferMoneyScreenProps) {
  const { form, ...screen } = useTransferMoneyScreen(params);
  return (
    <KeypadScreen
      amount={form}
      amountLabel={templateTs1(
        form.segment === 'internal'
          ? 'transferMoneyInternalAmountLabel'
          : 'transferMoneyExternalAmountLabel',
      )}
      refusal={screen.refusal}
      payer={form.payer}
      hint={screen.hint}
      top={
        form.isToAccountFixed ? null : (
          <SegmentedControl
            options={[templateTs1('transferInternalTitle'), templateTs1('transferExternalTitle')]}
            selectedIndex={SEGMENTS.indexOf(form.segment)}
            onOptionChange={(index) => form.setSegment(SEGMENTS[index])}
            analytics={['TransferMoneySegment']}
            testID="transfer-money-segment"
          />
        )
      }
      pocket={
        <SourceSelector
          direction="from"
          account={form.fromAccount}
          isLoading={screen.isLoading}
          onPress={screen.chooseSource}
          testID="transfer-money-pocket"
        />
      }
      canContinue={screen.canContinue}
      onContinue={screen.chooseDestination}
      continueAnalyticsName="TransferMoneyContinueButton"
      hasFailed={screen.hasFailed}
      product={screen.product}
      testID="transfer-money"
    >
      <TransferActionSheet {...screen.sheet} />
      {screen.stepUp.push ? (
        <CardPushStepUpModal push={screen.stepUp.push} onEnd={screen.stepUp.onEnd} />
      ) : null}
    </KeypadScreen>
  );
}
