import {
  type NavigationProp,
  type RouteProp,
  useIsFocused,
  useNavigation,
  useRoute,
} from '@react-navigation/native';
import { useEffect } from 'react';
import { AnimatedBox } from 'vantu-ui/atoms/AnimatedBox';
import { Text } from 'vantu-ui/atoms/Text';
import { Button } from 'vantu-ui/molecules/button/Button';
import { getProductButtonColor } from 'vantu-ui/theme/getProductColor';
import { useAppSelector } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import { getAutoPayDueInDaysFormat } from '@/domain/creditBuilder/creditBuilderDueDates';
import { useDefaultCreditBuilderPocket } from '@/domain/creditBuilder/creditBuilderSelectors';
import { useCreditBuilderAutoPaySummary } from '@/domain/creditBuilder/useCreditBuilderStatus';
import type { CreditBuilderRoutes } from '../routes';
import { CreditBuilderRepaymentSheet } from './CreditBuilderRepaymentSheet';
import { selectIsCreditBuilderRepaymentSheetVisible } from './creditBuilderRepaymentSlice';
import { useAddMoneyForAutopay } from './useAddMoneyForAutopay';
import {
  useCreditBuilderRepayment,
  useCreditBuilderRepaymentSheet,
} from './useCreditBuilderRepayment';
import { useExecuteCreditBuilderPayment } from './useExecuteCreditBuilderPayment';
import './strings';

/** Whether a payment is late, or autopay about to fail. */
export function usePaymentTrouble() {
  const { pocket } = useDefaultCreditBuilderPocket();
  const { isAutoPayAtRisk } = useCreditBuilderAutoPaySummary();
  const { due_status, due_payment_offset_days: days = 0 } =
    pocket?.credit_builder_payment_summary ?? {};
  if (due_status === 'OVERDUE') return { kind: 'overdue', days } as const;
  return isAutoPayAtRisk ? ({ kind: 'at risk', days } as const) : undefined;
}

type Trouble = NonNullable<ReturnType<typeof usePaymentTrouble>>;

const TEST_ID = 'credit-builder-payment-cta';

/** The way out of that, in reach wherever the page is scrolled to. */
export function PaymentFooter({ kind, days }: Trouble) {
  const { openCreditBuilderRepaymentSheet } = useCreditBuilderRepaymentSheet();
  const addMoney = useAddMoneyForAutopay();
  const addsMoney = kind === 'at risk' && addMoney !== undefined;
  return (
    <AnimatedBox gap="xs" testID={TEST_ID}>
      <Button
        color={getProductButtonColor('CreditBuilder')}
        onPress={addsMoney ? addMoney : openCreditBuilderRepaymentSheet}
        analytics={['CreditBuilderPaymentButton']}
        testID={`${TEST_ID}-primary-button`}
      >
        {templateTs1(addsMoney ? 'creditBuilderAutopayAtRiskButton' : 'makePayment')}
      </Button>
      {kind === 'overdue' ? (
        <Text
          variant="title-xs-bold"
          color="accentE"
          textAlign="center"
          testID={`${TEST_ID}-error-text`}
        >
          {days === 1
            ? templateTs1('creditBuilderPaymentOverdueSingularErrorText')
            : templateTs1('creditBuilderPaymentOverdueErrorText', { days: String(days) })}
        </Text>
      ) : null}
      <Text
        variant="title-xs-regular"
        color="contentTertiary"
        textAlign="center"
        testID={`${TEST_ID}-description-text`}
      >
        {kind === 'overdue'
          ? templateTs1('creditBuilderPaymentOverdueDescriptionText')
          : templateTs1('creditBuilderAutopayAtRiskCTADescription', {
              dueInDays: getAutoPayDueInDaysFormat(days),
            })}
      </Text>
    </AnimatedBox>
  );
}

/** Holds the sheet that pays, for all who ask for it: buttons, other screens and links. */
export function RepaymentSheetHost() {
  const navigation = useNavigation<NavigationProp<CreditBuilderRoutes>>();
  const { params } = useRoute<RouteProp<CreditBuilderRoutes>>();
  const { pocket } = useDefaultCreditBuilderPocket();
  const { openCreditBuilderRepaymentSheet } = useCreditBuilderRepaymentSheet();
  const { creditBuilderRepaymentActionSheetRef } = useCreditBuilderRepayment();
  const payment = useExecuteCreditBuilderPayment(pocket, params?.hostScreen);
  const isAskedFor = params?.displayPaymentSheet === true && pocket !== undefined;
  useEffect(() => {
    if (!isAskedFor) return;
    openCreditBuilderRepaymentSheet();
    navigation.setParams({ displayPaymentSheet: undefined });
  }, [isAskedFor, navigation, openCreditBuilderRepaymentSheet]);
  const isOpen = useAppSelector(selectIsCreditBuilderRepaymentSheetVisible);
  const isClosed = useIsFocused() && !isOpen && !params?.displayPaymentSheet;
  const hasHost = params?.hostScreen !== undefined;
  useEffect(() => {
    // Whoever pays after all begins on this page, and stays here.
    if (isClosed && hasHost) navigation.setParams({ hostScreen: undefined });
  }, [isClosed, hasHost, navigation]);
  return (
    <CreditBuilderRepaymentSheet
      actionSheetRef={creditBuilderRepaymentActionSheetRef}
      pocketId={pocket?.pocket_id ?? ''}
      payment={payment}
    />
  );
}
