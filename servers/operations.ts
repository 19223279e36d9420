// The operations server, which also tells the time.

import { qttS, USUAL_IV, USUAL_KEY } from '../game/services/cipher.ts';
import type { Replies } from './replies.ts';

/** iOS apps are told in cipher. */
function enciphered(record: object): string {
  const { VITE_LAUNCH_KEY: key = USUAL_KEY, VITE_LAUNCH_IV: iv = USUAL_IV } = process.env;
  return qttS(record, key, iv);
}

const CONFIG = { isAuditing: 1 };

/** Answers that never change: a site without servers can hold them as files. */
export const settings: Replies = {
  // Settings that the game's owners switch without a new version; a missing one has its usual value.
  // While a store looks at the game isAuditing is 0, and the game is a plain row of levels.
  'common/config/info': () => CONFIG,
  'common/stat-info/info': () => enciphered(CONFIG),
  'common/game/share_list': () => ({ list: [] }),
  'common/game/v2/ads': () => ({ list: [] }),
  'common/ip/is_enable': () => ({ is_enable: 0 }),
};

export const operations: Replies = {
  ...settings,
  'common/common/time': () => ({ time: Math.floor(Date.now() / 1000) }),
};
