import { Button } from 'vantu-ui/molecules/button/Button';
import { CarefulButton } from 'vantu-ui/molecules/button/CarefulButton';
import { ConfirmDialog } from 'vantu-ui/organisms/dialog/ConfirmDialog';
import { getProductButtonColor } from 'vantu-ui/theme/getProductColor';
import type { ProductName } from 'vantu-ui/theme/productNames';
import { toFixedCurrencyString } from '@/core/format/currency';
import { templateTs1 } from '@/core/strings/templateTs1';
import './strings';

interface PartialAuthModalProps {
  visible: boolean;
  /** Dollars, as the card's bank allows. */
  amount: number;
  onConfirm: () => void;
  onCancel: () => void;
  product?: ProductName;
}

const TEST_ID = 'invest-partial-auth-modal';

/** Offers to buy for as much as the card's bank allows. */
export function PartialAuthModal(props: PartialAuthModalProps) {
  const { visible, amount, onConfirm, onCancel, product = 'Invest' } = props;
  const balance = toFixedCurrencyString({ value: amount, precision: 2 });
  const color = getProductButtonColor(product);
  return (
    <ConfirmDialog
      visible={visible}
      icon="GenericWarningCircle"
      product={product}
      title={templateTs1('investPartialAuthHeading')}
      body={templateTs1('investPartialAuthBody', { balance })}
      onCloseButton={onCancel}
      closeButtonAnalytics={['InvestPartialAuthCloseButton']}
      buttons={
        <>
          <CarefulButton
            color={color}
            onPress={onConfirm}
            analytics={['InvestPartialAuthConfirmCTA']}
            testID={`${TEST_ID}-primary-button`}
          >
            {templateTs1('investPartialAuthConfirmCta', { balance })}
          </CarefulButton>
          <Button
            variant="tertiary"
            color={color}
            onPress={onCancel}
            analytics={['InvestPartialAuthCancelCTA']}
            testID={`${TEST_ID}-secondary-button`}
          >
            {templateTs1('investPartialAuthCancelCta')}
          </Button>
        </>
      }
      testID={TEST_ID}
    />
  );
}
