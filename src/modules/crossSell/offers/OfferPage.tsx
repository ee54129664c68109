import type { ReactNode } from 'react';
import { useWindowDimensions } from 'react-native';
import type { AnalyticsPair } from 'vantu-ui/analytics/AnalyticsContext';
import { Box } from 'vantu-ui/atoms/Box';
import { ThemedImage } from 'vantu-ui/atoms/ThemedImage';
import type { IconName } from 'vantu-ui/icons/icons';
import { BulletPlatter } from 'vantu-ui/organisms/interstitial/BulletPlatter';
import {
  ButtonsContainer,
  PrimaryButton,
  TertiaryButton,
} from 'vantu-ui/organisms/interstitial/footer';
import { Headline, type HeadlineProps } from 'vantu-ui/organisms/interstitial/Headline';
import { LargeIcon } from 'vantu-ui/organisms/interstitial/LargeIcon';
import { ModularInterstitial } from 'vantu-ui/templates/ModularInterstitial';
import type { ProductName } from 'vantu-ui/theme/productNames';
import type { TermsDocument } from '@/core/products/termsAndConditions';
import { type OfferPicture, PICTURES } from './pictures';
import { CrossSellBankingTermsAndConditions } from './smallPrint';

export interface Benefit {
  icon: IconName;
  title: string;
  subtitle?: string;
  /** Only where something outside the app relies on it. */
  testID?: string;
}

interface OfferButton {
  label: string;
  analytics?: AnalyticsPair;
  onPress: () => void;
  isBusy?: boolean;
}

interface OfferPageProps extends Pick<HeadlineProps, 'title' | 'subtitle' | 'size'> {
  product?: ProductName;
  picture?: OfferPicture;
  /** For an offer without a picture. */
  icon?: IconName;
  benefits?: readonly Benefit[];
  /** Stands above or below the benefits. */
  above?: ReactNode;
  below?: ReactNode;
  smallPrint?: ReactNode;
  /** What the customer agrees to by the button. */
  terms?: TermsDocument[];
  button: OfferButton;
  secondButton?: OfferButton;
  testID: string;
}

/** A full page that offers the checking account, or more of it. */
export function OfferPage(props: OfferPageProps) {
  const {
    product = 'Cash',
    picture,
    icon,
    title,
    subtitle,
    size = 'large',
    testID,
    benefits = [],
    above,
    below,
    smallPrint,
    terms = [],
    button,
    secondButton,
  } = props;
  return (
    <ModularInterstitial
      product={product}
      HeaderIllustration={picture && <Picture name={picture} />}
      Icon={icon && <LargeIcon name={icon} testID={`${testID}-icon`} />}
      Header={<Headline title={title} subtitle={subtitle} size={size} testID={testID} />}
      Body={
        <>
          {above}
          {benefits.length > 0 ? (
            <BulletPlatter items={toItems(benefits, testID)} testID={`${testID}-bullet-platter`} />
          ) : null}
          {below}
        </>
      }
      Disclaimer={
        <>
          {smallPrint}
          <CrossSellBankingTermsAndConditions
            termsAndConditions={terms}
            buttonText={button.label}
            testID={`${testID}-footer-disclaimer`}
          />
        </>
      }
      Footer={
        <ButtonsContainer>
          <PrimaryButton
            onPress={button.onPress}
            loading={button.isBusy}
            analytics={button.analytics}
            testID={testID}
          >
            {button.label}
          </PrimaryButton>
          {secondButton ? (
            <TertiaryButton
              onPress={secondButton.onPress}
              analytics={secondButton.analytics}
              testID={testID}
            >
              {secondButton.label}
            </TertiaryButton>
          ) : null}
        </ButtonsContainer>
      }
      testID={testID}
    />
  );
}

const toItems = (benefits: readonly Benefit[], testID: string) =>
  benefits.map(({ icon, testID: ownTestID, ...texts }, index) => ({
    id: texts.title,
    icon: { name: icon },
    testID: ownTestID ?? `${testID}-benefit-${index + 1}`,
    ...texts,
  }));

const PICTURE_SIDE = 180;

/** On a short window what the offer says comes first. */
function Picture({ name }: { name: OfferPicture }) {
  const side = Math.min(PICTURE_SIDE, useWindowDimensions().height * 0.2);
  return (
    <Box alignItems="center" paddingVertical="s" aria-hidden>
      <ThemedImage source={PICTURES[name]} width={side} height={side} />
    </Box>
  );
}
