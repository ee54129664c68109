import { EnhancedLogger } from '@/core/logger/EnhancedLogger';
import type { TransferAccount } from '../accounts/TransferAccount';
import type { Transfer } from './Transfer';

const transferLogger = new EnhancedLogger({ namespace: 'TRANSFER', teamTag: 'MONEY' });

const describe = ({ id, isPocketAccount }: TransferAccount) => ({ id, is_pocket: isPocketAccount });

export function logTransferFailure(
  { fromAccount, toAccount, amount }: Transfer,
  error: unknown,
  { logger = transferLogger, meta = {} } = {},
) {
  logger.error('Unable to complete Transfer command', {
    error,
    meta: {
      ...meta,
      from_account: describe(fromAccount),
      to_account: describe(toAccount),
      transfer_amount: amount,
    },
  });
}
