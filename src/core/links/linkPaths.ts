export const addLeadingSlash = (link: string) => (link.startsWith('/') ? link : `/${link}`);

export const removeLeadingSlash = (path: string) => path.replace(/^\//, '');

/** What may be logged of a link: its query holds tokens and codes. */
export const withoutQuery = (path: string) => path.replace(/[?#].*$/s, '');
