import { startTimeTracking, stopAutoTimeTrackers, stopTimeTracking } from './timeTrackers';

test('an action is timed up to the next screen, a wait up to its own end', () => {
  jest.useFakeTimers();
  const log = jest.spyOn(console, 'log');
  const timings = () => log.mock.calls.map(([line, { eventContext }]) => [line, eventContext]);

  startTimeTracking({ key: 'LoadingModal', stopManually: true });
  jest.advanceTimersByTime(100);
  startTimeTracking({ key: 'LoadingModal', stopManually: true });
  startTimeTracking({ key: 'Submit', context: { eventContext: 'Onboarding' } });
  jest.advanceTimersByTime(300);
  stopAutoTimeTrackers();
  stopTimeTracking({ key: 'Submit' });
  jest.advanceTimersByTime(200);
  stopTimeTracking({ key: 'LoadingModal' });

  expect(timings()).toEqual([
    ['INFO [Time Tracking] Submit took 300 ms', 'Onboarding'],
    ['INFO [Time Tracking] LoadingModal took 600 ms', undefined],
  ]);
  jest.useRealTimers();
});
