import { createAction } from '@reduxjs/toolkit';

/**
 * The customer signed out. Every slice that holds something of theirs answers with its initial
 * state, and the request caches but the public ones are emptied in the same store update. "refused" when it wasn't the
 * customer's wish: the identity provider has ended the session.
 */
export const customerLeft = createAction<'refused' | undefined>('customerLeft');
