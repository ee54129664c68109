/*
 * Shows the mailing address held for the card account, with a text below it that gives a number to
 * call when the address is wrong or unknown. The account id feeds the profile query, and Loaded
 * gets that query together with a skeleton and a failure title. The text stands outside Loaded, so
 * the phone number doesn't depend on the address having loaded.
 */
import { Text } from 'vantu-ui/atoms/Text';
import { Card } from 'vantu-ui/molecules/cards/Card';
import { CardSectionSkeleton } from 'vantu-ui/templates/CardSectionSkeleton';
import { ConfirmAddressCell } from '@/core/forms/addressEntry/ConfirmAddressCell';
import { Loaded } from '@/core/layout/Loaded';
import { config } from '@/core/settings/config';
import { templateTs1 } from '@/core/strings/templateTs1';
import '@/components/onboarding/strings';
import { useGetCreditCardAccountOsnProfileQuery } from '@/domain/creditCard/creditCardApi';
import { useCreditCardAccountId } from '@/domain/creditCard/useCreditCardAccount';
import './strings';

/** Where the card's bank sends the new card. */
export function MailingAddress() {
  const accountId = useCreditCardAccountId();
  // Without an account id the query is skipped, so the fallback only satisfies the argument's type
  // and no request goes out with it.
  const query = useGetCreditCardAccountOsnProfileQuery(
    { account_id: accountId ?? '' },
    { skip: !accountId },
  );
  // Unlike `data`, currentData doesn't hold on to the former account's answer after the id
  // changes, so one account's address isn't shown for another.
  const address = query.currentData?.account_profile?.mailing_address;
  // Tells "no address" from "no answer yet": a profile of {} makes this true, while undefined
  // keeps the usual disclaimer.
  const hasNone = query.currentData !== undefined && !address;
  return (
    <>
      <Loaded
        query={query}
        skeleton={
          <CardSectionSkeleton numberOfCells={2} testID="credit-card-mailing-address-skeleton" />
        }
        failedTitle={templateTs1('creditCardReplaceAddressLoadFailed')}
        failedTestID="credit-card-mailing-address-failed"
      >
        {() =>
          address ? (
            <Card variant="flat" marginBottom="s">
              <ConfirmAddressCell
                header={templateTs1('onboardingReviewMailingAddressHeader')}
                billingAddress={address}
                testID="credit-card-mailing-address"
              />
            </Card>
          ) : null
        }
      </Loaded>
      <Text
        variant="title-xs-regular"
        color="contentTertiary"
        marginHorizontal="s"
        marginBottom="xl"
      >
        {templateTs1(
          hasNone ? 'creditCardReplaceNoAddress' : 'creditCardReplaceCardAddressDisclaimer',
          { phoneNumber: config.CREDIT_CARD_OSN_CS_PHONE_NUMBER },
        )}
      </Text>
    </>
  );
}
