import { createSelector } from '@reduxjs/toolkit';
import type { RootState } from '../rootReducer';
import { selectApp } from './appSelectors';

/** A notice on one of the app's bulletin boards. */
export type Bulletin = {
  id: string;
  header: string;
  subheader: string;
  buttonText?: string;
  link?: string;
  image?: string;
  product?: string;
  backgroundColor: string;
  headerColor: string;
  subheaderColor: string;
  isMarketingBulletin: boolean;
  /** The board it is meant for, or several separated by commas. */
  displayScreens: string;
  isDismissible: boolean;
  /** Lower comes first. */
  priority: number;
  pocketId?: string;
  deviceType?: string;
};

const isForBoard = (bulletin: Bulletin, boardName: string) =>
  bulletin.displayScreens.split(',').some((board) => board.trim() === boardName);

/** Memoised by board, so that a selector made anew on each render still gives the same list. */
const selectBoard = createSelector(
  [
    (state: RootState) => selectApp(state).bulletins,
    (_: RootState, boardName: string) => boardName,
  ],
  (bulletins, boardName) => bulletins.filter((bulletin) => isForBoard(bulletin, boardName)),
);

const selectBoardOfPocket = createSelector(
  [selectBoard, (_state: RootState, _boardName: string, pocketId: string) => pocketId],
  (bulletins, pocketId) => bulletins.filter((bulletin) => bulletin.pocketId === pocketId),
);

export const selectAllBulletinsByBoardName = (boardName: string) => (state: RootState) =>
  selectBoard(state, boardName);

export const selectAllBulletinsByBoardNameAndPocketId =
  (boardName: string, pocketId: string) => (state: RootState) =>
    selectBoardOfPocket(state, boardName, pocketId);

/** The most urgent bulletin of the board. */
export const selectBulletinByBoardName =
  (boardName: string) =>
  (state: RootState): Bulletin | undefined =>
    selectBoard(state, boardName)[0];
