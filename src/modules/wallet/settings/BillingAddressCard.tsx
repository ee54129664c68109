import { type NavigationProp, useNavigation } from '@react-navigation/native';
import { Card } from 'vantu-ui/molecules/cards/Card';
import { convertToAddress } from '@/core/forms/address/addressShapes';
import { isEmptyAddress } from '@/core/forms/address/getPreferredMailingAddress';
import { ConfirmAddressCell } from '@/core/forms/addressEntry/ConfirmAddressCell';
import { useAppSelector } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useHomeAddress } from '@/domain/profile/useUserAddress';
import { useGetWalletCardQuery } from '@/domain/wallet/haldenWalletApi';
import { selectAllCards } from '@/domain/wallet/walletCards';
import type { CardSettingsParams, WalletRoutes } from '../routes';
import '@/components/addWalletCard/strings';

/** The address that the card's bank knows, which leads to where it is changed. */
export function BillingAddressCard(card: CardSettingsParams) {
  const navigation = useNavigation<NavigationProp<WalletRoutes>>();
  const { address, isLoading } = useBillingAddress(card);
  const edit =
    address &&
    (() =>
      navigation.navigate('EditCardBillingAddress', {
        shouldBeDefaultCard: false,
        address,
        cardId: card.cardId,
      }));
  return (
    <Card testID="card-billing-address-card">
      <ConfirmAddressCell
        header={templateTs1('tamloConfirmBillingAddressSubtitle')}
        billingAddress={address}
        skeleton={isLoading}
        chevron={edit !== undefined}
        onPress={edit}
        testID="card-billing-address-cell-primary"
      />
    </Card>
  );
}

/** The home address stands in for one that isn't known. */
function useBillingAddress({ cardId, billingAddressToken }: CardSettingsParams) {
  const listed = useAppSelector(selectAllCards({ includeRemoved: false })).find(
    ({ card_id }) => card_id === cardId,
  );
  // A card gets its first address while the page is open.
  const isKnown = Boolean(billingAddressToken || listed?.billing_address_token);
  const { data, isLoading } = useGetWalletCardQuery(
    { card_id: cardId },
    { skip: !isKnown, refetchOnMountOrArgChange: true },
  );
  const home = useHomeAddress({ threeDigitCountryCode: true });
  const homeAddress = isEmptyAddress(home) ? undefined : convertToAddress(home);
  return { address: data?.billing_address ?? listed?.billing_address ?? homeAddress, isLoading };
}
