/*
 * Renders the three parts that DirectDepositScreen stacks. The send form is a plain cell that only
 * reports its press, while the other two put their content inside Loaded, which gets a reading, a
 * skeleton and a failure title. Manual setup gets its reading from useAccountNumbers itself;
 * automatic setup is handed one by its parent.
 */
import { VANTUIcon } from 'vantu-ui/atoms/VANTUIcon';
import { Button } from 'vantu-ui/molecules/button/Button';
import { CopyHeader } from 'vantu-ui/molecules/CopyHeader';
import { Card } from 'vantu-ui/molecules/cards/Card';
import { SmallCell } from 'vantu-ui/molecules/cells/baseCells';
import { SkeletonCellTemplate } from 'vantu-ui/molecules/cells/SkeletonCellTemplate';
import { AccountNumberCells } from '@/components/accountNumbers/AccountNumberCells';
import type { Reading } from '@/core/api/reading';
import { Loaded } from '@/core/layout/Loaded';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useAccountNumbers } from './useAccountNumbers';
import './strings';

/**
 * Navigation stays with the parent, so the parts know no routes. The testID is also a stem: icons,
 * cards, skeletons, buttons and failures add their own suffix to it, so changing it renames them
 * too.
 */
interface WayProps {
  onPress: () => void;
  testID: string;
}

/** A form to hand to the employer. */
export const DirectDepositSendForm = ({ onPress, testID }: WayProps) => (
  <Card marginBottom="s">
    <SmallCell
      LeftmostColumn={
        <VANTUIcon name="AccountStatements" size="sxl" product="Cash" testID={`${testID}-icon`} />
      }
      leftColumnPrimaryLabel={templateTs1('directDepositSendFormHeader')}
      leftColumnSecondaryLabel={templateTs1('directDepositSendFormSubheader')}
      multilineSecondaryLabel
      onPress={onPress}
      analytics={['DirectDepositSendFormButton']}
      testID={testID}
    />
  </Card>
);

/** The numbers that the employer's payroll asks for. */
export function DirectDepositManualSetup({ testID }: Pick<WayProps, 'testID'>) {
  // The pocket itself serves as the data, not the list it came from. A list that loads without a
  // usable checking account thus gives Loaded undefined data once fetching ends, and the customer
  // can ask again through refetch. The tests expect this for an empty list and for a pocket that
  // has no numbers yet.
  const { checking, isFetching, refetch } = useAccountNumbers();
  // The skeleton's card and the loaded card share one testID, so finding that card doesn't prove
  // that the numbers have arrived.
  return (
    <>
      <CopyHeader
        title={templateTs1('directDepositManualHeader')}
        subtitle={templateTs1('directDepositManualSubheader')}
        testID={testID}
      />
      <Loaded
        // The list may follow a new account late.
        query={{ currentData: checking, isFetching }}
        skeleton={
          <Card marginBottom="s" testID={`${testID}-card`}>
            {['routing', 'account'].map((number) => (
              <SkeletonCellTemplate
                key={number}
                leftColumnLabels={['Primary', 'Secondary']}
                testID={`${testID}-${number}-skeleton`}
              />
            ))}
          </Card>
        }
        failedTitle={templateTs1('accountNumbersLoadFailedTitle')}
        failedTestID={`${testID}-load-failed`}
        onRetry={refetch}
      >
        {(pocket) => (
          <Card marginBottom="s" testID={`${testID}-card`}>
            <AccountNumberCells
              pocket={pocket}
              product="Cash"
              analyticsNames={{
                routing: 'DirectDepositCopyRoutingButton',
                account: 'DirectDepositCopyAccountButton',
              }}
              testID={testID}
            />
          </Card>
        )}
      </Loaded>
    </>
  );
}

/**
 * The content is typed as unknown because it is never read here: the render function takes no
 * argument, and only the arrival counts. The button has to wait for it, since the parent's handler
 * picks the route by a store value, and as long as that value is false a press would open
 * AtomicLanding.
 */
type AutomaticSetupProps = WayProps & {
  /** Which firm does it for this customer is among them. */
  permissions: Reading<unknown>;
};

/** A firm changes it in the employer's payroll. */
export const DirectDepositAutomaticSetup = ({
  permissions,
  onPress,
  testID,
}: AutomaticSetupProps) => (
  <>
    <CopyHeader
      title={templateTs1('directDepositAutoHeader')}
      subtitle={templateTs1('directDepositAutoSubheader')}
      testID={testID}
    />
    <Loaded
      query={permissions}
      skeleton={<Button skeleton>{null}</Button>}
      failedTitle={templateTs1('directDepositAutoLoadFailedTitle')}
      failedTestID={`${testID}-load-failed`}
    >
      {() => (
        <Button
          color="productCash"
          onPress={onPress}
          analytics={['DirectDepositFindYourEmployerButton']}
          testID={`${testID}-button`}
        >
          {templateTs1('directDepositAutoFind')}
        </Button>
      )}
    </Loaded>
  </>
);
