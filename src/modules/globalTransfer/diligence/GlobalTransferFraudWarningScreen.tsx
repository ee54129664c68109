import { type StaticScreenProps, useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { Box } from 'vantu-ui/atoms/Box';
import { Text } from 'vantu-ui/atoms/Text';
import { Button } from 'vantu-ui/molecules/button/Button';
import { Card } from 'vantu-ui/molecules/cards/Card';
import { LeftCheckmarkCell } from 'vantu-ui/molecules/cells/CheckmarkCell';
import { QuestionPage } from '@/components/QuestionPage';
import { selectProfileUserPreferredFullNameDisplay } from '@/core/profile/profileSelectors';
import { useAppSelector } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import { RemviraPhoneLink, RemviraWebLink } from '../disclosures/disclosureLinks';
import type { GlobalTransferNavigation, StartedTransfer } from '../routes';
import { useTransferHeader } from '../useTransferHeader';
import '../strings';

const SECTION = 'globalTransferFraudWarningFraudSection';
/** Each has a title of its own. */
const WARNINGS: { name: string; hasText?: boolean; bullets?: string[] }[] = [
  { name: 'One', hasText: true },
  { name: 'Two', hasText: true },
  { name: 'Three', bullets: ['One', 'Two', 'Three', 'Four', 'Five'] },
  { name: 'Four', hasText: true },
  { name: 'Five' },
];

/** Has customers read how people are tricked into sending money, before they send any. */
export function GlobalTransferFraudWarningScreen({
  route: { params: transfer },
}: StaticScreenProps<StartedTransfer>) {
  const { navigate } = useNavigation<GlobalTransferNavigation>();
  const senderName = useAppSelector(selectProfileUserPreferredFullNameDisplay);
  const [isRead, setIsRead] = useState(false);
  useTransferHeader(transfer.destination);
  return (
    <QuestionPage
      title={templateTs1('globalTransferFraudWarningTitle')}
      footer={
        <Box gap="s">
          <Card testID="fraud-warning-checkbox-card">
            <LeftCheckmarkCell
              accessibilityRole="checkbox"
              multilinePrimaryLabel
              leftColumnPrimaryLabel={templateTs1('globalTransferFraudWarningCheckboxText')}
              selected={isRead}
              onChange={setIsRead}
              product="Cash"
              analytics={[
                'GlobalTransferFraudWarningCheckbox',
                {
                  SenderName: senderName,
                  TransactionId: transfer.offer.transaction_id,
                  GlobalTransferId: transfer.globalTransferId,
                },
              ]}
              testID="fraud-warning-checkbox"
            />
          </Card>
          <Button
            color="productCash"
            disabled={!isRead}
            onPress={() => navigate('GlobalTransferReviewTransferScreen', transfer)}
            analytics={['GlobalTransferFraudWarningContinueButton']}
            testID="fraud-warning-continue-button"
          >
            {templateTs1('globalTransferFraudWarningButton')}
          </Button>
        </Box>
      }
      testID="global-transfer-fraud-warning-screen"
      titleTestID="global-transfer-fraud-warning-header"
    >
      <Box paddingHorizontal="s" gap="m">
        <Text variant="title-s-bold">{templateTs1('globalTransferFraudWarningFraudHeader')}</Text>
        <Text variant="body-s-regular">
          {templateTs1('globalTransferFraudWarningFraudSubHeader')}
        </Text>
        <FraudWarningList />
        <Text variant="body-s-regular" color="contentSecondary">
          {templateTs1(`${SECTION}SevenPartOne`)}
          <RemviraPhoneLink testID="global-transfer-fraud-warning-phone" />
          {templateTs1(`${SECTION}SevenPartTwo`)}
          <RemviraWebLink testID="global-transfer-fraud-warning-website" />
          {templateTs1(`${SECTION}SevenPartThree`)}
        </Text>
      </Box>
    </QuestionPage>
  );
}

const FraudWarningList = () =>
  WARNINGS.map(({ name, hasText, bullets = [] }, index) => (
    <Box key={name} gap="tiny">
      <Text variant="body-s-regular">
        <Text variant="title-s-bold">
          {`${index + 1}. ${templateTs1(`${SECTION}${name}Bold`)}`}
        </Text>
        {hasText ? ` ${templateTs1(`${SECTION}${name}`)}` : null}
      </Text>
      {bullets.map((bullet) => (
        <Text key={bullet} variant="body-s-regular" marginLeft="m">
          {`• ${templateTs1(`${SECTION}${name}Bullet${bullet}`)}`}
        </Text>
      ))}
    </Box>
  ));
