/** Leaves the app for another page, which takes its place in the browser's history. */
export async function replacePage(url: string): Promise<void> {
  // Another kind of address could run code in the app.
  if (/^https?:/i.test(url)) window.location.replace(url);
}
