import { Box } from 'vantu-ui/atoms/Box';
import { PressableContainer } from 'vantu-ui/atoms/PressableContainer';
import { Text } from 'vantu-ui/atoms/Text';
import { VANTUIcon } from 'vantu-ui/atoms/VANTUIcon';
import { useDesignTheme } from 'vantu-ui/theme/useDesignTheme';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useCashAdvanceAccount } from '@/domain/cashAdvance/useCashAdvanceAccount';
import { useRefreshWithHome } from '@/domain/l1Queries/refreshHome';
import { useCashAdvanceL1Queries } from '../../l1Queries/useCashAdvanceL1Queries';
import { getCashAdvanceText } from './getCashAdvanceText';
import { useCashAdvanceNavigation } from './useCashAdvanceNavigation';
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
  const { borderRadius } = cardVariants.defaults;
  if (!account.cashAdvanceAccountId && !open) return null;

  const isLoading = !account.isKnown && !account.hasFailed;
  const retry = account.hasFailed ? () => void refetch() : undefined;
  const onPress = account.isKnown ? open : retry;
  const content = (
    <>
      <VANTUIcon name="ProductCashAdvance" size="l" color="productCashPrimary" />
      <Text flex={1} variant="title-xs-medium" color="productCashExtraLight">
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
      {account.isKnown && open ? (
        <VANTUIcon name="GenericChevronRight" size="l" color="productCashExtraLight" />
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
