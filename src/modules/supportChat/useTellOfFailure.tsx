import { VANTUIcon } from 'vantu-ui/atoms/VANTUIcon';
import { useToast } from 'vantu-ui/organisms/toast/useToast';

/** Says over the chat, which goes on, what didn't work. */
export function useTellOfFailure() {
  const toast = useToast();
  return (header: string, subheader: string) =>
    toast.show({ header, subheader, icon: <VANTUIcon name="GenericWarningCircle" size="xl" /> });
}
