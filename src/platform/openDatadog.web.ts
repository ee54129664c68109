import { datadogRum } from '@datadog/browser-rum-slim';
import { getAppVersionNumber } from './device/getAppVersionNumber';
import type { MonitoringClient, MonitoringService } from './MonitoringClient';
import { isIframe } from './os';

type BeforeSend = NonNullable<Parameters<typeof datadogRum.init>[0]['beforeSend']>;

export function openDatadog(service: MonitoringService): MonitoringClient {
  const { applicationId, clientToken, site, sampleRate, standIn } = service;
  datadogRum.init({
    applicationId,
    clientToken,
    site: site as 'datadoghq.com',
    service: 'tamlo',
    version: getAppVersionNumber(),
    sessionSampleRate: sampleRate,
    telemetrySampleRate: 0,
    // Otherwise a cookie; in a partner's frame nothing is kept.
    sessionPersistence: isIframe() ? 'memory' : 'local-storage',
    trackAnonymousUser: false,
    trackViewsManually: true,
    // These would tell what customers press and ask for.
    trackUserInteractions: false,
    trackResources: false,
    trackLongTasks: false,
    beforeSend: withoutSecrets,
    ...(standIn && { proxy: ({ path, parameters }) => `${standIn}${path}?${parameters}` }),
  });
  return {
    startView: (name) => datadogRum.startView(name),
    addTiming: (name, ms) => datadogRum.addTiming(name, ms),
    addError({ message, stack, source }) {
      datadogRum.addError(Object.assign(new Error(message), { stack }), { source });
    },
  };
}

/**
 * Tokens travel in the page's address, and what an error says may hold what a customer typed. Of errors that nobody
 * caught, their kind and place are enough; what the app writes to the console stays there.
 */
const withoutSecrets: BeforeSend = (event) => {
  event.view.url = window.location.origin;
  event.view.referrer = '';
  if (event.type !== 'error' || event.error.source === 'custom') return true;
  const { error } = event;
  // Causes go out as they are: they can only be held back with the whole.
  if (error.source !== 'source' || error.causes) return false;
  error.message = error.type ?? 'Unknown';
  const places = error.stack?.match(/\n\s+at .* @ .*/g) ?? [];
  error.stack = error.message + places.join('').replace(/[?#]\S*/g, '');
  return true;
};
