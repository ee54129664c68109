/*
 * Shows the settings of one wallet card, which arrives whole as the route's params. The discount
 * type and then the issuer decide which settings component is used, and that component becomes the
 * child of a common scroll layout with the card's picture on top. The variants share their cells
 * for choosing the default card and for removal, and each passes on only what its cells need.
 * Importing the strings module registers labels that are looked up here by key.
 */
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import type { ReactNode } from 'react';
import { Box } from 'vantu-ui/atoms/Box';
import { VANTUIcon } from 'vantu-ui/atoms/VANTUIcon';
import { Card } from 'vantu-ui/molecules/cards/Card';
import { SmallCell } from 'vantu-ui/molecules/cells/baseCells';
import { PressableCardImage } from 'vantu-ui/molecules/paymentCards/PressableCardImage';
import { ScrollLayout } from 'vantu-ui/templates/ScrollLayout';
import { useOpenRoute } from '@/core/navigation/useOpenRoute';
import { templateTs1 } from '@/core/strings/templateTs1';
import {
  getCardAccessibilityLabel,
  getCardOverlayAndTag,
  isDiscountCard,
  isTamloCreditCard,
} from '@/domain/wallet/walletCards';
import { getCardPicture } from '../cards/walletCardItem';
import type { CardSettingsParams, WalletRoutes } from '../routes';
import { BillingAddressCard } from './BillingAddressCard';
import { RemoveCardCell } from './RemoveCardCell';
import { ToggleDefaultCardCell } from './ToggleDefaultCardCell';
import './strings';

type Props = NativeStackScreenProps<WalletRoutes, 'CardSettings'>;

/** What can be done with a card of the wallet depends on who issued it. */
export function WalletCardSettings({ route: { params: card } }: Props) {
  // The type is asked before the issuer, so a discount card gets the discount settings whoever
  // issued it. A card that passes neither test falls through to the external settings, the one
  // variant with a billing address.
  const Settings = isDiscountCard({ card_type: card.type })
    ? WalletAssociateDiscountCardSettings
    : isTamloCreditCard(card.issuer)
      ? WalletCreditCardSettings
      : WalletExternalCardSettings;
  // The params are spread into props, so the three variants must all accept CardSettingsParams.
  // They are constants of the module, not made during render, so React keeps their state when this
  // screen renders again.
  return (
    <WalletCardSettingsTemplate card={card}>
      <Settings {...card} />
    </WalletCardSettingsTemplate>
  );
}

interface WalletCardSettingsTemplateProps {
  card: CardSettingsParams;
  children: ReactNode;
}

/**
 * The order of the props matters: what getCardOverlayAndTag returns replaces fields of the same
 * name from getCardPicture, and the label, analytics and test ID written out below replace both.
 * The analytics name depends on the issuer alone, not on the variant shown underneath.
 */
const WalletCardSettingsTemplate = ({ card, children }: WalletCardSettingsTemplateProps) => (
  <ScrollLayout testID="wallet-card-settings">
    <Box alignItems="center" marginTop="m" marginBottom="xl">
      <PressableCardImage
        {...getCardPicture(card)}
        {...getCardOverlayAndTag({ state: card.cardState })}
        accessibilityLabel={getCardAccessibilityLabel({
          issuer: card.issuer,
          brand: card.cardBrand,
          type: card.type,
          last4: card.cardDigitsText,
        })}
        analytics={[
          isTamloCreditCard(card.issuer) ? 'TamloCreditCardSettingsCard' : 'TamloCardSettingsCard',
        ]}
        testID="tamlo-card"
      />
    </Box>
    {children}
  </ScrollLayout>
);

/** It takes money off a purchase, and pays nothing. */
const WalletAssociateDiscountCardSettings = ({ cardId, lastFour }: CardSettingsParams) => (
  <Card testID="associate-discount-card-details-card">
    <SmallCell
      leftColumnPrimaryLabel={templateTs1('tamloAssociateDiscountCardLabel')}
      LeftmostColumn={
        <VANTUIcon name="GenericCheck" size="sxl" testID="associate-discount-card-icon" />
      }
      chevron={false}
      borderBottom
      testID="associate-discount-card-cell"
    />
    <RemoveCardCell cardId={cardId} lastFour={lastFour} testID="remove-card-cell" />
  </Card>
);

/** It belongs to an account of the app, which has settings of its own, and stays as long as that. */
function WalletCreditCardSettings({ cardId, cardState }: CardSettingsParams) {
  // Leads out of this screen into another stack, and names the screen inside it together with that
  // screen's params.
  const manageCard = useOpenRoute('WalletCreditCardSettingsStack', {
    screen: 'CreditCardDetails',
    params: { selectedIndex: 0 },
  });
  // No removal is offered here, unlike in the other two variants. The default toggle is disabled
  // in every state but ACTIVE.
  return (
    <Card testID="credit-card-details-card">
      <ToggleDefaultCardCell
        cardId={cardId}
        toggleDisabled={cardState !== 'ACTIVE'}
        product="CreditCard"
        borderBottom
        testID="toggle-default-card-cell"
      />
      <ManageCreditCardCell onPress={manageCard} />
    </Card>
  );
}

const ManageCreditCardCell = ({ onPress }: { onPress: () => void }) => (
  <SmallCell
    leftColumnPrimaryLabel={templateTs1('walletCreditCardSettingsManageCardLabel')}
    LeftmostColumn={
      <VANTUIcon name="CardCard" size="sxl" product="CreditCard" testID="manage-card-cell-icon" />
    }
    onPress={onPress}
    analytics={['ManageCreditCard']}
    testID="manage-card-cell"
  />
);

/**
 * The toggle follows the same ACTIVE rule as for a credit card, but no product is passed. The
 * billing address card gets the whole card, so a field added to the params reaches it without a
 * change here.
 */
const WalletExternalCardSettings = (card: CardSettingsParams) => (
  <>
    <Card marginBottom="m" testID="external-card-details-card">
      <ToggleDefaultCardCell
        cardId={card.cardId}
        toggleDisabled={card.cardState !== 'ACTIVE'}
        borderBottom
        testID="toggle-default-card-cell"
      />
      <RemoveCardCell cardId={card.cardId} lastFour={card.lastFour} testID="remove-card-cell" />
    </Card>
    <BillingAddressCard {...card} />
  </>
);
