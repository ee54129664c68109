/** The device's IANA zone name, such as "America/New_York". */
export const getTimeZoneName = (): string => Intl.DateTimeFormat().resolvedOptions().timeZone;
