import type { Ref } from 'react';
import { Box } from 'vantu-ui/atoms/Box';
import Checkmark from 'vantu-ui/atoms/Checkmark';
import { SmallCell } from 'vantu-ui/molecules/cells/baseCells';
import { ActionSheet } from 'vantu-ui/organisms/actionSheet/ActionSheet';
import { ActionSheetScrollLayout } from 'vantu-ui/organisms/actionSheet/ActionSheetScrollLayout';
import type { SheetHandle } from 'vantu-ui/organisms/actionSheet/useSheet';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { WalletCard } from '@/domain/wallet/endpoints';
import { cardLabels } from './cardLabels';
import '../strings';

interface PaymentMethodSheetProps extends PaymentMethodSelectorProps {
  actionSheetRef: Ref<SheetHandle>;
}

/** Lets the customer pay with another card. */
export const PaymentMethodSheet = ({ actionSheetRef, ...selector }: PaymentMethodSheetProps) => (
  <ActionSheet
    actionSheetRef={actionSheetRef}
    hasHeader
    headerText={templateTs1('paymentMethodHeader')}
    snapPoints={['60%']}
    analytics={['WalletPaymentMethodSheet']}
    testID="tamlo-payment-method-sheet"
  >
    <ActionSheetScrollLayout withoutGutter testID="payment-method-steps-card">
      <PaymentMethodSelector {...selector} />
    </ActionSheetScrollLayout>
  </ActionSheet>
);

interface PaymentMethodSelectorProps {
  /** Only those that can pay. */
  cards: WalletCard[];
  selectedCard?: WalletCard;
  onChangeSelectedCard: (card: WalletCard) => void;
}

const PaymentMethodSelector = (props: PaymentMethodSelectorProps) => (
  <Box role="radiogroup" marginHorizontal="xxl">
    {props.cards.map((card, index) => {
      const labels = cardLabels(card);
      const isSelected = card.card_id === props.selectedCard?.card_id;
      const choose = () => props.onChangeSelectedCard(card);
      return (
        <SmallCell
          key={card.card_id}
          {...labels}
          accessibilityRole="radio"
          aria-checked={isSelected}
          multilinePrimaryLabel
          chevron={false}
          borderBottom={index < props.cards.length - 1}
          RightmostColumn={
            <Checkmark
              isPartOfControl
              selected={isSelected}
              onChange={choose}
              product="Wallet"
              analytics={['PaymentMethodSheetStepCheckmark']}
              testID={`${index}-checkmark`}
            />
          }
          hapticFeedback
          onPress={choose}
          analytics={['PaymentMethodSheetStep']}
          testID={`${labels.leftColumnPrimaryLabel}-cell`}
        />
      );
    })}
  </Box>
);
