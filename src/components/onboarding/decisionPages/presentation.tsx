import { type ComponentType, memo, useState } from 'react';
import { useAppSelector } from '@/core/store/hooks';
import { selectDepartures } from '@/core/store/slices/sessionSlice';

/** A page that tells how an application ended: what draws it, and with what. */
export interface PresentationConfig {
  // biome-ignore lint/suspicious/noExplicitAny: each template takes props of its own
  template: ComponentType<any>;
  props: object;
}

/** Keeps a template and its props to each other. */
export const presentationOf = <Props extends object>(
  template: ComponentType<Props>,
  props: Props,
): PresentationConfig => ({ template, props });

/**
 * Draws the page; nothing when there is none. Where it still shows once the customer has left, as in a partner's page,
 * it goes on saying what it said.
 */
export function usePresentationFromConfig(config?: PresentationConfig) {
  const departures = useAppSelector(selectDepartures);
  const [departuresBefore] = useState(departures);
  return config && <Presentation {...config} hasLeft={departures !== departuresBefore} />;
}

const Presentation = memo(
  ({ template: Template, props }: PresentationConfig & { hasLeft: boolean }) => (
    <Template {...props} />
  ),
  (_, { hasLeft }) => hasLeft,
);
