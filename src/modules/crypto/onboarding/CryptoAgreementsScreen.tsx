import { useState } from 'react';
import { Box } from 'vantu-ui/atoms/Box';
import { Divider } from 'vantu-ui/atoms/Divider';
import { Text } from 'vantu-ui/atoms/Text';
import { Button } from 'vantu-ui/molecules/button/Button';
import { PageTitle } from 'vantu-ui/molecules/CopyHeader';
import { Card } from 'vantu-ui/molecules/cards/Card';
import { ScrollLayout } from 'vantu-ui/templates/ScrollLayout';
import { ConsentCell } from '@/components/onboarding/terms/ConsentCell';
import { config } from '@/core/settings/config';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { CryptoNavigation } from '../routes';
import { useOpenCryptoAccount } from './useOpenCryptoAccount';
import './strings';

const TEST_ID = 'crypto-agreements-screen';
const CELL = { product: 'Crypto', analytics: ['VantuCryptoZeroHashAgreement'] } as const;
const SMALL = { variant: 'title-xs-regular', color: 'contentSecondary' } as const;

/** What an account for coins takes an agreement to. Agreeing sends the application. */
export function CryptoAgreementsScreen({ navigation }: { navigation: CryptoNavigation }) {
  const [acceptsZeroHash, setAcceptsZeroHash] = useState(true);
  const [acceptsTamlo, setAcceptsTamlo] = useState(true);
  const openAccount = useOpenCryptoAccount({ navigation });
  return (
    <ScrollLayout
      backgroundColor="backgroundSecondary"
      footer={
        <Box gap="m">
          <Text variant="title-xs-regular" color="contentTertiary" marginHorizontal="m">
            {templateTs1('cryptoAgreementsDisclosure')}
          </Text>
          <Button
            color="productCrypto"
            disabled={!acceptsZeroHash || !acceptsTamlo}
            onPress={openAccount}
            analytics={['CryptoAgree']}
            testID={`${TEST_ID}-button`}
          >
            {templateTs1('cryptoAgreeText')}
          </Button>
        </Box>
      }
      testID={TEST_ID}
    >
      <PageTitle
        title={templateTs1('cryptoAgreementsTitle')}
        testID="crypto-agreement-copy-header"
      />
      <Card backgroundColor="backgroundTertiary" testID="account-agreement-screen-card">
        <ConsentCell
          {...CELL}
          parts={[
            templateTs1('cryptoZeroHashAgreementPart1'),
            {
              text: templateTs1('cryptoZeroHashAgreementPart2'),
              url: config.VANTU_ZEROHASH_AGREEMENT,
            },
            {
              text: templateTs1('cryptoZeroHashAgreementPart3'),
              url: config.VANTU_ZEROHASH_DISCLOSURES,
            },
            templateTs1('cryptoZeroHashAgreementPart4'),
            {
              text: templateTs1('cryptoZeroHashAgreementPart5'),
              url: config.VANTU_ZEROHASH_PRIVACY_NOTICE,
            },
          ]}
          selected={acceptsZeroHash}
          onChange={setAcceptsZeroHash}
          testID="crypto-zero-hash-agreement-cell"
        />
        <Box paddingHorizontal="m" paddingBottom="m" gap="s">
          <Text {...SMALL}>
            {templateTs1('cryptoZeroHashAgreementPart6a')}
            <Text {...SMALL} textDecorationLine="underline">
              {templateTs1('cryptoZeroHashPrivacyEmail')}
            </Text>
            {templateTs1('cryptoZeroHashAgreementPart6b')}
          </Text>
          <Text {...SMALL}>{templateTs1('cryptoZeroHashAgreementPart7')}</Text>
        </Box>
        <Divider />
        <ConsentCell
          {...CELL}
          parts={[
            templateTs1('cryptoCustomerRelationshipAgreementPart1'),
            {
              text: templateTs1('cryptoCustomerRelationshipAgreementPart2'),
              url: config.VANTU_CRYPTO_AGREEMENT,
            },
          ]}
          selected={acceptsTamlo}
          onChange={setAcceptsTamlo}
          testID="crypto-customer-relationship-agreement-cell"
        />
      </Card>
    </ScrollLayout>
  );
}
