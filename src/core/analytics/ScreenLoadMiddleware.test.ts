/*
 * Drives the middleware without React. setUp collects each report in `sent` and numbers the
 * visits, so the screenEventId in a report tells which visit it was counted under.
 */
import { ScreenLoadMiddleware } from './ScreenLoadMiddleware';

function setUp() {
  const sent: unknown[] = [];
  let visits = 0;
  const middleware = new ScreenLoadMiddleware(
    (name, properties) => sent.push([name, properties]),
    () => `visit ${visits}`,
  );
  /** As the navigation does it: a visit has its id before its screen is signalled. */
  const visit = (screenName: string) => {
    visits += 1;
    middleware.signalScreen(screenName);
  };
  return { sent, middleware, visit };
}

test('a screen is reported once, when its last part has loaded, with what each part shows', () => {
  const { sent, middleware, visit } = setUp();
  middleware.queue('Home', ['Bulletins', { status: 'loading' }]);
  middleware.queue('Home', ['Offers', { status: 'loading' }]);
  // A disabled part neither holds the report back nor adds to it: no 'Chat:Hidden' appears below.
  middleware.queue('Home', ['Chat', { status: 'disabled', properties: { Hidden: true } }]);
  visit('Home');
  middleware.queue('Home', ['Bulletins', { status: 'loaded', properties: { Count: 2 } }]);
  expect(sent).toEqual([]);

  middleware.queue('Home', ['Offers', { status: 'loaded', properties: { Count: 1 } }]);
  // The line before completed the screen and sent it, so no visit is held any more; the 5 replaces
  // the queued 1 without a second report.
  middleware.queue('Home', ['Offers', { status: 'loaded', properties: { Count: 5 } }]);
  expect(sent).toEqual([
    ['Home', { 'Bulletins:Count': 2, 'Offers:Count': 1, screenEventId: 'visit 1' }],
  ]);
});

test('the next visit sends off a screen that is still loading, under its own visit and without its pending parts', () => {
  const { sent, middleware, visit } = setUp();
  middleware.queue('Home', ['Bulletins', { status: 'loading' }]);
  visit('Home');
  // Signalling Profile first publishes Home. The counter already stands at 2 by then, yet Home
  // keeps 'visit 1', taken when it was signalled.
  visit('Profile');
  middleware.queue('Home', ['Bulletins', { status: 'loaded', properties: { Count: 2 } }]);
  expect(sent).toEqual([
    ['Home', { screenEventId: 'visit 1' }],
    ['Profile', { screenEventId: 'visit 2' }],
  ]);
});
