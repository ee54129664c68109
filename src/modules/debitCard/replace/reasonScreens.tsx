import { useHeaderHeight } from '@react-navigation/elements';
import type { ComponentType } from 'react';
import { InlineLink } from 'vantu-ui/atoms/InlineLink';
import { Text } from 'vantu-ui/atoms/Text';
import { Button } from 'vantu-ui/molecules/button/Button';
import { CopyHeader } from 'vantu-ui/molecules/CopyHeader';
import { Card } from 'vantu-ui/molecules/cards/Card';
import { ScrollLayout } from 'vantu-ui/templates/ScrollLayout';
import { selectBankingUserV2 } from '@/core/bankingUser/bankingUserSelectors';
import { useSpeedBumpDialog } from '@/core/dialogs/useSpeedBumpDialog';
import { ConfirmAddressCell } from '@/core/forms/addressEntry/ConfirmAddressCell';
import { useOpenRoute } from '@/core/navigation/useOpenRoute';
import { useAppSelector } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { ReplaceReason } from './cardToReplace';
import {
  ReplaceDamagedCardPointsList,
  ReplaceMissingCardPointsList,
  ReplaceStolenCardPointsList,
} from './pointsLists';
import { useReplaceCard } from './useReplaceCard';
import './strings';

export const ReplaceDamagedCardScreen = () => (
  <ReplaceReasonScreen
    reason="damaged"
    header={templateTs1('replaceDamagedCardHeader')}
    confirmHeader={templateTs1('replaceDamagedCardConfirmHeader')}
    confirmText={templateTs1('replaceDamagedCardConfirmText')}
    PointsList={ReplaceDamagedCardPointsList}
  />
);

export const ReplaceMissingCardScreen = () => (
  <ReplaceReasonScreen
    reason="missing"
    header={templateTs1('replaceMissingCardHeader')}
    confirmHeader={templateTs1('replaceMissingCardConfirmHeader')}
    confirmText={templateTs1('replaceMissingCardConfirmText')}
    PointsList={ReplaceMissingCardPointsList}
  />
);

export const ReplaceStolenCardScreen = () => (
  <ReplaceReasonScreen
    reason="stolen"
    header={templateTs1('replaceStolenCardHeader')}
    confirmHeader={templateTs1('replaceStolenCardConfirmHeader')}
    confirmText={templateTs1('replaceStolenCardConfirmText')}
    PointsList={ReplaceStolenCardPointsList}
  />
);

interface ReplaceReasonScreenProps {
  reason: ReplaceReason;
  header: string;
  confirmHeader: string;
  confirmText: string;
  PointsList: ComponentType;
}

/** Says what a new card means, and where it goes, before it is ordered. */
function ReplaceReasonScreen(props: ReplaceReasonScreenProps) {
  const { reason, header, confirmHeader, confirmText, PointsList } = props;
  const { replace, isOrdering } = useReplaceCard(reason);
  const { showDialog } = useSpeedBumpDialog();
  const confirm = () =>
    showDialog({
      header: confirmHeader,
      primaryBody: confirmText,
      primaryButton: {
        text: templateTs1('replaceCardButton'),
        analytics: ['ReplaceCardConfirm', { reason }],
        onPress: replace,
      },
      secondaryButton: {
        text: templateTs1('cancel'),
        analytics: ['ReplaceCardCancel', { reason }],
        onPress: () => {},
      },
    });
  return (
    <ScrollLayout
      headerHeight={useHeaderHeight()}
      testID={`replace-${reason}-card`}
      footer={
        <Button
          onPress={confirm}
          loading={isOrdering}
          analytics={['ReplaceCardOrder', { reason }]}
          testID={`replace-${reason}-card-button`}
        >
          {templateTs1('replaceCardButton')}
        </Button>
      }
    >
      <CopyHeader
        title={header}
        paddingHorizontal="none"
        testID={`replace-${reason}-card-header`}
      />
      <Destination />
      <PointsList />
    </ScrollLayout>
  );
}

/** Cards go to the mailing address, where there is one. */
function Destination() {
  const user = useAppSelector(selectBankingUserV2);
  const type = user?.mailing_address ? 'MAILING' : 'HOME';
  const editAddress = useOpenRoute('Profile', { screen: 'EditAddress', params: { type } });
  return (
    <>
      <Card marginBottom="s">
        <ConfirmAddressCell
          header={templateTs1('replaceCardAddressHeader')}
          billingAddress={user?.mailing_address ?? user?.home_address}
          skeleton={!user}
          testID="replace-card-address"
        />
      </Card>
      {editAddress ? (
        <Text variant="body-s-regular" color="contentSecondary" marginBottom="xl">
          {templateTs1('replaceCardAddressQuestion')}{' '}
          <InlineLink
            onPress={editAddress}
            analytics={['ReplaceCardEditAddress']}
            testID="replace-card-edit-address"
          >
            {templateTs1('replaceCardAddressLink')}
          </InlineLink>
        </Text>
      ) : null}
    </>
  );
}
