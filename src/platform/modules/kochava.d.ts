// The package ships TypeScript sources that fail strict checks, so tsconfig.json maps it to this.
export class KochavaTracker {
  static instance: KochavaTracker;
  registerAndroidAppGuid(guid: string): void;
  registerIosAppGuid(guid: string): void;
  registerIdentityLink(name: string, value: string): void;
  setLogLevel(level: string): void;
  setSleep(sleep: boolean): void;
  start(): void;
}
