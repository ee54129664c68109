import { Box } from '../atoms/Box';
import { ScreenFrame, type ScreenFrameProps } from './ScreenFrame';

export interface LayoutProps extends ScreenFrameProps {
  /** Lets the content reach the frame's sides. */
  withoutGutter?: boolean;
}

/** A full screen whose content doesn't scroll. */
export const Layout = ({ withoutGutter, children, ...frame }: LayoutProps) => (
  <ScreenFrame {...frame}>
    <Box flex={1} paddingHorizontal={withoutGutter ? undefined : 'gutter'}>
      {children}
    </Box>
  </ScreenFrame>
);
