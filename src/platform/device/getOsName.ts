/** The system underneath, also of the phone whose browser shows the app: "iOS", "Android" or another. */
export async function getOsName(): Promise<string | null> {
  const { osName } = await import('expo-device');
  return osName;
}
