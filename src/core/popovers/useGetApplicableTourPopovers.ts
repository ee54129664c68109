import { useContext } from 'react';
import { TriggerTourContext } from './TriggerTourContext';

export const useGetApplicableTourPopovers = () =>
  useContext(TriggerTourContext).getApplicableTourPopovers();
