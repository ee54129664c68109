import { STAND_IN_PATHS } from '../../../src/core/api/constants/standInPaths.ts';
import { openGet } from '../../framework/route.ts';
import type { Service } from '../../framework/service.ts';

const saysOk = [openGet('/', () => 'OK')];

/** What a family answers when asked whether it is there. */
export const generalStatus: Service = { at: STAND_IN_PATHS.ZARROW, routes: saysOk };
export const haldenStatus: Service = { at: STAND_IN_PATHS.HALDEN, routes: saysOk };
