import { STAND_IN_PATHS } from '../../../src/core/api/constants/standInPaths.ts';
import { hosts } from '../../../src/core/settings/settings.ts';
import type { Call, CustomerCall, Route } from '../../framework/route.ts';

const MADE_UP_SITE = /https:\/\/([\w.-]+\.example)\b/g;

/** Links that the app opens itself stay as they are. */
const opensInApp = (host: string) => Object.values<string>(hosts).includes(host);

/** Has the websites that the route's replies name be played here: nothing answers at their own addresses. */
export const playsWebsites = (route: Route): Route => ({
  ...route,
  answer: async (call: Call<never>) => {
    const reply: unknown = await route.answer(call as CustomerCall<never>);
    if (reply === undefined || reply instanceof Response) return reply;
    const websites = `http://${call.headers.get('host')}${STAND_IN_PATHS.WEBSITES}`;
    const text = JSON.stringify(reply).replace(MADE_UP_SITE, (address, host) =>
      opensInApp(host) ? address : `${websites}/${host}`,
    );
    return JSON.parse(text);
  },
});
