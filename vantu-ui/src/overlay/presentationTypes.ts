/** How an overlay comes and goes: faded, there at once and faded out, or up from the bottom edge. */
export type PresentationType = 'FADE' | 'LOADER' | 'SLIDE';
