/*
 * Gathers the offer, the documents to accept and their links from several hooks, and hands them
 * over as one result with one `retry`. The documents stay undefined until both the terms and the
 * loan agreement's link are there; a missing autopay agreement doesn't hold them back.
 */
import { useAutopayAgreement } from '@/components/autopay/useAutopayAgreement';
import {
  filterForRequiredTCS,
  useGetUserTermsAndConditionsQuery,
} from '@/core/products/termsAndConditions';
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import {
  useGetCreditBuilderApplicationQuery,
  useTilLink,
} from '@/domain/creditBuilder/onboarding/creditBuilderApplicationApi';

/** What an approved applicant is offered, and the documents that go with it. Nothing is accepted unseen. */
export function useCreditBuilderOffer() {
  const userId = useAppSelector(selectUserId);
  const application = useGetCreditBuilderApplicationQuery({ userId });
  const terms = useGetUserTermsAndConditionsQuery({ userId });
  const { tilLink, ...til } = useTilLink();
  const { agreement } = useAutopayAgreement();
  // Until the application is there, `offer` is undefined and no terms count as required, so
  // `documents` alone isn't enough to accept with.
  const { offer, tcs_required = [] } = application.data ?? {};
  const areThere = terms.data !== undefined && tilLink !== undefined;
  return {
    offer,
    /** Without the one on autopay, that can't be had. */
    documents: areThere
      ? { required: filterForRequiredTCS(terms.data ?? [], tcs_required), autopay: agreement }
      : undefined,
    links: { tilLink, autopayLink: agreement?.path },
    isLoading: application.isFetching || terms.isFetching || til.isFetching,
    retry() {
      void application.refetch();
      void terms.refetch();
      // RTK Query throws when `refetch` is called on a query that hasn't started.
      if (!til.isUninitialized) void til.refetch();
    },
  };
}

export type OfferDocuments = NonNullable<ReturnType<typeof useCreditBuilderOffer>['documents']>;
