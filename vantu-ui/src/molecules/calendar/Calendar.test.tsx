import { fireEvent, screen } from '@testing-library/react-native';
import { renderInKit } from '../../testing/renderInKit';
import { Calendar } from './Calendar';
import { getWeeks } from './calendarDays';

test('days stand under their weekday, also in a leap year', () => {
  const weeks = getWeeks({ year: 2028, month: 2 });
  expect(weeks[0]?.map((day) => day?.day)).toEqual([undefined, undefined, 1, 2, 3, 4, 5]);
  expect(weeks.flat().filter(Boolean)).toHaveLength(29);
});

test('offers the days of its range only, over the end of a year', async () => {
  const onDayPress = jest.fn();
  await renderInKit(
    <Calendar
      minDate="2025-12-30"
      maxDate="2026-01-02"
      defaultSelectedDate="2026-01-01"
      onDayPress={onDayPress}
    />,
  );
  await fireEvent.press(screen.getByLabelText('Saturday, January 3, 2026'));
  const next = screen.getByRole('button', { name: 'Next month' });
  expect(next).toBeDisabled();
  await fireEvent.press(next);
  await fireEvent.press(screen.getByLabelText('Previous month'));
  await fireEvent.press(screen.getByLabelText('Monday, December 29, 2025'));
  expect(onDayPress).not.toHaveBeenCalled();
  await fireEvent.press(screen.getByLabelText('Wednesday, December 31, 2025'));
  expect(onDayPress).toHaveBeenCalledWith({ year: 2025, month: 12, day: 31 });
});
