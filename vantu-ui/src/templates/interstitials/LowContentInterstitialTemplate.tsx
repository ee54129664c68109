import type { ReactNode } from 'react';
import { Box } from '../../atoms/Box';
import { VANTUIcon } from '../../atoms/VANTUIcon';
import type { IconName } from '../../icons/icons';
import type { ButtonProps } from '../../molecules/button/Button';
import { CircleWell } from '../../molecules/CircleWell';
import { SectionTitle } from '../../molecules/SectionTitle';
import { ButtonsContainer, PrimaryButton } from '../../organisms/interstitial/footer';
import { getKitString } from '../../text/getKitString';
import type { ColorKey } from '../../theme/colors';
import { ModularInterstitial } from '../ModularInterstitial';

interface LowContentInterstitialTemplateProps {
  title: string;
  subtitle?: ReactNode;
  /** Without it there is no way on, and no button. */
  onContinue: (() => void) | null;
  primaryButtonLabel?: string;
  primaryAnalyticsKey?: string;
  loading?: boolean;
  buttonPrimaryColor?: ButtonProps['color'];
  iconName?: IconName;
  iconColor?: ColorKey;
  circleColor?: ColorKey;
  circleBorderColor?: ColorKey;
  backgroundColor?: ColorKey;
  /** Stands at the top of the page. */
  header?: ReactNode;
  /** Takes the button's place. */
  customFooter?: ReactNode;
  testID?: string;
}

/** How something turned out, and the one way on. */
export function LowContentInterstitialTemplate(props: LowContentInterstitialTemplateProps) {
  const { onContinue, primaryAnalyticsKey, customFooter, testID } = props;
  const { iconName = 'AccountProfile', iconColor = 'productBrandPrimary' } = props;
  const { circleColor = 'productBrandDark', circleBorderColor = 'productBrandPrimary' } = props;
  const button = onContinue ? (
    <ButtonsContainer>
      <PrimaryButton
        color={props.buttonPrimaryColor}
        loading={props.loading}
        onPress={onContinue}
        analytics={primaryAnalyticsKey ? [primaryAnalyticsKey] : undefined}
        testID={testID}
      >
        {props.primaryButtonLabel ?? getKitString('continue')}
      </PrimaryButton>
    </ButtonsContainer>
  ) : null;
  return (
    <ModularInterstitial
      backgroundColor={props.backgroundColor ?? 'backgroundSecondary'}
      Header={props.header}
      Body={
        <Box flexGrow={1} justifyContent="flex-end" marginHorizontal="m" paddingBottom="jumbo">
          <Box marginHorizontal="s" marginBottom="m">
            <CircleWell
              size="interstitial_1"
              color={circleColor}
              border={{ borderColor: circleBorderColor }}
              borderWidth={1}
              testID={`${testID}-icon-well`}
            >
              <VANTUIcon name={iconName} color={iconColor} size="mxl" testID={`${testID}-icon`} />
            </CircleWell>
          </Box>
          <SectionTitle
            size="xlarge"
            title={props.title}
            subtitle={props.subtitle}
            testID={testID}
          />
        </Box>
      }
      Footer={customFooter || button}
      testID={testID}
    />
  );
}
