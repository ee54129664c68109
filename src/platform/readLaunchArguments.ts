import { LaunchArguments } from 'react-native-launch-arguments';

/** The arguments a test harness started the app with. */
export function readLaunchArguments(): Record<string, unknown> {
  return LaunchArguments.value<Record<string, unknown>>();
}
