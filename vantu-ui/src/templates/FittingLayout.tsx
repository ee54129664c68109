import { useIsEnlarged } from '../hooks/useIsEnlarged';
import { Layout, type LayoutProps } from './Layout';
import { ScrollLayout } from './ScrollLayout';

/** A full screen whose content fits into any phone's window, and so scrolls only on an enlarged page. */
export function FittingLayout(props: LayoutProps) {
  const Frame = useIsEnlarged() ? ScrollLayout : Layout;
  return <Frame {...props} />;
}
