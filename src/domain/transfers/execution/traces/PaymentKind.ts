import type { AppStore } from '@/core/store/createStore';
import type { Tags } from '@/core/store/readAnew';

export type Store = Pick<AppStore, 'dispatch' | 'getState'>;

/** How far an order has come that the back end has taken. Of one that was called off, nothing was traded. */
export type Progress = 'made' | 'waiting' | 'canceled' | 'rejected';

/** One payment as the back end lists it. */
export type Trace = {
  id: string;
  /** Made, where the list doesn't say. */
  progress?: Progress;
  /** Milliseconds since the epoch, by the back end's clock; absent where only a day is known, or less. */
  madeAt?: number;
  /** It may still be sent, or fail. */
  isUndecided?: boolean;
};

/** How fresh a list must be: always read anew, or no older than so many seconds. */
export type ReadOptions = { subscribe: false; forceRefetch: true | number };

export type PaymentKind<Where> = {
  /** Where customers are told of one that is in doubt: where they would make it again. */
  toldAt:
    | 'accounts'
    | 'people'
    | 'abroad'
    | 'mail'
    | 'biller'
    | 'account from pay'
    | 'cash advance'
    | 'crypto'
    | 'shares'
    | 'credit card'
    | 'loan'
    | 'points';
  /** Finds all that look like this payment. */
  read: (store: Store, trail: Where & { cents: number }, options: ReadOptions) => Promise<Trace[]>;
  /** What shows the payment, or what it leaves. */
  touches: Tags;
  /** Listed by its key or its `listedAs`, so that no other can be taken for it. */
  isListedByKey?: boolean;
  /** Customers can cancel one that was made, also on another device. It then leaves no trace. */
  canBeCanceled?: boolean;
};
