import { skipToken } from '@reduxjs/toolkit/query/react';
import { Box } from 'vantu-ui/atoms/Box';
import { Button } from 'vantu-ui/molecules/button/Button';
import { Card } from 'vantu-ui/molecules/cards/Card';
import { SmallCell } from 'vantu-ui/molecules/cells/baseCells';
import { FactCell } from '@/components/FactCell';
import { QuestionPage } from '@/components/QuestionPage';
import { selectWirelessEnrollmentId } from '@/core/enrollments/enrollmentIdSelectors';
import { LoadFailedCard } from '@/core/layout/LoadFailedCard';
import { useAppSelector } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useGetSubscriptionQuery } from '@/domain/wireless/wirelessApi';
import type { WirelessNavigation, WirelessRoutes } from '../routes';
import { useGigsConnectSession } from './useGigsConnectSession';
import '../landing/strings';
import './gigsStrings';

interface Props {
  navigation: WirelessNavigation;
  route: { params: WirelessRoutes['GigsPrimer'] };
}

/** Says what the old carrier will ask for, before the page where it's asked. */
export function GigsPrimerScreen({ navigation, route: { params } }: Props) {
  const wirelessId = useAppSelector(selectWirelessEnrollmentId);
  const { data: subscription, isError } = useGetSubscriptionQuery(
    wirelessId ? { wirelessId } : skipToken,
  );
  const { navigateToGigsConnect, isCreatingGigsConnectSession } = useGigsConnectSession(navigation);
  const carrier = params?.currentCarrier || subscription?.porting?.donorProvider;
  return (
    <QuestionPage
      title={templateTs1('wirelessGigsPrimerTitle')}
      subtitle={templateTs1('wirelessGigsPrimerSubtitle', {
        carrier: carrier ?? templateTs1('wirelessGigsPrimerOldCarrier'),
      })}
      footer={
        <Box gap="s">
          <Button
            color="productWireless"
            disabled={!subscription}
            loading={isCreatingGigsConnectSession}
            onPress={() => subscription && navigateToGigsConnect(subscription)}
            analytics={['WirelessGigsPrimerStart']}
            testID="gigs-primer-start-button"
          >
            {templateTs1('wirelessGigsPrimerStartButton')}
          </Button>
          <Button
            variant="secondary"
            color="productWireless"
            onPress={() => navigation.popTo('WirelessLanding')}
            analytics={['WirelessGigsPrimerLater']}
            testID="gigs-primer-later-button"
          >
            {templateTs1('wirelessGigsPrimerLaterButton')}
          </Button>
        </Box>
      }
      testID="gigs-primer-screen"
    >
      {isError && !subscription ? (
        <LoadFailedCard
          title={templateTs1('wirelessLandingLoadFailed')}
          testID="gigs-primer-load-failed"
        />
      ) : (
        <Card>
          <SmallCell
            leftColumnPrimaryLabel={templateTs1('wirelessGigsPrimerAccountNumber')}
            chevron={false}
            borderBottom
          />
          <SmallCell
            leftColumnPrimaryLabel={templateTs1('wirelessGigsPrimerPin')}
            leftColumnSecondaryLabel={templateTs1('wirelessGigsPrimerPinDetail')}
            multilineSecondaryLabel
            chevron={false}
            borderBottom
          />
          <FactCell
            label={templateTs1('wirelessGigsPrimerCarrier')}
            value={carrier ?? ''}
            onPress={() => navigation.navigate('EditCarrier')}
            analytics={['WirelessGigsPrimerEditCarrier']}
            isLast
            testID="gigs-primer-carrier"
          />
        </Card>
      )}
    </QuestionPage>
  );
}
