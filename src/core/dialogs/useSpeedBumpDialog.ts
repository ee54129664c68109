import { useContext } from 'react';
import { SpeedBumpDialogContext } from './SpeedBumpDialogContext';

export const useSpeedBumpDialog = () => useContext(SpeedBumpDialogContext);
