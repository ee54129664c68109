import { ScreenLoadMiddleware } from './ScreenLoadMiddleware';

function setUp() {
  const sent: unknown[] = [];
  const middleware = new ScreenLoadMiddleware(
    (name, properties) => sent.push([name, properties]),
    () => 'visit',
  );
  return { sent, middleware };
}

test('a screen is reported once, when its last part has loaded, with what each part shows', () => {
  const { sent, middleware } = setUp();
  middleware.queue('Home', ['Bulletins', { status: 'loading' }]);
  middleware.queue('Home', ['Offers', { status: 'loading' }]);
  middleware.queue('Home', ['Chat', { status: 'disabled', properties: { Hidden: true } }]);
  middleware.signalScreen('Home');
  middleware.queue('Home', ['Bulletins', { status: 'loaded', properties: { Count: 2 } }]);
  expect(sent).toEqual([]);

  middleware.queue('Home', ['Offers', { status: 'loaded', properties: { Count: 1 } }]);
  middleware.queue('Home', ['Offers', { status: 'loaded', properties: { Count: 5 } }]);
  expect(sent).toEqual([
    ['Home', { 'Bulletins:Count': 2, 'Offers:Count': 1, screenEventId: 'visit' }],
  ]);
});

test('the next visit sends off a screen that is still loading, without its pending parts', () => {
  const { sent, middleware } = setUp();
  middleware.queue('Home', ['Bulletins', { status: 'loading' }]);
  middleware.signalScreen('Home');
  middleware.signalScreen('Profile');
  middleware.queue('Home', ['Bulletins', { status: 'loaded', properties: { Count: 2 } }]);
  expect(sent).toEqual([
    ['Home', { screenEventId: 'visit' }],
    ['Profile', { screenEventId: 'visit' }],
  ]);
});
