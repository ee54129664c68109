import type { ReactNode } from 'react';
import { Text } from 'vantu-ui/atoms/Text';
import { Button, type ButtonProps } from 'vantu-ui/molecules/button/Button';
import { DisclaimerText } from 'vantu-ui/molecules/disclaimers';
import { InformationWithFooterTemplate } from 'vantu-ui/templates/InformationWithFooterTemplate';
import { Illustration } from '@/components/onboarding/decisionPages/Illustration';

interface Props {
  title: string;
  titleTestID: string;
  subtitle?: string;
  content?: ReactNode;
  disclaimer?: string;
  button: Pick<ButtonProps, 'children' | 'loading' | 'onPress' | 'testID'>;
}

const TEST_ID = 'onboardingActivateCardLanding';

/** A page around the picture of the card. */
export const ActivateCardPage = (props: Props) => (
  <InformationWithFooterTemplate
    image={<Illustration name="storeCard" />}
    title={
      props.title ? (
        <Text
          accessibilityRole="header"
          variant="title-l-bold-corvel"
          textAlign="center"
          marginTop="xl"
          testID={props.titleTestID}
        >
          {props.title}
        </Text>
      ) : null
    }
    subtitle={props.subtitle}
    content={props.content}
    makeFooterSticky
    customFooter={
      <>
        {props.disclaimer ? (
          <DisclaimerText marginBottom="m" testID="retail-landing-disclaimer-text">
            {props.disclaimer}
          </DisclaimerText>
        ) : null}
        <Button {...props.button} analytics={['VerifyInfoContinue']} />
      </>
    }
    testID={TEST_ID}
  />
);
