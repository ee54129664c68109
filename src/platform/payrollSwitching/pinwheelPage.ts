/** The page that runs the firm's script. Phones have it from the web app, at the address that is set. */
export const pinwheelPage = (address: string): string => address;
