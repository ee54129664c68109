/** The height that a field's frame leaves to the label and the value below it. */
export const ROOM_HEIGHT = 40;
export const VALUE_HEIGHT = 22;
/** Reaches a little into the frame's padding, so that no letter is cut. */
export const LABEL_HEIGHT = 20;
export const LABEL_TOP = ROOM_HEIGHT - VALUE_HEIGHT - LABEL_HEIGHT;
