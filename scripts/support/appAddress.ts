/** The address that opens the app with launch arguments; records are written as JSON. */
export function appAddress(origin: string, launchArguments: Record<string, unknown>): string {
  const address = new URL(origin);
  for (const [name, value] of Object.entries(launchArguments)) {
    const text = typeof value === 'object' ? JSON.stringify(value) : String(value);
    // The development server takes `platform` for itself, and would answer as it does to a phone.
    address.searchParams.set(name === 'platform' ? 'playedPlatform' : name, text);
  }
  return address.href;
}
