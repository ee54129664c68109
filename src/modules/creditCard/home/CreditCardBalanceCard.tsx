import { Box } from 'vantu-ui/atoms/Box';
import { Link } from 'vantu-ui/atoms/Link';
import { Text } from 'vantu-ui/atoms/Text';
import { BankCard, CardAmount } from '@/components/productCards/BankCard';
import { toCurrencyFormat } from '@/core/format/currency';
import { CREDIT_CARD_GRADIENT } from '@/core/layout/cardGradients';
import { config } from '@/core/settings/config';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { CreditCardAccount } from '@/domain/creditCard/endpoints';
import { getBalanceCardFooter } from './balanceCardFooter';
import { CreditCardPayFooter } from './CreditCardPayFooter';
import { MultiProgressBar } from './MultiProgressBar';
import './strings';

interface CreditCardBalanceCardProps {
  account: CreditCardAccount;
  onPress?: () => void;
  onAutopayLinkPress?: () => void;
  onPayPress: () => void;
  testID: string;
}

const SMALL_PRINT = { variant: 'title-xs-regular', color: 'contentSecondary' } as const;

/** What the customer owes, of how much they could, and what is due next. */
export function CreditCardBalanceCard(props: CreditCardBalanceCardProps) {
  const { account, onPress, onAutopayLinkPress, onPayPress, testID } = props;
  const { miniMiranda, showPaymentAssistanceInfo, ...footer } = getBalanceCardFooter(account);
  const { mainProgress, secondaryProgress } = getCreditLimitProgress(account);
  const { total_balance = 0, available_credit, credit_limit } = account;
  return (
    <BankCard
      borderColors={CREDIT_CARD_GRADIENT}
      title={<CardAmount value={total_balance} testID={`${testID}-balance`} />}
      subheader={templateTs1('creditCardBalanceLabel')}
      onPress={onPress}
      analytics={['CreditCardBalanceCard']}
      testID={testID}
      footer={
        <Box paddingHorizontal="m" paddingBottom="s">
          <CreditCardPayFooter {...footer} onPress={onPayPress} testID={`${testID}-footer`} />
          {showPaymentAssistanceInfo ? (
            <Text {...SMALL_PRINT} marginBottom="s" testID={`${testID}-assistance`}>
              {templateTs1('creditCardBalancePaymentAssistance', {
                phone: config.OSN_PAYMENT_ASSISTANCE_NUMBER,
              })}
            </Text>
          ) : null}
          {miniMiranda ? (
            <Text {...SMALL_PRINT} marginBottom="s" testID={`${testID}-mini-miranda`}>
              {miniMiranda}
            </Text>
          ) : null}
          {onAutopayLinkPress ? (
            <Box alignItems="center" paddingVertical="xs">
              <Link
                label={templateTs1(
                  account.is_autopay_enrolled
                    ? 'creditCardBalanceAutopayOn'
                    : 'creditCardBalanceAutopayOff',
                )}
                variant="title-s-medium"
                product="CreditCard"
                onPress={onAutopayLinkPress}
                analytics={['CreditCardBalanceAutopay']}
                testID={`${testID}-autopay`}
              />
            </Box>
          ) : null}
        </Box>
      }
    >
      <Box marginTop="m" gap="xs">
        <MultiProgressBar
          items={[
            { progress: mainProgress, color: 'productCreditCardPrimary' },
            { progress: secondaryProgress, color: 'productCreditCardLight' },
          ]}
          testID={`${testID}-limit`}
        />
        {credit_limit === undefined || available_credit === undefined ? null : (
          <Text {...SMALL_PRINT}>
            {templateTs1('creditCardBalanceAvailable', {
              available: toCurrencyFormat(Math.max(available_credit, 0)),
              limit: toCurrencyFormat(credit_limit, false),
            })}
          </Text>
        )}
      </Box>
    </BankCard>
  );
}

/** How much of the limit is used, without and with what isn't posted yet; above 1 where it is exceeded. */
function getCreditLimitProgress(account: CreditCardAccount) {
  const { credit_limit, total_balance = 0, pending_transactions = 0 } = account;
  const shareOf = (amount: number) => (credit_limit ? amount / credit_limit : 0);
  return {
    mainProgress: shareOf(total_balance),
    secondaryProgress: shareOf(total_balance + pending_transactions),
  };
}
