import { deviceFacts } from '@/platform/deviceFacts';

/** Groups an integer with the device's separator: "1,234,567". */
export const groupNumberByThousands = (number: number) =>
  String(number).replace(/\B(?=(\d{3})+(?!\d))/g, () => deviceFacts.facts.digitGroupingSeparator);
