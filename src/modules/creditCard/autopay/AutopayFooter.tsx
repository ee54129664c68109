import { Box } from 'vantu-ui/atoms/Box';
import { InlineLink } from 'vantu-ui/atoms/InlineLink';
import { Text } from 'vantu-ui/atoms/Text';
import { openUrlInBrowser } from 'vantu-ui/browser/openUrlInBrowser';
import { Button } from 'vantu-ui/molecules/button/Button';
import { config } from '@/core/settings/config';
import { templateTs1 } from '@/core/strings/templateTs1';
import './strings';

interface FooterAutopayOffProps {
  onTurnOnPress: () => void;
  otherAmountSelected: boolean;
  turnOnButtonDisabled: boolean;
  isLoading: boolean;
}

export const FooterAutopayOff = (props: FooterAutopayOffProps) => (
  <>
    <AutopayDisclaimer otherAmountSelected={props.otherAmountSelected} />
    <Button
      color="productCreditCard"
      onPress={props.onTurnOnPress}
      disabled={props.turnOnButtonDisabled}
      loading={props.isLoading}
      analytics={['CreditCardTurnOnAutopay']}
      testID="credit-card-autopay-turn-on"
    >
      {templateTs1('creditCardAutopayTurnOn')}
    </Button>
  </>
);

interface FooterAutopayOnProps {
  onTurnOffPress: () => void;
  onUpdatePress: () => void;
  otherAmountSelected: boolean;
  updating: boolean;
  updateDisabled: boolean;
  disabling: boolean;
}

export const FooterAutopayOn = ({
  updating,
  disabling,
  otherAmountSelected,
  onUpdatePress,
  updateDisabled,
  onTurnOffPress,
}: FooterAutopayOnProps) => (
  <>
    <AutopayDisclaimer otherAmountSelected={otherAmountSelected} />
    <Button
      color="productCreditCard"
      onPress={onUpdatePress}
      disabled={updateDisabled || disabling}
      loading={updating}
      analytics={['CreditCardUpdateSettings']}
      testID="credit-card-autopay-update"
    >
      {templateTs1('creditCardAutopayUpdate')}
    </Button>
    <Box height={4} />
    <Button
      variant="tertiary"
      color="productCreditCard"
      onPress={onTurnOffPress}
      disabled={updating}
      loading={disabling}
      analytics={['CreditCardTurnOffAutopay']}
      testID="credit-card-autopay-turn-off"
    >
      {templateTs1('creditCardAutopayTurnOff')}
    </Button>
  </>
);

const SMALL_PRINT = { variant: 'title-xs-regular', color: 'contentTertiary' } as const;

/** What the customer agrees to by the button below it. */
const AutopayDisclaimer = ({ otherAmountSelected }: { otherAmountSelected: boolean }) => (
  <Box marginBottom="m" gap="xs">
    {otherAmountSelected ? (
      <Text {...SMALL_PRINT}>{templateTs1('creditCardAutopayOtherAmountDisclaimer')}</Text>
    ) : null}
    <Text {...SMALL_PRINT}>
      {templateTs1('creditCardAutopayDisclaimer')}{' '}
      <InlineLink
        color="contentTertiary"
        onPress={() => openUrlInBrowser(config.CREDIT_CARD_AUTOPAY_AUTHORIZATION)}
        analytics={['CreditCardAutopayAuthorization']}
        testID="credit-card-autopay-authorization"
      >
        {templateTs1('autoPayAutopayAuthorizationLinkNoPeriod')}
      </InlineLink>
      {templateTs1('dot')}
    </Text>
  </Box>
);
