import { useState } from 'react';
import { Box } from 'vantu-ui/atoms/Box';
import { Divider } from 'vantu-ui/atoms/Divider';
import { Text } from 'vantu-ui/atoms/Text';
import { Button } from 'vantu-ui/molecules/button/Button';
import { Card } from 'vantu-ui/molecules/cards/Card';
import { ConsentCell } from '@/components/onboarding/terms/ConsentCell';
import { QuestionPage } from '@/components/QuestionPage';
import { config } from '@/core/settings/config';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useSendApplication } from './useSendApplication';
import './strings';

const TEST_ID = 'invest-agreement-screen';
const CELL = {
  product: 'Invest',
  analytics: ['VantuInvestAndDriveWealthTermsAndConditions'],
} as const;
const SMALL = { variant: 'title-xs-regular', color: 'contentSecondary' } as const;

/** What a brokerage account takes an agreement to. Agreeing sends the application. */
export function AccountAgreementScreen() {
  const [acceptsTerms, setAcceptsTerms] = useState(false);
  const [knowsRelationship, setKnowsRelationship] = useState(false);
  const { send, isSending } = useSendApplication();
  return (
    <QuestionPage
      title={templateTs1('investAgreementTitle')}
      backgroundColor="backgroundSecondary"
      footer={
        <>
          <Text variant="title-xs-regular" color="contentTertiary" marginBottom="m">
            {templateTs1('investAgreementDisclosure')}
          </Text>
          <Button
            color="productInvest"
            disabled={!acceptsTerms || !knowsRelationship}
            loading={isSending}
            onPress={() => void send()}
            analytics={['InvestAgreementSubmitButton']}
            testID={`${TEST_ID}-button`}
          >
            {templateTs1('investAgreementButton')}
          </Button>
        </>
      }
      testID={TEST_ID}
    >
      <Card backgroundColor="backgroundTertiary">
        <ConsentCell
          {...CELL}
          parts={[
            templateTs1('investVantuInvestAndDriveWealthAgreementPart1'),
            {
              text: templateTs1('investVantuInvestAndDriveWealthAgreementPart2'),
              url: config.VANTU_HELP_URL,
              testID: 'vantu-invest-agreement-link',
            },
            {
              text: templateTs1('vantuInvestAndDriveWealthAgreementPart3'),
              url: config.DRIVEWEALTH_ACCOUNT_AGREEMENT,
              testID: 'drive-wealth-invest-agreement-link',
            },
            templateTs1('vantuInvestAndDriveWealthAgreementPart4'),
            {
              text: templateTs1('vantuInvestAndDriveWealthAgreementPart5'),
              url: config.DRIVEWEALTH_ACCOUNT_AGREEMENT,
              testID: 'drive-wealth-disclosures-link',
            },
          ]}
          selected={acceptsTerms}
          onChange={setAcceptsTerms}
          testID="invest-agreement-drive-wealth-cell"
        />
        <Divider />
        <ConsentCell
          {...CELL}
          parts={[
            templateTs1('investCustomerRelationAndPricvacyPolicyPart1'),
            {
              text: templateTs1('investCustomerRelationAndPricvacyPolicyPart2'),
              url: config.VANTU_HELP_URL,
              testID: 'customer-relationship-agreement-link',
            },
          ]}
          selected={knowsRelationship}
          onChange={setKnowsRelationship}
          testID="customer-relationship-drive-wealth-cell"
        />
        <Box paddingHorizontal="m" paddingBottom="m" gap="s">
          <Text {...SMALL}>{templateTs1('investCustomerRelationAndPrivacyPolicySubheader')}</Text>
          <Text {...SMALL}>
            {templateTs1('investCustomerRelationAndPrivacyPolicySubheaderPart2')}
          </Text>
        </Box>
      </Card>
    </QuestionPage>
  );
}
