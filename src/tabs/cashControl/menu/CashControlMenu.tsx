/*
 * Stacks the banner, the two send-money cards and one card for each section, in that order. What
 * to show and what a press does both come from useCashControlMenu, so this component only lays
 * things out.
 */
import { Box } from 'vantu-ui/atoms/Box';
import { templateTs1 } from '@/core/strings/templateTs1';
import { CashControlMenuCard } from './CashControlMenuCard';
import { CashControlMenuPromoHeader } from './CashControlMenuPromoHeader';
import { CashControlV2Banner } from './CashControlV2Banner';
import { useCashControlMenu } from './useCashControlMenu';

type CashControlMenuProps = { testID: string; closeMenu: () => void };

/** All that customers can do with the money in their checking account. */
export function CashControlMenu({ testID, closeMenu }: CashControlMenuProps) {
  // item bundles the flags, the press handler and the promo lookup, and is spread into the header
  // and each card alike. Sections arrive without empty ones, so no card has a title alone.
  const { promoItems, sections, item, getCardItemDetails } = useCashControlMenu({ closeMenu });
  return (
    <Box paddingHorizontal="gutter" paddingBottom="xl" gap="xs">
      <CashControlV2Banner testID={`${testID}-banner`} />
      {promoItems.length > 0 ? (
        <CashControlMenuPromoHeader {...item} items={promoItems} testID={`${testID}-send-money`} />
      ) : null}
      {sections.map(({ key, title, items }) => (
        <CashControlMenuCard
          key={key}
          {...item}
          title={templateTs1(title) ?? ''}
          items={items}
          getCardItemDetails={getCardItemDetails}
          testID={`${testID}-${key}`}
        />
      ))}
    </Box>
  );
}
