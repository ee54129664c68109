const PATH = /^\/?link\/vantuToVantu\/([^/?#]+)\/([^/?#]+)(?:\/([^/?#]+))?\/?(?:[?#]|$)/i;

/** What a path such as "link/vantuToVantu/send/ana/QRCode" says. Its query has no say. */
export function readLinkPath(path: string) {
  const [, action, username, source] = PATH.exec(path) ?? [];
  if (!action || !username) return undefined;
  try {
    return { action: action.toLowerCase(), username: decodeURIComponent(username), source };
  } catch {
    return undefined;
  }
}
