import type { TestedApp } from './TestedApp.ts';

/** Opens the gallery of the design system at one group of components. */
export const openGallery = (app: TestedApp, group: string) => app.open(`/?gallery=${group}`);
