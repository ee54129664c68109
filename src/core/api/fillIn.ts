/** The lists that a reply must have. */
type Lists<Reply> = {
  [Name in keyof Reply as Reply[Name] extends readonly unknown[] ? Name : never]: Reply[Name];
};

/**
 * For `transformResponse`: lists and records that the back end may leave out are there for whoever reads the reply, so
 * that its type can say so. Whoever fills in anything fills in all lists.
 */
export const fillIn =
  <Reply extends object>(empty: Partial<Reply> & Lists<Reply>) =>
  (reply: Partial<Reply> | null | undefined): Reply =>
    ({ ...empty, ...reply }) as Reply;

/** The same for a reply that is a list itself, for which some services write null where it's empty. */
export const toList = <One>(reply: One[] | null | undefined): One[] => reply ?? [];
