/*
 * Fetches what is known of a customer by the application lead, and skips the query unless a
 * focused screen, a shop's pay-later partner, a lead and a loan come together. The conditions come
 * from navigation and the store, so the query can start on a later render. Callers get the query's
 * result with the loading flag renamed and the error flag held back, as a failure is logged here.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { baseLogger } from '@/core/logger/baseLogger';
import {
  selectApplicationLeadId,
  selectPartner,
  selectPosLoanId,
} from '@/core/onboarding/onboardingSelectors';
import { isPosLoanFlow, isPosLoanInStoreFlow } from '@/core/products/partner';
import { useAppSelector } from '@/core/store/hooks';
import { useGetApplicationLeadMetadataQuery } from '@/domain/onboarding/applicationsApi';

const logger = baseLogger.extend('Pos Loan Onboarding');

/** What a shop told of the customer whom it sends to pay later. At a till it tells nothing. */
export function useGetMetadataByApplicationLeadId() {
  const isFocused = useIsFocused();
  const partner = useAppSelector(selectPartner);
  // The query's argument stays a string even without a lead; the empty string then counts as no
  // lead below.
  const applicationLeadId = useAppSelector(selectApplicationLeadId) ?? '';
  const posLoanId = useAppSelector(selectPosLoanId);
  const isFromShop = isPosLoanFlow(partner) && !isPosLoanInStoreFlow(partner);
  const isWanted = isFocused && isFromShop && applicationLeadId !== '' && !!posLoanId;

  const { isError, isLoading, ...query } = useGetApplicationLeadMetadataQuery(
    { application_lead_id: applicationLeadId },
    { skip: !isWanted },
  );
  // Runs when focus, the error flag or the lead changes, so other renders don't log the same
  // failure again.
  useEffect(() => {
    if (!isFocused || !isError) return;
    logger.error('Failed to get metadata with application lead id', { applicationLeadId });
  }, [isFocused, isError, applicationLeadId]);
  return { ...query, isGetApplicationLeadMetadataLoading: isLoading };
}
