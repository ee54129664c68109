import type { Customer } from '../customers/Customer.ts';
import { makeCustomers } from '../customers/makeCustomers.ts';
import { Clock } from './Clock.ts';
import type { Fault } from './faults.ts';
import type { RecordedRequest } from './recordedRequest.ts';
import type { RememberedReply } from './rememberReply.ts';

/** Everything one developer or one test sees: nothing is shared between two states. */
export class SandboxState {
  clock = new Clock();
  customers: Customer[] = makeCustomers(this.clock);
  faults: Fault[] = [];
  requests: RecordedRequest[] = [];
  rememberedReplies = new Map<string, RememberedReply>();
}
