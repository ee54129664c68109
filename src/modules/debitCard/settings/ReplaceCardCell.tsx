/*
 * Picks one of two destinations for the replace cell, or none, which hides it. A card on its way
 * comes first, and the reasons for a replacement count after that.
 */
import { useOpenRoute } from '@/core/navigation/useOpenRoute';
import { useAppSelector } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import {
  userCanReplaceDamagedCard,
  userCanReportMissingCard,
  userCanReportStolenCard,
} from '@/domain/bankingUser/bankingFeatureSelectors';
import { selectIsLatestPhysicalCardOnItsWay } from '@/domain/bankingUser/bankingUserSelectors';
import { SettingsCell } from './SettingsCell';
import '../strings';

/** Leads to a new card, or to what became of the one that is ordered. */
export function ReplaceCardCell() {
  const isOnItsWay = useAppSelector(selectIsLatestPhysicalCardOnItsWay);
  // The three selectors are called one by one and not inside some(), which stops at the first true
  // value: the number of hook calls would then change between renders. One true reason is enough.
  // With [false, true, false] the cell opens ReplaceCard, but if a card is on its way it opens
  // CardOnItsWay all the same.
  const reasons = [
    useAppSelector(userCanReplaceDamagedCard),
    useAppSelector(userCanReportMissingCard),
    useAppSelector(userCanReportStolenCard),
  ];
  const openReasons = useOpenRoute('Card', { screen: 'ReplaceCard' });
  const openOrdered = useOpenRoute('Card', { screen: 'CardOnItsWay' });
  return (
    <SettingsCell
      label={templateTs1('cardReplaceLabel')}
      icon="CardDamagedCard"
      iconTestID="card-details-replace-card-icon"
      onPress={isOnItsWay ? openOrdered : reasons.some(Boolean) ? openReasons : undefined}
      analytics={['ReplaceCard']}
      testID="card-details-replace-card-cell"
    />
  );
}
