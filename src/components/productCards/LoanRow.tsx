import type { ReactNode } from 'react';
import type { AnalyticsPair } from 'vantu-ui/analytics/AnalyticsContext';
import { Box } from 'vantu-ui/atoms/Box';
import { useIsEnlarged } from 'vantu-ui/hooks/useIsEnlarged';
import { Button } from 'vantu-ui/molecules/button/Button';
import { SmallCell, type SmallCellProps } from 'vantu-ui/molecules/cells/baseCells';
import { templateTs1 } from '@/core/strings/templateTs1';
import '@/core/strings/commonStrings';
import './strings';

interface LoanRowProps {
  name: string;
  status: SmallCellProps['leftColumnSecondaryLabel'];
  note?: string;
  /** How much is paid back. */
  Ring: ReactNode;
  isLast: boolean;
  disabled?: boolean;
  onPress?: () => void;
  onPayPress?: () => void;
  /** Of the row; the button beside it adds "Pay". */
  analytics: AnalyticsPair;
  testID: string;
}

/** A loan in a list: where it stands, and beside it the way to pay. */
export function LoanRow(props: LoanRowProps) {
  const { name, disabled, onPress, onPayPress, analytics, testID, isLast, Ring, status, note } =
    props;
  const [eventName, properties] = analytics;
  const isEnlarged = useIsEnlarged();
  return (
    <Box
      flexDirection={isEnlarged ? 'column' : 'row'}
      alignItems={isEnlarged ? 'stretch' : 'center'}
      gap="s"
      borderBottomWidth={isLast ? 0 : 1}
      borderBottomColor="borderSecondary"
    >
      <Box flex={isEnlarged ? undefined : 1}>
        <SmallCell
          LeftmostColumn={Ring}
          leftColumnPrimaryLabel={name}
          multilinePrimaryLabel
          multilineSecondaryLabel
          leftColumnSecondaryLabel={status}
          leftColumnTertiaryLabel={note}
          chevron={onPress !== undefined && !onPayPress}
          disabled={disabled}
          onPress={onPress}
          analytics={analytics}
          testID={testID}
        />
      </Box>
      {onPayPress ? (
        <Button
          size="small"
          color="productLoans"
          disabled={disabled}
          onPress={onPayPress}
          accessibilityLabel={templateTs1('loansPayFor', { name })}
          analytics={[`${eventName}Pay`, properties]}
          testID={`${testID}-pay`}
        >
          {templateTs1('pay')}
        </Button>
      ) : null}
    </Box>
  );
}
