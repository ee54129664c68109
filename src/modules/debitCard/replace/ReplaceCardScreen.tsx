import { useHeaderHeight } from '@react-navigation/elements';
import { type NavigationProp, useNavigation } from '@react-navigation/native';
import { VANTUIcon } from 'vantu-ui/atoms/VANTUIcon';
import type { IconName } from 'vantu-ui/icons/icons';
import { CopyHeader } from 'vantu-ui/molecules/CopyHeader';
import { SmallCell } from 'vantu-ui/molecules/cells/baseCells';
import { ScrollLayout } from 'vantu-ui/templates/ScrollLayout';
import {
  userCanReplaceDamagedCard,
  userCanReportMissingCard,
  userCanReportStolenCard,
} from '@/core/bankingUser/bankingFeatureSelectors';
import { useAppSelector } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { CardRoutes } from '../routes';
import { CellGroup } from '../settings/CellGroup';
import type { ReplaceReason } from './cardToReplace';
import './strings';

/** Asks why the customer needs a new card. */
export function ReplaceCardScreen() {
  const isOffered = {
    damaged: useAppSelector(userCanReplaceDamagedCard),
    missing: useAppSelector(userCanReportMissingCard),
    stolen: useAppSelector(userCanReportStolenCard),
  };
  const { navigate } = useNavigation<NavigationProp<CardRoutes>>();
  return (
    <ScrollLayout headerHeight={useHeaderHeight()} testID="replace-card">
      <CopyHeader title={templateTs1('replaceCardHeader')} paddingHorizontal="none" />
      <CellGroup>
        {REASONS.filter(({ reason }) => isOffered[reason]).map(({ reason, icon, ...rest }) => (
          <SmallCell
            key={reason}
            leftColumnPrimaryLabel={templateTs1(rest.label)}
            leftColumnSecondaryLabel={templateTs1(rest.text)}
            multilineSecondaryLabel
            LeftmostColumn={<VANTUIcon name={icon} size="sxl" />}
            borderBottom
            onPress={() => navigate(rest.screen)}
            analytics={['ReplaceCardReason', { reason }]}
            testID={`replace-card-${reason}`}
          />
        ))}
      </CellGroup>
    </ScrollLayout>
  );
}

const REASONS = [
  {
    reason: 'stolen',
    icon: 'CardLostStolen',
    label: 'replaceCardStolenLabel',
    text: 'replaceCardStolenText',
    screen: 'ReplaceStolenCard',
  },
  {
    reason: 'damaged',
    icon: 'CardDamagedCard',
    label: 'replaceCardDamagedLabel',
    text: 'replaceCardDamagedText',
    screen: 'ReplaceDamagedCard',
  },
  {
    reason: 'missing',
    icon: 'CardCard',
    label: 'replaceCardMissingLabel',
    text: 'replaceCardMissingText',
    screen: 'ReplaceMissingCard',
  },
] as const satisfies {
  reason: ReplaceReason;
  icon: IconName;
  label: string;
  text: string;
  screen: keyof CardRoutes;
}[];
