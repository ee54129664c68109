import type { ComponentType, ReactNode } from 'react';
import { Box, type BoxProps } from 'vantu-ui/atoms/Box';
import { Text } from 'vantu-ui/atoms/Text';
import { Button } from 'vantu-ui/molecules/button/Button';
import { Card } from 'vantu-ui/molecules/cards/Card';
import { useRepeatFailedReads } from '@/core/api/repeatFailedReads';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useRefreshWithHome } from '@/domain/home/refreshHome';
import './strings';

type ProductCardProps<Data> = {
  /** What the card shows; absent while it isn't known. */
  data?: Data;
  hasFailed: boolean;
  refetch: () => unknown;
  /** The product. */
  eyebrow: string;
  Skeleton: ComponentType;
  testID: string;
  children: (data: Data) => ReactNode;
};

/** A product's card, what keeps its place, or what is said when there is nothing to show. */
export function ProductCard<Data>(props: ProductCardProps<Data>) {
  const { data, hasFailed, refetch, eyebrow, Skeleton, testID, children } = props;
  useRefreshWithHome(refetch);
  if (data !== undefined) return children(data);
  if (!hasFailed) return <Skeleton />;
  return (
    <BankCardError
      eyebrow={eyebrow}
      bodyHeader={templateTs1('bankCardErrorTitle')}
      bodyText={templateTs1('bankCardErrorBody')}
      testID={`${testID}-error`}
    />
  );
}

interface BankCardErrorProps extends Pick<BoxProps, 'marginHorizontal'> {
  eyebrow: string;
  bodyHeader: string;
  bodyText: string;
  /** What is to begin anew beside the reads that have failed. */
  onRetry?: () => void;
  testID: string;
}

/** Stands in for a product card whose data can't be had; the rest of the screen goes on. */
export function BankCardError(props: BankCardErrorProps) {
  const { eyebrow, bodyHeader, bodyText, marginHorizontal, onRetry, testID } = props;
  return (
    <Box marginHorizontal={marginHorizontal} testID={`${testID}-box`}>
      <Card
        variant="flat"
        paddingHorizontal="m"
        paddingVertical="m"
        marginBottom="m"
        testID={testID}
      >
        <Text variant="title-xs-medium" color="contentSecondary" testID={`${testID}-header`}>
          {eyebrow}
        </Text>
        <Box paddingVertical="m" gap="tiny" accessibilityLiveRegion="polite">
          <Text variant="title-s-bold" textAlign="center" testID={`${testID}-body-header`}>
            {bodyHeader}
          </Text>
          <Text
            variant="body-s-regular"
            color="contentSecondary"
            textAlign="center"
            testID={`${testID}-body-text`}
          >
            {bodyText}
          </Text>
        </Box>
        <Button
          variant="secondary"
          size="small"
          color="gray"
          onPress={useRepeatFailedReads(onRetry)}
        >
          {templateTs1('bankCardErrorRetry')}
        </Button>
      </Card>
    </Box>
  );
}
