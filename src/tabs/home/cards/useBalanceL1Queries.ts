/*
 * Runs the first queries of the home screen's products and merges their statuses into one. The
 * visible cards decide on part of them: the queries of a hidden card are skipped, while banking,
 * credit card, pay later and credit insights follow the caller's skip alone.
 */
import { combineL1Statuses, type L1Options, type L1Status } from '@/domain/home/l1Status';
import {
  useBankingL1Queries,
  useLoansL1Queries,
  usePayLaterL1Queries,
} from '@/domain/home/productL1Queries';
import { useGetHomeScreenVisibleCards } from '../page/useGetHomeScreenVisibleCards';
import { useCashAdvanceL1Queries } from './cashAdvance/CashAdvanceTuckUnder';
import { useCreditBuilderL1Queries } from './creditBuilder/useCreditBuilderL1Queries';
import { useCreditCardL1Queries } from './creditCard/useCreditCardL1Queries';
import { useCreditInsightsL1Queries } from './creditInsights/useCreditInsightsL1Queries';
import { useCryptoL1Queries } from './markets/useCryptoL1Queries';
import { useCrewlineL1Queries } from './useCrewlineL1Queries';
import { useWirelessL1Queries } from './useWirelessL1Queries';

/**
 * What the home screen shows at first sight, over all products: one line for each. It brings the code
 * of them all, so the screen itself does without it.
 */
export function useBalanceL1Queries({ skip = false }: L1Options = {}): L1Status {
  const cards = useGetHomeScreenVisibleCards();
  // The hooks are always called and told to skip by argument, since React needs the same hooks in
  // the same order on each render; an if around one would break that. With showCryptoCard false,
  // for example, the crypto hook still runs but gets skip true and requests nothing.
  return combineL1Statuses([
    useBankingL1Queries({ skip }),
    useCashAdvanceL1Queries({ skip: skip || !cards.showBankingCard }),
    useCreditCardL1Queries({ skip }),
    useLoansL1Queries({ skip: skip || !cards.showPosLoanCard }),
    usePayLaterL1Queries({ skip }),
    useCreditBuilderL1Queries({ skip: skip || !cards.showCreditBuilderCard }),
    useCreditInsightsL1Queries({ skip }),
    useCryptoL1Queries({ skip: skip || !cards.showCryptoCard }),
    useWirelessL1Queries({ skip: skip || !cards.showWirelessCard }),
    useCrewlineL1Queries({ skip: skip || !cards.showCrewlineCard }),
  ]);
}
