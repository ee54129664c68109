/** The address that opens the app with launch arguments; records are written as JSON. */
export function appAddress(origin: string, launchArguments: Record<string, unknown>): string {
  const address = new URL(origin);
  for (const [name, value] of Object.entries(launchArguments)) {
    const text = typeof value === 'object' ? JSON.stringify(value) : String(value);
    address.searchParams.set(name, text);
  }
  return address.href;
}
