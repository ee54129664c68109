/*
 * Shows the group of card settings once the banking permissions have loaded, with a skeleton or a
 * failure notice in their place until then. The permissions query drives Loaded alone: its data is
 * not handed on, as the cells decide through their own selectors and flags whether they have
 * anywhere to lead. Two cells also depend on the card, which is read here.
 */
import { SectionTitle } from 'vantu-ui/molecules/SectionTitle';
import { CardSectionSkeleton } from 'vantu-ui/templates/CardSectionSkeleton';
import { Loaded } from '@/core/layout/Loaded';
import { useAppSelector } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import {
  selectActiveOrBlockedCard,
  selectUnactivatedCard,
} from '@/domain/banking/debitCardSelectors';
import { useBankingPermissions } from '@/domain/bankingUser/useBankingPermissions';
import { CellGroup } from './CellGroup';
import { CheckingVirtualCardCell } from './CheckingVirtualCardCell';
import { ReplaceCardCell } from './ReplaceCardCell';
import { RoundUpsCell } from './roundUpsCells';
import { ChangeCardPinCell, LinkRetailCardCell, SwitchCardToVantuCell } from './settingsCells';
import '../strings';

/** Whatever this customer may do with the card besides paying. */
export function CardSettings() {
  const permissions = useBankingPermissions();
  // Without an active or blocked card there is no card_id, so the PIN cell is not mounted.
  const card = useAppSelector(selectActiveOrBlockedCard);
  // Lets the replace cell in while the new card waits for activation: with no card but an
  // unactivated one, PIN is absent and ReplaceCardCell still gets its say.
  const isCardExpected = useAppSelector(selectUnactivatedCard) !== undefined;
  return (
    <Loaded
      query={permissions}
      skeleton={<CardSectionSkeleton numberOfCells={3} testID="card-settings-skeleton" />}
      failedTitle={templateTs1('cardSettingsLoadFailed')}
      failedTestID="card-settings-failed"
    >
      {() => (
        <>
          <SectionTitle size="tiny" title={templateTs1('cardDetailsSettingsTitle')} />
          <CellGroup>
            {card ? <ChangeCardPinCell cardId={card.card_id} /> : null}
            <CheckingVirtualCardCell />
            <RoundUpsCell />
            <SwitchCardToVantuCell />
            {card || isCardExpected ? <ReplaceCardCell /> : null}
            <LinkRetailCardCell />
          </CellGroup>
        </>
      )}
    </Loaded>
  );
}
