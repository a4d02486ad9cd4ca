import type { Partition, UserPartitionsRequest } from '@/api/partitions';
import { toggle } from '@/utils/toggle';

/** The additions and removals that have not been sent yet, by mapping key. */
export type Changes = UserPartitionsRequest;

export const NO_CHANGES: Changes = { partitionDataToAdd: {}, partitionDataToDelete: {} };

/** The user's existing values with the changes applied. */
export const getSelection = (changes: Changes, key: string, existing: string[]) => [
  ...existing.filter(value => !changes.partitionDataToDelete[key]?.includes(value)),
  ...(changes.partitionDataToAdd[key] ?? []).filter(value => !existing.includes(value)),
];

/** Selects or deselects an option. Where only one is allowed, a new choice replaces the old one. */
export function toggleOption(
  changes: Changes,
  { mappingKey, maxOptions }: Pick<Partition, 'mappingKey' | 'maxOptions'>,
  existing: string[],
  value: string,
) {
  const toggleChange = (current: Changes, option: string): Changes => {
    const field = existing.includes(option) ? 'partitionDataToDelete' : 'partitionDataToAdd';
    const next = toggle(current[field][mappingKey] ?? [], option);
    return { ...current, [field]: { ...current[field], [mappingKey]: next } };
  };
  const selection = getSelection(changes, mappingKey, existing);
  const replaced = maxOptions === 1 && !selection.includes(value) ? selection : [];
  return [...replaced, value].reduce(toggleChange, changes);
}
