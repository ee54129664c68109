import { Box } from 'vantu-ui/atoms/Box';
import { Text } from 'vantu-ui/atoms/Text';
import { templateTs1 } from '@/core/strings/templateTs1';
import { safeToAPY } from '@/domain/banking/pockets/pocketInterest';
import '../../strings';
import { LegalText } from '../legalForms';
import { legalText } from '../legalText';
import type { SchumerDocument } from '../schumerDocument';

interface AprDisplayProps extends Pick<SchumerDocument, 'apr' | 'schumerType'> {
  aprType: 'purchases' | 'cash_advance';
}

/** The rate of the card that the document is about, or those of both cards. */
export function AprDisplay({ apr, schumerType, aprType }: AprDisplayProps) {
  const isPurchases = aprType === 'purchases';
  const figure = (card: keyof typeof apr, bound: 'min' | 'max') => (
    <Text variant={isPurchases ? 'title-xl-bold' : 'title-m-bold'}>
      {safeToAPY({ value: apr[card]?.[`${aprType}_range_${bound}`] })}
    </Text>
  );
  if (schumerType !== 'COMBO') {
    // The dearer tier pays what the bank asks at most.
    const bound = schumerType === 'CASH_REWARDS_T2' ? 'max' : 'min';
    return figure(schumerType === 'GROVANE_SPEND' ? 'grovane_spend' : 'cash_rewards', bound);
  }
  return (
    <Box gap="xs">
      <Text variant="title-m-bold">{legalText('RatesTableCashRewards')}</Text>
      {figure('cash_rewards', 'min')}
      <LegalText variant="title-s-regular">{legalText('RatesTableAccountType1')}</LegalText>
      {figure('cash_rewards', 'max')}
      <LegalText variant="title-s-regular">{legalText('RatesTableAccountType2')}</LegalText>
      <Text variant="title-m-bold">{legalText('RatesTableGrovaneSpend')}</Text>
      {isPurchases ? (
        figure('grovane_spend', 'min')
      ) : (
        <Text variant="title-m-bold">{templateTs1('notApplicable')}</Text>
      )}
    </Box>
  );
}
