/*
 * Lays out the full page that offers to sync contacts: a picture, a headline, a disclaimer and the
 * buttons. It decides nothing itself; syncing, skipping and leading on are left to
 * SyncContactsButtons, which gets all props but the picture.
 */
import type { ReactNode } from 'react';
import { Disclaimer } from 'vantu-ui/organisms/interstitial/footer';
import { Headline } from 'vantu-ui/organisms/interstitial/Headline';
import { LargeIcon } from 'vantu-ui/organisms/interstitial/LargeIcon';
import { ModularInterstitial } from 'vantu-ui/templates/ModularInterstitial';
import { templateTs1 } from '@/core/strings/templateTs1';
import { SyncContactsButtons, type SyncContactsButtonsProps } from './SyncContactsButtons';
import './strings';

/**
 * Without a picture the page shows its large icon.
 */
type SyncContactsPageProps = SyncContactsButtonsProps & { picture?: ReactNode };

/** Tells what happens to the contacts before the system asks for them. */
export function SyncContactsPage({ picture, ...buttons }: SyncContactsPageProps) {
  // Read from the rest props instead of being split off above, so that it still reaches the
  // buttons when they are spread into the footer.
  const { testID } = buttons;
  return (
    <ModularInterstitial
      product="Cash"
      HeaderIllustration={
        picture ?? (
          <LargeIcon
            name="CashControlVantuToVantu"
            containerHeight={200}
            testID={`${testID}-icon`}
          />
        )
      }
      Header={
        <Headline
          size="large"
          title={templateTs1('syncContactsHeader')}
          subtitle={templateTs1('syncContactsSubheader')}
          testID={`${testID}-headline`}
        />
      }
      Disclaimer={<Disclaimer testID={testID}>{templateTs1('syncContactsDisclaimer')}</Disclaimer>}
      Footer={<SyncContactsButtons {...buttons} />}
      testID={testID}
    />
  );
}
