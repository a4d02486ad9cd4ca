import { deviceFacts } from '@/platform/deviceFacts';

/** A whole number as the device writes it: "1,234,567". */
export const groupNumberByThousands = (number: number) =>
  String(number).replace(/\B(?=(\d{3})+(?!\d))/g, () => deviceFacts.facts.digitGroupingSeparator);
