import { crashReporter } from '@/platform/crashReporter';
import { dynamicModules } from '@/platform/modules';
import { SupportedFeatures } from '@/services/features';

/** Turns on or off what the SDKs collect by themselves, such as sessions and advertising ids. */
export async function setAutomaticCollection(isAllowed: boolean) {
  await dynamicModules.init();
  const { config } = SupportedFeatures;
  const vendors = [
    [dynamicModules.firebase(), config.enableFirebase],
    // A build can include this SDK for its sign-in alone.
    [dynamicModules.facebook(), config.enableFacebookAnalytics],
    [dynamicModules.kochava(), config.enableKochava],
  ] as const;
  for (const [module, isEnabled] of vendors) {
    try {
      module?.setCollectionEnabled?.(isAllowed && isEnabled);
    } catch (error) {
      crashReporter.captureException(error);
    }
  }
}
