/** A place on the page, in points from its top left corner. */
export interface Point {
  x: number;
  y: number;
}

export interface Measurements extends Point {
  width: number;
  height: number;
}

export type PopoverPosition = 'above' | 'below';

/** What is known of the element that a popover points at. */
export interface PopoverInfo {
  childMeasurements: Measurements;
  /** The side the card takes when it fits there. */
  defaultPopoverPosition: PopoverPosition;
  productType?: string;
}

export interface PopoverContent {
  header: string;
  /** Read out before the header. */
  headerAccessibilityLabelPrologue?: string;
  /** Where the close cross stands beside a long header. */
  contentAlignment?: 'top' | 'center';
  onPressLink?: () => void;
  /** Lets the element itself be pressed while the popover points at it. */
  onChildPress?: () => void;
}

export interface PopoverCalculations {
  popoverPosition: PopoverPosition;
  popoverBoxCoords: {
    /** Where the card grows out of. */
    start: Point;
    /** The top left corner of the box that holds the arrow and the card. */
    end: Point;
    center: Point;
  };
  popoverArrowPath: string;
}

/** What a tour tells its owner. */
export interface TourCallbacks {
  onCompleteTour: () => void;
  /** The tour is over, for whatever reason. */
  onCloseTour: (end: { closedByChildPressed: boolean }) => void;
  onDismissTour: () => void;
  onRemindLater: () => void;
}

export interface TourPayload extends TourCallbacks {
  /** Ids of popovers, in the order in which they show. */
  tourPopovers: readonly string[];
  productType?: string;
  /** Waits until the customer comes to where its elements are. Others give up after a while. */
  isPatient?: boolean;
}
