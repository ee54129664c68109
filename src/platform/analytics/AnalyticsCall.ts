/** One call to an analytics service, as it would have been sent. */
export type AnalyticsCall = {
  type: 'track' | 'screen' | 'identify' | 'alias' | 'reset' | 'attribution';
  name: string;
  properties: Record<string, unknown>;
};
