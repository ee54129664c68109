import { VANTUIcon } from 'vantu-ui/atoms/VANTUIcon';
import { RoundSkeleton } from 'vantu-ui/molecules/CircleWell';
import { SkeletonCellTemplate } from 'vantu-ui/molecules/cells/SkeletonCellTemplate';
import { SwitchCell } from 'vantu-ui/molecules/cells/SwitchCell';
import type { ProductName } from 'vantu-ui/theme/productNames';
import { ConfirmDialog } from '@/core/dialogs/ConfirmDialog';
import { useModal } from '@/core/hooks/useModal';
import { useOneAtATime } from '@/core/hooks/useOneAtATime';
import { useAppSelector } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import { selectIsListeningToDefaultCardChanges } from '@/domain/wallet/tamloSlice';
import { useHandleWalletDefaultCard } from '@/domain/wallet/useHandleWalletDefaultCard';
import '@/components/addWalletCard/strings';
import './strings';

interface ToggleDefaultCardCellProps {
  cardId: string;
  isLoading?: boolean;
  product?: ProductName;
  toggleDisabled?: boolean;
  borderBottom?: boolean;
  testID: string;
}

/** Makes a card the one that pays, or hands that on to another. */
export function ToggleDefaultCardCell(props: ToggleDefaultCardCellProps) {
  const {
    cardId,
    isLoading = false,
    product = 'Brand',
    toggleDisabled,
    testID,
    borderBottom,
  } = props;
  const { isDefaultCard, change } = useDefaultCardSwitch(cardId);
  const refusal = useModal();
  if (isLoading) return <SwitchCellSkeleton testID={`${testID}-skeleton`} />;
  return (
    <DefaultCardCell
      isDefaultCard={isDefaultCard}
      handleToggleDefaultCard={() => change(refusal.open)}
      isDefaultCardAlertVisible={refusal.isVisible}
      handleCloseDefaultCardAlert={refusal.close}
      toggleDisabled={toggleDisabled}
      borderBottom={borderBottom}
      product={product}
      testID={testID}
    />
  );
}

function useDefaultCardSwitch(cardId: string) {
  const { handleToggleDefault, walletDefaultCardId } = useHandleWalletDefaultCard();
  const isToldElsewhere = useAppSelector(selectIsListeningToDefaultCardChanges);
  const runAlone = useOneAtATime();
  const change = (onAttemptToUntoggleOnlyCard: () => void) =>
    runAlone(() =>
      handleToggleDefault({ cardId, onAttemptToUntoggleOnlyCard, showToast: !isToldElsewhere }),
    );
  return { isDefaultCard: walletDefaultCardId === cardId, change };
}

interface DefaultCardCellProps {
  isDefaultCard: boolean;
  handleToggleDefaultCard: () => void;
  /** Says that there is no other card to pay with. */
  isDefaultCardAlertVisible: boolean;
  handleCloseDefaultCardAlert: () => void;
  toggleDisabled?: boolean;
  borderBottom?: boolean;
  product?: ProductName;
  testID: string;
}

export function DefaultCardCell(props: DefaultCardCellProps) {
  const { handleCloseDefaultCardAlert: close, product = 'Brand', testID } = props;
  return (
    <>
      <SwitchCell
        leftColumnPrimaryLabel={templateTs1('tamloWalletDefaultCardToggleLabel')}
        LeftmostColumn={
          <VANTUIcon
            name="GenericScanQr"
            size="sxl"
            product={product}
            testID="toggle-default-card-icon"
          />
        }
        value={props.isDefaultCard}
        onValueChange={props.handleToggleDefaultCard}
        disabled={props.toggleDisabled}
        product={product}
        borderBottom={props.borderBottom}
        analytics={['DefaultCardToggle']}
        testID={testID}
      />
      <ConfirmDialog
        visible={props.isDefaultCardAlertVisible}
        icon="AccountSupport"
        title={templateTs1('addAnotherCardBeforeChangingDefaultAlert')}
        product={product}
        confirmButtonText={templateTs1('close')}
        onConfirmPress={close}
        confirmButtonAnalytics={['WalletAddCardAlertButton']}
        confirmButtonTestID={`${testID}-alert-button`}
        onCloseButton={close}
        closeButtonAnalytics={['WalletAddCardAlertClose']}
        testID={`${testID}-alert-modal`}
      />
    </>
  );
}

export const SwitchCellSkeleton = ({ testID }: { testID: string }) => (
  <SkeletonCellTemplate
    LeftmostColumn={<RoundSkeleton testID={`${testID}-round-skeleton-left`} />}
    leftColumnLabels={['Secondary']}
    rightColumnLabels={['Primary']}
    testID={testID}
  />
);
