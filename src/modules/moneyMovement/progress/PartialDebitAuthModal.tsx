import { Button } from 'vantu-ui/molecules/button/Button';
import { CarefulButton } from 'vantu-ui/molecules/button/CarefulButton';
import { ConfirmDialog } from 'vantu-ui/organisms/dialog/ConfirmDialog';
import { getProductButtonColor } from 'vantu-ui/theme/getProductColor';
import type { ProductName } from 'vantu-ui/theme/productNames';
import { safeToCurrencyFormat } from '@/core/format/currency';
import { templateTs1 } from '@/core/strings/templateTs1';
import '@/domain/transfers/progress/strings';

interface PartialDebitAuthModalProps {
  testID: string;
  isVisible: boolean;
  /** Dollars, as the card's bank allows. */
  amount: number;
  loading: boolean;
  onClosePress: () => void;
  onSubmit: () => void;
  onEnterAmountPress: () => void;
  product?: ProductName;
}

/** Asks what to do when the card's bank allows only a part of the amount. */
export function PartialDebitAuthModal(props: PartialDebitAuthModalProps) {
  const { testID, isVisible, loading, onClosePress, product = 'Cash' } = props;
  const amount = safeToCurrencyFormat({ value: props.amount });
  const color = getProductButtonColor(product);
  return (
    <ConfirmDialog
      visible={isVisible}
      icon="GenericWarningCircle"
      product={product}
      title={templateTs1('partialDebitAuthModalTitle')}
      titleVariant="title-m-medium"
      body={templateTs1('partialDebitAuthModalBody', { amount })}
      onCloseButton={loading ? undefined : onClosePress}
      closeButtonAnalytics={['ContinueDebitAFTModalClose']}
      buttons={
        <>
          <CarefulButton
            color={color}
            loading={loading}
            onPress={props.onSubmit}
            analytics={['ContinueDebitAFTWithAvailableBalanceButton']}
            testID={`${testID}-submit`}
          >
            {templateTs1('partialDebitAuthTransferButton', { amount })}
          </CarefulButton>
          <Button
            variant="tertiary"
            color={color}
            disabled={loading}
            onPress={props.onEnterAmountPress}
            analytics={['ContinueDebitAFTWithCustomAmountButton']}
            testID={`${testID}-custom-amount`}
          >
            {templateTs1('partialDebitAuthCustomAmountButton')}
          </Button>
        </>
      }
      testID={testID}
    />
  );
}
