import { SwitchCell } from 'vantu-ui/molecules/cells/SwitchCell';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useSavedSwitch } from './useSavedSwitch';

interface OffersSwitchCellProps {
  isSubscribed: boolean;
  save: (isOn: boolean) => Promise<unknown>;
}

/** Whether the customer wants to hear of offers and updates, wherever that is kept. */
export function OffersSwitchCell({ isSubscribed, save }: OffersSwitchCellProps) {
  const { isOn, change } = useSavedSwitch(isSubscribed, save);
  return (
    <SwitchCell
      leftColumnPrimaryLabel={templateTs1('profileNotificationsMarketingHeader')}
      leftColumnSecondaryLabel={templateTs1('profileNotificationsMarketingSubheader')}
      multilineSecondaryLabel
      value={isOn}
      onValueChange={(next) => void change(next)}
      analytics={['OffersAndUpdates']}
      testID="notifications-offers"
    />
  );
}
