import { STAND_IN_PATHS } from '../../../src/core/api/constants/standInPaths.ts';
import {
  type AdvanceCreateBody,
  type AdvanceCreateReply,
  CREWLINE_BASE_URL,
  CREWLINE_PATHS,
  type CrewlineAdvanceEligibility,
  type CrewlineEarnings,
  type FennixDataReply,
} from '../../../src/domain/crewline/endpoints.ts';
import { typeError } from '../../framework/ApiError.ts';
import { get, post } from '../../framework/route.ts';
import type { Service } from '../../framework/service.ts';
import { upToDate } from '../banking/upToDate.ts';
import { earningsOf, payAdvance } from './earnings.ts';

const TOKEN = 'offer';
const CHECKING = 'checking-account';

/** The workplace product, which shows members their pay and offers them part of it. */
export const crewline: Service = {
  at: `${STAND_IN_PATHS.HALDEN}/${CREWLINE_BASE_URL}`,
  routes: [
    get<{ status: string }>(CREWLINE_PATHS.HEALTH, () => ({ status: 'ok' })),

    get<CrewlineAdvanceEligibility>(CREWLINE_PATHS.ADVANCE_ELIGIBILITY, ({ customer }) => {
      const { status, least, available, left } = earningsOf(customer);
      return {
        advancingEligibilityStatus: status,
        advanceMinimum: least,
        advanceMaximum: available,
        advancesRemaining: left,
        unlimitedAdvances: false,
      };
    }),

    get<CrewlineEarnings>(CREWLINE_PATHS.EARN, ({ customer }) => {
      const { netPay, payDate } = earningsOf(customer);
      return { paystubStatus: 'PENDING', netEarnings: netPay, payDate };
    }),

    get<FennixDataReply>(CREWLINE_PATHS.FENNIX, ({ customer }) => {
      const { payDate } = earningsOf(customer);
      const arrivalDate = new Date(customer.clock.now()).toISOString();
      const offer = {
        token: TOKEN,
        payment: {
          methodOptions: [
            {
              paymentMethod: 'VANTU_TRANSFER' as const,
              paymentDevices: [{ id: CHECKING }],
              fee: 0,
              arrivalDate,
            },
            {
              paymentMethod: 'D2C' as const,
              paymentDevices: [{ id: 'desk' }],
              fee: 2_00,
              arrivalDate,
            },
          ],
        },
        repayment: {
          paymentDevice: { id: 'employer' },
          installmentOptions: [{ events: [{ date: payDate }] }],
        },
      };
      const currentPaystub = { id: `paystub-${payDate}`, advancingPosition: { offer } };
      return { data: { customer: { currentPaystub } } };
    }),

    post<AdvanceCreateBody, AdvanceCreateReply>(
      CREWLINE_PATHS.FENNIX,
      ({ customer, body: { input } }) => {
        if (input.offerToken !== TOKEN || input.paymentDeviceID !== CHECKING) {
          throw typeError(422, 'OFFER_NOT_AVAILABLE');
        }
        payAdvance(customer, input.amount);
        return { data: { advanceCreate: { advance: { id: `advance-${customer.clock.now()}` } } } };
      },
    ),
  ].map(upToDate),
  mayLack: ['installmentOptions'],
};
