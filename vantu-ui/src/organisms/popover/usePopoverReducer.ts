/*
 * Holds a tour's state as two places in its list of popovers, the next one and the one on screen.
 * Starting sets the next to 0, and showing copies it to the active one, so the two differ just
 * while an element is awaited. Hiding clears both, and preparing sets the next again.
 * `usePopoverTour` dispatches the actions and reads from the indices whether a tour runs.
 */
import { useReducer } from 'react';
import type {
  PopoverCalculations,
  PopoverContent,
  PopoverInfo,
  TourCallbacks,
  TourPayload,
} from './popoverTypes';

/**
 * The owner's callbacks are kept with the tour, so ending it calls those it was started with.
 */
export interface PopoverState extends TourCallbacks {
  tourPopovers: readonly string[];
  isPatient: boolean;
  /** Places in `tourPopovers`: of the popover to show next, and of the one on screen. */
  nextActivePopoverIndex: number | null;
  /**
   * Null while an element is awaited, and equal to the next index while its card shows.
   */
  activePopoverIndex: number | null;
  activePopoverInfo: PopoverInfo;
  activePopoverContent: PopoverContent;
  activePopoverCalculations: PopoverCalculations;
  /**
   * Hiding a popover leaves this alone, so the page stays shaded between two popovers.
   */
  isModalVisible: boolean;
  tourReplayed: boolean;
  isExitDialogVisible: boolean;
  exitDialogPopoverIndex: number | null;
  modalSkipExitingAnimation: boolean;
}

/**
 * The bare numbers are places in `tourPopovers`, counted from 0.
 */
export type PopoverAction =
  | { type: 'show_modal' }
  | { type: 'hide_modal'; payload: { skipAnimation: boolean } }
  | { type: 'prepare_next_popover'; payload: number }
  | { type: 'hide_popover' }
  | {
      type: 'show_popover';
      payload: {
        info: PopoverInfo;
        content: PopoverContent;
        popoverCalculations: PopoverCalculations;
      };
    }
  | { type: 'start_tour'; payload: TourPayload }
  | { type: 'replay_tour' }
  | { type: 'show_exit_dialog'; payload: number }
  | { type: 'hide_exit_dialog' };

/**
 * Lets the callbacks be called without a check before a tour has set its own.
 */
const nothing = () => {};
const ORIGIN = { x: 0, y: 0 };
const NO_INFO: PopoverInfo = {
  childMeasurements: { ...ORIGIN, width: 0, height: 0 },
  defaultPopoverPosition: 'below',
};

export const initialPopoverState: PopoverState = {
  tourPopovers: [],
  isPatient: false,
  nextActivePopoverIndex: null,
  activePopoverIndex: null,
  activePopoverInfo: NO_INFO,
  activePopoverContent: { header: '', onPressLink: nothing },
  activePopoverCalculations: {
    popoverPosition: 'below',
    popoverBoxCoords: { start: ORIGIN, end: ORIGIN, center: ORIGIN },
    popoverArrowPath: '',
  },
  isModalVisible: false,
  onCompleteTour: nothing,
  onCloseTour: nothing,
  onDismissTour: nothing,
  onRemindLater: nothing,
  tourReplayed: false,
  isExitDialogVisible: false,
  exitDialogPopoverIndex: null,
  modalSkipExitingAnimation: false,
};

export function popoverReducer(state: PopoverState, action: PopoverAction): PopoverState {
  switch (action.type) {
    case 'show_modal':
      return { ...state, isModalVisible: true };
    case 'hide_modal':
      return {
        ...state,
        isModalVisible: false,
        modalSkipExitingAnimation: action.payload.skipAnimation,
      };
    case 'prepare_next_popover':
      return { ...state, nextActivePopoverIndex: action.payload };
    // With the next index null no tour runs, so going on must dispatch `prepare_next_popover`
    // after this. In the other order the new index would be wiped and the tour would stop.
    case 'hide_popover':
      return {
        ...state,
        nextActivePopoverIndex: null,
        activePopoverIndex: null,
        activePopoverInfo: NO_INFO,
      };
    // The index comes from the state and not from the caller. A second dispatch for the same
    // popover therefore updates its place and content and keeps the index.
    case 'show_popover':
      return {
        ...state,
        activePopoverInfo: action.payload.info,
        activePopoverContent: action.payload.content,
        activePopoverCalculations: action.payload.popoverCalculations,
        activePopoverIndex: state.nextActivePopoverIndex,
      };
    case 'start_tour':
      // The order of the spreads matters: `isPatient` goes back to false first, so a tour that
      // leaves it out doesn't inherit it from a patient one before.
      return { ...state, isPatient: false, ...action.payload, nextActivePopoverIndex: 0 };
    case 'replay_tour':
      return { ...state, tourReplayed: true, nextActivePopoverIndex: 0 };
    case 'show_exit_dialog':
      // The active index stays as it is, which lets the customer come back to the same card.
      return { ...state, isExitDialogVisible: true, exitDialogPopoverIndex: action.payload };
    case 'hide_exit_dialog':
      return { ...state, isExitDialogVisible: false, exitDialogPopoverIndex: null };
    default:
      // The same object tells React that nothing has changed.
      return state;
  }
}

/** The state of the tour that is running, if any. */
export function usePopoverReducer() {
  const [popoverState, dispatch] = useReducer(popoverReducer, initialPopoverState);
  return { popoverState, dispatch };
}
