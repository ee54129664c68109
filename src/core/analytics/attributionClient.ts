/*
 * Keeps attribution events in the in-memory record of analytics calls, their custom data as
 * properties; customer builds keep none.
 */
import type { AttributionClient } from '@/platform/analytics/AttributionClient';
import { recordAnalyticsCall } from './recordAnalyticsCall';

export const attributionClient: AttributionClient = {
  async logEvent({ name, customData }) {
    recordAnalyticsCall({ type: 'attribution', name, properties: customData });
  },
};
