import { readNow } from '@/core/api/baseQuery/commands';
import { bankingChecklistApi } from '@/domain/activationChecklist/bankingChecklistApi';
import { linkedAccountCommands } from '@/domain/banking/commands/linkedAccountCommands';
import { pocketCommands } from '@/domain/banking/commands/pocketCommands';
import { typedCardCommands } from '@/domain/banking/commands/typedCardCommands';
import { haldenOnboardingApi } from '@/domain/creditCard/creditCardApi';
import type { FinancialDevice } from '@/domain/financialDevices/endpoints';
import { financialDevicesApi } from '@/domain/financialDevices/financialDevicesApi';
import { ofCreditCard } from './cards';
import { bankOutside, banksOutside, CARLOS, cardsOutside, EVELYN, pocket } from './customers';
import { command, store, typed, type Visits } from './harness';

const pockets = pocketCommands.endpoints;
export const icon = { icon: 'Car', color: 'colorC' };

const typedCards = typedCardCommands.endpoints;
const outside = linkedAccountCommands.endpoints;
const newestCardOutside = async () => (await cardsOutside(EVELYN)).at(-1)?.device_id ?? '';
const bank = (lastFour: string) => async () => {
  const banks = await banksOutside(EVELYN);
  const account = banks.find((one) => one.account_number_last_four === lastFour);
  return { linked_account_id: account?.linked_account_id ?? '' };
};

const devices = financialDevicesApi.endpoints;
const bankWhere = (isMeant: (device: FinancialDevice) => boolean) => async () => {
  const args = { user_id: EVELYN.userId, device_type: ['BANK_ACCOUNT' as const] };
  const { data } = await readNow(store, devices.getFinancialDevices, args);
  const device = data.find(isMeant);
  return { financial_device_id: device?.financial_device_id ?? '' };
};

const checklist = { user_id: CARLOS.userId, checklist_id: `checklist-${CARLOS.userId}` };

export const accountVisits: Visits = {
  lookedFor: [
    [
      'savings',
      EVELYN,
      [
        command(pockets.bankingCommandCreatePocket, {
          pocket_name: 'Car',
          type: 'Saving',
          pocket_icon_config: icon,
        }),
        command(pockets.bankingCommandSetFirstPocketGoal, { ...pocket('car'), goal_amount: 900 }),
        command(pockets.bankingCommandUpdatePocketGoal, { ...pocket('car'), goal_amount: 0 }),
        command(pockets.bankingCommandRenamePocket, {
          ...pocket('car'),
          pocket_name: 'Old car',
          pocket_icon_config: icon,
        }),
        command(pockets.bankingCommandDeletePocket, pocket('car')),
        command(pockets.bankingCommandRemovePocketMember, {
          ...pocket('shared-savings'),
          member_user_id: EVELYN.userId,
        }),
        command(pockets.bankingCommandRenameLoan, {
          pocket_id: `loan-trailhead-cycles-${EVELYN.userId}`,
          pocket_name: 'Bicycle',
        }),
      ],
    ],
    [
      'saving by itself, and what covers purchases',
      EVELYN,
      [
        command(pockets.bankingCommandDisablePayAutosavePocket, pocket('pay-autosave')),
        command(pockets.bankingCommandEnablePayAutosavePocket, pocket('pay-autosave')),
        command(pockets.bankingCommandSetUpPayAutosave, { amount_type: 'PERCENTAGE', amount: 5 }),
        command(pockets.bankingCommandDisableCardAutoSave, pocket('savings')),
        command(pockets.bankingCommandEnableCardAutoSave, pocket('savings')),
        command(pockets.bankingCommandEnableCardOverdraft, pocket('checking')),
        command(pockets.bankingCommandDisableCardOverdraft, pocket('checking')),
        command(pockets.bankingCommandEnableCardSavingsBackUp, { user_id: EVELYN.userId }),
        command(pockets.bankingCommandDisableCardSavingsBackUp, { user_id: EVELYN.userId }),
      ],
    ],
    [
      'accounts and cards outside',
      EVELYN,
      [
        command(outside.bankingCommandLinkPlaidAccount, {
          plaid_account_id: 'Harbor Bank:1234:checking',
          plaid_public_token: 'token',
        }),
        command(outside.bankingCommandVerifyPlaidSameDayDeposit, bank('3305')),
        command(outside.bankingCommandUnlinkLinkedAccount, bank('1234')),
        command(outside.bankingCommandRemoveWalletDevice, { device_id: 'wallet_device-dunmore' }),
        command(typedCards.addDebitCard, {
          submit: typed(async () => '/banking/command', { CARD_NUMBER: '4000000000000003' }),
        }),
        command(outside.verifyBankingWalletDevice, async () => ({
          device_id: await newestCardOutside(),
          verification_data: { otp: '123456' },
        })),
      ],
    ],
    [
      'accounts that pay bills',
      EVELYN,
      [
        command(devices.addBankAccountDevicePlaid, {
          plaid_public_token: 'public/Harbor Bank:1290:checking',
          lastFour: '1290',
        }),
        command(devices.addBankAccountDeviceManually, {
          account_number: '123456789',
          routing_number: '021000089',
        }),
        command(
          devices.deleteFinancialDevice,
          bankWhere(({ device_subtype }) => device_subtype === 'MANUAL_EXTERNAL'),
        ),
      ],
    ],
    [
      'the checklist',
      CARLOS,
      [
        command(bankingChecklistApi.endpoints.enrollIntoChecklist, checklist),
        command(bankingChecklistApi.endpoints.dismissChecklist, checklist),
      ],
    ],
  ],
  others: [
    [
      'a credit card that is damaged, and a bank that tells what it holds',
      EVELYN,
      [
        command(haldenOnboardingApi.endpoints.replaceCard, ofCreditCard('credit-card-physical')),
        command(
          devices.verifyBankAccountDevicePlaid,
          bankWhere(({ account_number_last4 }) => account_number_last4 === '3305'),
        ),
        command(outside.bankingCommandMakeLinkedAccountBalanceInquiry, async () => ({
          linked_account_id: await bankOutside(EVELYN),
        })),
      ],
    ],
  ],
};
