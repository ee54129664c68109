import { useContext } from 'react';
import { ToastContext } from './ToastContext';

/** The way to the short notices that float over the app. */
export const useToast = () => useContext(ToastContext);
