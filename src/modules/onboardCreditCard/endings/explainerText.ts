import { safeToCurrencyFormat } from '@/core/format/currency';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { CreditCardOfferType } from '@/domain/creditCard/application/endpoints';
import { toPercent } from '@/domain/transactions/transactionFormats';
import './strings';

const CARDS = { CASH_REWARDS: 'CashRewards', GROVANE_SPEND: 'PLCC' } as const;

type Rewards = {
  cardType?: CreditCardOfferType;
  /** The customer is a paying member at the retail partner's. */
  isGrovanePlus: boolean;
  /** Percent that comes back there, without the membership and with it. */
  cashBackGrovane?: number;
  cashBackGrovanePlus?: number;
  /** Dollars; only where less can be spent for now. */
  temporaryCreditLimit?: number;
};

/** What a new card earns, and what can be spent with it at first. */
export function getExplainerText({
  cardType,
  isGrovanePlus,
  temporaryCreditLimit,
  cashBackGrovanePlus,
  cashBackGrovane,
}: Rewards): string {
  const card = cardType && CARDS[cardType];
  if (!card) return '';
  const rate = isGrovanePlus ? cashBackGrovanePlus : cashBackGrovane;
  const line = temporaryCreditLimit === undefined ? '' : 'TempLine';
  return templateTs1(
    `creditCardOnboardingOfferRewardsExplainer${card}${line}${isGrovanePlus ? 'GrovanePlus' : ''}`,
    {
      cashBack: rate ? toPercent(rate) : '---',
      tempLine: safeToCurrencyFormat({ value: temporaryCreditLimit, includeCents: false }),
    },
  );
}
