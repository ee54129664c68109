import { openUrlInBrowser } from 'vantu-ui/browser/openUrlInBrowser';
import { DealBanner } from 'vantu-ui/molecules/DealBanner';
import { useBooleanFlag } from '@/core/flags/booleanFlags';
import { useJsonFlag } from '@/core/flags/jsonFlags';
import { safeToCurrencyFormat } from '@/core/format/currency';
import { config } from '@/core/settings/config';
import { templateTs1 } from '@/core/strings/templateTs1';
import './strings';

const inWholeDollars = (value: number) =>
  safeToCurrencyFormat({ value, includeCents: false, symbol: '' });

const openTerms = () => openUrlInBrowser(config.TAMLO_POINTS_TERMS_AND_CONDITIONS);

/** The welcome offer, for the headers of onboarding screens. */
export function TamloDealsBanner() {
  const { cashBack, minSpend } = useJsonFlag('tamlo-config').tamlo.welcomeBonusGrovaneEcomm;
  const isNewOnboarding = useBooleanFlag('wallet-ecomm-onboarding-v2-enabled');
  return (
    <DealBanner
      bannerText={templateTs1(
        isNewOnboarding ? 'tamloHeaderPointsTextv2' : 'tamloHeaderPointsText',
        { cashSpent: inWholeDollars(minSpend), cashBack: inWholeDollars(cashBack), expText: '' },
      )}
      bannerLinkText={templateTs1('tamloDealSeeTermsLinkText')}
      onLinkPress={openTerms}
      iconColor="accentA"
      marginLeft="m"
      marginRight="m"
      testID="tamlo-deal-banner"
    />
  );
}
