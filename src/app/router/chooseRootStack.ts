type Situation = { isBootstrapped: boolean; isReturning: boolean };

/** Which stack the customer belongs in just now. */
export function chooseRootStack({ isBootstrapped, isReturning }: Situation) {
  if (isBootstrapped) return 'App';
  return isReturning ? 'PasscodeReturn' : 'Auth';
}
