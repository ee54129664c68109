let version = 0;

/**
 * Goes up with every new session and every sign-out. Work that began under an earlier version must
 * not put its result in place of what came since.
 */
export const getSessionVersion = () => version;

export function nextSessionVersion() {
  version += 1;
}
