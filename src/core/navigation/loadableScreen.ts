import type { ComponentType } from 'react';

export type LoadableScreen<Props extends object> = {
  /** Absent until its code is there. */
  readonly component?: ComponentType<Props>;
  load: () => Promise<ComponentType<Props>>;
};

/** A screen whose code is loaded once, and again only after a failure. */
export function loadableScreen<Props extends object>(
  load: () => Promise<ComponentType<Props>>,
): LoadableScreen<Props> {
  let component: ComponentType<Props> | undefined;
  return {
    get component() {
      return component;
    },
    async load() {
      component ??= await load();
      return component;
    },
  };
}
