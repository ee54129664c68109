import { NativeModules } from 'react-native';
import { type ESimModule, playESimModule } from './ESimModule';

/** Only some builds have the phone's own; the stand-in at the address given takes its place. */
export const getESimModule = (standInAddress?: string): ESimModule | undefined =>
  NativeModules.ESimModule ?? playESimModule(standInAddress);
