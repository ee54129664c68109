/**
 * What the first screen can do without and the next ones need. All that loads later than the first
 * screen is asked for through here: pieces that many share then come once, in one file, where a web
 * build would otherwise have a small file for each set of screens that share some.
 */
export const loadAfterWelcome = () => import('./afterWelcome');
