/** Browsers can't install eSIMs. */
export { playESimModule as getESimModule } from './ESimModule';
