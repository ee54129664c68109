import { createNavigationCloseButton } from '@/core/header/headerButtons';
import type { HeaderNavigation } from '@/core/header/leaveScreen';
import { screenOptions } from '@/core/header/navigationHeader';
import { templateTs1 } from '@/core/strings/templateTs1';
import { closableOptions } from './screens';
import '@/components/accountNumbers/strings';

interface OptionsProps {
  navigation: HeaderNavigation & { getState(): { routes: { key: string }[] } };
  route: { key: string; params?: { isChildFlow?: boolean; isModal?: boolean } };
}

/** Another flow that led here is gone back to; the stack has nothing below its first page. */
function childFlowOptions({ navigation, route }: OptionsProps) {
  const { isChildFlow = false, isModal = false } = route.params ?? {};
  const isFirst = navigation.getState().routes[0]?.key === route.key;
  return screenOptions({
    title: templateTs1('directDepositTitle'),
    headerRight: isChildFlow
      ? createNavigationCloseButton({
          navigation,
          navigationAction: isModal || isFirst ? 'go-to-parent' : 'pop-to-top',
        })
      : undefined,
  });
}

/** Among the settings, the pages about direct deposit have a way back, as all others here do. */
export const directDepositOptions = {
  AccountNumbers: closableOptions('navigationProfileAccountNumbersTitle'),
  DirectDeposit: childFlowOptions,
  AtomicLanding: childFlowOptions,
  DirectDepositSendPDFForm: ({ navigation }: Pick<OptionsProps, 'navigation'>) =>
    screenOptions({
      title: templateTs1('directDepositFormTitle'),
      headerRight: createNavigationCloseButton({
        navigation,
        navigationAction: 'go-to-parent',
        analytics: ['DirectDepositSendFormCloseButton'],
      }),
    }),
};
