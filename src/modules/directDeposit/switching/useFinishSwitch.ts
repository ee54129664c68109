import { type ParamListBase, useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { useToast } from 'vantu-ui/organisms/toast/useToast';
import { USER_CHECKLIST_CACHE_TAG } from '@/core/api/constants/generalConstants';
import { readChanged } from '@/core/api/readChanged';
import { useAppDispatch } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import '../strings';

/** Takes the customer back to where the stack began once their pay has been switched. */
export function useFinishSwitch() {
  const navigation = useNavigation<NativeStackNavigationProp<ParamListBase>>();
  const toast = useToast();
  const dispatch = useAppDispatch();
  return () => {
    // It was one of the first steps.
    void readChanged(dispatch, [USER_CHECKLIST_CACHE_TAG]);
    toast.show({
      header: templateTs1('directDepositSwitchedToast'),
      product: 'Cash',
      closeOnNavigate: false,
    });
    if (navigation.isFocused()) navigation.popToTop();
  };
}
