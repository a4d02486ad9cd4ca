import { crashReporter } from '@/platform/crashReporter';
import { DynamicModules } from '@/platform/modules';
import { SupportedFeatures } from '@/services/features';

/** Turns on or off what the SDKs collect by themselves, such as sessions and advertising ids. */
export async function setAutomaticCollection(isAllowed: boolean) {
  await DynamicModules.init();
  const { config } = SupportedFeatures;
  const vendors = [
    [DynamicModules.firebase(), config.enableFirebase],
    // A build can include this SDK for its sign-in alone.
    [DynamicModules.facebook(), config.enableFacebookAnalytics],
    [DynamicModules.kochava(), config.enableKochava],
  ] as const;
  for (const [module, isEnabled] of vendors) {
    try {
      module?.setCollectionEnabled?.(isAllowed && isEnabled);
    } catch (error) {
      crashReporter.captureException(error);
    }
  }
}
