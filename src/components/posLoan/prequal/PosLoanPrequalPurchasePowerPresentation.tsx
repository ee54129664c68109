import { useWindowDimensions } from 'react-native';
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
    HeaderIllustration={<Picture />}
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

const PICTURE_HEIGHT = 300;
const MIN_PICTURE_HEIGHT = 120;
/** What the texts and the button below it need, so that the amount shows on small phones, too. */
const HEIGHT_OF_THE_REST = 490;

function Picture() {
  const room = useWindowDimensions().height - HEIGHT_OF_THE_REST;
  return (
    <ThemedImage
      source={require('../../../../assets/images/posLoan/posLoanFtux/PayLaterImage.png')}
      width="100%"
      height={Math.min(Math.max(room, MIN_PICTURE_HEIGHT), PICTURE_HEIGHT)}
      resizeMode="contain"
      aria-hidden
    />
  );
}
