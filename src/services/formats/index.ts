export {
  CURRENCIES,
  CURRENCY_LIST,
  Currencies,
  type Currency,
  CurrencyKeys,
  formatWithCurrency,
} from './currencies';
export { groupNumberByThousands } from './groupNumberByThousands';
