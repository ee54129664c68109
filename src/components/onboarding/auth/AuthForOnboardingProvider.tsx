import { CommonActions, type NavigationProp, type ParamListBase } from '@react-navigation/native';
import { createContext, type PropsWithChildren, useContext, useState } from 'react';
import { baseLogger, type Logger } from '@/core/logger/baseLogger';
import type { ProductType } from '@/core/products/productTypes';
import type { Session } from '@/core/session/types';

/** What a product does at each way in which the sign-in inside its onboarding can end. */
export interface OnboardingCallbacks {
  /** Someone new has a user and a session: the product's own application can begin. */
  onUserCreatedAndReadyToOnboard: () => Promise<unknown>;
  /** Nothing leads on from here. */
  onUnrecoverableError: () => void;
  onExistingUserEnteredPasscode: () => Promise<unknown>;
  /** An existing customer without a passcode, who proved their identity in another way. */
  onExistingUserEnteredNonPasscodeSecondFactor: (session?: Session) => Promise<unknown>;
}

export class AuthForOnboardingError extends Error {
  override readonly name = 'AuthForOnboardingError';
}

type Navigation = Pick<NavigationProp<ParamListBase>, 'dispatch' | 'getParent' | 'getState'>;

const defaultLogger = baseLogger.extend('AuthForOnboarding Logger');

/** Holds what a product says before it sends the customer to sign in. Screens read it when they act. */
function makeAuthForOnboarding() {
  let callbacks: OnboardingCallbacks | undefined;
  let productType: ProductType | undefined;
  let displayName: string | undefined;
  let logger: Logger = defaultLogger;

  return {
    get logger() {
      return logger;
    },
    setAuthForOnboardingLogger(newLogger: Logger) {
      logger = newLogger;
    },
    setOnboardingCallbacks(newCallbacks: OnboardingCallbacks) {
      callbacks = newCallbacks;
    },
    getOnboardingCallbacks(): OnboardingCallbacks {
      if (callbacks) return callbacks;
      logger.error(
        'Product team did not provide onboarding callbacks upon entry to AuthForOnboarding flow',
      );
      throw new AuthForOnboardingError(
        'Entered AuthForOnboarding flow without providing completion callbacks',
      );
    },
    /** A product has sent the customer here, and hasn't taken over again. */
    isSigningIn: () => callbacks !== undefined,
    setAuthForOnboardingProduct(newProductType: ProductType) {
      productType = newProductType;
    },
    getAuthForOnboardingProductType: () => productType,
    setExistingAuthProfileDisplayName(newName: string | undefined) {
      displayName = newName;
    },
    getExistingAuthProfileDisplayName: () => displayName,

    /** Takes the sign-in out of the history, for a screen of the stack that holds it or of the sign-in. */
    exitAuthForOnboarding(navigation: Navigation) {
      removeSignIn(navigation);
      callbacks = undefined;
      productType = undefined;
      logger = defaultLogger;
    },
  };
}

function removeSignIn(navigation: Navigation) {
  const holder = [navigation, navigation.getParent()].find((stack) =>
    stack?.getState().routes.some(({ name }) => name === 'AuthForOnboarding'),
  );
  holder?.dispatch((state) => {
    const routes = state.routes.filter(({ name }) => name !== 'AuthForOnboarding');
    return CommonActions.reset({ ...state, routes, index: routes.length - 1 });
  });
}

const AuthForOnboardingContext = createContext<
  ReturnType<typeof makeAuthForOnboarding> | undefined
>(undefined);

/** Wraps a product's stack that has the sign-in as its route "AuthForOnboarding". */
export function AuthForOnboardingProvider({ children }: PropsWithChildren) {
  const [value] = useState(makeAuthForOnboarding);
  return <AuthForOnboardingContext value={value}>{children}</AuthForOnboardingContext>;
}

export function useAuthForOnboardingContext() {
  const value = useContext(AuthForOnboardingContext);
  if (!value) {
    throw new Error(
      'useAuthForOnboardingCallbacks must be used within AuthForOnboardingCallbackProvider',
    );
  }
  return value;
}
