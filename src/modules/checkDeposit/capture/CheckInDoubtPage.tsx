import { Box } from 'vantu-ui/atoms/Box';
import { Button } from 'vantu-ui/molecules/button/Button';
import { IconCircle } from 'vantu-ui/molecules/IconCircle';
import { InformationWithFooterTemplate } from 'vantu-ui/templates/InformationWithFooterTemplate';
import { toCurrencyFormat } from '@/core/format/currency';
import { templateTs1 } from '@/core/strings/templateTs1';
import '../strings';

interface CheckInDoubtPageProps {
  amount: number;
  isBusy: boolean;
  /** Has the bank say what became of it, or take it now. */
  onFinish: () => void;
  /** Absent until the bank has been asked in vain. */
  onAnother?: () => void;
}

/** Keeps customers from depositing a check again before they know what became of it. */
export const CheckInDoubtPage = (props: CheckInDoubtPageProps) => (
  <InformationWithFooterTemplate
    image={<IconCircle name="GenericWarningCircle" product="Cash" />}
    title={templateTs1('remoteCheckDepositInDoubtHeader')}
    subtitle={templateTs1('remoteCheckDepositInDoubtText', {
      amount: toCurrencyFormat(props.amount),
    })}
    makeFooterSticky
    customFooter={
      <Box gap="xs">
        <Button
          color="productCash"
          loading={props.isBusy}
          onPress={props.onFinish}
          analytics={['CheckInDoubtFinish']}
          testID="check-in-doubt-finish"
        >
          {templateTs1('remoteCheckDepositInDoubtButton')}
        </Button>
        {props.onAnother ? (
          <Button
            variant="secondary"
            color="productCash"
            disabled={props.isBusy}
            onPress={props.onAnother}
            analytics={['CheckInDoubtAnother']}
            testID="check-in-doubt-another"
          >
            {templateTs1('remoteCheckDepositAnotherButton')}
          </Button>
        ) : null}
      </Box>
    }
    testID="check-in-doubt"
  />
);
