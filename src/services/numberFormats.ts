/*
 * Turns amounts and integers into display text. A table keyed by currency code holds a formatter
 * for each currency, which closes over the symbol and its side; formatWithCurrency splits an
 * amount into sign and digits and hands both to it. The list and the two maps are derived from
 * that table once at load, so a new entry reaches them without further changes. Grouping does not
 * involve currencies and reads the device's separator for each match.
 */
import { deviceFacts } from '@/platform/deviceFacts';
import { getOwn } from '@/utils/merge';

type Formatter = (sign: string, amount: string) => string;

export interface Currency {
  /**
   * Has to equal the entry's key: the derived maps use this field, while formatWithCurrency looks
   * up the key.
   */
  code: string;
  label: string;
  symbol: string;
  formatter: Formatter;
}

const currency = (
  code: string,
  label: string,
  symbol: string,
  place: 'before' | 'after' = 'before',
): Currency => ({
  code,
  label,
  symbol,
  // The sign leads on both sides: '-' and '3' give '-£3' for GBP and '-3kr' for SEK.
  formatter: (sign, amount) =>
    place === 'before' ? sign + symbol + amount : sign + amount + symbol,
});

export const CURRENCIES: Readonly<Record<string, Currency>> = {
  AED: currency('AED', 'United Arab Emirates Dirham', 'د.إ'),
  ARS: currency('ARS', 'Argentine Peso', 'ARS$'),
  AUD: currency('AUD', 'Australian Dollar', 'A$'),
  BRL: currency('BRL', 'Brazilian Real', 'R$'),
  CAD: currency('CAD', 'Canadian Dollar', 'C$'),
  CHF: currency('CHF', 'Swiss franc', 'Fr.', 'after'),
  CLP: currency('CLP', 'Chilean Peso', 'CLP$'),
  CNY: currency('CNY', 'Chinese Yuan Renminbi', '元'),
  DKK: currency('DKK', 'Danish Krona', 'kr', 'after'),
  EUR: currency('EUR', 'Euro', '€'),
  GBP: currency('GBP', 'Pound Sterling', '£'),
  HKD: currency('HKD', 'Hong Kong Dollar', 'HK$'),
  ILS: currency('ILS', 'Israeli Shekel', '₪'),
  INR: currency('INR', 'Indian Rupee', '₹'),
  JPY: currency('JPY', 'Japanese Yen', '¥'),
  MXN: currency('MXN', 'Mexican Peso', 'Mex$'),
  NOK: currency('NOK', 'Norwegian Krona', 'kr', 'after'),
  NZD: currency('NZD', 'New Zealand Dollar', 'NZ$'),
  PEN: currency('PEN', 'Peruvian Sol', 'S/.'),
  PHP: currency('PHP', 'Philippine Peso', '₱'),
  PLN: currency('PLN', 'Polish Zloty', 'zł', 'after'),
  RSD: currency('RSD', 'Serbian Dinar', 'din', 'after'),
  RUB: currency('RUB', 'Russian Ruble', '₽', 'after'),
  SAR: currency('SAR', 'Saudi Arabia Riyal', 'SAR', 'after'),
  SEK: currency('SEK', 'Swedish Krona', 'kr', 'after'),
  THB: currency('THB', 'Thai Baht', '฿'),
  TRY: currency('TRY', 'Turkish Lira', '₺'),
  USD: currency('USD', 'US Dollar', 'US$'),
  AMD: currency('AMD', 'Armenian Dram', '֏'),
  AZN: currency('AZN', 'Azerbaijani Manat', '₼', 'after'),
  BYN: currency('BYN', 'Belarusian Ruble', 'Br', 'after'),
  GEL: currency('GEL', 'Georgian Lari', '₾'),
  KGS: currency('KGS', 'Kyrgyzstani Som', 'com', 'after'),
  KZT: currency('KZT', 'Kazakhstani Tenge', '₸', 'after'),
  MDL: currency('MDL', 'Moldovan Leu', 'L', 'after'),
  TJS: currency('TJS', 'Tajikistani Somoni', 'ЅM', 'after'),
  UAH: currency('UAH', 'Ukrainian Hryvnia', '₴'),
  UZS: currency('UZS', 'Uzbekistani Soʻm', "so'm", 'after'),
};

/**
 * Follows the order in which the table is written, so AMD comes after USD.
 */
export const CURRENCY_LIST = Object.values(CURRENCIES);

/** Maps each code to itself. */
export const CurrencyKeys: Readonly<Record<string, string>> = Object.fromEntries(
  CURRENCY_LIST.map(({ code }) => [code, code]),
);

/** Maps each code to its symbol. */
export const Currencies: Readonly<Record<string, string>> = Object.fromEntries(
  CURRENCY_LIST.map(({ code, symbol }) => [code, symbol]),
);

/** Keeps the digits as given. An unknown currency shows its code. */
export function formatWithCurrency(amount: string, code: string) {
  // Serves only to find the sign and to detect text that is no number. Printing the value itself
  // would turn '12.50' into '12.5'.
  const value = Number.parseFloat(amount);
  // NaN and '-0' are not below zero, so neither gets a minus.
  const sign = value < 0 ? '-' : '';
  // The minus is taken out because the formatter adds the sign itself; '-3' leaves '3'.
  const digits = Number.isNaN(value) ? 'NaN' : amount.replace('-', '');
  // Looks at own properties only, so 'constructor' is an unknown code and '7' reads
  // '7constructor'.
  const known = getOwn(CURRENCIES, code);
  return known ? known.formatter(sign, digits) : sign + digits + code;
}

/** Groups an integer with the device's separator: "1,234,567". */
export const groupNumberByThousands = (number: number) =>
  String(number).replace(/\B(?=(\d{3})+(?!\d))/g, () => deviceFacts.facts.digitGroupingSeparator);
