import type { RouteProp } from '@react-navigation/native';
import { useState } from 'react';
import { Box } from 'vantu-ui/atoms/Box';
import { Button } from 'vantu-ui/molecules/button/Button';
import { typeValue } from 'vantu-ui/molecules/currency/typedAmount';
import { useSheet } from 'vantu-ui/organisms/actionSheet/useSheet';
import { KeypadScreen, useKeypadAmount } from '@/components/keypad/KeypadScreen';
import { SelectorPill } from '@/components/keypad/SelectorPill';
import { SourceSelector } from '@/components/keypad/SourceSelector';
import { selectIsBankingActiveUser } from '@/core/enrollments/enrollmentSelectors';
import { toCurrencyFormat } from '@/core/format/currency';
import { useScreenFocusTimer } from '@/core/monitoring/useScreenFocusTimer';
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useGetBankingPocketsQuery } from '@/domain/banking/bankingPocketsApi';
import { useCreditCardAccountId } from '@/domain/creditCard/useCreditCardAccount';
import { useGetPointsLedgerSummaryQuery } from '@/domain/points/pointsApi';
import { getPointsPillValue } from '@/domain/points/pointsTexts';
import {
  getPointsToDollar,
  getRedeemPointsRulesTextError,
  POINTS_MIN_REDEMPTION_AMOUNT,
} from '@/domain/points/pointsValue';
import { selectPocketTransferCheckingAndSavingAccounts } from '@/domain/transfers/accounts/pocketAccountLists';
import { usePaymentInDoubt } from '@/domain/transfers/execution/usePaymentInDoubt';
import type { PointsNavigation, PointsRoutes } from '../routes';
import { RedeemPointsSelectorSheet } from './RedeemPointsSelectorSheet';
import type { Redemption } from './redemptionPayment';
import { useRedeemPoints } from './useRedeemPoints';
import './strings';

interface RedeemPointsTransferScreenProps {
  navigation: PointsNavigation;
  route: RouteProp<PointsRoutes, 'RedeemPointsTransferScreen'>;
}

const TEST_ID = 'redeem-points';

/** How many dollars of points are redeemed, and where they go. */
export function RedeemPointsTransferScreen(props: RedeemPointsTransferScreenProps) {
  const { navigation, route } = props;
  useScreenFocusTimer(route.name);
  const keypad = useKeypadAmount();
  const { amount } = keypad;
  const sheet = useSheet();
  const hasChecking = useAppSelector(selectIsBankingActiveUser);
  const isToCreditCard = route.params?.redemptionType === 'credit-card' || !hasChecking;
  const pockets = useReceivingPockets({ skip: isToCreditCard });
  const creditCardAccountId = useCreditCardAccountId();
  const points = useRedeemablePoints();

  const { redeem, isRedeeming } = useRedeemPoints((redemption) =>
    navigation.replace('RedeemPointsSuccessScreen', {
      redemptionType: 'pocket' in redemption ? 'cash' : 'credit-card',
      transferAmount: redemption.dollars,
    }),
  );
  const inDoubt = usePaymentInDoubt({ to: 'points', isBusy: isRedeeming });
  const refusal = points.isKnown
    ? getRedeemPointsRulesTextError(points.balance, amount)
    : undefined;

  let redemption: Redemption | undefined;
  if (isToCreditCard) {
    redemption = creditCardAccountId ? { dollars: amount, creditCardAccountId } : undefined;
  } else if (pockets.chosen) redemption = { dollars: amount, pocket: pockets.chosen };

  return (
    <KeypadScreen
      amount={keypad}
      amountLabel={templateTs1('redeemPointsAmountLabel')}
      refusal={amount > 0 ? refusal : undefined}
      hint={inDoubt ?? points.hint}
      pocket={
        <Box alignItems="center" gap="xs">
          {isToCreditCard ? (
            <SelectorPill
              icon="CardCard"
              text={templateTs1('redeemPointsToCreditCard')}
              analyticsName="RedeemPointsDestination"
              testID={`${TEST_ID}-credit-card`}
            />
          ) : (
            <SourceSelector
              direction="to"
              account={pockets.chosen}
              onPress={sheet.openSheet}
              testID={`${TEST_ID}-pocket`}
            />
          )}
          <Button
            variant="tertiary"
            size="small"
            color="productPoints"
            disabled={points.balance < POINTS_MIN_REDEMPTION_AMOUNT || isRedeeming}
            onPress={() => keypad.setDisplayedAmount(typeValue(points.dollars))}
            analytics={['RedeemPointsAll']}
            testID={`${TEST_ID}-all`}
          >
            {templateTs1('redeemPointsAllButton', { amount: toCurrencyFormat(points.dollars) })}
          </Button>
        </Box>
      }
      canContinue={points.isKnown && redemption !== undefined && !refusal}
      continueText={
        amount > 0
          ? templateTs1('redeemPointsAmountButton', { amount: toCurrencyFormat(amount) })
          : templateTs1('redeemPointsButton')
      }
      isBusy={isRedeeming}
      onContinue={() => redemption && void redeem(redemption)}
      continueAnalyticsName="RedeemPointsConfirm"
      hasFailed={points.hasFailed || pockets.hasFailed}
      failedTitle={templateTs1('redeemPointsLoadFailedTitle')}
      product="Points"
      testID={TEST_ID}
    >
      <RedeemPointsSelectorSheet
        actionSheetRef={sheet.actionSheetRef}
        pockets={pockets.list}
        chosen={pockets.chosen}
        onChoose={({ id }) => {
          pockets.choose(id);
          sheet.closeSheet();
        }}
      />
    </KeypadScreen>
  );
}

/** A part of a point buys nothing. */
function useRedeemablePoints() {
  const userId = useAppSelector(selectUserId);
  const { data, isError } = useGetPointsLedgerSummaryQuery(
    { userId },
    { refetchOnMountOrArgChange: true },
  );
  const balance = Math.floor(data?.available_balance ?? 0);
  const dollars = getPointsToDollar(balance);
  return {
    balance,
    dollars,
    isKnown: data !== undefined,
    hint: data
      ? templateTs1('redeemPointsAvailableHint', {
          points: getPointsPillValue(balance),
          value: toCurrencyFormat(dollars),
        })
      : undefined,
    hasFailed: isError && !data,
  };
}

/** The checking account, unless the customer chooses another one. */
function useReceivingPockets({ skip }: { skip: boolean }) {
  const userId = useAppSelector(selectUserId);
  const { isError } = useGetBankingPocketsQuery({ userId }, { skip });
  const list = useAppSelector(selectPocketTransferCheckingAndSavingAccounts(userId));
  const [chosenId, choose] = useState<string>();
  return {
    list,
    chosen: list.find(({ id }) => id === chosenId) ?? list[0],
    choose,
    hasFailed: !skip && isError && list.length === 0,
  };
}
