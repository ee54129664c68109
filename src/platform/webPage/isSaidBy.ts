/**
 * Whether it is the site of this address that says something in a phone's page of the web. The frames in it could speak, too.
 * Android names only the site of who does, and calls it "null" where there is none.
 */
export const isSaidBy = (address: string, { url }: { url: string }): boolean =>
  `${url}/`.startsWith(`${new URL(address).origin}/`);
