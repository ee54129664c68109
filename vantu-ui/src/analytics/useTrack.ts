import { useContext } from 'react';
import { AnalyticsContext } from './AnalyticsContext';

export const useTrack = () => useContext(AnalyticsContext).track;
