import { useNavigation } from '@react-navigation/native';
import { Box } from 'vantu-ui/atoms/Box';
import { Button } from 'vantu-ui/molecules/button/Button';
import { CopyHeader } from 'vantu-ui/molecules/CopyHeader';
import { Card } from 'vantu-ui/molecules/cards/Card';
import { useCardDimensions } from 'vantu-ui/molecules/paymentCards/useCardDimensions';
import { Timeline } from 'vantu-ui/molecules/timeline/Timeline';
import { ScrollLayout } from 'vantu-ui/templates/ScrollLayout';
import { TamloBlueSquiggleCardFront } from '@/components/cards/art/ownCards';
import { describeShipment } from '@/components/cardTracker/shipment';
import { useOpenRoute } from '@/core/navigation/useOpenRoute';
import { useAppSelector } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import { selectUnactivatedCard } from '@/domain/banking/debitCardSelectors';
import { userCanReportStolenCard } from '@/domain/bankingUser/bankingFeatureSelectors';
import './strings';

/** Shows the card that is mailed, and where it is. It can be taken from a mailbox, too. */
export function CardOnItsWayScreen() {
  const navigation = useNavigation();
  const card = useAppSelector(selectUnactivatedCard);
  const { text, steps } = describeShipment(card?.shipment?.status);
  const canReport = useAppSelector(userCanReportStolenCard);
  const report = useOpenRoute('Card', { screen: 'ReplaceCard' });
  const { width, height } = useCardDimensions();
  return (
    <ScrollLayout
      footer={
        <Box gap="s">
          <Button onPress={navigation.goBack} analytics={['CardOnItsWayDone']}>
            {templateTs1('done')}
          </Button>
          {canReport ? (
            <Button variant="tertiary" onPress={report} analytics={['CardOnItsWayReport']}>
              {templateTs1('cardOnItsWayReport')}
            </Button>
          ) : null}
        </Box>
      }
      testID="card-on-its-way"
    >
      <Box alignItems="center" marginVertical="m">
        <TamloBlueSquiggleCardFront width={width * 0.7} height={height * 0.7} />
      </Box>
      <CopyHeader
        title={templateTs1('cardOnItsWayTitle')}
        titleVariant="title-xl-bold-corvel"
        subtitle={text}
        subtitleVariant="body-m-regular"
        alignCenter
      />
      <Card marginTop="m">
        <Timeline items={steps} completeColor="productCashPrimary" />
      </Card>
    </ScrollLayout>
  );
}
