import { isValid } from 'date-fns/isValid';
import { type DateInput, readDate } from './readDate';

export const isDateNaN = (value: DateInput): boolean => !isValid(readDate(value));
