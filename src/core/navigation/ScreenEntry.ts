import type { ComponentType } from 'react';

/** A screen of a stack that knows a few kinds of headers. */
export type ScreenEntry<Header> = {
  /** Each screen takes the props of its own route. */
  // biome-ignore lint/suspicious/noExplicitAny: the stack hands every screen what its route holds
  component: ComponentType<any>;
  header: Header;
};
