/*
 * Looks up the state of the customer's home address in a list that a JSON flag holds.
 */
import { useJsonFlag } from '@/core/flags/jsonFlags';
import { selectProfileUserAddressState } from '@/core/profile/profileAddressSelectors';
import { useAppSelector } from '@/core/store/hooks';

/** Whether crypto may be offered where the customer lives. */
export function useUserLivesInValidJurisdiction(): boolean {
  const flag = useJsonFlag('valid-crypto-jurisdictions');
  const state = useAppSelector(selectProfileUserAddressState('HOME'));
  // A missing state, flag or list gives false, and the comparison is exact: with ['TX'] in the
  // list, 'tx' doesn't pass.
  return state !== undefined && flag?.valid_jurisdictions?.includes(state) === true;
}
