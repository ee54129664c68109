import { VANTUIcon } from 'vantu-ui/atoms/VANTUIcon';
import { Card } from 'vantu-ui/molecules/cards/Card';
import { SmallCell } from 'vantu-ui/molecules/cells/baseCells';
import { SwitchCell } from 'vantu-ui/molecules/cells/SwitchCell';
import { SpeedBumpModal } from '@/core/dialogs/SpeedBumpModal';
import { useModal } from '@/core/hooks/useModal';
import { selectProfileUserLegalFullNameDisplay } from '@/core/profile/profileSelectors';
import { useAppSelector } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { CreditCardCard, CreditCardCardType } from '@/domain/creditCard/endpoints';
import { CardDescription } from './CardDescription';
import { CreditMyCard } from './CreditMyCard';
import { useVirtualCardNumber } from './useVirtualCardNumber';
import './strings';

interface CreditCardVirtualCardProps {
  card: CreditCardCard;
  cardType?: CreditCardCardType;
}

/** The card for online shops, which exists in the app alone. */
export function CreditCardVirtualCard({ card, cardType }: CreditCardVirtualCardProps) {
  const number = useVirtualCardNumber(card);
  return (
    <>
      <CreditMyCard
        cardType={cardType}
        isCardPanShown={number.isCardPanShown}
        isLoadingBackDetails={number.isLoading}
        nameOnCard={useAppSelector(selectProfileUserLegalFullNameDisplay)}
      />
      <CardDescription
        lastFour={card.card_last_4}
        text={templateTs1('creditCardVirtualCardDescription')}
      />
      <Card>
        <SwitchCell
          leftColumnPrimaryLabel={templateTs1('creditCardShowVirtualCardNumber')}
          LeftmostColumn={<VANTUIcon name="CardCardNumber" size="sxl" product="CreditCard" />}
          value={number.isCardPanShown}
          onValueChange={number.toggle}
          disabled={number.isLoading}
          product="CreditCard"
          borderBottom
          analytics={[
            'ShowCreditCardVirtualCardNumber',
            { Status: number.isCardPanShown ? 'Showed' : 'Hidden' },
          ]}
          testID="credit-card-show-number-cell"
        />
        <CreditCardRequestNewCardNumberCell
          onPress={number.getNewNumber}
          disabled={number.isLoading}
        />
      </Card>
    </>
  );
}

interface RequestNewCardNumberCellProps {
  onPress: () => void;
  disabled: boolean;
}

function CreditCardRequestNewCardNumberCell({ onPress, disabled }: RequestNewCardNumberCellProps) {
  const question = useModal();
  return (
    <>
      <SmallCell
        leftColumnPrimaryLabel={templateTs1('creditCardRequestNewCardNumber')}
        LeftmostColumn={<VANTUIcon name="CardCardPin" size="sxl" product="CreditCard" />}
        chevron={false}
        onPress={question.open}
        disabled={disabled}
        analytics={['CreditCardRequestNewCardNumber']}
        testID="credit-card-new-number-cell"
      />
      <SpeedBumpModal
        isVisible={question.isVisible}
        icon="GenericWarningTriangle"
        header={templateTs1('creditCardRequestNewCardNumberConfirmation')}
        subheader={templateTs1('creditCardRequestNewCardNumberConfirmationDescription')}
        primaryButton={templateTs1('confirm')}
        onPrimaryPress={() => {
          question.close();
          onPress();
        }}
        secondaryButton={templateTs1('cancel')}
        onSecondaryPress={question.close}
        onClosePress={question.close}
        product="CreditCard"
        testID="credit-card-new-number"
      />
    </>
  );
}
