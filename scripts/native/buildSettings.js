const { existsSync, readFileSync } = require('node:fs');
const { resolve } = require('node:path');
const { parseEnv } = require('node:util');

const root = resolve(__dirname, '../..');

/**
 * Returns the environment on top of .env, or of .env.example if there is none. Gradle and
 * CocoaPods run autolinking without Expo's CLI, which is what normally loads .env.
 */
function readSettings() {
  const file = ['.env', '.env.example'].map(name => resolve(root, name)).find(existsSync);
  return { ...parseEnv(readFileSync(file, 'utf8')), ...process.env };
}

module.exports = { readSettings, root };
