/**
 * For `transformResponse`: lists and records that the back end may leave out are there for whoever reads the reply, so
 * that its type can say so.
 */
export const fillIn =
  <Reply extends object>(empty: Partial<Reply>) =>
  (reply: Partial<Reply> | null | undefined): Reply =>
    ({ ...empty, ...reply }) as Reply;
