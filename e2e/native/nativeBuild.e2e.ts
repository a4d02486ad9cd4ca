/*
 * Generates the native projects of a test app and checks the text in them. Each of the two project
 * tests creates a project with its own settings and runs the prebuild, then reads the manifests,
 * Gradle files, property lists and sources that result. After that it asks, for each platform,
 * which packages are linked and what codegen logs. One project has the default switches and no
 * credentials, the other has every vendor on, so the two cover both ends of the vendor switches.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { realms } from '@/config/realm/realms';
import { getRealmApp } from '../../scripts/native/realmApp';
import { VENDORS } from '../../scripts/native/vendors';
import { everyVendor, getExpectedVendors, vendorPackages } from './everyVendor';
import { createProject, type Platform } from './project';

const PLATFORMS: Platform[] = ['android', 'ios'];
const MANIFEST = 'android/app/src/main/AndroidManifest.xml';
const CAST = 'react-native-google-cast';
const WIDGET = 'react-native-android-widget';
/**
 * With the default switches these are expected among the linked packages of iOS, and not among
 * those of Android.
 */
const IOS_ONLY = VENDORS.loopback.packages;

/**
 * The result has the order of `vendorPackages`, whatever the order of `packages`.
 */
const findVendors = (packages: string[]) => vendorPackages.filter(name => packages.includes(name));

function assertContains(text: string, parts: string[]) {
  // Drops the whitespace between tags, so that a part such as `<key>A</key><false/>` also matches
  // when the file has the two tags on separate lines. Whitespace inside a tag stays as it is.
  const compact = text.replace(/>\s+</g, '><');
  // Collects what is missing instead of stopping at the first part, so that a failure lists all of
  // it.
  const missing = parts.filter(part => !compact.includes(part));
  assert.deepEqual(missing, []);
}

/** Config plugins can insert an override into the body of another method, which does not compile. */
function findMisplacedOverrides(source: string) {
  // Counts the braces that are open before the current line. Directly inside a class the depth is
  // 1, and only there is an override in place.
  let depth = 0;
  return source.split('\n').filter(line => {
    // Tested before the line's own braces count: `override fun a() {` at depth 1 is fine and
    // raises the depth to 2, so another override before the closing brace is reported. The
    // optional c covers both Kotlin's `fun` and Swift's `func`.
    const isMisplaced = depth !== 1 && /\boverride func?\b/.test(line);
    depth += line.split('{').length - line.split('}').length;
    return isMisplaced;
  });
}

test('every realm has the fields and images of its app, and a missing one is named', () => {
  // The result does not matter here, since an incomplete realm makes the call throw.
  for (const realm of Object.keys(realms)) getRealmApp(realm);

  // The error has to name the field first and then the image. The s flag lets the two be on
  // different lines.
  const incomplete = { ...realms, 'vlk.new': { ...realms['vlk.ostrel'], iconColor: '' } };
  assert.throws(() => getRealmApp('vlk.new', incomplete), /"iconColor".*vlk\.new\/icon\.png/s);
});

test('with the default switches and no credentials, only casting, the widget and the loopback server are linked', async context => {
  const project = await createProject(context, { realm: 'vlk.ostrel' });
  // The prebuild has to come before the reads below, because they look at its output.
  assert.match(await project.prebuild(), /firebase: Left out of this build.*google-services\.json/);

  const manifest = await project.read(MANIFEST);
  const gradle = await project.read('android/app/build.gradle');
  const infoPlist = await project.read('ios/Ostrel/Info.plist');
  const entitlements = await project.read('ios/Ostrel/Ostrel.entitlements');
  assertContains(gradle, ["applicationId 'vlk.ostrel'"]);
  assertContains(manifest, [
    'android:scheme="ostrel"',
    'android.permission.READ_CALENDAR',
    '.widget.UpcomingEvents',
    'ALLOW_RESTRICTED_RESIZABILITY" android:value="true"',
  ]);
  assertContains(infoPlist, [
    '<string>ostrel</string>',
    'NSCalendarsFullAccessUsageDescription',
    'NSUserTrackingUsageDescription',
    '<key>UIApplicationSceneManifest</key>',
    '<key>ITSAppUsesNonExemptEncryption</key><false/>',
  ]);
  // Searches the four files as one text and ignores case, so a trace of a vendor in any of them
  // fails the test.
  assert.doesNotMatch(
    manifest + gradle + infoPlist + entitlements,
    /firebase|google-services|facebook\.sdk|FacebookAppID|googleusercontent|aps-environment|applesignin/i,
  );

  for (const platform of PLATFORMS) {
    const linked = await project.getLinkedPackages(platform);
    const expected = platform === 'android' ? [CAST, WIDGET] : [...IOS_ONLY, CAST];
    // Both sides are sorted, because the expected list is put together by hand in another order.
    assert.deepEqual(findVendors(linked).sort(), expected.sort());
    const log = await project.codegen(platform);
    // Shows that codegen did run, without which the next check would also pass on an empty log.
    assert.match(log, /Generating Native Code for rnscreens/);
    assert.doesNotMatch(log, /Processing (RNFB|RNGoogle)/);
  }
});

test('with every vendor on, another realm gets its own app and nothing collects by itself', async context => {
  const project = await createProject(context, everyVendor);
  assert.doesNotMatch(await project.prebuild(), /Left out/);

  assertContains(await project.read('android/app/build.gradle'), [
    "applicationId 'vlk.kestsul'",
    'com.google.gms.google-services',
  ]);
  assertContains(await project.read('android/build.gradle'), ['"destinationDir"']);
  assertContains(await project.read('android/app/src/main/res/values/strings.xml'), ['>Kest Sul<']);
  assertContains(await project.read(MANIFEST), [
    'android:scheme="kestsul"',
    'android:autoVerify="true"',
    'android:scheme="https" android:host="link.kestsul.example"',
    'AutoInitEnabled" android:value="false"',
    'AutoLogAppEventsEnabled" android:value="false"',
    'AdvertiserIDCollectionEnabled" android:value="false"',
    'default_notification_color" android:resource="@color/notification_icon_color" tools:replace',
  ]);
  assert.match(
    await project.read('ios/KestSul.xcodeproj/project.pbxproj'),
    /PRODUCT_BUNDLE_IDENTIFIER = "?vlk\.kestsul/,
  );
  assertContains(await project.read('ios/KestSul/Info.plist'), [
    '<string>kestsul</string>',
    '<string>fb1234</string>',
    '<string>com.googleusercontent.apps.5678</string>',
    '<key>FacebookAutoLogAppEventsEnabled</key><false/>',
    '<string>remote-notification</string>',
    '<string>Kest Sul looks for TVs on your local network.</string>',
  ]);
  assertContains(await project.read('ios/KestSul/KestSul.entitlements'), [
    'applinks:link.kestsul.example',
    'aps-environment',
    'com.apple.developer.applesignin',
  ]);
  const appDelegate = await project.read('ios/KestSul/AppDelegate.swift');
  const mainActivity = await project.read('android/app/src/main/java/vlk/kestsul/MainActivity.kt');
  // Covers the Swift and the Kotlin class together, and a failure prints the misplaced lines
  // themselves.
  assert.deepEqual([appDelegate, mainActivity].flatMap(findMisplacedOverrides), []);
  assertContains(mainActivity, ['RNGCCastContext', 'ConfigurationChangedBroadcastReceiver']);
  // The order matters as much as the parts: the Firebase call and the background session handler
  // have to come before `ReactNativeDelegate`, the class that follows in the same file.
  assert.match(
    appDelegate,
    /ExpoReactNativeFactoryProvider.+FirebaseApp\.configure\(\).+handleEventsForBackgroundURLSession.+class ReactNativeDelegate/s,
  );
  assertContains(await project.read('ios/Podfile'), ['$RNFirebaseDisableSPM = true']);
  assertContains(await project.read('ios/Podfile.properties.json'), [
    'Frameworks": "static"',
    'react-native-onetrust-cmp',
  ]);

  assert.deepEqual(await project.getDuplicates(), []);
  for (const platform of PLATFORMS) {
    const linked = await project.getLinkedPackages(platform);
    // Compared without sorting, so `getExpectedVendors` has to keep the order of `vendorPackages`.
    assert.deepEqual(findVendors(linked), getExpectedVendors(platform));
    assert.match(
      await project.codegen(platform),
      /Processing RNFBAnalytics[\s\S]*Code for RNGoogle/,
    );
  }
});
