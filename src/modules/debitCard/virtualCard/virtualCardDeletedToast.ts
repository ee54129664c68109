/** In the queue of toasts, until the card's screen is back in view. */
export const VIRTUAL_CARD_DELETED_TOAST = 'virtualCardDeletedToast';
