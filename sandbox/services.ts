import type { Service } from './framework/service.ts';
import { identity, passcodeIdentity } from './services/identity/identity.ts';

/** Every back-end service, one line each. */
export const services: Service[] = [identity, passcodeIdentity];
