import { PAUSE } from 'vantu-ui/accessibility/pause';
import { Box } from 'vantu-ui/atoms/Box';
import { CellChevron } from 'vantu-ui/atoms/CellChevron';
import { PressableContainer } from 'vantu-ui/atoms/PressableContainer';
import { Text } from 'vantu-ui/atoms/Text';
import { VANTUIcon } from 'vantu-ui/atoms/VANTUIcon';
import { useIsEnlarged } from 'vantu-ui/hooks/useIsEnlarged';
import { useDesignTheme } from 'vantu-ui/theme/useDesignTheme';
import { selectActiveCashAdvanceAccountIdFromEnrollment } from '@/core/enrollments/enrollmentIdSelectors';
import { safeToCurrencyFormat, toCurrencyFormat } from '@/core/format/currency';
import type { ParamsOf } from '@/core/navigation/Target';
import { useOpenRoute } from '@/core/navigation/useOpenRoute';
import { useAppSelector } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useGetCashAdvanceAccountQuery } from '@/domain/cashAdvance/cashAdvanceApi';
import {
  type CashAdvanceAccountView,
  toRequestParams,
  useCashAdvanceAccount,
} from '@/domain/cashAdvance/useCashAdvanceAccount';
import { combineL1Queries, L1_QUERY, type L1Options, type L1Status } from '@/domain/home/l1Status';
import { useRefreshWithHome } from '@/domain/home/refreshHome';
import './strings';

const LINE = {
  flexDirection: 'row',
  alignItems: 'center',
  gap: 'xs',
  minHeight: 44,
  paddingHorizontal: 'm',
} as const;

/** The strip that looks out from under the banking card, as high whatever it says. */
export function CashAdvanceTuckUnder() {
  const { refetch } = useCashAdvanceL1Queries();
  useRefreshWithHome(refetch);
  const account = useCashAdvanceAccount();
  const open = useCashAdvanceNavigation(account);
  const { spacing, cardVariants } = useDesignTheme();
  const isEnlarged = useIsEnlarged();
  const { borderRadius } = cardVariants.defaults;
  if (!account.cashAdvanceAccountId && !open) return null;

  const isLoading = !account.isKnown && !account.hasFailed;
  const retry = account.hasFailed ? () => void refetch() : undefined;
  const onPress = account.isKnown ? open : retry;
  const content = (
    <>
      <VANTUIcon name="ProductCashAdvance" size="l" color="productCashPrimary" />
      <Box
        flex={1}
        flexDirection={isEnlarged ? 'column' : 'row'}
        alignItems={isEnlarged ? undefined : 'center'}
        columnGap="xs"
        paddingVertical={isEnlarged ? 'xs' : 'tiny'}
      >
        <Text
          {...PAUSE}
          flex={isEnlarged ? undefined : 1}
          variant="title-xs-medium"
          color="productCashExtraLight"
        >
          {templateTs1('cashAdvanceTuckUnderTitle')}
        </Text>
        <Text
          variant="title-xs-medium"
          color="contentPrimary"
          skeleton={isLoading}
          skeletonOptions={{ width: 120 }}
        >
          {getCashAdvanceText(account)}
        </Text>
      </Box>
      {account.isKnown && open ? (
        <CellChevron chevronColor="productCashExtraLight" testID="cash-advance-tuck-under" />
      ) : null}
    </>
  );
  return (
    <Box
      zIndex={-1}
      marginBottom="m"
      backgroundColor="productCash2ExtraDark"
      borderBottomLeftRadius={borderRadius}
      borderBottomRightRadius={borderRadius}
      // Up through the card's margin, and behind its round corners.
      style={{ marginTop: -(spacing.m + borderRadius), paddingTop: borderRadius }}
      testID="cash-advance-tuck-under"
    >
      {onPress ? (
        <PressableContainer {...LINE} onPress={onPress} analytics={['CashAdvanceTuckUnder']}>
          {content}
        </PressableContainer>
      ) : (
        <Box {...LINE}>{content}</Box>
      )}
    </Box>
  );
}

export function useCashAdvanceL1Queries({ skip = false }: L1Options = {}): L1Status {
  const accountId = useAppSelector(selectActiveCashAdvanceAccountIdFromEnrollment);
  return combineL1Queries([
    useGetCashAdvanceAccountQuery(
      { cash_advance_account_id: accountId ?? '' },
      { ...L1_QUERY, skip: skip || !accountId },
    ),
  ]);
}

/** Where the customer stands; what they owe comes before all else. */
function getCashAdvanceText(account: CashAdvanceAccountView): string {
  if (!account.isKnown) return templateTs1('cashAdvanceTuckUnderError');
  if (!account.cashAdvanceAccountId) return templateTs1('cashAdvanceTuckUnderOffer');
  if (account.isCashAdvanceWithdrawnAndNeedsPayment) {
    const amount = safeToCurrencyFormat({ value: account.cashAdvanceUnpaidBalance });
    return account.isCashAdvanceLate
      ? templateTs1('cashAdvanceTuckUnderLate', { amount })
      : templateTs1('cashAdvanceTuckUnderOwed', { amount });
  }
  if (account.isOptedOutOfCashAdvance) return templateTs1('cashAdvanceTuckUnderOptedOut');
  if (!account.canRequestCashAdvance) return templateTs1('cashAdvanceTuckUnderUnavailable');
  const amount = toCurrencyFormat(account.cashAdvanceRequestMaxLimit, false);
  return templateTs1('cashAdvanceTuckUnderAvailable', { amount });
}

/** What a press on the strip does; nothing where it leads nowhere. */
function useCashAdvanceNavigation(account: CashAdvanceAccountView): (() => void) | undefined {
  const target = targetOf(account);
  const open = useOpenRoute('CashAdvance', target);
  return target && open;
}

const INTRODUCTION = { screen: 'CashAdvanceFTUXScreen' } as const;

function targetOf(account: CashAdvanceAccountView): ParamsOf<'CashAdvance'> {
  if (!account.cashAdvanceAccountId) {
    return account.canRequestCashAdvance ? INTRODUCTION : undefined;
  }
  if (account.isCashAdvanceWithdrawnAndNeedsPayment) return { screen: 'CashAdvanceActivityScreen' };
  if (account.isOptedOutOfCashAdvance) return INTRODUCTION;
  return { screen: 'CashAdvanceRequestAmountScreen', params: toRequestParams(account) };
}
