import type { Drawing } from './drawing';
import { ICONS, type IconName } from './icons';

/** The drawing of an icon. Names also come from stored and received data: some have none. */
export const useDrawing = (name: IconName): Drawing | undefined => ICONS[name];
