import { BankingAlertBanner } from '../banners/BankingAlertBanner';
import { BankingCard } from '../cards/banking/BankingCard';
import { CashAdvanceTuckUnder } from '../cards/cashAdvance/CashAdvanceTuckUnder';
import type { HomeSection } from './HomeSection';
import { lazySection } from './lazySection';

/** The balance and what stands with it. All below comes as a `lazySection`, so that it never waits. */
export const TOP_SECTIONS: HomeSection[] = [
  { key: 'alert', Section: BankingAlertBanner },
  { key: 'banking', product: 'showBankingCard', Section: BankingCard },
  { key: 'cashAdvance', product: 'showBankingCard', Section: CashAdvanceTuckUnder },
  {
    key: 'bulletins',
    Section: lazySection(() =>
      import('../bulletins/HomeBulletins').then((module) => module.HomeBulletins),
    ),
  },
];
