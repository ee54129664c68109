export const removeLeadingSlash = (path: string) => path.replace(/^\//, '');
