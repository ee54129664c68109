import { baseLogger } from './baseLogger';
import { EnhancedLogger, LOGGER_FIELDS_TO_PRESERVE } from './EnhancedLogger';

const written = jest.spyOn(console, 'log');
beforeEach(() => written.mockReset());

test('a level method works on its own and writes under its logger’s namespace', () => {
  baseLogger.updateLoggingContext({ screen: 'Home' });
  const { error } = baseLogger.extend('Session Service');
  error('Refresh failed', { status: 500 });
  expect(written).toHaveBeenCalledWith('ERROR [Session Service] Refresh failed', {
    screen: 'Home',
    status: 500,
  });
});

test('a log line never fails its caller', () => {
  written.mockImplementation(() => {
    throw new Error('console is gone');
  });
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
  const { info } = logger;
  info('Started over');

  const contexts = written.mock.calls.map(([, context]) => context);
  expect(contexts[0]).toMatchObject({
    team_tag: 'PAY',
    product_intent: 'wallet',
    application_id: 'a1',
  });
  expect(contexts[1]).toMatchObject({ team_tag: 'PAY', product_intent: 'wallet' });
  expect(contexts[1]).not.toHaveProperty('application_id');
});
