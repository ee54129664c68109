import { isUnitTestRunner } from 'vantu-ui/utils/platform';
import { HALF_SEC_IN_MS } from '@/core/time/timeConstants';

/** A loader handed from one screen to the next must not flicker in between. */
export const HIDE_LOADER_DELAY_MS = isUnitTestRunner() ? 0 : HALF_SEC_IN_MS;
