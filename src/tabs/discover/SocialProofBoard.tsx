import { type Ref, useImperativeHandle } from 'react';
import type { BulletinBoardHandle } from '@/components/BulletinBoard';
import { BulletinBoardBase } from '@/components/BulletinBoardBase';
import { selectDiscoverSocialProofEnabled } from '@/core/profile/profileFeatureSelectors';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { selectSocialProofTiles } from '@/core/store/slices/appSelectors';
import { setSocialProofTiles } from '@/core/store/slices/appSlice';
import { logContentCardDismissed } from '@/domain/engagement/contentCards';
import { useGetBrazeSocialProofTiles } from '@/domain/engagement/useCardsOnFocus';

type Props = { boardRef?: Ref<BulletinBoardHandle>; testID: string };

/** What other customers do with the app. */
export function SocialProofBoard({ boardRef, testID }: Props) {
  const dispatch = useAppDispatch();
  const isEnabled = useAppSelector(selectDiscoverSocialProofEnabled) === true;
  const tiles = useAppSelector(selectSocialProofTiles);
  const { refresh } = useGetBrazeSocialProofTiles(isEnabled);
  useImperativeHandle(boardRef, () => ({ refresh }), [refresh]);
  const [tile] = tiles;
  const content = { SocialProofTileContent: tile?.id };
  return (
    <BulletinBoardBase
      bulletins={isEnabled ? tiles : []}
      loadEvent={['SocialProofTile', { status: 'loaded', properties: content }]}
      bulletinAnalytics={['SocialProofTileCTA', { ...content, CTA: tile?.link }]}
      onClose={(id) => {
        logContentCardDismissed(id);
        dispatch(setSocialProofTiles(tiles.filter((each) => each.id !== id)));
      }}
      testID={testID}
    />
  );
}
