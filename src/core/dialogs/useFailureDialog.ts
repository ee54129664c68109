import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import type { ProductName } from 'vantu-ui/theme/productNames';
import type { explainFailure } from '@/core/api/explainFailure';
import { useModal } from '@/core/hooks/useModal';
import { useAppDispatch } from '@/core/store/hooks';
import { showErrorModal } from '@/core/store/slices/appSlice';

type Explanation = ReturnType<typeof explainFailure>;

/** For a page's own dialog about a failure. Whoever has left the page meanwhile hears of it all the same. */
export function useFailureDialog(product: ProductName) {
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  const { isVisible, open, close } = useModal();
  // The words stay while the dialog fades.
  const [explanation, setExplanation] = useState<Explanation>();
  const tell = (reason: Explanation) => {
    if (!navigation.isFocused()) {
      dispatch(showErrorModal({ ...reason, product }));
      return;
    }
    setExplanation(reason);
    open();
  };
  return { ...explanation, isVisible, close, tell };
}
