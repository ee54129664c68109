/*
 * Lists the beneficiaries and the trusted contact of the brokerage account, each in a part with
 * its own loading and failure state. Cells lead to the forms for adding or changing somebody. The
 * beneficiary form gets the whole list from here, since it saves the list as a whole, while the
 * trusted contact's form reads its own data.
 */
import { skipToken } from '@reduxjs/toolkit/query/react';
import type { ReactNode } from 'react';
import { SectionHeadings } from 'vantu-ui/accessibility/headingLevel';
import { VANTUIcon } from 'vantu-ui/atoms/VANTUIcon';
import { Card } from 'vantu-ui/molecules/cards/Card';
import { SmallCell } from 'vantu-ui/molecules/cells/baseCells';
import { SectionTitle } from 'vantu-ui/molecules/SectionTitle';
import { ScrollLayout } from 'vantu-ui/templates/ScrollLayout';
import { positionKey } from 'vantu-ui/utils/positionKey';
import { TransactionDetailsListSkeleton } from '@/components/transactions/TransactionDetailsListSkeleton';
import type { Reading } from '@/core/api/reading';
import { selectInvestEnrollmentId } from '@/core/enrollments/enrollmentIdSelectors';
import { formatPhoneNumberForDisplay } from '@/core/format/phone';
import { Loaded } from '@/core/layout/Loaded';
import { useAppSelector } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import {
  useGetBeneficiariesQuery,
  useGetTrustedContactQuery,
} from '@/domain/invest/investAccountApi';
import type { InvestNavigation } from '../routes';
import './strings';

const TEST_ID = 'invest-people-screen';

/** Who gets the customer's investments, and whom the brokerage may call about them. */
export function InvestPeopleScreen({ navigation }: { navigation: InvestNavigation }) {
  const account_id = useAppSelector(selectInvestEnrollmentId);
  // Both queries share this argument, so neither is sent before the account is known.
  const account = account_id ? { account_id } : skipToken;
  // Read separately, so that a failure in one part leaves the other usable.
  const people = useGetBeneficiariesQuery(account);
  const contact = useGetTrustedContactQuery(account);
  // The fallback matters because the cells are built on each render, also before the reply. Part
  // hands them to Loaded inside a function. An add cell shown too early would pass on an empty
  // list, and the form would then save the new beneficiary as the only one. Shares are fractions
  // and are rounded for display, as 0.29 * 100 gives slightly less than 29 in floating point.
  const beneficiaries = people.data?.beneficiaries ?? [];
  // Undefined while loading and when nobody has been named. In the second case the cell for adding
  // takes the place of the contact's; both open the same form.
  const trusted = contact.data?.trusted_contact;
  return (
    <ScrollLayout testID={TEST_ID}>
      <Part
        title={templateTs1('investBeneficiariesTitle')}
        text={templateTs1('investBeneficiariesText')}
        query={people}
        testID={`${TEST_ID}-beneficiaries`}
      >
        {beneficiaries.map(({ name, percentage }, index) => (
          <SmallCell
            key={positionKey(name, index)}
            leftColumnPrimaryLabel={name}
            leftColumnSecondaryLabel={templateTs1('investBeneficiaryShare', {
              percentage: Math.round(percentage * 100),
            })}
            multilinePrimaryLabel
            borderBottom
            onPress={() =>
              navigation.navigate('InvestLinkBeneficiaryScreen', { beneficiaries, index })
            }
            analytics={['InvestEditBeneficiary']}
            testID={`${TEST_ID}-beneficiary-${index}`}
          />
        ))}
        <AddCell
          label={templateTs1('investBeneficiaryAdd')}
          onPress={() => navigation.navigate('InvestLinkBeneficiaryScreen', { beneficiaries })}
          event="InvestAddBeneficiary"
        />
      </Part>
      <Part
        title={templateTs1('investTrustedContactTitle')}
        text={templateTs1('investTrustedContactText')}
        query={contact}
        testID={`${TEST_ID}-trusted-contact`}
      >
        {trusted ? (
          <SmallCell
            leftColumnPrimaryLabel={trusted.full_name}
            leftColumnSecondaryLabel={formatPhoneNumberForDisplay(trusted.phone)}
            multilinePrimaryLabel
            onPress={() => navigation.navigate('InvestLinkTrustedContactScreen')}
            analytics={['InvestEditTrustedContact']}
            testID={`${TEST_ID}-trusted-contact-cell`}
          />
        ) : (
          <AddCell
            label={templateTs1('investTrustedContactAdd')}
            onPress={() => navigation.navigate('InvestLinkTrustedContactScreen')}
            event="InvestAddTrustedContact"
          />
        )}
      </Part>
    </ScrollLayout>
  );
}

interface PartProps {
  title: string;
  text: string;
  /**
   * The type of the data is left open, as Part uses the query only for its state. What to show
   * comes in as children.
   */
  query: Reading<unknown>;
  children: ReactNode;
  testID: string;
}

/**
 * The title stands outside Loaded, so it is there during loading and after a failure too. The test
 * ID goes to the title, and with a suffix to the failure message.
 */
const Part = ({ title, text, query, children, testID }: PartProps) => (
  <>
    <SectionTitle title={title} subtitle={text} testID={testID} />
    <SectionHeadings>
      <Loaded
        query={query}
        skeleton={<TransactionDetailsListSkeleton numberOfCells={1} />}
        failedTitle={templateTs1('investPeopleFailed')}
        failedTestID={`${testID}-load-failed`}
      >
        {() => <Card marginBottom="l">{children}</Card>}
      </Loaded>
    </SectionHeadings>
  </>
);

interface AddCellProps {
  label: string;
  onPress: () => void;
  /**
   * Serves as both the analytics event and the test ID, so changing it affects both.
   */
  event: string;
}

/**
 * The plus sign sets it apart from the cells of people already named, which have no icon.
 */
const AddCell = ({ label, onPress, event }: AddCellProps) => (
  <SmallCell
    LeftmostColumn={<VANTUIcon name="GenericPlusSign" color="productInvestPrimary" />}
    leftColumnPrimaryLabel={label}
    onPress={onPress}
    analytics={[event]}
    testID={event}
  />
);
