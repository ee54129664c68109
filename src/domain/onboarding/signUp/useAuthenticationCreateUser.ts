import type { ProductType } from '@/core/products/productTypes';
import { useAuthenticationCommandCreateUserV2Mutation } from '@/domain/authUser/authUserCommands';
import { AuthenticationCreateUserError } from '../onboardingErrors';

type NewUser = { force_create_user: boolean; product_intent?: ProductType };

/** Gives a function that opens a user for whoever has proven a phone number. */
export function useAuthenticationCreateUser() {
  const [createUser] = useAuthenticationCommandCreateUserV2Mutation();
  return async (user: NewUser) => {
    try {
      return await createUser({
        ...user,
        is_front_door_eligible: !user.product_intent,
      }).unwrap();
    } catch (error) {
      throw new AuthenticationCreateUserError(
        'Failed command: Authentication Command CreateUser ',
        error,
      );
    }
  };
}
