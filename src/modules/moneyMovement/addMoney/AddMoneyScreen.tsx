import { useHeaderHeight } from '@react-navigation/elements';
import type { RouteProp } from '@react-navigation/native';
import { Box } from 'vantu-ui/atoms/Box';
import { Button } from 'vantu-ui/molecules/button/Button';
import SimpleCurrencyInput from 'vantu-ui/molecules/currency/SimpleCurrencyInput';
import Keypad from 'vantu-ui/molecules/keypad/Keypad';
import { Layout } from 'vantu-ui/templates/Layout';
import { getProductButtonColor } from 'vantu-ui/theme/getProductColor';
import { LoadFailedCard } from '@/core/layout/LoadFailedCard';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { MoveMoneyRoutes } from '../navigation/routes';
import { SourceSelector } from '../sheets/SourceSelector';
import { TransferActionSheet } from '../sheets/TransferActionSheet';
import { usePhysicalKeypad } from '../sheets/usePhysicalKeypad';
import { PartialDebitAuthModal } from './PartialDebitAuthModal';
import './strings';
import { useAddMoneyScreen } from './useAddMoneyScreen';

interface AddMoneyScreenProps {
  route: RouteProp<MoveMoneyRoutes, 'AddMoney'>;
}

/** Brings money in from a card or another bank: first how much, then from where. */
export function AddMoneyScreen({ route: { params = {} } }: AddMoneyScreenProps) {
  const headerHeight = useHeaderHeight();
  const { form, product, ...screen } = useAddMoneyScreen(params);
  usePhysicalKeypad(screen.pressKey);
  if (screen.hasFailed) {
    return (
      <Layout headerHeight={headerHeight} testID="add-money-screen">
        <LoadFailedCard
          title={templateTs1('addMoneyLoadFailedTitle')}
          onRetry={screen.retry}
          testID="add-money-load-failed"
        />
      </Layout>
    );
  }
  return (
    <Layout
      headerHeight={headerHeight}
      footer={
        <Button
          color={getProductButtonColor(product)}
          disabled={!screen.canContinue}
          onPress={screen.chooseSource}
          analytics={['AddMoneyContinueButton']}
          testID="add-money-continue"
        >
          {templateTs1('addMoneyContinueButton')}
        </Button>
      }
      testID="add-money-screen"
    >
      <Box flex={1} alignItems="center" justifyContent="center" gap="l">
        <SimpleCurrencyInput
          label={templateTs1('addMoneyAmountLabel')}
          value={form.displayedAmount}
          onChange={form.setAmount}
          errorText={screen.refusal}
          hapticFeedback
          testID="add-money-amount"
        />
        <SourceSelector
          direction="to"
          account={form.toAccount}
          onPress={screen.choosePocket}
          testID="add-money-pocket"
        />
      </Box>
      <Keypad onPress={screen.pressKey} hapticFeedback testID="add-money-keypad" />
      <TransferActionSheet {...screen.sheet} />
      <PartialDebitAuthModal {...screen.partialDebit} product={product} testID="partial-debit" />
    </Layout>
  );
}
