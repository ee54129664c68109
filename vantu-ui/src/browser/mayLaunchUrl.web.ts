/** A browser gets ready by itself. */
export function mayLaunchUrl(_url: string, _otherUrls: string[]): void {}
