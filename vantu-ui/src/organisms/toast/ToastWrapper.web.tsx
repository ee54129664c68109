export { PressableWrapper as ToastWrapper } from './PressableWrapper';
