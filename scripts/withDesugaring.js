const { withAppBuildGradle } = require('expo/config-plugins');

const GRADLE = `
android.compileOptions.coreLibraryDesugaringEnabled = true
dependencies {
    coreLibraryDesugaring "com.android.tools:desugar_jdk_libs:2.1.5"
}
`;

/** An Expo config plugin: the Android ad SDK needs desugaring, which the video plugin omits. */
module.exports = config =>
  withAppBuildGradle(config, modConfig => {
    const gradle = modConfig.modResults;
    if (!gradle.contents.includes('coreLibraryDesugaring')) gradle.contents += GRADLE;
    return modConfig;
  });
