import { useState } from 'react';

/** The customer's choice of an account. It begins with the route's parameter, and anew when that changes. */
export function useChoiceFromParams(fromParams: string | undefined) {
  const [choice, setChoice] = useState({ id: fromParams, fromParams });
  if (choice.fromParams !== fromParams) setChoice({ id: fromParams, fromParams });
  return [choice.id, (id: string | undefined) => setChoice({ id, fromParams })] as const;
}
