/*
 * Greets customers who return from opening a checking account, with up to two independent parts: a
 * congratulation sheet, and the activation of the offer they came for. Both report through onTold,
 * so with both present it can be called more than once. The activation is keyed by offerId, so
 * another offer starts afresh with its own failure state.
 */
import { useEffect, useState } from 'react';
import { useSheet } from 'vantu-ui/organisms/actionSheet/useSheet';
import { useEndsWaiting } from 'vantu-ui/overlay/useEndsWaiting';
import { useAppSelector } from '@/core/store/hooks';
import { selectUserCampaignsVantuTapTilesById } from '@/domain/points/pointsApi';
import { useShowActivateRewardsToast } from '@/modules/rewards/offers/useShowActivateRewardsToast';
import { ActivatePreselectedVantuTapOfferErrorDialog } from '../activation/ActivatePreselectedVantuTapOfferErrorDialog';
import { useActivatePreselectedVantuTapOffer } from '../activation/useActivatePreselectedVantuTapOffer';
import { DDACrossSellSuccessSheet } from './DDACrossSellSuccessSheet';

type Props = {
  isSuccess: boolean;
  /** What the customer opened the account for. */
  offerId?: string;
  /** The customer has been told how it went. */
  onTold: () => void;
};

/** Receives those who have just opened a checking account from here. */
export const CrossSellArrival = ({ isSuccess, offerId, onTold }: Props) => (
  <>
    {isSuccess ? <Congratulation onTold={onTold} /> : null}
    {offerId ? <OfferActivation key={offerId} offerId={offerId} onTold={onTold} /> : null}
  </>
);

function Congratulation({ onTold }: Pick<Props, 'onTold'>) {
  // openSheet is used here; the rest, with the ref and closeSheet, goes to the sheet.
  const { openSheet, ...sheet } = useSheet();
  useEffect(openSheet, [openSheet]);
  useEndsWaiting();
  return <DDACrossSellSuccessSheet {...sheet} onDismiss={onTold} />;
}

function OfferActivation({ offerId, onTold }: { offerId: string; onTold: () => void }) {
  const [hasFailed, setHasFailed] = useState(false);
  // Undefined while no such campaign is found; the toast then gets no merchant name.
  const merchant_name = useAppSelector(selectUserCampaignsVantuTapTilesById(offerId))?.title;
  const tellActive = useShowActivateRewardsToast({ offer_id: offerId, merchant_name });
  const { retry } = useActivatePreselectedVantuTapOffer(offerId, {
    onSuccess: () => {
      tellActive();
      onTold();
    },
    onError: () => setHasFailed(true),
  });
  return (
    <ActivatePreselectedVantuTapOfferErrorDialog
      visible={hasFailed}
      handleRetry={() => {
        // Hidden before the retry, so another refusal turns hasFailed from false to true and
        // brings the dialog back.
        setHasFailed(false);
        retry();
      }}
      handleSkip={() => {
        setHasFailed(false);
        // The parent gets the same call as after a success, so it can't tell from onTold whether
        // the offer is on.
        onTold();
      }}
    />
  );
}
