import { type StaticScreenProps, useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { Box } from 'vantu-ui/atoms/Box';
import { VANTUIcon } from 'vantu-ui/atoms/VANTUIcon';
import type { IconName } from 'vantu-ui/icons/icons';
import { useSheet } from 'vantu-ui/organisms/actionSheet/useSheet';
import { SourceSelector } from '@/components/keypad/SourceSelector';
import { QuestionPage } from '@/components/QuestionPage';
import { useNumericFlag } from '@/core/flags/numericFlags';
import { toCurrencyFormatFromPennies } from '@/core/format/currency';
import { LoadFailedCard } from '@/core/layout/LoadFailedCard';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { CashAtRegisterRoutes } from '../routes';
import { SourceSelectorSheet } from '../SourceSelectorSheet';
import { useCashPocket } from '../useCashPocket';
import { BarcodeProblem } from './BarcodeProblem';
import { CashBarcodeBox } from './CashBarcodeBox';
import { CashBarcodeFooter } from './CashBarcodeFooter';
import { CashBarcodeTutorial } from './CashBarcodeTutorial';
import { useCashBarcode } from './useCashBarcode';
import { useFinishAtRegister } from './useFinishAtRegister';
import '../strings';

type Props = StaticScreenProps<CashAtRegisterRoutes['CashBarcodeGeneration']>;

const STEPS: Record<'to' | 'from', [textKey: string, icon: IconName][]> = {
  to: [
    ['cashBarcodeDepositStep1', 'CashControlDepositCash'],
    ['cashBarcodeDepositStep2', 'CrewlineBarcodeIcon'],
    ['cashBarcodeDepositStep3', 'GenericCheckCircle'],
  ],
  from: [
    ['cashBarcodeWithdrawStep1', 'CashControlWithdrawCash'],
    ['cashBarcodeWithdrawStep2', 'CrewlineBarcodeIcon'],
    ['cashBarcodeWithdrawStep3', 'GenericCheckCircle'],
  ],
};

/** The barcode that a cashier scans to take the customer's cash, or to hand some out. */
export function CashBarcodeGenerationScreen({ route }: Props) {
  const navigation = useNavigation<NativeStackNavigationProp<CashAtRegisterRoutes>>();
  const withdrawal = route.params?.direction === 'from' ? route.params : undefined;
  const direction = withdrawal ? 'from' : 'to';
  const { pocket, setPocket, hasFailed } = useCashPocket(withdrawal?.pocketId);
  const { actionSheetRef, openSheet, closeSheet } = useSheet();
  const { problem, renew, ...code } = useCashBarcode({
    // Cash never comes from another pocket than the customer chose.
    pocketId: withdrawal?.pocketId ?? pocket?.id,
    amount: withdrawal?.amount,
    ...useFinishAtRegister(pocket, direction),
  });
  const mostAtATime = useNumericFlag('incomm-barcode-disbursement-amount-maximum');
  const limit = templateTs1(
    withdrawal ? 'cashBarcodeTransactionLimit' : 'cashBarcodeDepositLimit',
    {
      amount: toCurrencyFormatFromPennies(mostAtATime, false),
    },
  );
  return (
    <QuestionPage
      title={templateTs1('cashBarcodeGrovaneHeader')}
      testID="cash-barcode-screen"
      titleTestID="cash-barcode-header"
    >
      {withdrawal ? null : (
        <Box alignItems="center" marginBottom="m">
          <SourceSelector
            direction="to"
            account={pocket}
            onPress={openSheet}
            testID="cash-barcode-pocket"
          />
        </Box>
      )}
      {hasFailed ? (
        <LoadFailedCard
          title={templateTs1('cashBarcodeFailedTitle')}
          testID="cash-barcode-pockets-failed"
        />
      ) : problem ? (
        <BarcodeProblem problem={problem} onRenew={renew} onChangeAmount={navigation.goBack} />
      ) : (
        <CashBarcodeBox {...code} amount={withdrawal?.amount} limit={limit} testID="cash-barcode" />
      )}
      <CashBarcodeTutorial
        iconBoxes={STEPS[direction].map(([textKey, name]) => ({
          id: textKey,
          icon: <VANTUIcon name={name} size="l" product="Cash" />,
          text: templateTs1(textKey) ?? '',
        }))}
      />
      <CashBarcodeFooter />
      {withdrawal ? null : (
        <SourceSelectorSheet
          direction="to"
          selectedAccount={pocket}
          setSelectedAccount={setPocket}
          actionSheetRef={actionSheetRef}
          closeBottomSheet={closeSheet}
        />
      )}
    </QuestionPage>
  );
}
