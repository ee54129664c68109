/**
 * Starts the app anew where a release may have replaced the files that this page knows, and tells whether it does.
 * Out of reach, the page stays, as it couldn't be loaded either.
 */
export async function takeNewRelease(): Promise<boolean> {
  const page = await fetch(window.location.href, {
    cache: 'no-store',
    headers: { accept: 'text/html' },
  }).catch(() => undefined);
  if (!page?.ok) return false;
  window.location.reload();
  return true;
}
