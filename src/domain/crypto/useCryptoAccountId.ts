/*
 * Gives components the crypto enrollment id, following changes in the store.
 */
import { selectCryptoEnrollmentId } from '@/core/enrollments/enrollmentIdSelectors';
import { useAppSelector } from '@/core/store/hooks';

export const useCryptoAccountId = () => useAppSelector(selectCryptoEnrollmentId);
