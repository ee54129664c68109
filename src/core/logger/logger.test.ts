/*
 * Pins down what reaches the console: the line's format, the context merged into it, and what is
 * kept out of it. The console's log is replaced by a spy, and its recorded calls are compared.
 */
import { baseLogger } from './baseLogger';
import { EnhancedLogger, LOGGER_FIELDS_TO_PRESERVE } from './EnhancedLogger';

const written = jest.spyOn(console, 'log');
// Also drops the throwing implementation that one test installs, so it doesn't carry over to the
// next.
beforeEach(() => written.mockReset());

test('a level method works on its own and writes under its logger’s namespace', () => {
  // The shared context lives in the module and isn't reset between tests, so the next test's
  // expected lines carry this screen too.
  baseLogger.updateLoggingContext({ screen: 'Home' });
  const { error } = baseLogger.extend('Session Service');
  error('Refresh failed', { status: 500 });
  expect(written).toHaveBeenCalledWith('ERROR [Session Service] Refresh failed', {
    screen: 'Home',
    status: 500,
  });
});

test('a line says what an error was, not what it or the reply holds', () => {
  // A status together with data counts as an error, so only "403 RISK_DENIED" is left of it,
  // whichever field holds it.
  const reply = { status: 403, data: { type: 'RISK_DENIED', ssn: '123-45-6789' } };
  baseLogger.error('Refused', {
    cause: reply,
    meta: { failure: new TypeError('Ann Lee, 123-45-6789') },
    link: 'https://link.tamlo.example/link/login?ticket=s3cret',
  });
  // Spread, the context itself looks like an error and is described as a string, which then goes
  // under the field error.
  baseLogger.error('Spread', { ...reply });
  expect(written.mock.calls.map(([, context]) => context)).toEqual([
    {
      screen: 'Home',
      cause: '403 RISK_DENIED',
      meta: { failure: 'TypeError' },
      link: 'https://link.tamlo.example/link/login',
    },
    { screen: 'Home', error: '403 RISK_DENIED' },
  ]);
});

test('a log line never fails its caller', () => {
  written.mockImplementation(() => {
    throw new Error('console is gone');
  });
  // The getter throws while the context is being fitted, which happens inside the same try as the
  // console call.
  const unreadable = {
    get error() {
      throw new Error('no access');
    },
  };
  expect(() => baseLogger.warn('Careful', unreadable)).not.toThrow();
});

test('lines carry the team and what was set, until a reset that keeps the lasting fields', () => {
  const logger = new EnhancedLogger({ namespace: 'Wallet', teamTag: 'PAY' }).setContext({
    product_intent: 'wallet',
    application_id: 'a1',
  });
  logger.info('Started');
  logger.resetContext({ preserveFields: LOGGER_FIELDS_TO_PRESERVE });
  // Taken off its object, the method still works, as it is an arrow function bound to its logger.
  const { info } = logger;
  info('Started over');

  const contexts = written.mock.calls.map(([, context]) => context);
  // A partial match, because the lines also carry the shared screen.
  expect(contexts[0]).toMatchObject({
    team_tag: 'PAY',
    product_intent: 'wallet',
    application_id: 'a1',
  });
  expect(contexts[1]).toMatchObject({ team_tag: 'PAY', product_intent: 'wallet' });
  expect(contexts[1]).not.toHaveProperty('application_id');
});
