/*
 * Keeps one record per customer of what their invest account knows of them, and lets them read and
 * change it. Both routes go through the same check, so the record is out of reach until the
 * enrollment shows.
 */
import {
  INVEST_ACCOUNT_USER_PATH,
  type InvestAccountUser,
} from '../../../src/domain/invest/endpoints.ts';
import type { Customer } from '../../customers/Customer.ts';
import { cameWith } from '../../customers/cameWith.ts';
import { notFound } from '../../framework/ApiError.ts';
import { perCustomer } from '../../framework/perState.ts';
import { get, patch } from '../../framework/route.ts';

const OFFICE: InvestAccountUser['employer_address'] = {
  address1: '4100 Commerce Parkway',
  address2: 'Suite 220',
  city: 'Rogers',
  state: 'AR',
  postal_code: '72758',
};

/** Begins with what the application told. */
export const accountUserOf = perCustomer(
  (customer): InvestAccountUser =>
    cameWith(customer, 'vantu_invest') ? { employer_address: OFFICE } : {},
);

function held(customer: Customer): InvestAccountUser {
  if (!customer.enrollments.peek().vantu_invest) throw notFound('ACCOUNT_NOT_FOUND');
  return accountUserOf(customer);
}

/**
 * A change is merged one level deep and kept: fields that aren't sent stay, but an
 * `employer_address` that is sent replaces the whole old one.
 */
export const accountUserRoutes = [
  get<InvestAccountUser>(INVEST_ACCOUNT_USER_PATH, ({ customer }) => held(customer)),
  patch<Partial<InvestAccountUser>, InvestAccountUser>(
    INVEST_ACCOUNT_USER_PATH,
    ({ customer, body }) => Object.assign(held(customer), body),
  ),
];
