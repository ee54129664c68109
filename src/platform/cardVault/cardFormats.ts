import type { CardFieldName } from './cardVaultTypes';

type CardFormat = {
  /** Shapes what is typed or filled in. */
  format: (text: string) => string;
  isValid: (text: string) => boolean;
};

const digitsOf = (text: string) => text.replace(/\D/g, '');

/** Every second digit from the right counts double. */
function hasCheckDigit(digits: string): boolean {
  const sum = Array.from(digits, Number)
    .reverse()
    .map((digit, index) => (index % 2 ? digit * 2 : digit))
    .reduce((total, value) => total + (value > 9 ? value - 9 : value), 0);
  return sum % 10 === 0;
}

function formatExpiry(text: string): string {
  const digits = digitsOf(text).replace(/^([2-9])/, '0$1');
  // Browsers fill in the whole year.
  const year = digits.length === 6 ? digits.slice(4) : digits.slice(2, 4);
  return digits.length > 2 ? `${digits.slice(0, 2)}/${year}` : digits;
}

function isExpiryValid(text: string): boolean {
  const [month = 0, year = 0] = text.split('/').map(Number);
  const now = new Date();
  const monthsLeft = (2000 + year - now.getFullYear()) * 12 + month - 1 - now.getMonth();
  return text.length === 5 && month >= 1 && month <= 12 && monthsLeft >= 0;
}

export const CARD_FORMATS: Record<CardFieldName, CardFormat> = {
  CARD_NUMBER: {
    format: (text) =>
      digitsOf(text)
        .slice(0, 19)
        .replace(/\d{4}(?=\d)/g, '$& '),
    isValid: (text) => digitsOf(text).length >= 13 && hasCheckDigit(digitsOf(text)),
  },
  CARD_EXPIRY: { format: formatExpiry, isValid: isExpiryValid },
  CARD_CVC: {
    format: (text) => digitsOf(text).slice(0, 4),
    isValid: (text) => text.length >= 3,
  },
};
