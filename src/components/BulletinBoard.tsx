import { type Ref, useEffect, useImperativeHandle, useState } from 'react';
import type { ProductName } from 'vantu-ui/theme/productNames';
import type { SpacingKey } from 'vantu-ui/theme/spacing';
import { useLatestRef } from '@/core/hooks/useLatestRef';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import {
  type Bulletin,
  selectAllBulletinsByBoardName,
  selectAllBulletinsByBoardNameAndPocketId,
} from '@/core/store/slices/bulletins';
import { dismissBulletin } from '@/domain/engagement/dismissBulletin';
import { useGetBrazeContentCardsOnFocus } from '@/domain/engagement/useCardsOnFocus';
import { BulletinBoardBase } from './BulletinBoardBase';

export type BulletinBoardHandle = { refresh: () => Promise<void> };

interface BulletinBoardProps {
  name: string;
  /** Shows only what concerns this pocket. */
  pocketId?: string;
  product?: ProductName;
  /** The screen's own, which come before all others. */
  extraPriorityBulletins?: Bulletin[];
  /** Hears whether bulletins are on their way. */
  onLoadingStateChange?: (isLoading: boolean) => void;
  /** Called each time that the bulletins have been renewed, or couldn't be. */
  onFinished?: () => void;
  marginBottom?: SpacingKey;
  boardRef?: Ref<BulletinBoardHandle>;
  testID: string;
}

/** The place on a screen where the most urgent notice for it stands, if there is one. */
export function BulletinBoard(props: BulletinBoardProps) {
  const {
    name,
    pocketId,
    extraPriorityBulletins = [],
    boardRef,
    product,
    marginBottom,
    testID,
  } = props;
  const stored = useAppSelector(
    pocketId
      ? selectAllBulletinsByBoardNameAndPocketId(name, pocketId)
      : selectAllBulletinsByBoardName(name),
  );
  const { isLoading, refresh } = useGetBrazeContentCardsOnFocus(true, props.onFinished);
  useImperativeHandle(boardRef, () => ({ refresh }), [refresh]);
  const onLoadingStateChange = useLatestRef(props.onLoadingStateChange);
  useEffect(() => onLoadingStateChange.current?.(isLoading), [isLoading, onLoadingStateChange]);

  const dispatch = useAppDispatch();
  const [closedIds, setClosedIds] = useState<string[]>([]);
  const close = (id: string) => {
    setClosedIds((ids) => [...ids, id]);
    dispatch(dismissBulletin(id));
  };

  const bulletins = [...extraPriorityBulletins, ...stored].filter(
    ({ id }) => !closedIds.includes(id),
  );
  const header = bulletins[0]?.header;
  return (
    <BulletinBoardBase
      bulletins={bulletins}
      product={product}
      loadEvent={['BulletinBoard', { status: 'loaded', properties: { DefaultBulletin: header } }]}
      bulletinAnalytics={[
        bulletins[0]?.isMarketingBulletin ? 'MarketingBulletin' : 'Bulletin',
        { bulletin: header },
      ]}
      onClose={close}
      marginBottom={marginBottom}
      testID={testID}
    />
  );
}
