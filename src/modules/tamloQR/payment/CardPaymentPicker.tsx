import { useState } from 'react';
import { useAccessibilityFocus } from 'vantu-ui/accessibility/useAccessibilityFocus';
import { AnimatedBox } from 'vantu-ui/atoms/AnimatedBox';
import { Box } from 'vantu-ui/atoms/Box';
import { CarefulButton } from 'vantu-ui/molecules/button/CarefulButton';
import { Card } from 'vantu-ui/molecules/cards/Card';
import { SmallCell } from 'vantu-ui/molecules/cells/baseCells';
import { ANIMATION_DURATIONS, FADE } from 'vantu-ui/motion/motions';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { WalletCard } from '@/domain/wallet/endpoints';
import type { TamloPaymentStatus } from '@/domain/wallet/tamloSlice';
import type { TamloScreenProps } from '../TamloScreen';
import { cardLabels } from './cardLabels';
import { TamloConnected, TamloReadyToPay, TamloSuccess } from './confirmations';
import '../strings';

const SLOW_FADE = { ...FADE, durationMs: ANIMATION_DURATIONS.slowest };

interface CardPaymentPickerProps extends Pick<TamloScreenProps, 'navigation'> {
  /** The one that will pay; absent while the cards load. */
  card?: WalletCard;
  tamloStatus?: TamloPaymentStatus;
  onPress: () => void;
  onPressPaymentMethod: () => void;
}

/** Stands where the register's code was: what pays, the button that pays, and how it goes. */
export function CardPaymentPicker(props: CardPaymentPickerProps) {
  const { card, tamloStatus, onPress, onPressPaymentMethod, navigation } = props;
  const focusRef = useAccessibilityFocus();
  const isPairing = tamloStatus === 'PAIRING';
  // A payment whose reply was lost, and which was found since.
  const [isFound] = useState(tamloStatus === 'POLLING');
  return (
    <AnimatedBox entering={SLOW_FADE} flex={1} justifyContent="space-between">
      <Box ref={focusRef} flexShrink={1}>
        <Progress tamloStatus={tamloStatus} hasFocus={isFound} navigation={navigation} />
      </Box>
      {tamloStatus && !isPairing ? null : (
        <Box>
          <Card
            variant="flat"
            borderWidth={1}
            borderColor="borderSecondary"
            marginBottom="s"
            testID="debit-cards-card"
          >
            <SmallCell
              {...(card && cardLabels(card))}
              skeleton={!card}
              disabled={isPairing}
              accessibilityRole="button"
              accessibilityHint={templateTs1('paymentMethodHint')}
              onPress={onPressPaymentMethod}
              analytics={['CardPaymentMethodCell']}
              testID="card-payment-method-cell"
            />
          </Card>
          <CarefulButton
            color="productWallet"
            onPress={onPress}
            disabled={!card}
            loading={isPairing}
            analytics={['PayWithVANTUPay']}
            testID="card-payment-sheet-pay-button"
          >
            {templateTs1('pay')}
          </CarefulButton>
        </Box>
      )}
    </AnimatedBox>
  );
}

type ProgressProps = Pick<CardPaymentPickerProps, 'tamloStatus' | 'navigation'> & {
  hasFocus: boolean;
};

function Progress(props: ProgressProps) {
  if (props.tamloStatus === 'POLLING') return <TamloConnected hasFocus={props.hasFocus} />;
  if (props.tamloStatus === 'SUCCESS') return <TamloSuccess navigation={props.navigation} />;
  return <TamloReadyToPay />;
}
