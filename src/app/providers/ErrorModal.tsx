import { Alert, type AlertProps } from '@/core/dialogs/Alert';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { selectErrorModal } from '@/core/store/slices/appSelectors';
import { hideErrorModal } from '@/core/store/slices/appSlice';

const selectModal = selectErrorModal();

/** The one error modal that any code can raise through the store. */
export function ErrorModal() {
  const dispatch = useAppDispatch();
  // Whoever raises it names the kit's icons and products.
  const errorModal = useAppSelector(selectModal) as AlertProps;
  const hide = () => {
    dispatch(hideErrorModal());
  };
  return <Alert isErrorHaptics onPress={hide} onCloseButton={hide} {...errorModal} />;
}
