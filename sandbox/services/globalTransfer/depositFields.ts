import type {
  GlobalTransferDepositField,
  GlobalTransferDepositFieldsRequest,
} from '@/domain/globalTransfer/endpoints';

const text = (
  key: string,
  field_label: string,
  rules: Pick<GlobalTransferDepositField, 'field_min' | 'field_max' | 'regex'> = {},
): GlobalTransferDepositField => ({
  key,
  field_label,
  data_type: 'string',
  required: true,
  ...rules,
});

const choice = (
  key: string,
  field_label: string,
  options: Record<string, string>,
): GlobalTransferDepositField => ({
  key,
  field_label,
  data_type: 'string',
  required: true,
  enumeration_item: Object.entries(options).map(([value, description]) => ({ value, description })),
});

const digits = (key: string, label: string, min: number, max = min) =>
  text(key, label, { field_min: min, field_max: max, regex: '^[0-9]+$' });

const PHONE = [
  text('receiver.mobilePhone.countryDialCode', 'Phone country code'),
  text('receiver.mobilePhone.number', 'Mobile phone number', {
    field_min: 7,
    field_max: 15,
    regex: '^[0-9]+$',
  }),
];
const ADDRESS = [
  text('receiver.address', 'Street address', { field_min: 3, field_max: 80 }),
  text('receiver.address.city', 'City', { field_min: 2, field_max: 40 }),
];
const ACCOUNT_TYPE = choice('targetAccount.accountType', 'Account type', {
  CHECKING: 'Checking',
  SAVINGS: 'Savings',
});
const IBAN = text('targetAccount.iban', 'IBAN', { regex: '^[A-Z]{2}[0-9A-Z ]{13,32}$' });

/** What a bank of each country must know. */
const BANK_FIELDS: Record<string, GlobalTransferDepositField[]> = {
  CAN: [
    digits('targetAccount.transitNumber', 'Transit number', 5),
    digits('targetAccount.accountNumber', 'Account number', 7, 12),
    text('receiver.postalCode', 'Postal code', { regex: '^[A-Z][0-9][A-Z] ?[0-9][A-Z][0-9]$' }),
  ],
  COL: [
    ACCOUNT_TYPE,
    digits('targetAccount.accountNumber', 'Account number', 9, 16),
    choice('targetAccount.documentType', 'Kind of ID', {
      CC: 'Cédula de ciudadanía',
      CE: 'Cédula de extranjería',
      PA: 'Passport',
    }),
    text('targetAccount.documentNumber', 'ID number', { field_min: 6, field_max: 12 }),
  ],
  GBR: [
    digits('targetAccount.sortCode', 'Sort code', 6),
    digits('targetAccount.accountNumber', 'Account number', 8),
  ],
  GTM: [
    choice('targetAccount.bankName', 'Bank', {
      ATITLAN: 'Banco Atitlán',
      PETEN: 'Banco Petén',
      VOLCAN: 'Banco del Volcán',
    }),
    ACCOUNT_TYPE,
    digits('targetAccount.accountNumber', 'Account number', 6, 20),
  ],
  IND: [
    digits('targetAccount.accountNumber', 'Account number', 9, 18),
    text('targetAccount.ifsc', 'IFSC', { regex: '^[A-Z]{4}0[A-Z0-9]{6}$' }),
    ...PHONE,
  ],
  JAM: [
    digits('targetAccount.branch', 'Branch number', 5),
    digits('targetAccount.accountNumber', 'Account number', 6, 16),
    ...ADDRESS,
  ],
  MEX: [digits('targetAccount.clabe', 'CLABE (18 digits)', 18)],
  POL: [IBAN],
};

/** Shops that pay out know the receiver by phone, couriers by address. */
export function depositFieldsOf(
  request: Pick<
    GlobalTransferDepositFieldsRequest,
    'destination_country_code' | 'service_option_code'
  >,
): GlobalTransferDepositField[] {
  switch (request.service_option_code) {
    case 'WILL_CALL':
      return [];
    case 'BANK_DEPOSIT':
      return (
        BANK_FIELDS[request.destination_country_code] ?? [
          ACCOUNT_TYPE,
          digits('targetAccount.accountNumber', 'Account number', 6, 20),
        ]
      );
    case 'HOME_DELIVERY':
      return [...ADDRESS, ...PHONE];
    default:
      return PHONE;
  }
}
