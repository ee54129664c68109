import { Bulletin } from 'vantu-ui/molecules/cards/Bulletin';
import { templateTs1 } from '@/core/strings/templateTs1';
import { isAndroid, isIOS } from '@/platform/os';
import '../strings';

const subtitleKey = () =>
  isAndroid()
    ? 'frozenCardBannerSubtitleAndroid'
    : isIOS()
      ? 'frozenCardBannerSubtitleIOS'
      : 'frozenCardBannerSubtitleDefault';

export const FrozenCardBanner = () => (
  <Bulletin
    icon="GenericInfo"
    header={templateTs1('frozenCardBannerTitle')}
    subheader={templateTs1(subtitleKey())}
    analytics={['CardFrozenBanner']}
    testID="card-frozen-banner"
  />
);
