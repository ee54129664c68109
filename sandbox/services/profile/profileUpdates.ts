import type { ProfileUser } from '@/core/profile/types';
import {
  PROFILE_PATHS,
  type UpdateAddressBody,
  type UpdateDobBody,
  type UpdateEmailBody,
  type UpdateIncomeBody,
  type UpdateNameBody,
  type UpdateSsnBody,
  type UpdateSsnLastFourBody,
} from '../../../src/core/profile/endpoints.ts';
import { isSamePlace } from '../../customers/becomeCustomer.ts';
import { typeError } from '../../framework/ApiError.ts';
import { patch, type Route } from '../../framework/route.ts';

const update = <Body>(
  path: string,
  fieldsOf: (body: Body, profile: ProfileUser) => Partial<ProfileUser>,
): Route =>
  patch<Body>(path, ({ customer, body }) => {
    Object.assign(customer.profile, fieldsOf(body, customer.profile));
  });

/** Refused unless the customer's personal details are open, or locked. */
const updateWhile =
  (status: ProfileUser['pii_update_status']) =>
  <Body>(
    path: string,
    fieldsOf: (body: Body, profile: ProfileUser) => Partial<ProfileUser>,
  ): Route =>
    patch<Body>(path, ({ customer, body }) => {
      if (customer.profile.pii_update_status !== status) {
        throw typeError(403, `PROFILE_UPDATE_${customer.profile.pii_update_status}`);
      }
      Object.assign(customer.profile, fieldsOf(body, customer.profile));
    });
const openUpdate = updateWhile('OPEN');
const restrictedUpdate = updateWhile('RESTRICTED');

/** Mail that went home moves along. */
const home = (address: UpdateAddressBody, { home_address, mailing_address }: ProfileUser) => ({
  home_address: address,
  mailing_address: isSamePlace(mailing_address, home_address) ? undefined : mailing_address,
});
const mailing = (address: UpdateAddressBody) => ({ mailing_address: address });

export const profileUpdateRoutes: Route[] = [
  openUpdate<UpdateEmailBody>(PROFILE_PATHS.UPDATE_EMAIL, ({ email }) => ({ email })),
  openUpdate<UpdateNameBody>(PROFILE_PATHS.UPDATE_NAME, ({ first_name, last_name }) => ({
    first_name,
    last_name,
  })),
  openUpdate<UpdateDobBody>(PROFILE_PATHS.UPDATE_DOB, ({ dob }) => ({ dob })),
  openUpdate<UpdateSsnBody>(PROFILE_PATHS.UPDATE_SSN, ({ ssn }) => ({
    last_four_ssn: ssn.slice(-4),
  })),
  openUpdate<UpdateSsnLastFourBody>(PROFILE_PATHS.UPDATE_SSN_LAST_FOUR, ({ last_four_ssn }) => ({
    last_four_ssn,
  })),
  update<UpdateIncomeBody>(PROFILE_PATHS.UPDATE_INCOME, ({ annual_income_dollars }) => ({
    annual_income_dollars,
  })),
  openUpdate<UpdateAddressBody>(PROFILE_PATHS.UPDATE_OPEN_HOME_ADDRESS, home),
  openUpdate<UpdateAddressBody>(PROFILE_PATHS.UPDATE_OPEN_MAILING_ADDRESS, mailing),
  restrictedUpdate<UpdateAddressBody>(PROFILE_PATHS.UPDATE_RESTRICTED_HOME_ADDRESS, home),
  restrictedUpdate<UpdateAddressBody>(PROFILE_PATHS.UPDATE_RESTRICTED_MAILING_ADDRESS, mailing),
];
