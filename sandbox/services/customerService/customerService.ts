import { commandRoute, type Service } from '../../framework/service.ts';
import { upToDate } from '../banking/upToDate.ts';
import { payLaterChatRoutes } from '../chat/payLaterChat.ts';
import { disputeIntakeCommands } from './disputeIntake.ts';
import { CUSTOMER_SERVICE_AT, documentsPage } from './documentsPage.ts';

export const customerService: Service = {
  at: CUSTOMER_SERVICE_AT,
  mayLack: ['messages.created_at'],
  routes: [
    ...[commandRoute(disputeIntakeCommands), documentsPage].map(upToDate),
    ...payLaterChatRoutes,
  ],
};
