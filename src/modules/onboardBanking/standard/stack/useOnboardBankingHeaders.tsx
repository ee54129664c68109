import { HeaderTitle } from '@/components/onboarding/banking/headerTitles';
import '@/components/onboarding/strings';
import { useSpeedBumpDialog } from '@/core/dialogs/useSpeedBumpDialog';
import { createNavigationCloseButton } from '@/core/header/headerButtons';
import { type HeaderRendererProps, renderNavigationHeader } from '@/core/header/navigationHeader';
import { templateTs1 } from '@/core/strings/templateTs1';
import { HeaderTitleWithProgressIndicator } from './HeaderTitleWithProgressIndicator';
import { canGoBack, getExitModalLabels, hasHeaderTitle } from './headerRules';
import { useExitOnboardBanking } from './useExitOnboardBanking';

/**
 * - `welcome`: nothing is lost yet, so it is left at once.
 * - `progress`: one of the questions, with how far they have come.
 * - `standard`: a page beside them.
 * - `ending`: nothing is left to lose.
 * - `own`: the page brings its header.
 */
export type OnboardBankingHeader = 'welcome' | 'progress' | 'standard' | 'ending' | 'own';

type Render = (props: HeaderRendererProps) => React.ReactNode;

const ANALYTICS = ['OnboardBankingExitButton'] as const;

export function useOnboardBankingHeaders(): Record<OnboardBankingHeader, Render> {
  const exit = useExitOnboardBanking();
  const { showDialog } = useSpeedBumpDialog();

  const requestExit = (routeName: string) =>
    showDialog({
      ...getExitModalLabels(routeName),
      product: 'Cash',
      primaryButton: {
        text: templateTs1('onboardingExitSpeedbumpExitOnboarding'),
        analytics: ['OnboardBankingExitConfirmButton'],
        onPress: exit,
      },
      secondaryButton: {
        text: templateTs1('onboardingExitSpeedbumpContinueOnboarding'),
        analytics: ['OnboardBankingExitCancelButton'],
        onPress: () => {},
      },
    });

  const onTheWay = ({ navigation, route }: HeaderRendererProps) => ({
    hideVantuLogo: true,
    canGoBack: canGoBack(route.name) && navigation.canGoBack(),
    goBack: navigation.goBack,
    backgroundColor: 'backgroundSecondary' as const,
    headerRight: createNavigationCloseButton({
      analytics: ANALYTICS,
      onPress: () => requestExit(route.name),
    }),
  });
  const leftAtOnce = {
    hideVantuLogo: true,
    canGoBack: false,
    headerRight: createNavigationCloseButton({ analytics: ANALYTICS, onPress: exit }),
  };

  return {
    welcome: () =>
      renderNavigationHeader({
        ...leftAtOnce,
        headerTitle: HeaderTitle,
        backgroundColor: 'backgroundPrimary',
      }),
    progress: (props) =>
      renderNavigationHeader({
        ...onTheWay(props),
        headerTitle: HeaderTitleWithProgressIndicator,
      }),
    standard: (props) =>
      renderNavigationHeader({
        ...onTheWay(props),
        headerTitle: hasHeaderTitle(props.route.name) ? HeaderTitle : undefined,
      }),
    ending: () => renderNavigationHeader({ ...leftAtOnce, backgroundColor: 'backgroundSecondary' }),
    own: () => null,
  };
}
