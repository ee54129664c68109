import { ConfirmDialog } from '@/core/dialogs/ConfirmDialog';
import type { ErrorModalPayload } from '@/core/store/slices/AppState';
import { templateTs1 } from '@/core/strings/templateTs1';
import { NOTIONAL_SELL_THRESHOLD } from '@/domain/invest/sellThresholds';
import './strings';

interface SellAllProps {
  visible: boolean;
  onConfirm: () => void;
  onCancel: () => void;
}

const SELL_ALL_ID = 'invest-sell-all-step-up-error-modal';

/** So little would be left that it could never be sold. */
export const SellAllStepUpErrorModal = ({ visible, onConfirm, onCancel }: SellAllProps) => (
  <ConfirmDialog
    visible={visible}
    icon="GenericWarningCircle"
    product="Invest"
    title={templateTs1('investSellAllStepUpErrorHeading')}
    body={templateTs1('investSellAllStepUpErrorBody', {
      threshold: String(NOTIONAL_SELL_THRESHOLD),
    })}
    onCloseButton={onCancel}
    closeButtonAnalytics={['InvestSellAllStepUpErrorCloseButton']}
    confirmButtonText={templateTs1('investSellAllStepUpConfirmCta')}
    onConfirmPress={onConfirm}
    confirmButtonAnalytics={['InvestSellAllStepUpErrorConfirmCTA']}
    confirmButtonTestID={`${SELL_ALL_ID}-primary-button`}
    cancelButtonText={templateTs1('investSellAllStepUpCancelCta')}
    onCancelPress={onCancel}
    cancelButtonAnalytics={['InvestSellAllStepUpErrorCancelCTA']}
    cancelButtonTestID={`${SELL_ALL_ID}-secondary-button`}
    testID={SELL_ALL_ID}
  />
);

interface SellErrorProps {
  visible: boolean;
  failure?: ErrorModalPayload;
  onConfirm: () => void;
}

/** Nothing was sold, or nobody knows, or it was sold before. */
export const SellErrorModal = ({ visible, failure, onConfirm }: SellErrorProps) => (
  <ConfirmDialog
    visible={visible}
    icon="GenericWarningTriangle"
    product="Invest"
    title={failure?.headerText}
    body={failure?.subheaderText}
    onCloseButton={onConfirm}
    closeButtonAnalytics={['InvestSellErrorCloseButton']}
    confirmButtonText={templateTs1('investSellErrorConfirm')}
    onConfirmPress={onConfirm}
    confirmButtonAnalytics={['InvestSellErrorConfirmCTA']}
    confirmButtonTestID="invest-sell-error-modal-primary-button"
    testID="invest-sell-error-modal"
  />
);
