import { useContext } from 'react';
import { CelebrationContext } from './CelebrationContext';

export const useCelebration = () => useContext(CelebrationContext);
