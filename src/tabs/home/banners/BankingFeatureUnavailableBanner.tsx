import { useState } from 'react';
import { AnimatedBox } from 'vantu-ui/atoms/AnimatedBox';
import { Bulletin } from 'vantu-ui/molecules/cards/Bulletin';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { BankingAvailabilityFlagKey } from '@/domain/banking/availability/availabilityFlags';
import './strings';

type FeaturesProps = { features: BankingAvailabilityFlagKey[] };

export function BankingFeatureUnavailableBanner({ features }: FeaturesProps) {
  const [isClosed, setIsClosed] = useState(false);
  if (isClosed) return null;
  return (
    <AnimatedBox>
      <Bulletin
        header={templateTs1('bankingFeatureUnavailableBannerHeader')}
        subheader={templateTs1('bankingFeatureUnavailableBannerSubheader')}
        icon="CardLostStolen"
        backgroundColor="gray800"
        analytics={['BankingFeatureUnavailableBanner', { features }]}
        onClose={() => setIsClosed(true)}
        testID="balance-feature-unavailable"
      />
    </AnimatedBox>
  );
}
