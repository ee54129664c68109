import { createAction } from '@reduxjs/toolkit';

/**
 * The customer signed out. Every slice that holds something of theirs answers with its initial
 * state, and all request caches are emptied in the same store update.
 */
export const customerLeft = createAction('customerLeft');
