import type { ComponentType, ReactNode } from 'react';
import type { AnalyticsPair } from 'vantu-ui/analytics/AnalyticsContext';
import { HeaderTitle } from '@/components/onboarding/banking/headerTitles';
import { useSpeedBumpDialog } from '@/core/dialogs/useSpeedBumpDialog';
import { createNavigationCloseButton } from '@/core/header/headerButtons';
import { type HeaderRendererProps, renderNavigationHeader } from '@/core/header/navigationHeader';
import { templateTs1 } from '@/core/strings/templateTs1';
import '@/components/onboarding/strings';

/**
 * - `welcome`: nothing is lost yet, so it is left at once.
 * - `progress`: one of the questions, with how far they have come.
 * - `standard`: a page beside them.
 * - `ending`: nothing is left to lose.
 * - `own`: the page brings its header.
 */
export type BankingHeader = 'welcome' | 'progress' | 'standard' | 'ending' | 'own';

/** What tells the headers of one application from those of another. */
interface Flow {
  exit: () => void;
  canGoBack: (routeName: string) => boolean;
  hasTitle?: (routeName: string) => boolean;
  /** The title with how far the questions have come. */
  ProgressTitle: ComponentType;
  /** What is asked before the applicant leaves. */
  getExitModalLabels: (routeName: string) => { header: string; primaryBody: string };
  analytics: Record<'close' | 'confirm' | 'cancel', AnalyticsPair>;
  /** Of the dialog that asks it. */
  exitTestID?: string;
}

type Render = (props: HeaderRendererProps) => ReactNode;

/** The headers of an application for a checking account. */
export function useBankingHeaders(flow: Flow): Record<BankingHeader, Render> {
  const { exit, canGoBack, hasTitle = () => true, analytics } = flow;
  const { showDialog } = useSpeedBumpDialog();

  const requestExit = (routeName: string) =>
    showDialog({
      ...flow.getExitModalLabels(routeName),
      product: 'Cash',
      primaryButton: {
        text: templateTs1('onboardingExitSpeedbumpExitOnboarding'),
        analytics: analytics.confirm,
        onPress: exit,
      },
      secondaryButton: {
        text: templateTs1('onboardingExitSpeedbumpContinueOnboarding'),
        analytics: analytics.cancel,
        onPress: () => {},
      },
      testID: flow.exitTestID,
    });

  const titleOf = ({ route }: HeaderRendererProps) =>
    hasTitle(route.name) ? <HeaderTitle /> : undefined;
  const onTheWay = ({ navigation, route }: HeaderRendererProps) => ({
    hideVantuLogo: true,
    canGoBack: canGoBack(route.name) && navigation.canGoBack(),
    goBack: navigation.goBack,
    backgroundColor: 'backgroundSecondary' as const,
    headerRight: createNavigationCloseButton({
      analytics: analytics.close,
      onPress: () => requestExit(route.name),
    }),
  });
  const leftAtOnce = {
    hideVantuLogo: true,
    canGoBack: false,
    headerRight: createNavigationCloseButton({ analytics: analytics.close, onPress: exit }),
  };

  return {
    welcome: () =>
      renderNavigationHeader({
        ...leftAtOnce,
        headerTitle: <HeaderTitle />,
        backgroundColor: 'backgroundPrimary',
      }),
    progress: (props) =>
      renderNavigationHeader({ ...onTheWay(props), headerTitle: <flow.ProgressTitle /> }),
    standard: (props) =>
      renderNavigationHeader({ ...onTheWay(props), headerTitle: titleOf(props) }),
    ending: (props) =>
      renderNavigationHeader({
        ...leftAtOnce,
        headerTitle: titleOf(props),
        backgroundColor: 'backgroundSecondary',
      }),
    own: () => null,
  };
}
