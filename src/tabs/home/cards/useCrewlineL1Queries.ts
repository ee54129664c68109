/*
 * Requests the customer's advance eligibility as an L1 status; the query takes no argument, so
 * only skip holds it back.
 */
import { useAdvanceEligibilityQuery } from '@/domain/crewline/crewlineApi';
import { combineL1Queries, L1_QUERY, type L1Options, type L1Status } from '@/domain/home/l1Status';

export const useCrewlineL1Queries = ({ skip = false }: L1Options = {}): L1Status =>
  combineL1Queries([useAdvanceEligibilityQuery(undefined, { ...L1_QUERY, skip })]);
