import type { ReactNode } from 'react';
import { Box } from '../atoms/Box';
import { VANTUIcon } from '../atoms/VANTUIcon';
import type { IconName } from '../icons/icons';
import { CopyHeader } from '../molecules/CopyHeader';
import type { ProductName } from '../theme/productNames';
import { Layout } from './Layout';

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

/** Says that something is done. */
export function Confirmation(props: ConfirmationProps) {
  const { icon, product = 'Brand', title, subtitle, center = true, testID } = props;
  return (
    <Layout headerHeight={props.headerHeight ?? 0} testID={testID} footer={props.footer}>
      <Box marginTop="m" paddingHorizontal="m" alignItems={center ? 'center' : 'flex-start'}>
        <VANTUIcon
          name={icon}
          size="huge"
          product={product}
          testID={`${testID}-confirmation-icon`}
        />
      </Box>
      <CopyHeader
        title={title}
        subtitle={subtitle}
        alignCenter={center}
        testID={`${testID}-confirmation-header`}
      />
      {props.children}
    </Layout>
  );
}
