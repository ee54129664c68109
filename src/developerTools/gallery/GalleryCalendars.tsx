import { useState } from 'react';
import { Text } from 'vantu-ui/atoms/Text';
import { Calendar } from 'vantu-ui/molecules/calendar/Calendar';
import { toDayText } from 'vantu-ui/molecules/calendar/calendarDays';
import { GallerySample } from './GallerySample';

export function GalleryCalendars() {
  const [day, setDay] = useState('2026-05-14');
  return (
    <>
      <GallerySample label="One day">
        <Calendar
          standalone
          minDate="2026-04-20"
          maxDate="2026-06-10"
          defaultSelectedDate={day}
          onDayPress={(pressed) => setDay(toDayText(pressed))}
          testID="one-day"
        />
        <Text testID="picked-day">{day}</Text>
      </GallerySample>
      <GallerySample label="A range">
        <Calendar
          initialDate="2026-05-01"
          range={{ start: '2026-05-06', end: '2026-05-19' }}
          selectedDateColor="productCashPrimary"
          onDayPress={() => {}}
          testID="range"
        />
      </GallerySample>
    </>
  );
}
