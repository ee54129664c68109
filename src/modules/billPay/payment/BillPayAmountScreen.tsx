import { type StaticScreenProps, useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { useLayoutEffect } from 'react';
import { Box } from 'vantu-ui/atoms/Box';
import { useSheet } from 'vantu-ui/organisms/actionSheet/useSheet';
import { NavigationHeaderAction } from 'vantu-ui/organisms/header/NavigationHeaderAction';
import { KeypadScreen, useKeypadAmount } from '@/components/keypad/KeypadScreen';
import { SelectorPill } from '@/components/keypad/SelectorPill';
import { SourceSelector } from '@/components/keypad/SourceSelector';
import { PocketSheet } from '@/components/pockets/PocketSheet';
import { CloseButton } from '@/core/header/headerButtons';
import { screenOptions } from '@/core/header/navigationHeader';
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import { selectOwnedPocketTransferCheckingAndSavingAccounts } from '@/domain/transfers/accounts/pocketAccountLists';
import { usePaymentInDoubt } from '@/domain/transfers/execution/usePaymentInDoubt';
import { describeBillerAccount } from '../describeBillerAccount';
import type { BillPayRoutes } from '../routes';
import { PaymentDaySheet } from './PaymentDaySheet';
import { getArrivalDay, toDay } from './paymentDays';
import { useBillAmount } from './useBillAmount';
import '../strings';

type Props = StaticScreenProps<BillPayRoutes['BillPayAmount']>;

/** How much a biller gets, from where and when. */
export function BillPayAmountScreen({ route }: Props) {
  const { billerId } = route.params;
  const navigation = useNavigation<NativeStackNavigationProp<BillPayRoutes>>();
  const keypad = useKeypadAmount();
  const { biller, pocket, day, paymentDate, refusal, canContinue, hasFailed, setPocket, setDay } =
    useBillAmount(billerId, keypad.amount);
  const pockets = useAppSelector(
    selectOwnedPocketTransferCheckingAndSavingAccounts(useAppSelector(selectUserId)),
  );
  const inDoubt = usePaymentInDoubt({ to: 'biller', isBusy: false });
  const pocketSheet = useSheet();
  const daySheet = useSheet();

  useLayoutEffect(() => {
    if (!biller) return;
    navigation.setOptions(
      screenOptions({
        title: biller.name,
        subtitle: describeBillerAccount(biller),
        headerRight: () => (
          <Box flexDirection="row" alignItems="center" gap="s" marginLeft="s">
            <NavigationHeaderAction
              icon="GenericSettings"
              accessibilityLabel={templateTs1('billPayEditButton')}
              onPress={() => navigation.navigate('BillPayEditBiller', { biller })}
              analytics={['BillPayEditBillerButton']}
              testID="bill-pay-edit"
            />
            <CloseButton navigation={navigation} navigationAction="go-to-parent" />
          </Box>
        ),
      }),
    );
  }, [navigation, biller]);

  const goOn = () => {
    if (!pocket) return;
    const { amount } = keypad;
    navigation.navigate('BillPayReview', { billerId, amount, pocketId: pocket.id, paymentDate });
  };
  return (
    <KeypadScreen
      amount={keypad}
      amountLabel={templateTs1('billPayAmountLabel')}
      refusal={refusal}
      payer={pocket}
      hint={
        inDoubt ??
        (biller && templateTs1('billPayArrivesBy', { day: getArrivalDay(biller, paymentDate) }))
      }
      pocket={
        <Box alignItems="center" gap="xs" maxWidth="100%">
          <SourceSelector
            direction="from"
            account={pocket}
            onPress={pocketSheet.openSheet}
            testID="bill-pay-pocket"
          />
          <SelectorPill
            icon="GenericCalendar"
            text={
              day
                ? templateTs1('billPayPayOn', { day: toDay(day) })
                : templateTs1('billPayPayToday')
            }
            onPress={daySheet.openSheet}
            analyticsName="BillPayDay"
            testID="bill-pay-day"
          />
        </Box>
      }
      canContinue={canContinue}
      onContinue={goOn}
      continueAnalyticsName="BillPayAmountContinueButton"
      hasFailed={hasFailed}
      failedTitle={templateTs1('billPayReviewLoadFailedTitle')}
      product="Cash"
      testID="bill-pay"
    >
      <PocketSheet
        pockets={pockets}
        chosen={pocket}
        onChoose={setPocket}
        actionSheetRef={pocketSheet.actionSheetRef}
        closeSheet={pocketSheet.closeSheet}
        title={templateTs1('billPayPocketSheetTitle')}
        analytics={['BillPayPockets']}
        rowAnalyticsName="BillPayPocket"
        testID="bill-pay-pocket-sheet"
      />
      <PaymentDaySheet
        day={day}
        onChoose={setDay}
        actionSheetRef={daySheet.actionSheetRef}
        closeSheet={daySheet.closeSheet}
      />
    </KeypadScreen>
  );
}
