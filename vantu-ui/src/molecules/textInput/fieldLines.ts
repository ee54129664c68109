/** Label and value share the height that a field's frame leaves them. */
export const LABEL_HEIGHT = 18;
export const VALUE_HEIGHT = 22;
export const ROOM_HEIGHT = LABEL_HEIGHT + VALUE_HEIGHT;
