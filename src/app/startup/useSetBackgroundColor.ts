import { useEffect } from 'react';
import { NAVIGATION_THEME } from '@/core/navigation/navigationTheme';
import { isAndroid } from '@/platform/os';
import { setRootViewColor } from '@/platform/setRootViewColor';
import { startupLogger } from './startupLogger';

const setRootViewBackgroundColor = () => setRootViewColor(NAVIGATION_THEME.colors.background);

export function useSetBackgroundColor() {
  useEffect(() => {
    if (!isAndroid()) return;
    startupLogger.debug('Setting background color');
    setRootViewBackgroundColor().catch(() => {});
  }, []);
}
