import type { ComponentType } from 'react';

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

/** Draws the page; nothing when there is none. */
export function usePresentationFromConfig(config?: PresentationConfig) {
  if (!config) return undefined;
  const { template: Template, props } = config;
  return <Template {...props} />;
}
