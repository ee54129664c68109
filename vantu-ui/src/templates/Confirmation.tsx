import type { ReactNode } from 'react';
import { Box } from '../atoms/Box';
import type { IconName } from '../icons/icons';
import { PageTitle } from '../molecules/CopyHeader';
import { IconCircle } from '../molecules/IconCircle';
import type { ProductName } from '../theme/productNames';
import { ScrollLayout } from './ScrollLayout';

interface ConfirmationProps {
  icon: IconName;
  product?: ProductName;
  title: string;
  subtitle?: string;
  center?: boolean;
  headerHeight?: number;
  footer?: ReactNode;
  children?: ReactNode;
  testID?: string;
}

/** Says in the middle of a page how something ended, or that it goes on by itself. */
export function Confirmation(props: ConfirmationProps) {
  const { icon, product, title, subtitle, center = true, testID } = props;
  return (
    <ScrollLayout headerHeight={props.headerHeight} testID={testID} footer={props.footer}>
      <Box flexGrow={1} justifyContent="center" paddingVertical="m">
        <Box paddingHorizontal="m" alignItems={center ? 'center' : 'flex-start'}>
          <IconCircle name={icon} product={product} testID={`${testID}-confirmation-icon`} />
        </Box>
        <PageTitle
          title={title}
          subtitle={subtitle}
          alignCenter={center}
          testID={`${testID}-confirmation-header`}
        />
        {props.children}
      </Box>
    </ScrollLayout>
  );
}
