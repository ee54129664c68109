import { showErrorModal } from '@/core/app/appSlice';
import { useAppDispatch } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import '../strings';

/** Tells a customer whose account isn't open yet that it can't be used. */
export function useShowUnfinishedAccount() {
  const dispatch = useAppDispatch();
  return () => {
    dispatch(
      showErrorModal({
        headerText: templateTs1('unfinishedAccountHeader'),
        subheaderText: templateTs1('unfinishedAccountSubheader'),
      }),
    );
  };
}
