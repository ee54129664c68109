import { useLoans } from './useLoans';

/** One of the customer's loans, and what has come of reading them. */
export function useLoan(pocketId: string) {
  const { loans, ...rest } = useLoans();
  return { ...rest, loan: loans.find(({ pocket_id }) => pocket_id === pocketId) };
}
