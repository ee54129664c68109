import { createContext } from 'react';
import { startTimeTracking, stopTimeTracking } from './timeTrackers';

/** The service that times waits, for code above the screens. */
export const TimeTrackingContext = createContext({ startTimeTracking, stopTimeTracking });
