// First, because it brings the standard URL that phones lack.
import { registerRootComponent } from 'expo';
import { App } from '@/app/App';
import { dropStrayClicks } from '@/app/dropStrayClicks';
import { showInPhoneFrame } from '@/app/showInPhoneFrame';
import { keepSplashScreen } from '@/platform/bootSplash';
import { onPageHide } from '@/platform/onPageHide';
import { isIframe } from '@/platform/os';
import { restartWhenShownAgain } from '@/platform/restartWhenShownAgain';
import '@/platform/supplyOlderBrowsers';

keepSplashScreen();
// A partner's page may be kept with the app in its frame.
if (isIframe()) onPageHide(({ persisted }) => persisted && restartWhenShownAgain());
dropStrayClicks();
// Registers "main", the name that the native app launches.
if (!showInPhoneFrame()) registerRootComponent(App);
