import { EnhancedLogger } from '@/core/logger/EnhancedLogger';

export const payLaterLogger = new EnhancedLogger({ namespace: 'PayLater', teamTag: 'LOAN' });
