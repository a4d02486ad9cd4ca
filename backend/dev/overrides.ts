/*
 * Lists the settings that can be overridden by query parameter, with their choices and defaults,
 * at one development route. The switches are derived from the settings objects, so a new boolean
 * there appears without a change here; parameters with other kinds of values are written out by
 * hand.
 */
import { settings } from '@/config/settings';
import { labInitialState } from '@/store/lab/slice';
import type { Domain } from '../domain';

const ON_OFF = { true: 'On', false: 'Off' };
const toChoices = (values: string[]) => Object.fromEntries(values.map(value => [value, value]));

/**
 * Only booleans become switches. The default is turned into text so that it matches a key of
 * ON_OFF.
 */
const getSwitches = (group: string, values: object) =>
  Object.entries(values)
    .filter(([, value]) => typeof value === 'boolean')
    .map(([key, value]) => ({ param: `${group}.${key}`, choices: ON_OFF, default: `${value}` }));

/** The query parameters that the device page offers; one without a default depends on the realm. */
export const overrides: Domain = () => ({
  root(app) {
    app.get('/__dev/overrides', async () => ({
      build: getSwitches('build', { ...settings.build, ...settings.environment }),
      lab: [
        ...getSwitches('lab', labInitialState),
        {
          param: 'lab.qiroMatchDay',
          choices: toChoices(['27', '33', '34']),
          default: labInitialState.qiroMatchDay,
        },
        { param: 'lab.enableNewAuthflow', choices: ON_OFF },
        {
          param: 'env',
          choices: toChoices(Object.keys(settings.api.url)),
          default: settings.environment.ENVIRONMENT,
        },
      ],
    }));
  },
});
