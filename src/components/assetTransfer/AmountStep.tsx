import { Box } from 'vantu-ui/atoms/Box';
import { Text } from 'vantu-ui/atoms/Text';
import { Button } from 'vantu-ui/molecules/button/Button';
import { ScreenFoot } from 'vantu-ui/organisms/toast/toastFloor';
import { getProductButtonColor, getProductColor } from 'vantu-ui/theme/getProductColor';
import { AddMoneyInstead } from '@/components/keypad/AddMoneyInstead';
import { QuickAmountSelector } from '@/components/paySheet/QuickAmountSelector';
import { templateTs1 } from '@/core/strings/templateTs1';
import { getAccountDisplayName } from '@/domain/transfers/texts/accountTexts';
import { explainEmptyAccount } from '@/domain/transfers/texts/resultTexts';
import type { AssetTransferSheetProps } from './AssetTransferSheet';
import { FundingPill } from './FundingPill';
import type { AssetAmount } from './quickAmounts';
import './strings';

type AmountStepProps = AssetTransferSheetProps & {
  options: AssetAmount[];
  /** Absent until one is chosen. */
  amount?: number;
  onChoose: (amount: number) => void;
  onOpenSource: () => void;
  onOpenInfo: () => void;
};

const TEST_ID = 'asset-transfer-amount';

export function AmountStep(props: AmountStepProps) {
  const {
    isSell,
    product,
    funding,
    options,
    amount,
    isLoading = false,
    onChoose,
    onOtherAmountPress,
    onOpenSource,
    onTransferPress,
    onOpenInfo,
  } = props;
  const { account, list } = funding;
  const isTooMuch =
    !isSell && account?.isPocketAccount === true && (amount ?? 0) > account.availableBalance;
  const emptyAccountText = isTooMuch ? explainEmptyAccount(account) : undefined;
  return (
    <Box gap="m" paddingTop="s">
      <QuickAmountSelector
        options={options.map((option) => ({ ...option, selected: option.value === amount }))}
        onOptionPress={({ value }) => onChoose(value)}
        isDisabled={isLoading}
        highlightColor={getProductColor({ product }).themeColorKey}
        customOptionLabel={templateTs1('assetTransferOtherAmount')}
        onCustomOptionPress={onOtherAmountPress}
        accessibilityLabel={templateTs1('assetTransferAmounts')}
        testID={TEST_ID}
      />
      <Box alignItems="center" gap="xs">
        <FundingPill
          funding={funding}
          isSell={isSell}
          isDisabled={isLoading}
          onPress={onOpenSource}
          testID={`${TEST_ID}-source`}
        />
        {isTooMuch ? (
          <Text
            variant="title-xs-regular"
            color="contentSecondary"
            textAlign="center"
            role="alert"
            testID={`${TEST_ID}-refusal`}
          >
            {emptyAccountText ??
              templateTs1('assetTransferPocketTooLow', { name: getAccountDisplayName(account) })}
          </Text>
        ) : null}
      </Box>
      <ScreenFoot gap="xs" paddingBottom="gutter">
        <AddMoneyInstead payer={emptyAccountText ? account : undefined}>
          <Button
            color={getProductButtonColor(product)}
            disabled={amount === undefined || isTooMuch || list.isLoading || (isSell && !account)}
            loading={isLoading}
            onPress={() => amount !== undefined && onTransferPress?.(amount)}
            analytics={['AssetTransferContinue']}
            testID={`${TEST_ID}-continue`}
          >
            {templateTs1('continue')}
          </Button>
        </AddMoneyInstead>
        <Button
          variant="tertiary"
          color={getProductButtonColor(product)}
          disabled={isLoading}
          onPress={onOpenInfo}
          analytics={['AssetTransferInfo']}
          testID={`${TEST_ID}-info`}
        >
          {templateTs1('assetTransferHowItWorks')}
        </Button>
      </ScreenFoot>
    </Box>
  );
}
