import type { ReactNode } from 'react';
import { openUrlInBrowser } from 'vantu-ui/browser/openUrlInBrowser';
import { DisclaimerText, DisclaimerTextWithLink } from 'vantu-ui/molecules/disclaimers';
import { toCurrencyFormat } from '@/core/format/currency';
import type { QuilletContext } from '@/core/onboarding/OnboardingState';
import { config } from '@/core/settings/config';
import { templateTs1 } from '@/core/strings/templateTs1';
import { ConsentPage, type ConsentPageProps } from './ConsentPage';
import '../strings';

interface CheckProps extends ConsentPageProps {
  /** Of a check, with its currency. */
  checkDepositOnboardingMinimum: string;
  /** Dollars that the first check brings. */
  promotionAmount?: number;
}

interface Props extends CheckProps {
  context?: QuilletContext;
  /** Stands in for what this app knows no page for. */
  unavailable: ReactNode;
}

/** What the customer came to the desk for decides what the account is presented as. */
export function QuilletOnboardingGrantConsentPresentation(props: Props) {
  const { context, unavailable, checkDepositOnboardingMinimum, promotionAmount, ...page } = props;
  switch (context) {
    case 'CHECK':
      return (
        <CheckDepositOnboardingConsentPresentation
          {...page}
          checkDepositOnboardingMinimum={checkDepositOnboardingMinimum}
          promotionAmount={promotionAmount}
        />
      );
    case 'GLOBAL_TRANSFER':
      return <GlobalTransferOnboardingGrantConsentPresentation {...page} />;
    case 'GENERIC':
      return <GenericOnboardingGrantConsentPresentation {...page} />;
    default:
      return unavailable;
  }
}

function CheckDepositOnboardingConsentPresentation(props: CheckProps) {
  const { checkDepositOnboardingMinimum, promotionAmount, ...page } = props;
  return (
    <ConsentPage
      {...page}
      picture={require('../../../../../assets/images/crossSell/leafCard.webp')}
      title={
        promotionAmount
          ? templateTs1('checkDepositOnboardingPromotionTitle', {
              amount: toCurrencyFormat(promotionAmount, !Number.isInteger(promotionAmount)),
            })
          : templateTs1('checkDepositOnboardingTitle')
      }
      subtitle={templateTs1('checkDepositOnboardingSubtitle')}
      valueProps={[
        [
          'CashControlCheckDeposit',
          templateTs1('checkDepositOnboardingMinimumValueProp', {
            minimum: checkDepositOnboardingMinimum,
          }),
        ],
        ['GenericNoFees', templateTs1('checkDepositOnboardingFeeValueProp')],
        ['GenericThunderBolt', templateTs1('checkDepositOnboardingTimeValueProp')],
      ]}
      buttonAnalytics="CheckDepositConsentButton"
      testID="check-deposit-consent"
    />
  );
}

const GlobalTransferOnboardingGrantConsentPresentation = (props: ConsentPageProps) => (
  <ConsentPage
    {...props}
    picture={require('../../../../../assets/images/onboarding/globalTransfer.webp')}
    title={templateTs1('retailGlobalTransferOnboardingHeader')}
    subtitle={templateTs1('retailGlobalTransferOnboardingSubheader')}
    valueProps={[
      ['CashControlGlobalTransfer', templateTs1('retailGlobalTransferSlideOneTitle')],
      ['GenericFeeCircle', templateTs1('retailGlobalTransferSlideTwoTitle')],
      ['AccountLocateAtm', templateTs1('retailGlobalTransferSlideThreeTitle')],
    ]}
    disclaimer={
      <DisclaimerText testID="exchange-rates">
        <DisclaimerTextWithLink
          disclaimerParts={[
            `${templateTs1('retailGlobalTransferOnboardingDisclaimerExchangeRates')} `,
            {
              text: templateTs1('learnMore'),
              url: config.ONBOARDING_GLOBAL_TRANSFERS_TERMS_URL,
              testID: 'exchange-rates-link',
            },
          ]}
          onPress={openUrlInBrowser}
        />
      </DisclaimerText>
    }
    buttonAnalytics="GlobalTransferSignUpButton"
    testID="global-transfer-consent"
  />
);

const GenericOnboardingGrantConsentPresentation = (props: ConsentPageProps) => (
  <ConsentPage
    {...props}
    picture={require('../../../../../assets/images/crossSell/checkingAccount.webp')}
    title={templateTs1('genericOnboardingTitle')}
    subtitle={templateTs1('genericOnboardingSubtitle')}
    valueProps={[
      ['GenericNoFees', templateTs1('genericOnboardingFeeValueProp')],
      ['CashControlDepositCash', templateTs1('genericOnboardingCashValueProp')],
      ['MoneyMovementDirectDeposit', templateTs1('genericOnboardingPayValueProp')],
    ]}
    buttonAnalytics="GenericConsentButton"
    testID="generic-consent"
  />
);
