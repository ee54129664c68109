import { createSelector } from '@reduxjs/toolkit';
import type { AppRoot } from './appSelectors';
import type { Bulletin } from './Bulletin';

const isForBoard = (bulletin: Bulletin, boardName: string) =>
  bulletin.displayScreens.split(',').some((board) => board.trim() === boardName);

/** Memoised by board, so that a selector made anew on each render still gives the same list. */
const selectBoard = createSelector(
  [(root: AppRoot) => root.app.bulletins, (_: AppRoot, boardName: string) => boardName],
  (bulletins, boardName) => bulletins.filter((bulletin) => isForBoard(bulletin, boardName)),
);

const selectBoardOfPocket = createSelector(
  [selectBoard, (_root: AppRoot, _boardName: string, pocketId: string) => pocketId],
  (bulletins, pocketId) => bulletins.filter((bulletin) => bulletin.pocketId === pocketId),
);

export const selectAllBulletinsByBoardName = (boardName: string) => (root: AppRoot) =>
  selectBoard(root, boardName);

export const selectAllBulletinsByBoardNameAndPocketId =
  (boardName: string, pocketId: string) => (root: AppRoot) =>
    selectBoardOfPocket(root, boardName, pocketId);

/** The most urgent bulletin of the board. */
export const selectBulletinByBoardName =
  (boardName: string) =>
  (root: AppRoot): Bulletin | undefined =>
    selectBoard(root, boardName)[0];
