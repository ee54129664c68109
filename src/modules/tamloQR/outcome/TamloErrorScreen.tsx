import { Button } from 'vantu-ui/molecules/button/Button';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useTrackTamloScreen } from '@/domain/wallet/useTrackTamloScreen';
import type { TamloScreenProps } from '../TamloScreen';
import { TamloOutcome } from './TamloOutcome';

/** Why there was no payment, as far as the app knows; the texts are named after it. */
const TEXTS = {
  ERROR: { title: 'tamloErrorHeader', subtitle: 'tamloErrorSubheader' },
  CANCELLED: { title: 'tamloCancelledHeader', subtitle: 'tamloCancelledSubheader' },
  REFUSED: { title: 'tamloRefusedHeader', subtitle: 'tamloRefusedSubheader' },
  TIMED_OUT: { title: 'tamloTimedOutHeader', subtitle: 'tamloTimedOutSubheader' },
  CAMERA_ERROR: { title: 'tamloCameraErrorHeader', subtitle: 'tamloCameraErrorSubheader' },
} as const;

interface TamloErrorScreenProps extends Pick<TamloScreenProps, 'navigation'> {
  reason: keyof typeof TEXTS;
}

export function TamloErrorScreen({ navigation, reason }: TamloErrorScreenProps) {
  useTrackTamloScreen({ screenLogName: 'PayWithVANTUError' });
  const { title, subtitle } = TEXTS[reason];
  return (
    <TamloOutcome
      title={templateTs1(title)}
      subtitle={templateTs1(subtitle)}
      buttons={
        <Button
          color="productWallet"
          onPress={() => navigation.popToTop()}
          analytics={['TamloError']}
          testID="tamlo-error-screen-button"
        >
          {templateTs1('done')}
        </Button>
      }
      testID="tamlo-error-screen"
    />
  );
}
