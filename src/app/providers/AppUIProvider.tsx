import type { PropsWithChildren } from 'react';
import { VantuUIProvider } from 'vantu-ui/provider/VantuUIProvider';
import { useKitAnalytics } from '@/core/analytics/useKitAnalytics';
import { getLaunchArgument } from '@/core/settings/environment';

const isSwitchedOn = (name: string) => getLaunchArgument<unknown>(name) === true;

const e2eLaunchArgs = {
  isE2ETest: isSwitchedOn('isE2ETest'),
  e2eDetoxPatchInlineLink: isSwitchedOn('e2eDetoxPatchInlineLink'),
};

/** The design system's root, which reports through the app's analytics. */
export function AppUIProvider({ children }: PropsWithChildren) {
  const analytics = useKitAnalytics();
  return <VantuUIProvider config={{ analytics, e2eLaunchArgs }}>{children}</VantuUIProvider>;
}
