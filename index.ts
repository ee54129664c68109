// First, because it brings the standard URL that phones lack.
import { registerRootComponent } from 'expo';
import { App } from '@/app/App';
import { keepSplashScreen } from '@/platform/bootSplash/bootSplash';

keepSplashScreen();
// Registers "main", the name that the native app launches.
registerRootComponent(App);
