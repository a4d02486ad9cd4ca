const { withProjectBuildGradle } = require('expo/config-plugins');

const GRADLE = `
allprojects {
    tasks.withType(JavaCompile).configureEach { task ->
        task.extensions.extraProperties.set("destinationDir", task.destinationDirectory)
    }
}
`;

/** An Expo config plugin: the SDK's build script reads a property that Gradle 9 has removed. */
module.exports = config =>
  withProjectBuildGradle(config, modConfig => {
    const gradle = modConfig.modResults;
    if (!gradle.contents.includes(GRADLE)) gradle.contents += GRADLE;
    return modConfig;
  });
