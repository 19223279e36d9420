// The game-data server: what players saved and whom they invited, for as long as the server runs.

import type { Replies } from './replies.ts';

export function gameData(): Replies {
  const saved = new Map<string, string>();
  const invited = new Map<string, Set<string>>();
  const friends = (inviter: string, share: string) => {
    const key = JSON.stringify([inviter, share]);
    if (!invited.has(key)) invited.set(key, new Set());
    return invited.get(key)!;
  };
  const place = (app = '', player = '', key = '') => JSON.stringify([app, player, key]);

  return {
    'common/game-data/multi-get': ({ app_name, uuid, d_keys = '' }) =>
      Object.fromEntries(
        d_keys.split(',').flatMap(key => {
          const value = saved.get(place(app_name, uuid, key));
          return value === undefined ? [] : [[key, value]];
        }),
      ),
    'common/game-data/save': ({ app_name, uuid, d_key, d_data = '' }) => {
      saved.set(place(app_name, uuid, d_key), d_data);
      return {};
    },
    'common/share/info': ({ open_id = '', share_id = '' }) => ({ list: [...friends(open_id, share_id)] }),
    'common/share/hit': ({ open_id = '', share_id = '', hit_open_id = '' }) => ({
      share_times: friends(open_id, share_id).add(hit_open_id).size,
    }),
    'common/user_op/save_op_data': () => ({}),
    'common/zui-you/check-sign': ({ sign }) => ({ res: sign === 'right' }),
    // The server that counts advertisements also asks the host who the player is.
    'ad-trace/login': ({ code }) => ({ openid: `player ${code}` }),
    'ad-trace/report': () => ({}),
  };
}
