/** A user name as it is shown. */
export const generateContactUserName = (username: string): string => `@${username}`;
