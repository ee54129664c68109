/*
 * Holds three cells that share one pattern: selectors and flags say whether the customer may go
 * on, and the result is either a function that opens a route or undefined. SettingsCell renders
 * nothing for undefined, so these conditions decide visibility as well as the press. The route
 * hooks run in either case, which keeps the order of hooks fixed.
 */
import { useBooleanFlag } from '@/core/flags/booleanFlags';
import { useOpenRoute } from '@/core/navigation/useOpenRoute';
import { useAppSelector } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import { selectActiveOrBlockedCard } from '@/domain/banking/debitCardSelectors';
import {
  selectFeatureCardSwitchingEnabled,
  userCanChangeCardPin,
} from '@/domain/bankingUser/bankingFeatureSelectors';
import {
  selectBankingUserIsCardSwitchingOnboardingCompleted,
  selectIsBankingCompleteUser,
  selectIsBankingLiteUser,
} from '@/domain/bankingUser/bankingUserSelectors';
import { isWeb } from '@/platform/os';
import { SettingsCell } from './SettingsCell';
import '../strings';

/**
 * Takes the id from its parent, which mounts it when there is a card; the id travels on as a
 * parameter of the ChangePin screen.
 */
export function ChangeCardPinCell({ cardId }: { cardId: string }) {
  const canChangePin = useAppSelector(userCanChangeCardPin);
  const openPin = useOpenRoute('Card', { screen: 'ChangePin', params: { cardId } });
  return (
    <SettingsCell
      label={templateTs1('cardChangePinLabel')}
      icon="CardCardPin"
      iconTestID="change-card-pin-icon"
      onPress={canChangePin ? openPin : undefined}
      analytics={['ChangeCardPIN']}
      testID="change-card-pin-cell"
    />
  );
}

/** For a card that was bought in a store. */
export function LinkRetailCardCell() {
  const isFullCustomer = useAppSelector(selectIsBankingCompleteUser);
  const isLiteCustomer = useAppSelector(selectIsBankingLiteUser);
  // The flag alone is not enough: the customer must also be a complete or a lite one. With the
  // flag on and both selectors false, the cell stays away.
  const isOffered = useBooleanFlag('user-can-view-link-retail-card');
  const openForm = useOpenRoute('Card', { screen: 'EnterRetailCardDetails' });
  return (
    <SettingsCell
      label={templateTs1('cardLinkRetailCardLabel')}
      icon="CardCardNumber"
      iconTestID="link-retail-card-icon"
      onPress={isOffered && (isFullCustomer || isLiteCustomer) ? openForm : undefined}
      borderBottom={false}
      analytics={['LinkRetailCard']}
      testID="link-retail-card-cell"
    />
  );
}

/** Has merchants take this card for what they charge again and again. */
export function SwitchCardToVantuCell() {
  // Unlike the PIN cell this one looks up the card itself, so it can be mounted without a
  // condition and hides when there is none.
  const canSwitch = useAppSelector(selectFeatureCardSwitchingEnabled);
  const isIntroduced = useAppSelector(selectBankingUserIsCardSwitchingOnboardingCompleted);
  const isLiteCustomer = useAppSelector(selectIsBankingLiteUser);
  const hasCard = useAppSelector(selectActiveOrBlockedCard) !== undefined;
  const openSwitcher = useOpenRoute('CardSwitcher', { screen: 'Knot' });
  // All five conditions must hold. A lite customer with a card, the feature and the onboarding
  // done still gets no cell, and on the web nobody does.
  const isOffered = !isWeb() && canSwitch && isIntroduced && hasCard && !isLiteCustomer;
  return (
    <SettingsCell
      label={templateTs1('swithcPaymentsToVantuCash')}
      icon="AccountStatements"
      iconTestID="link-switch-payments-to-vantu-cash-icon"
      onPress={isOffered ? openSwitcher : undefined}
      analytics={['CardSwitchSettings']}
      testID="link-switch-payments-to-vantu-cash-card-cell"
    />
  );
}
