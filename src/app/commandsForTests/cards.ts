import { selectCreditCardEnrollmentId } from '@/core/enrollments/enrollmentIdSelectors';
import { cardCommands } from '@/domain/banking/commands/cardCommands';
import { pocketCommands } from '@/domain/banking/commands/pocketCommands';
import { typedCardCommands } from '@/domain/banking/commands/typedCardCommands';
import { haldenOnboardingApi } from '@/domain/creditCard/creditCardApi';
import { haldenPaymentsApi } from '@/domain/wallet/haldenPaymentsApi';
import { haldenWalletApi } from '@/domain/wallet/haldenWalletApi';
import { CARLOS, checkingOf, EVELYN, mailing_address } from './customers';
import { command, store, typed, type Visits } from './harness';

const OMAR = { phone: '+12125550103', userId: 'user-2125550103' };
const CARLOS_WITH_TEMPORARY_CARD = { ...CARLOS, cards: [{ is_temporary: true }] };

const cards = cardCommands.endpoints;
const typedCards = typedCardCommands.endpoints;
const pockets = pocketCommands.endpoints;
const card = { card_id: `card-${EVELYN.phone}` };
const cardOnItsWay = { card_id: `next-card-${OMAR.phone}` };

const creditCards = haldenOnboardingApi.endpoints;
export const creditCardAccount = async () => ({
  account_id: selectCreditCardEnrollmentId(store.getState()) ?? '',
});
export const ofCreditCard =
  <More extends object>(card_id: string, more?: More) =>
  async () => ({ ...(await creditCardAccount()), card_id, ...(more as More) });
const pathOfCreditCard = (path: string) => async () =>
  `/credit-card/v1/accounts/${(await creditCardAccount()).account_id}/cards/${path}`;

const wallet = haldenWalletApi.endpoints;
const fairway = { card_id: 'wallet-card-fairway' };

export const cardVisits: Visits = {
  lookedFor: [
    [
      'a debit card',
      EVELYN,
      [
        command(cards.bankingCommandFreezeCard, card),
        command(cards.bankingCommandUnfreezeCard, card),
        command(cards.bankingCommandReplaceDamagedCard, card),
        command(cards.bankingCommandReplaceStolenCard, card),
        command(pockets.bankingCommandTerminatePocketVirtualCard, {
          pocket_virtual_card_id: `virtual-card-${EVELYN.userId}`,
        }),
        command(typedCards.linkRetailCard, {
          submit: typed(async () => '/banking/command', {
            command_name: 'LINK_RETAIL_CARD',
            CARD_NUMBER: '4242424242424242',
          }),
        }),
        command(cards.bankingCommandUpgradeToBuilderCard, {
          mailing_address,
          autopay_enabled: true,
        }),
      ],
    ],
    [
      'a new debit card',
      OMAR,
      [
        command(cards.bankingCommandReplaceMissingCard, cardOnItsWay),
        command(cards.bankingCommandActivateCard, { last_four: '8207', expiration_date: '09/29' }),
      ],
    ],
    [
      'a card for a temporary one',
      CARLOS_WITH_TEMPORARY_CARD,
      [command(cards.bankingCommandOrderPermanentCard, { mailing_address })],
    ],
    [
      'a credit card',
      EVELYN,
      [
        command(creditCards.freezeCreditCard, ofCreditCard('credit-card-physical')),
        command(creditCards.unfreezeCreditCard, ofCreditCard('credit-card-physical')),
        command(creditCards.reportCardStolen, ofCreditCard('credit-card-physical')),
        command(
          creditCards.activateCreditCardByCode,
          ofCreditCard('credit-card-physical-next', { activation_code: '123456' }),
        ),
        command(creditCards.reportCardLost, ofCreditCard('credit-card-physical-next')),
        command(
          creditCards.activateCreditCard,
          ofCreditCard('credit-card-physical-next-next', {
            submit: typed(pathOfCreditCard('credit-card-physical-next-next/activate-with-cvv'), {
              CARD_CVC: '123',
            }),
          }),
        ),
        command(
          creditCards.renewCreditCardNumber,
          ofCreditCard('credit-card-virtual', {
            lastFour: '5309',
            submit: typed(pathOfCreditCard('generate-new-virtual-card'), {}),
          }),
        ),
        command(creditCards.setUpAutopay, async () => ({
          ...(await creditCardAccount()),
          financial_device_id: checkingOf(EVELYN),
          autopay_type: 'BALANCE' as const,
        })),
        command(creditCards.unenrollAutopay, creditCardAccount),
        command(creditCards.linkGrovanePlus, async () => ({
          ...(await creditCardAccount()),
          email: 'evie.brooks@example.com',
        })),
      ],
    ],
    [
      'the wallet',
      EVELYN,
      [
        command(wallet.setWalletDefaultCard, {
          card_id: 'wallet-card-credit',
          wallet_id: 'vantu_wallet-2125550102',
        }),
        command(wallet.updateWalletCardAddress, {
          ...fairway,
          billing_address: { ...mailing_address, address2: 'Unit 7' },
        }),
        command(wallet.removeWalletCard, fairway),
        command(wallet.addWalletCard, {
          submit: typed(async () => '/wallet/v1/card', { CARD_NUMBER: '4242424242424242' }),
        }),
      ],
    ],
  ],
  others: [
    [
      'a purchase with the wallet',
      EVELYN,
      [
        command(haldenPaymentsApi.endpoints.initiatePayment, {
          card_id: 'wallet-card-credit',
          qr_code: 'GROVANEPAY.1.PS.0417',
        }),
      ],
    ],
  ],
};
