/** A page with which the stand-in back end plays a firm that the app works with. */
export type PartnerPage = {
  title: string;
  url: string;
  secrets: Record<string, string>;
};

/** Secrets go after the #, which stays out of the records of servers. */
export const partnerPageUrl = ({ url, secrets }: PartnerPage, returnTo?: string): string =>
  `${url}#${new URLSearchParams({ ...secrets, ...(returnTo && { 'return-to': returnTo }) })}`;
