import { useState } from 'react';
import { Bulletin } from 'vantu-ui/molecules/cards/Bulletin';
import { useSheet } from 'vantu-ui/organisms/actionSheet/useSheet';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { BankingAvailabilityFlagKey } from '@/domain/banking/availability/availabilityFlags';
import { BankingFeatureUnusualActivityActionSheet } from './BankingFeatureUnusualActivityActionSheet';
import './strings';

type FeaturesProps = { features: BankingAvailabilityFlagKey[] };

export function BankingFeatureUnusualActivityBanner({ features }: FeaturesProps) {
  const [isClosed, setIsClosed] = useState(false);
  const { actionSheetRef, openSheet } = useSheet();
  if (isClosed) return null;
  return (
    <>
      <Bulletin
        header={templateTs1('bankingUnusualActivityBannerHeader')}
        subheader={templateTs1('bankingUnusualActivityBannerSubheader')}
        icon="CardLostStolen"
        analytics={['BankingUnusualActivityBanner', { features }]}
        buttonText={templateTs1('learnMoreButton')}
        onPress={openSheet}
        onClose={() => setIsClosed(true)}
        testID="balance-feature-unusual-activity"
      />
      <BankingFeatureUnusualActivityActionSheet
        actionSheetRef={actionSheetRef}
        features={features}
        testID="balance-feature-unusual-activity-action-sheet"
      />
    </>
  );
}
