import { useContext } from 'react';
import { TriggerTourContext } from './TriggerTourContext';

export const useTriggerTour = () => useContext(TriggerTourContext).triggerTour;
