/*
 * Chooses by a flag between a cell that opens the round-ups settings and the switch itself, shown
 * in place.
 */
import type { ProductName } from 'vantu-ui/theme/productNames';
import { ToggleRoundUpsCell } from '@/components/roundUps/ToggleRoundUpsCell';
import { useBooleanFlag } from '@/core/flags/booleanFlags';
import { useOpenRoute } from '@/core/navigation/useOpenRoute';
import { templateTs1 } from '@/core/strings/templateTs1';
import { SettingsCell } from './SettingsCell';

/**
 * Each prop serves one of the two branches, so setting the other one has no effect.
 */
interface RoundUpsCellProps {
  /**
   * Reaches ToggleRoundUpsCell, not the cell that leads to the settings.
   */
  product?: ProductName;
  /**
   * Counts for the settings cell alone; false leaves its icon out.
   */
  showIcon?: boolean;
}

/** Leads to the settings of round-ups; whoever has none gets the switch itself. */
export function RoundUpsCell({ product = 'Brand', showIcon = true }: RoundUpsCellProps) {
  const hasSettings = useBooleanFlag('user-can-view-roundups-settings-v2');
  // Called before the early return, because hooks must run in the same order on each render, also
  // when the flag changes.
  const openSettings = useOpenRoute('BankingSettings', { screen: 'Roundups' });
  if (!hasSettings) return <ToggleRoundUpsCell product={product} />;
  return (
    <SettingsCell
      label={templateTs1('cardRoundUpsLabel')}
      icon={showIcon ? 'MoneyMovementRoundUp' : undefined}
      iconTestID="card-details-round-ups-icon"
      onPress={openSettings}
      analytics={['CardDetailsRoundUpsCell']}
      testID="round-ups-cell"
    />
  );
}
