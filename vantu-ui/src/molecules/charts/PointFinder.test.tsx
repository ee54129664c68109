import { fireEvent, screen } from '@testing-library/react-native';
import { renderInKit } from '../../testing/renderInKit';
import { PointFinder } from './PointFinder';

const DAYS = ['Mon', 'Tue', 'Wed', 'Thu', 'Fri'];
const data = DAYS.map((_, index) => ({ date: new Date(2026, 5, 1 + index), value: index }));
const plot = { left: 10, top: 10, lowest: 0, highest: 4 };

const at = (locationX: number) => ({ nativeEvent: { locationX } });

test('a finger that has rested finds the nearest point, and one that scrolls finds none', async () => {
  jest.useFakeTimers({ now: 0 });
  const found = jest.fn();
  await renderInKit(
    <PointFinder
      data={data}
      plot={plot}
      width={220}
      height={100}
      formatDate={(date) => DAYS[date.getDay() - 1] ?? ''}
      onPointSelected={found}
      testID="finder"
    />,
  );
  const finder = screen.getByTestId('finder');
  const wantsFinger = () => finder.props.onMoveShouldSetResponder();

  await fireEvent(finder, 'touchStart');
  expect(wantsFinger()).toBe(false);
  jest.advanceTimersByTime(300);
  expect(wantsFinger()).toBe(true);

  await fireEvent(finder, 'responderGrant', at(104));
  expect(found).toHaveBeenLastCalledWith(data[2]);
  expect(screen.getByText('Wed')).toBeOnTheScreen();
  await fireEvent(finder, 'responderMove', at(500));
  expect(found).toHaveBeenLastCalledWith(data[4]);
  await fireEvent(finder, 'responderRelease');
  expect(found).toHaveBeenLastCalledWith(undefined);
  expect(screen.queryByText('Fri')).toBeNull();
  jest.useRealTimers();
});
