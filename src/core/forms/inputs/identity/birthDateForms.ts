const DATE_LENGTH = 10;

/** MM/DD/YYYY as the back end takes it: YYYY-MM-DD. */
export function formatDisplayDateForApplication(date: string, separator = '/'): string {
  if (date.length !== DATE_LENGTH) return '';
  const [month, day, year] = date.split(separator);
  return `${year}-${month}-${day}`;
}

export function formatApplicationDateForDisplay(date: string): string {
  if (date.length !== DATE_LENGTH) return '';
  const [year, month, day] = date.split('-');
  return `${month}/${day}/${year}`;
}
