import { createLocalAnalyticsClient } from '@/platform/analytics/createLocalAnalyticsClient';
import { recordAnalyticsCall } from './recordAnalyticsCall';

const client = createLocalAnalyticsClient(recordAnalyticsCall);

/** The one analytics client of the app. */
export const getSegmentClient = () => client;
