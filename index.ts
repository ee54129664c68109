// First, because it brings the standard URL that phones lack.
import { registerRootComponent } from 'expo';
import { App } from '@/app/App';
import { dropStrayClicks } from '@/app/dropStrayClicks';
import { restartWhenShownAgain } from '@/app/restartWhenShownAgain';
import { showInPhoneFrame } from '@/app/showInPhoneFrame';
import { keepSplashScreen } from '@/platform/bootSplash';

keepSplashScreen();
restartWhenShownAgain();
dropStrayClicks();
// Registers "main", the name that the native app launches.
if (!showInPhoneFrame()) registerRootComponent(App);
