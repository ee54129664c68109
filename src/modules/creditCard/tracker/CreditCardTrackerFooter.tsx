import { Spacer } from 'vantu-ui/atoms/Spacer';
import { Text } from 'vantu-ui/atoms/Text';
import { MobileWallet } from 'vantu-ui/molecules/badges';
import { Button } from 'vantu-ui/molecules/button/Button';
import { templateTs1 } from '@/core/strings/templateTs1';
import '@/domain/cardTasks/strings';
import { isIOS } from '@/platform/os';
import './strings';

interface Props {
  hasArrived: boolean;
  /** What isn't given isn't offered. */
  onActivate?: () => void;
  onAddToWallet?: () => void;
  onViewVirtualCard?: () => void;
}

/** What the customer can do with a card that has arrived, or before it has. */
export function CreditCardTrackerFooter({
  hasArrived,
  onActivate,
  onAddToWallet,
  onViewVirtualCard,
}: Props) {
  if (hasArrived) {
    return onActivate ? (
      <>
        <Button
          color="productCreditCard"
          onPress={onActivate}
          analytics={['CreditCardTrackerActivate']}
          testID="credit-card-tracker-activate"
        >
          {templateTs1('creditCardTrackerActivateYourCard')}
        </Button>
        <Spacer vertical="gutter" />
      </>
    ) : null;
  }
  if (!onAddToWallet && !onViewVirtualCard) return null;
  return (
    <>
      <Text variant="title-xs-regular" color="contentSecondary" marginBottom="m">
        {onAddToWallet
          ? templateTs1('creditCardTrackerAddWalletInfo', {
              mobileOS: isIOS() ? templateTs1('apple') : templateTs1('google'),
            })
          : templateTs1('creditCardTrackerVirtualCardInfo')}
      </Text>
      {onAddToWallet ? (
        <MobileWallet
          analytics={['CardTrackerAddToAppleWallet']}
          onPress={onAddToWallet}
          testID="credit-card-tracker-add-to-wallet"
        />
      ) : null}
      {onViewVirtualCard ? (
        <Button
          variant={onAddToWallet ? 'tertiary' : 'primary'}
          color="productCreditCard"
          onPress={onViewVirtualCard}
          analytics={['CreditCardTrackerViewVirtualCard']}
          testID="credit-card-tracker-view-virtual-card"
        >
          {templateTs1('creditCardTrackerViewVirtualCardNumber')}
        </Button>
      ) : null}
      <Spacer vertical="gutter" />
    </>
  );
}
