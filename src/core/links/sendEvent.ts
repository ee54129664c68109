import { baseLogger } from '@/core/logger/baseLogger';
import { config } from '@/core/settings/config';
import { optional } from '@/core/settings/settings';
import { forgetLaunchLink } from './launchLink';

const logger = baseLogger.extend('SEND_EVENT_WEB');

/** The partners' sites whose pages may hold the app in a frame; no other page hears of an exit. */
const HOST_PAGE_ORIGINS = (
  optional.HOST_PAGE_ORIGIN || new URL(config.GROVANE_HOST_PAGE_URL).origin
)
  .split(',')
  .map((site) => site.trim())
  .filter(Boolean);

type ExitEvent = {
  /** How the flow ended, such as "APPROVED" or "CUSTOMER_CANCELLED". */
  type: string;
  paymentMethodId?: string;
  termLength?: number | string;
  monthlyInstallmentAmount?: number | string;
  creditCardApplicationType?: string;
  creditCardCardType?: string;
};

type MessageHandler = { postMessage: (message: string) => void };

declare global {
  var ReactNativeWebView: MessageHandler | undefined;
  var vantuHandler: MessageHandler | undefined;
  var webkit: { messageHandlers?: { vantuHandler?: MessageHandler } } | undefined;
}

/** Whoever hears of the end may take the app away at once. What was just counted goes out first. */
const TIME_TO_COUNT_MS = 50;

/** Each visit loads this page anew. */
let hasTold = false;

/**
 * Tells the page or the app that holds this one how the visit ended. On its own the app tells nobody.
 * Only the first ending counts, whatever the customer still does before the host takes the app away.
 */
export function sendEvent(event: ExitEvent) {
  forgetLaunchLink();
  if (hasTold) return;
  const message = JSON.stringify({
    name: 'exit',
    properties: {
      application_status: event.type,
      payment_method_id: event.paymentMethodId,
      term_length: event.termLength,
      monthly_installment_amount: event.monthlyInstallmentAmount,
      application_type: event.creditCardApplicationType,
      card_type: event.creditCardCardType,
    },
  });
  logger.debug(`Web event posted: ${message}`);

  const { parent, window, ReactNativeWebView, vantuHandler, webkit } = globalThis;
  const page = parent !== window ? parent : undefined;
  const handlers = [ReactNativeWebView, vantuHandler, webkit?.messageHandlers?.vantuHandler];
  hasTold = page !== undefined || handlers.some(Boolean);
  setTimeout(() => {
    // Browsers hand it over only where the page is of that site.
    for (const site of HOST_PAGE_ORIGINS) page?.postMessage(message, site);
    for (const handler of handlers) handler?.postMessage(message);
  }, TIME_TO_COUNT_MS);
}

/** Partners' apps show a web build of their own in their web views; this build never runs in one. */
export const isWebview = () => false;
export const isAndroidWebview = () => false;
export const isIOSWebview = () => false;
