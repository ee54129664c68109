export { GestureDetectorWrapper as ToastWrapper } from './GestureDetectorWrapper';
