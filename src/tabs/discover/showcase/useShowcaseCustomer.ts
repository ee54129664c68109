import { shallowEqual } from 'react-redux';
import { getSharedConstantsSelect } from '@/core/api/sharedConstants/sharedConstantsApi';
import {
  selectBankingUserIsGlobalTransferOnboardingCompleted,
  selectBankingUserPartner,
  selectBankingUserV2,
  selectHasGrovaneAssociateBenefits,
} from '@/core/bankingUser/bankingUserSelectors';
import { useBankingUserQuery } from '@/core/bankingUser/useBankingUserQuery';
import { selectCreditInsightsId } from '@/core/enrollments/enrollmentIdSelectors';
import { useBooleanFlag } from '@/core/flags/booleanFlags';
import { selectProfileUserAddressState } from '@/core/profile/profileAddressSelectors';
import { useGetAndParseFromAsyncStorage } from '@/core/storage/useGetFromAsyncStorageQuery';
import { useAppSelector } from '@/core/store/hooks';
import type { RootState } from '@/core/store/rootReducer';
import { selectUserId } from '@/core/store/slices/userSlice';
import '@/domain/creditCard/sharedConstants';
import { useFirmOffer } from '@/domain/creditCard/application/useFirmOffer';
import { useCreditCardAccount } from '@/domain/creditCard/useCreditCardAccount';
import {
  selectCreditScore,
  useGetCreditScorePreferenceQuery,
} from '@/domain/creditInsights/creditScoreApi';
import { useShowCryptoDiscoverMore } from '@/domain/crypto/cryptoAvailability';
import { type SeenCards, seenCardsKey } from '@/domain/discover/seenCards';
import {
  lastDays,
  useGetGlobalTransactionHistoryQuery,
} from '@/domain/globalTransfer/globalTransferApi';
import { selectHasCompletedGlobalTransfer } from '@/domain/globalTransfer/globalTransferSlice';
import { usePayLaterEnabled } from '@/domain/payLater/payLaterStatus';
import { selectUserCampaignsCryptoWelcomePromoTile } from '@/domain/points/pointsApi';
import { selectVantuGrovaneOffer } from '@/domain/rewards/rewardsOffersApi';
import { useCardCustomer } from '../nextBestActions/useCardCustomer';

/** What decides which tiles are true for a customer: what the cards below them know, and more. */
export type ShowcaseCustomer = ReturnType<typeof useShowcaseCustomer>['customer'];

export function useShowcaseCustomer({ skip }: { skip: boolean }) {
  const cards = useCardCustomer({ skip });
  const bankingUser = useBankingUserQuery({ skip });
  const userId = useAppSelector(selectUserId);
  const seen = useGetAndParseFromAsyncStorage<SeenCards>(seenCardsKey(userId, 'showcase'), {
    skip: skip || !userId,
  });
  const firmOffer = useFirmOffer({ skip });
  const creditCard = useCreditCardAccount();
  const ciId = useAppSelector(selectCreditInsightsId) ?? '';
  const score = useGetCreditScorePreferenceQuery({ ci_id: ciId }, { skip: skip || !ciId });
  return {
    isLoading: [cards, bankingUser, seen, firmOffer, score].some(({ isLoading }) => isLoading),
    customer: {
      ...cards.customer,
      ...useAppSelector(selectKnown, shallowEqual),
      hasSentAbroadLately: useHasSentAbroadLately(skip),
      seen: seen.data,
      creditCardOffer: firmOffer.offer?.offer_type,
      creditCardType: creditCard.cardType,
      hasGrovaneMembership: creditCard.isGrovanePlus === true,
      mayBeOfferedCrypto: useShowCryptoDiscoverMore(),
      hasPayLater: usePayLaterEnabled(),
      hasBankingTiles: useBooleanFlag('user-can-view-banking-featured-tiles') === true,
      hasCreditCardTiles: useBooleanFlag('user-can-view-cc-featured-tiles') === true,
      hasPeopleTile: useBooleanFlag('featured-tile-vantu-to-vantu-nbaf') === true,
      isScoreHighlighted: useBooleanFlag('credit-score-featured-tile-experiment') === true,
    },
  };
}

function selectKnown(state: RootState) {
  const creditCard = getSharedConstantsSelect(state).data?.credit_card;
  const grovane = selectVantuGrovaneOffer(state);
  return {
    score: selectCreditScore(selectCreditInsightsId(state) ?? '')(state),
    accountOpened: selectBankingUserV2(state)?.account_open_date,
    isAssociate:
      selectBankingUserPartner(state) === 'GROVANE_ASSOCIATE' &&
      selectHasGrovaneAssociateBenefits(state),
    mailState: selectProfileUserAddressState('MAILING')(state),
    canSendAbroadAtOnce: selectBankingUserIsGlobalTransferOnboardingCompleted(state),
    cryptoPromo: selectUserCampaignsCryptoWelcomePromoTile(state),
    grovaneName: grovane?.merchant_name,
    grovaneLogo: grovane?.merchant_logo_url,
    // Percent.
    membershipCashBack:
      creditCard?.cash_back_percentage && creditCard.cash_back_percentage_grovane_plus,
  };
}

/** For how long someone who sent money abroad needs no reminder that they can. */
const REMEMBERED_DAYS = 32;

/** An unknown history keeps nobody from hearing of it. */
function useHasSentAbroadLately(skip: boolean): boolean {
  const userId = useAppSelector(selectUserId);
  const hasJustSent = useAppSelector(selectHasCompletedGlobalTransfer);
  const canSend = useAppSelector(selectBankingUserIsGlobalTransferOnboardingCompleted);
  const { data } = useGetGlobalTransactionHistoryQuery(lastDays(userId, REMEMBERED_DAYS), {
    skip: skip || hasJustSent || !canSend,
  });
  return hasJustSent || Boolean(data?.consumer_transaction_history?.length);
}
