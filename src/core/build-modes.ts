const FLAGS = [
  'withDevSettings',
  'withApmAgent',
  'activeInactivity',
  'foreverEnvironmentalProblems',
  'environmentalProblems',
  'saveResponse',
  'saveErrors',
  'withLocalMocks',
  'withServiceMocksErrors',
  'unavailability',
  'queryDevtools',
  'withLogs',
] as const;

type Flag = (typeof FLAGS)[number];

export type SpecialFeatures = Record<Flag, boolean> & {
  mode: string;
  microfrontToUse: 'local' | 'vercel' | 'openshift';
};

function mode(
  name: string,
  microfrontToUse: SpecialFeatures['microfrontToUse'],
  on: Flag[],
): SpecialFeatures {
  const flags = Object.fromEntries(FLAGS.map((flag) => [flag, on.includes(flag)]));
  return { ...(flags as Record<Flag, boolean>), mode: name, microfrontToUse };
}

const DEVELOPER: Flag[] = ['withDevSettings', 'withLogs'];
const TOOLS: Flag[] = [...DEVELOPER, 'queryDevtools'];

/** Which modes exist is fixed; the developers' modal changes the flags of the active one in place. */
export const SPECIAL_FEATURES_MODES = Object.freeze({
  DEVS: mode('DEVS', 'local', [...DEVELOPER, 'saveErrors']),
  DEVS_DEPLOY: mode('DEVS_DEPLOY', 'vercel', [...TOOLS, 'saveErrors']),
  DEVS_TESTING: mode('DEVS_TESTING', 'openshift', [...TOOLS, 'withApmAgent', 'activeInactivity']),
  SAVE_RESPONSE: mode('SAVE_RESPONSE', 'vercel', [...TOOLS, 'saveResponse', 'saveErrors']),
  SERVER_UNSTABLE: mode('SERVER_UNSTABLE', 'vercel', [
    ...TOOLS,
    'environmentalProblems',
    'saveResponse',
    'saveErrors',
    'withLocalMocks',
  ]),
  TEST_SERVER_UNSTABLE: mode('TEST_SERVER_UNSTABLE', 'vercel', [
    ...TOOLS,
    'withLocalMocks',
    'withServiceMocksErrors',
  ]),
  SERVER_WITH_ERRORS: mode('SERVER_WITH_ERRORS', 'vercel', [
    ...TOOLS,
    'foreverEnvironmentalProblems',
    'environmentalProblems',
    'withLocalMocks',
  ]),
  QA: mode('QA', 'vercel', ['withApmAgent', 'activeInactivity', 'saveErrors', 'withLogs']),
  BUSINESS: mode('BUSINESS', 'openshift', ['activeInactivity']),
  STORES: mode('STORES', 'openshift', ['activeInactivity']),
});
