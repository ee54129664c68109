import type { ComponentProps } from 'react';
import { monitoringName } from 'vantu-ui/analytics/monitoringName';
import { createThemedBox } from 'vantu-ui/atoms/createThemedBox';
import { PressableBase } from 'vantu-ui/atoms/PressableBase';
import { useClickAnalytics } from '@/core/analytics/useClickAnalytics';

const PressableBox = createThemedBox(PressableBase);

type PressableContainerProps = ComponentProps<typeof PressableBox> & {
  analytics?: Parameters<typeof useClickAnalytics>[0];
  'dd-action-name'?: string;
};

/** A pressable box that reports its clicks with the page and the visit they were made on. */
export function PressableContainer(props: PressableContainerProps) {
  const { analytics, onPress, 'dd-action-name': actionName, ...rest } = props;
  const press = useClickAnalytics(analytics, onPress ?? undefined);
  return (
    <PressableBox
      {...monitoringName(actionName ?? rest.testID ?? analytics?.[0])}
      {...rest}
      onPress={press}
    />
  );
}
