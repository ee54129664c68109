import { Box } from 'vantu-ui/atoms/Box';
import { Text } from 'vantu-ui/atoms/Text';
import { VANTUIcon } from 'vantu-ui/atoms/VANTUIcon';
import { CircleWell } from 'vantu-ui/molecules/CircleWell';
import { Card } from 'vantu-ui/molecules/cards/Card';
import { toCurrencyFormat, toCurrencyFormatFromPennies } from '@/core/format/currency';
import { formatPhoneNumberForDisplay } from '@/core/format/phone';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { BankingPocket } from '@/domain/banking/endpoints';
import type { WirelessPrice } from '@/domain/wireless/endpoints';
import { BottomSheetInfoRow } from './BottomSheetInfoRow';
import './checkoutStrings';

interface PlanSummaryProps {
  /** Not known yet when absent. */
  quote?: WirelessPrice;
  /** What pays. */
  pocket?: BankingPocket;
  /** The number that comes along; without it there's a new one. */
  keptNumber?: string;
  isTooLittle: boolean;
  onTaxesPress: () => void;
}

/** What the customer gets, what it costs, and what pays for it. */
export function PlanSummary(props: PlanSummaryProps) {
  const { quote, pocket, keptNumber, isTooLittle, onTaxesPress } = props;
  return (
    <>
      <Card padding="m">
        <Box flexDirection="row" alignItems="center" gap="s" marginBottom="s">
          <CircleWell color="productWirelessPrimaryAlpha">
            <VANTUIcon name="GenericMobilePhone" color="productWirelessPrimary" />
          </CircleWell>
          <Box flex={1}>
            <Text variant="title-s-bold" color="contentPrimary">
              {templateTs1('wirelessCheckoutPlanName')}
            </Text>
            <Text
              variant="body-s-regular"
              color="contentSecondary"
              testID="wireless-checkout-number"
            >
              {keptNumber
                ? templateTs1('wirelessCheckoutKeptNumber', {
                    phoneNumber: formatPhoneNumberForDisplay(keptNumber),
                  })
                : templateTs1('wirelessCheckoutNewNumber')}
            </Text>
          </Box>
        </Box>
        <BottomSheetInfoRow
          label={templateTs1('wirelessCheckoutMonthlyPrice')}
          value={quote ? toCurrencyFormatFromPennies(quote.plan.amount) : ''}
          skeleton={!quote}
          testID="wireless-checkout-price"
        />
        <BottomSheetInfoRow
          label={templateTs1('wirelessCheckoutTaxesAndFeesLabel')}
          labelInlineLinkProps={{
            product: 'Wireless',
            onPress: onTaxesPress,
            testID: 'wireless-checkout-taxes',
          }}
          value={quote ? toCurrencyFormatFromPennies(quote.taxes.amount) : ''}
          skeleton={!quote}
          testID="wireless-checkout-taxes"
        />
        <BottomSheetInfoRow
          label={templateTs1('wirelessCheckoutTotalToday')}
          value={quote ? toCurrencyFormatFromPennies(quote.total.amount) : ''}
          valueTextColor="contentPrimary"
          skeleton={!quote}
          testID="wireless-checkout-total"
        />
      </Card>
      <Card padding="m">
        <BottomSheetInfoRow
          label={templateTs1('wirelessCheckoutPayFrom')}
          value={
            pocket
              ? `${pocket.name}, ${toCurrencyFormat(pocket.available_balance)}`
              : templateTs1('wirelessCheckoutNoPocket')
          }
          valueCaption={isTooLittle ? templateTs1('wirelessCheckoutTooLittle') : undefined}
          skeleton={!quote}
          testID="wireless-checkout-pocket"
        />
      </Card>
    </>
  );
}
