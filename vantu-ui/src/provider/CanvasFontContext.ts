import { createContext } from 'react';
import { type FontMap, fontMap } from '../theme/fontMap';

/** The font files by family that text on a drawing canvas is set in. */
export const CanvasFontContext = createContext<FontMap>(fontMap);
