/** Leaves the app for another page, which takes its place in the browser's history. */
export async function replacePage(url: string): Promise<void> {
  window.location.replace(url);
}
