import type { TypedUseQuery } from '@reduxjs/toolkit/query/react';
import type { ApiBaseQuery } from '@/core/api/baseQuery/baseQueryWithErrorHandling';

/** The generated query hook of an in-house endpoint. */
export type PollableQuery<Data, Argument> = TypedUseQuery<Data, Argument, ApiBaseQuery>;
