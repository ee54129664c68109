import type { FetchArgs } from '@reduxjs/toolkit/query/react';

/** Whether sending the request twice does nothing twice. */
export const isRead = (request: string | FetchArgs) =>
  typeof request === 'string' || (request.method ?? 'GET').toUpperCase() === 'GET';
