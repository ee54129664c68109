import type { StaticScreenProps } from '@react-navigation/native';
import { Box } from 'vantu-ui/atoms/Box';
import { useSheet } from 'vantu-ui/organisms/actionSheet/useSheet';
import { OptionSheet } from '@/components/choices/OptionSheet';
import { KeypadScreen } from '@/components/keypad/KeypadScreen';
import { SelectorPill } from '@/components/keypad/SelectorPill';
import { SourceSelector } from '@/components/keypad/SourceSelector';
import { PlaceSheet } from '@/components/places/PlaceSheet';
import { templateTs1 } from '@/core/strings/templateTs1';
import { Flag } from '../destination/Flag';
import type { TransferStart } from '../routes';
import { useTransferHeader } from '../useTransferHeader';
import { useCurrencyAmount } from './useCurrencyAmount';
import '../strings';

const TEST_ID = 'global-transfer-currency-amount';

/** How much is sent, or how much is received, before any offer is asked for. */
export function GlobalTransferCurrencyAmountScreen({
  route: { params },
}: StaticScreenProps<TransferStart>) {
  const amount = useCurrencyAmount(params);
  const countrySheet = useSheet();
  const subdivisionSheet = useSheet();
  const currencySheet = useSheet();
  const { destination, currency } = amount;
  useTransferHeader();
  return (
    <KeypadScreen
      amount={amount.keypad}
      amountLabel={templateTs1(
        amount.isQuoteBySendAmount
          ? 'globalTransferYouSendLabel'
          : 'globalTransferTheyReceiveLabel',
      )}
      currencySymbol={amount.isQuoteBySendAmount ? '$' : ''}
      refusal={amount.refusal}
      payer={amount.pocket}
      hint={amount.hint}
      top={
        <Box flexDirection="row" flexWrap="wrap" justifyContent="center" gap="s" marginTop="s">
          <SelectorPill
            text={templateTs1('globalTransferQuoteHeaderSubtitle', {
              countryName: destination.name,
            })}
            onPress={countrySheet.openSheet}
            analyticsName="GlobalTransferAmountCountry"
            testID={`${TEST_ID}-subtitle-country-link`}
          />
          {amount.subdivisions.length > 0 ? (
            <SelectorPill
              text={
                destination.subdivision?.name ?? templateTs1('globalTransferChooseSubdivisionText')
              }
              onPress={subdivisionSheet.openSheet}
              analyticsName="GlobalTransferAmountSubdivision"
              testID={`${TEST_ID}-subtitle-subdivision-link`}
            />
          ) : null}
        </Box>
      }
      pocket={
        <Box gap="s" alignItems="center">
          <SelectorPill
            text={currency}
            onPress={currencySheet.openSheet}
            analyticsName="GlobalTransferAmountCurrency"
            testID={`${TEST_ID}-currency`}
          />
          <SourceSelector direction="from" account={amount.pocket} testID={`${TEST_ID}-pocket`} />
        </Box>
      }
      canContinue={amount.canContinue}
      onContinue={amount.goOn}
      continueAnalyticsName="GlobalTransferAmountContinue"
      hasFailed={amount.hasFailed}
      failedTitle={amount.failedTitle}
      product="Cash"
      testID={TEST_ID}
    >
      <PlaceSheet
        title={templateTs1('globalTransferCountrySelectTitle')}
        placeholder={templateTs1('globalTransferCountrySearchPlaceholder')}
        places={amount.countries}
        renderPicture={(country) => (
          <Flag {...country} testID={`${TEST_ID}-${country.code}-country-flag`} />
        )}
        onChoose={amount.changeCountry}
        actionSheetRef={countrySheet.actionSheetRef}
        analytics={['GlobalTransferCountrySheet']}
        testID={`${TEST_ID}-country-sheet`}
      />
      <PlaceSheet
        title={templateTs1('globalTransferSubdivisionSelectTitle', {
          countryName: destination.name,
        })}
        placeholder={templateTs1('globalTransferSubdivisionSearchPlaceholder')}
        places={amount.subdivisions}
        onChoose={amount.changeSubdivision}
        actionSheetRef={subdivisionSheet.actionSheetRef}
        analytics={['GlobalTransferSubdivisionSheet']}
        testID={`${TEST_ID}-subdivision-sheet`}
      />
      <OptionSheet
        title={templateTs1('globalTransferMultipleCurrencyOptionSheetHeader')}
        options={amount.currencies.map(({ code, name }) => ({
          key: code,
          value: code,
          label: code,
          detail: name,
          analytics: ['GlobalTransferAmountCurrencyCell', { currency_code: code }],
        }))}
        selectedKey={currency}
        onChoose={amount.changeCurrency}
        actionSheetRef={currencySheet.actionSheetRef}
        analytics={['GlobalTransferAmountCurrencySheet']}
        testID={`${TEST_ID}-currency-sheet`}
      />
    </KeypadScreen>
  );
}
