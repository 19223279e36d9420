// The operations server, which also tells the time.

import { createCipheriv } from 'node:crypto';
import type { Replies } from './replies.ts';

/** iOS apps are told in cipher; the game has the same key, see game/services/BmsCtl.ts. */
function enciphered(record: object): string {
  const { VITE_LAUNCH_KEY: key = 'Hq7TzvN2kWc4RmYe', VITE_LAUNCH_IV: iv = 'Lb5sVx8DgPt3KaWu' } = process.env;
  const cipher = createCipheriv('aes-128-cbc', key, iv);
  return cipher.update(JSON.stringify(record), 'utf8', 'base64') + cipher.final('base64');
}

const CONFIG = { isAuditing: 1 };

/** Answers that never change: a site without servers can hold them as files. */
export const settings: Replies = {
  // What the game's owners switch without a new version; what is missing has its usual value.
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
