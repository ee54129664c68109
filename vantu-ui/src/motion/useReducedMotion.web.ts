import { prefersReducedMotion } from './prefersReducedMotion';

export const useReducedMotion = prefersReducedMotion;
