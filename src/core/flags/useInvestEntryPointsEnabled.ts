import { useBooleanFlag } from './useBooleanFlag';

export const useInvestEntryPointsEnabled = () => useBooleanFlag('user-can-view-invest-tile');
