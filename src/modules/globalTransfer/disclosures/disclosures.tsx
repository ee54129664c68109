import type { ReactNode } from 'react';
import { Text } from 'vantu-ui/atoms/Text';
import type { StateRegulator } from '@/core/api/sharedConstants/SharedConstants';
import { config } from '@/core/settings/config';
import { templateTs1 } from '@/core/strings/templateTs1';
import {
  isBankOrWalletTransfer,
  isCashPickupGlobalTransfer,
} from '@/domain/globalTransfer/serviceOptions';
import type { StartedTransfer } from '../routes';
import { PhoneLink, RemviraPhoneLink, RemviraWebLink, WebLink } from './disclosureLinks';
import '../strings';

interface DisclosureProps {
  children: ReactNode;
  testID: string;
}

const Disclosure = ({ children, testID }: DisclosureProps) => (
  <Text variant="title-xs-regular" color="contentTertiary" marginBottom="m" testID={testID}>
    {children}
  </Text>
);

const IN = 'global-transfer-disclosure';
const RECEIPT = 'global-transfer-receipt';

/** One sentence or more without a link. */
const plain = (key: string, testID: string) => (
  <Disclosure key={key} testID={testID}>
    {templateTs1(key)}
  </Disclosure>
);

/** In these, the bank's own rate or fee may change what arrives. */
const BANKS_WITH_OWN_TERMS = new Set(['COL', 'JAM']);
/** In these, taxes or local rules may. */
const VARIABLE_COUNTRIES = new Set(['COL', 'DOM', 'IND', 'NGA', 'VNM']);

/** What has to be said of a transfer because of where it goes and how. */
function disclosuresFor({ destination, offer }: Pick<StartedTransfer, 'destination' | 'offer'>) {
  const { service_option_code: way } = offer;
  const isIn = (countries: Set<string>) => countries.has(destination.code);
  const when = (isSaid: boolean, text: ReactNode) => (isSaid ? text : null);
  return {
    ownTerms: when(
      way === 'BANK_DEPOSIT' && isIn(BANKS_WITH_OWN_TERMS),
      plain('globalTransferJamaicaAndColombiaBankDisclosure', `${IN}-jamaica-and-colombia-bank`),
    ),
    fundsLocation: when(
      way === 'WILLCALL_TO',
      plain('globalTransferFundsLocationDisclosure', `${IN}-funds-location`),
    ),
    receiveAmount: plain('globalTransferDisclosureReceiveAmountText', `${IN}-recieve-amount`),
    mexicanCurrency: when(
      destination.code === 'MEX',
      plain(
        'globalTransferMexicanCurrencyAvailabilityDisclosure',
        `${IN}-mexican-currency-availability`,
      ),
    ),
    bankOrWallet: when(
      isBankOrWalletTransfer(way),
      plain('globalTransferBankTransfersDisclosure', `${IN}-bank-and-wallet-transfer`),
    ),
    variableCountry: when(
      isIn(VARIABLE_COUNTRIES),
      <Disclosure testID={`${IN}-variable-country`}>
        {templateTs1('globalTransferVariableCountryDisclosureOne')}
        <RemviraWebLink
          text={templateTs1('globalTransferDisclosureRemviraWebsiteLong')}
          testID={`${IN}-variable-country-website`}
        />
        {templateTs1('globalTransferVariableCountryDisclosureTwo')}
        <RemviraPhoneLink testID={`${IN}-variable-country-phone`} />
        {templateTs1('period')}
      </Disclosure>,
    ),
  };
}

/** Before the money is sent. */
export function GlobalTransferReviewTransferDisclosures({
  transfer,
}: {
  transfer: StartedTransfer;
}) {
  const said = disclosuresFor(transfer);
  const { service_option_code: way, receive_amount } = transfer.offer;
  return (
    <>
      {receive_amount.fx_rate_estimated
        ? plain(
            'globalTransferIndicativePricingDisclaimer',
            'global-transfer-review-transfer-disclosure-indicative-pricing',
          )
        : null}
      {said.receiveAmount}
      {said.fundsLocation}
      {said.bankOrWallet}
      {said.variableCountry}
      {said.mexicanCurrency}
      {said.ownTerms}
      {isCashPickupGlobalTransfer(way) || isBankOrWalletTransfer(way)
        ? plain('globalTransferCancellationDisclaimer', `${IN}-cancellation`)
        : null}
    </>
  );
}

interface ReceiptDisclosuresProps {
  transfer: StartedTransfer;
  /** The two letters of the state in which the customer lives. */
  homeState?: string;
  regulator?: StateRegulator;
}

/** On the receipt: the customer's rights, and whom to turn to. */
export function GlobalTransferConfirmationSuccessDisclosures(props: ReceiptDisclosuresProps) {
  const { transfer, homeState, regulator } = props;
  const said = disclosuresFor(transfer);
  return (
    <>
      {said.ownTerms}
      {said.fundsLocation}
      {said.receiveAmount}
      {said.mexicanCurrency}
      {said.bankOrWallet}
      {said.variableCountry}
      {transfer.offer.receive_amount.fx_rate_estimated
        ? plain('globalTransferDisclosureIndicativePricing', `${IN}-indicative-pricing`)
        : null}
      <Disclosure testID={`${IN}-cancellation-rights`}>
        {templateTs1('globalTransferDisclosureCancellationRightsOne')}
        <RemviraPhoneLink testID={`${RECEIPT}-cancellation-rights-disclosure-phone`} />
        {templateTs1('globalTransferDisclosureCancellationRightsTwo')}
        <RemviraWebLink
          text={templateTs1('globalTransferDisclosureRemviraWebsiteLong')}
          testID={`${RECEIPT}-cancellation-rights-disclosure-website`}
        />
        {templateTs1('globalTransferDisclosureCancellationRightsThree')}
      </Disclosure>
      <RegulatorContactInfoDisclosure regulator={regulator} />
      <Disclosure testID={`${IN}-currency-exchange`}>
        {templateTs1('globalTransferDisclosureCurrencyExchangeOne')}
        <RemviraPhoneLink testID={`${RECEIPT}-currency-exchange-disclosure-phone`} />
        {templateTs1('globalTransferDisclosureCurrencyExchangeTwo')}
      </Disclosure>
      <Disclosure testID={`${IN}-privacy-notice`}>
        {templateTs1('globalTransferDisclosurePrivacyNotice')}
        <RemviraWebLink
          text={templateTs1('globalTransferDisclosureRemviraWebsiteLong')}
          testID={`${RECEIPT}-privacy-notice-disclosure-website`}
        />
        {templateTs1('period')}
      </Disclosure>
      {homeState === 'CA'
        ? plain(
            'globalTransferDisclosureCaliforniaRightToRefund',
            'global-transfer-california-right-to-refund-disclosure',
          )
        : null}
      {homeState === 'OK'
        ? plain('globalTransferDisclosureOklahomaTransferFee', `${IN}-oklahoma-transfer-fee`)
        : null}
      <Disclosure testID={`${IN}-remvira-contact`}>
        {templateTs1('globalTransferDisclosureRemviraContactOne')}
        <RemviraPhoneLink testID={`${RECEIPT}-remvira-contact-disclosure-phone`} />
        {templateTs1('globalTransferDisclosureRemviraContactTwo')}
        <RemviraWebLink
          text={templateTs1('globalTransferDisclosureRemviraWebsiteShort')}
          testID={`${RECEIPT}-remvira-contact-disclosure-website`}
        />
        {templateTs1('period')}
      </Disclosure>
      {plain(
        'globalTransferDisclosureRemviraContactThree',
        `${RECEIPT}-remvira-contact-disclosure-address`,
      )}
    </>
  );
}

const BULLET = '\n • ';

/** The state's part is left out where the state has nobody. */
function RegulatorContactInfoDisclosure({ regulator }: { regulator?: StateRegulator }) {
  const { display_name: name, phone, url } = regulator ?? {};
  const heading = `${name}:${BULLET}`;
  const testID = `${RECEIPT}-regulator-contact-info-disclosure`;
  return (
    <Disclosure testID={`${IN}-regulator-contact-info`}>
      {templateTs1('globalTransferDisclosureRegulatorContactInfoOne')}
      {name && phone && url ? (
        <>
          {heading}
          <PhoneLink number={phone} testID={`${testID}-phone-link-state`} />
          {BULLET}
          <WebLink url={url} testID={`${testID}-website-link-state`} />
        </>
      ) : null}
      {templateTs1('globalTransferDisclosureRegulatorContactInfoTwo')}
      {BULLET}
      <PhoneLink
        number={config.GLOBAL_TRANSFER_CONSUMER_FINANCIAL_PROTECTION_BUREAU_PHONE}
        testID={`${testID}-phone-link-federal`}
      />
      {BULLET}
      <PhoneLink
        number={config.GLOBAL_TRANSFER_CONSUMER_FINANCIAL_PROTECTION_BUREAU_PHONE_TYY_TDD}
        testID={`${testID}-phone-link-tyy-tdd-federal`}
      />
      {templateTs1('globalTransferDisclosureRegulatorContactInfoThree')}
      {BULLET}
      <WebLink
        url={config.GLOBAL_TRANSFER_CONSUMER_FINANCIAL_PROTECTION_BUREAU_WEBSITE}
        text={templateTs1('globalTransferDisclosureConsumerFinanceWebsite')}
        testID={`${testID}-website`}
      />
    </Disclosure>
  );
}
