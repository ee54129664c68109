/*
 * Turns the cash-advance part of the fees into a sentence and lays it out by document type.
 * cashAdvanceFee reads only the cash_rewards entry and gives undefined when a part is lacking.
 * TransactionFeesDisplay then renders nothing, the bare sentence, or, for COMBO, one block per
 * card.
 */
import { Box } from 'vantu-ui/atoms/Box';
import { Text } from 'vantu-ui/atoms/Text';
import { safeToCurrencyFormat } from '@/core/format/currency';
import '@/core/products/productStrings';
import { templateTs1 } from '@/core/strings/templateTs1';
import { toPercent } from '@/domain/transactions/transactionFormats';
import '../../strings';
import { LegalText } from '../legalForms';
import { legalText } from '../legalText';
import type { SchumerDocument } from '../schumerDocument';

/** What a cash advance costs, once both parts of the fee are known. */
export function cashAdvanceFee({ cash_rewards }: SchumerDocument['fees']): string | undefined {
  // A GROVANE_SPEND document has no cash_rewards entry; the empty object keeps the destructuring
  // from throwing.
  const { cash_advance_flat_fee: flatFee, cash_advance_percentage_fee: percentage } =
    cash_rewards ?? {};
  // Zero counts as missing as well: a flat fee of 10 with a percentage of 0 gives undefined, not
  // half a sentence.
  if (!flatFee || !percentage) return undefined;
  return legalText('RatesTableCashAdvanceDescription', {
    minCashAdvance: safeToCurrencyFormat({ value: flatFee, includeCents: false }),
    minCashAdvancePercentage: toPercent(percentage),
  });
}

/** The fee for cash advances, which only the cash-rewards card takes. */
export function TransactionFeesDisplay({
  fees,
  schumerType,
}: Pick<SchumerDocument, 'fees' | 'schumerType'>) {
  const fee = cashAdvanceFee(fees);
  // Without a fee a COMBO document loses both blocks, the not-applicable one included.
  if (!fee || schumerType === 'GROVANE_SPEND') return null;
  if (schumerType !== 'COMBO') return <LegalText>{fee}</LegalText>;
  return (
    <Box gap="xs">
      <Text variant="title-m-bold">{templateTs1('cashRewards')}</Text>
      <LegalText>{fee}</LegalText>
      <Text variant="title-m-bold">{templateTs1('grovaneSpendCard')}</Text>
      <LegalText>{templateTs1('notApplicable')}</LegalText>
    </Box>
  );
}
