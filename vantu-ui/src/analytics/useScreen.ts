import { useContext } from 'react';
import { AnalyticsContext } from './AnalyticsContext';

export const useScreen = () => useContext(AnalyticsContext).screen;
