import { showErrorModal } from '@/core/app/appSlice';
import type { AppDispatch } from '@/core/store/createStore';
import { templateTs1 } from '@/core/strings/templateTs1';
import { getNetworkState } from '@/platform/network/networkState';

/** Raises the error modal, which blames the connection when there is none. */
export const showNetworkAwareError = () => async (dispatch: AppDispatch) => {
  const isReachable = await getNetworkState().then(
    (state) => state.isInternetReachable === true,
    () => false,
  );
  dispatch(
    showErrorModal(
      isReachable
        ? undefined
        : {
            headerText: templateTs1('connectionErrorModalHeader'),
            subheaderText: templateTs1('connectionErrorModalMessage'),
          },
    ),
  );
};
