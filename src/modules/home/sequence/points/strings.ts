import { addStrings } from '@/core/strings/stringTable';

addStrings({ lifetimeRewardsPointsToast: 'Points earned: ${amount}' });
