import { type ParamListBase, useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { useToast } from 'vantu-ui/organisms/toast/useToast';
import { templateTs1 } from '@/core/strings/templateTs1';
import '../strings';

/** Takes the customer back to where the stack began once their pay has been switched. */
export function useFinishSwitch() {
  const navigation = useNavigation<NativeStackNavigationProp<ParamListBase>>();
  const toast = useToast();
  return () => {
    toast.show({
      header: templateTs1('directDepositSwitchedToast'),
      product: 'Cash',
      closeOnNavigate: false,
    });
    if (navigation.isFocused()) navigation.popToTop();
  };
}
