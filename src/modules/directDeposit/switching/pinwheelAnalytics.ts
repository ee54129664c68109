import type { AnalyticsProperties } from '@/platform/analytics';
import type { PinwheelMessage, PinwheelMeta } from '@/platform/payrollSwitching/PinwheelLink';

type Tracked = [name: string, properties?: AnalyticsProperties];

/** What analytics are told of a customer's steps at the firm. */
export function toPinwheelAnalytics(message: PinwheelMessage): Tracked {
  switch (message.type) {
    case 'login': {
      const { accountId, platformId } = message.meta;
      return ['pinwheel: provider account login event', { accountId, platformId }];
    }
    case 'error':
      return [
        'pinwheel: error event',
        { code: message.error?.code, message: message.error?.message },
      ];
    case 'success':
      return ['pinwheel: account linking success event'];
    case 'exit':
      return ['pinwheel: exit event', { code: message.meta?.code, message: message.meta?.message }];
    case 'event':
      return toEvent(message.name, message.meta);
  }
}

function toEvent(name: string, meta: PinwheelMeta = {}): Tracked {
  const { screenName, selectedPlatformName, allocation } = meta;
  switch (name) {
    case 'open':
      return ['pinwheel: open sdk event'];
    case 'select_employer':
      return ['pinwheel: select employer event', { employer: meta.selectedEmployerName }];
    case 'select_platform':
      return ['pinwheel: platform provider event', { platform: selectedPlatformName }];
    case 'screen_transition':
      return [
        'pinwheel: screen transition event',
        // Before the customer signs in, the platform is only a guess.
        { screenName, platformName: screenName === 'LOGIN' ? selectedPlatformName : undefined },
      ];
    case 'input_allocation':
      return [
        'pinwheel: input allocation event',
        {
          action: meta.action,
          allocationValue: allocation?.value,
          allocationType: allocation?.type,
        },
      ];
    case 'dd_form_begin':
      return ['pinwheel: pdf form begin event'];
    case 'dd_form_create':
      return ['pinwheel: pdf form create event'];
    case 'dd_form_download':
      return ['pinwheel: pdf form download event'];
    default:
      return ['pinwheel: general event', { eventName: name }];
  }
}
