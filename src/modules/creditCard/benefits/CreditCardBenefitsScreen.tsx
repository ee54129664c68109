import { Box } from 'vantu-ui/atoms/Box';
import { useThemedWindowDimensions } from 'vantu-ui/hooks/useThemedWindowDimensions';
import { RibbonOffer } from 'vantu-ui/molecules/RibbonOffer';
import { BulletPlatter } from 'vantu-ui/organisms/interstitial/BulletPlatter';
import { TertiaryButton } from 'vantu-ui/organisms/interstitial/footer';
import { Headline } from 'vantu-ui/organisms/interstitial/Headline';
import { ModularInterstitial } from 'vantu-ui/templates/ModularInterstitial';
import { useGetConstantsQuery } from '@/core/api/sharedConstants/sharedConstantsApi';
import { useOpenLink } from '@/core/links/useOpenLink';
import { config } from '@/core/settings/config';
import { templateTs1 } from '@/core/strings/templateTs1';
import '@/domain/creditCard/sharedConstants';
import './strings';

const TEST_ID = 'credit-card-benefits';

const BULLET_PLATTER_ITEMS = (
  [
    ['no-fees', 'NoFees', 'GenericNoFees'],
    ['statement-credit', 'StatementCredit', 'CardCard'],
    ['rotating-merchants', 'RotatingMerchants', 'GenericRewardsBadge'],
    ['protection', 'Protection', 'GenericShieldLock'],
    ['insurance', 'Insurance', 'BillsInsurance'],
    ['travel-reimbursement', 'TravelReimbursement', 'TransactionTravel'],
  ] as const
).map(([id, key, name]) => ({
  id,
  title: templateTs1(`creditCardBenefitsBulletPlatter${key}Title`),
  subtitle: templateTs1(`creditCardBenefitsBulletPlatter${key}Subtitle`),
  icon: { name, color: 'productCreditCardPrimary', size: 'sxl' } as const,
  testID: `${TEST_ID}-${id}`,
}));

/** On narrower phones, three large figures have no room side by side. */
const LEAST_WIDTH_FOR_LARGE = 360;

/** What the cash-rewards card brings. */
export function CreditCardBenefitsScreen() {
  const openLink = useOpenLink();
  const ribbons = useRibbonInfo();
  const { width } = useThemedWindowDimensions();
  return (
    <ModularInterstitial
      product="CreditCard"
      withBottomEdge={false}
      Header={
        <Headline
          size="medium"
          title={templateTs1('creditCardBenefitsTitle')}
          subtitle={templateTs1('creditCardBenefitsSubtitle')}
          testID={TEST_ID}
        />
      }
      Body={
        <>
          <Box marginHorizontal="m">
            <RibbonOffer
              RibbonInfoData={ribbons}
              headerVariant={width < LEAST_WIDTH_FOR_LARGE ? 'small' : 'large'}
              variant="headerOnTop"
            />
          </Box>
          <BulletPlatter items={BULLET_PLATTER_ITEMS} testID={`${TEST_ID}-platter`} />
          <TertiaryButton
            onPress={() => openLink(config.CREDIT_CARD_BENEFITS_LEARN_MORE_URL)}
            analytics={['CreditCardBenefitsLearnMoreButton']}
            testID={TEST_ID}
          >
            {templateTs1('learnMore')}
          </TertiaryButton>
        </>
      }
      testID={`${TEST_ID}-screen`}
    />
  );
}

/** How much comes back where. Figures that aren't known aren't shown. */
function useRibbonInfo() {
  const constants = useGetConstantsQuery().data?.credit_card;
  return [
    [constants?.cash_back_percentage_grovane_plus, templateTs1('creditCardBenefitsRibbonGRVPlus')],
    [constants?.cash_back_percentage_grovane, templateTs1('creditCardBenefitsRibbonGRV')],
    [constants?.cash_back_percentage, templateTs1('creditCardBenefitsRibbonEverywhere')],
  ].flatMap(([percentage, tertiaryHeader]) =>
    percentage === undefined
      ? []
      : { header: `${percentage}%`, tertiaryHeader: String(tertiaryHeader) },
  );
}
