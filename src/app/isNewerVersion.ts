/** Compares dotted version numbers part by part: 1.10.0 is newer than 1.9.9. */
export function isNewerVersion(version: string, baseline: string) {
  const baselineParts = baseline.split('.').map(Number);
  const differences = version.split('.').map((part, i) => Number(part) - (baselineParts[i] ?? 0));
  return (differences.find(difference => difference !== 0) ?? 0) > 0;
}
