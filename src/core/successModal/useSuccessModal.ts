import { useContext } from 'react';
import { SuccessModalContext } from './SuccessModalContext';

export const useSuccessModal = () => useContext(SuccessModalContext);
