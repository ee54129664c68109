/** What a mutation tells of its HTTP reply beside the data. */
export type ReplyMeta = { response?: { ok: boolean } };
