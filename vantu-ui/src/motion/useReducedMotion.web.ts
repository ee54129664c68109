import { prefersReducedMotion } from '../utils/prefersReducedMotion';

export const useReducedMotion = prefersReducedMotion;
