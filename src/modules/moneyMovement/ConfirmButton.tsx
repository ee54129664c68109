/*
 * Renders the end of a transfer form: on request a line of terms with a link to the deposit
 * agreement, and below it a confirm button. The caller decides everything through props, except
 * for the agreement's address, which comes from a hook. A button handed in by the caller replaces
 * the standard one but leaves the terms in place.
 */
import type { ReactNode } from 'react';
import { Box } from 'vantu-ui/atoms/Box';
import { InlineLink } from 'vantu-ui/atoms/InlineLink';
import { Text } from 'vantu-ui/atoms/Text';
import { openUrlInBrowser } from 'vantu-ui/browser/openUrlInBrowser';
import { CarefulButton } from 'vantu-ui/molecules/button/CarefulButton';
import { getProductButtonColor } from 'vantu-ui/theme/getProductColor';
import type { ProductName } from 'vantu-ui/theme/productNames';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useBankingUserDAAUrl } from '@/domain/bankingUser/useBankingUser';
import './strings';

interface ConfirmButtonProps {
  showTermsAndConditions: boolean;
  label?: string;
  /**
   * Colours the standard button and is passed to the agreement link; both fall back to 'Cash'.
   */
  product?: ProductName;
  analyticsName?: string;
  disabled?: boolean;
  loading?: boolean;
  /**
   * Reaches the standard button alone, as do label, analyticsName, disabled and loading. A caller
   * that passes its own button must build these into it.
   */
  onPress: () => void;
  /** Stands in the place of ours, where a wallet pays by its own. */
  button?: ReactNode;
}

export function ConfirmButton(props: ConfirmButtonProps) {
  const agreementUrl = useBankingUserDAAUrl();
  const openAgreement = () => {
    // Until the address is known, a press on the link does nothing.
    if (agreementUrl) void openUrlInBrowser(agreementUrl);
  };
  return (
    <Box gap="s">
      {props.showTermsAndConditions ? (
        <Text variant="title-xs-regular" color="contentTertiary" textAlign="center">
          {templateTs1('transferTermsAndConditionsText')}
          <InlineLink
            product={props.product ?? 'Cash'}
            onPress={openAgreement}
            testID="transfer-agreement"
          >
            {templateTs1('tncDepositAccountAgreementText')}
          </InlineLink>
        </Text>
      ) : null}
      {props.button ?? (
        <CarefulButton
          color={getProductButtonColor(props.product ?? 'Cash')}
          disabled={props.disabled}
          loading={props.loading}
          onPress={props.onPress}
          analytics={[props.analyticsName ?? 'ConfirmTransferButton']}
          testID="confirm-transfer"
        >
          {props.label ?? templateTs1('transferConfirmButton')}
        </CarefulButton>
      )}
    </Box>
  );
}
