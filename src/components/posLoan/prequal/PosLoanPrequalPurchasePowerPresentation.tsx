import { useHeaderHeight } from '@react-navigation/elements';
import { ThemedImage } from 'vantu-ui/atoms/ThemedImage';
import {
  ButtonsContainer,
  Disclaimer,
  PrimaryButton,
} from 'vantu-ui/organisms/interstitial/footer';
import { Headline } from 'vantu-ui/organisms/interstitial/Headline';
import { ModularInterstitial } from 'vantu-ui/templates/ModularInterstitial';
import { toCurrencyFormat } from '@/core/format/currency';
import { templateTs1 } from '@/core/strings/templateTs1';
import './strings';

interface Props {
  /** Dollars. */
  spendingPower: number;
  onShop: () => void;
}

const TEST_ID = 'pos-loan-prequal-purchase-power';

/** Sends whoever knows how much they could borrow to the shop. */
export const PosLoanPrequalPurchasePowerPresentation = ({ spendingPower, onShop }: Props) => (
  <ModularInterstitial
    product="Loans"
    headerHeight={useHeaderHeight()}
    HeaderIllustration={
      <ThemedImage
        source={require('../../../../assets/images/posLoan/posLoanFtux/PayLaterImage.png')}
        width="100%"
        height={300}
        resizeMode="contain"
        aria-hidden
      />
    }
    Header={
      <Headline
        size="large"
        eyebrow={templateTs1('posLoanPrequalPurchasePowerEyebrow')}
        title={templateTs1('posLoanPrequalPurchasePowerTitle', {
          amount: toCurrencyFormat(spendingPower, false),
        })}
        subtitle={templateTs1('posLoanPrequalPurchasePowerSubtitle')}
        testID={TEST_ID}
      />
    }
    Footer={
      <ButtonsContainer>
        <Disclaimer textAlign="left" testID={TEST_ID}>
          {templateTs1('posLoanPrequalPurchasePowerDisclaimer')}
        </Disclaimer>
        <PrimaryButton
          accessibilityRole="link"
          onPress={onShop}
          analytics={['PosLoanPrequalGrovaneSuccessButton']}
          testID={TEST_ID}
        >
          {templateTs1('posLoanPrequalPurchasePowerButton')}
        </PrimaryButton>
      </ButtonsContainer>
    }
    testID={TEST_ID}
  />
);
