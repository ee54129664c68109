import type { ReactNode } from 'react';
import { ENDING } from '../accessibility/ending';
import { Box } from '../atoms/Box';
import type { IconName } from '../icons/icons';
import { PageTitle } from '../molecules/CopyHeader';
import { IconCircle, type IconCircleProps } from '../molecules/IconCircle';
import { useEndsWaiting } from '../overlay/useEndsWaiting';
import type { ProductName } from '../theme/productNames';
import type { ScreenFrameProps } from './Layout';
import { ScrollLayout } from './ScrollLayout';

type FrameProps = Pick<
  ScreenFrameProps,
  'backgroundColor' | 'header' | 'headerHeight' | 'footer' | 'testID'
>;

export interface ConfirmationProps extends FrameProps {
  icon: IconName;
  /** Colours in place of the product's own. */
  iconColors?: Pick<IconCircleProps, 'color' | 'circleColor' | 'circleBorderColor'>;
  product?: ProductName;
  title: string;
  subtitle?: ReactNode;
  center?: boolean;
  children?: ReactNode;
}

/** Says in the middle of a page how something ended, or that it goes on by itself. */
export function Confirmation(props: ConfirmationProps) {
  const {
    icon,
    iconColors,
    product,
    title,
    subtitle,
    center = true,
    children,
    testID,
    ...frame
  } = props;
  useEndsWaiting();
  return (
    <ScrollLayout {...frame} testID={testID}>
      <Box flexGrow={1} justifyContent="center" paddingVertical="m" {...ENDING}>
        <Box paddingHorizontal="m" alignItems={center ? 'center' : 'flex-start'}>
          <IconCircle
            {...iconColors}
            name={icon}
            product={product}
            testID={`${testID}-confirmation-icon`}
          />
        </Box>
        <PageTitle
          title={title}
          subtitle={subtitle}
          alignCenter={center}
          isEnding
          testID={`${testID}-confirmation-header`}
        />
        {children}
      </Box>
    </ScrollLayout>
  );
}
