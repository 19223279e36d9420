import { request } from 'node:http';
import { afterAll, beforeAll, beforeEach, expect, test } from 'vitest';
import { type GameServers, serve } from './index.ts';

const FILES = new Map(
  Object.entries({
    'index.html': '<canvas>',
    'bundle/json/all.json': '{}',
    'wb_webview/zoviv_level_asset_depository/audio/common/click.mp3': 'click',
  }),
);

let address: string;
let servers: GameServers;
let close: () => Promise<void>;
beforeAll(async () => {
  ({ address, servers, close } = await serve(
    async path => FILES.get(path) ?? (path.includes('..') ? 'a secret' : undefined),
  ));
});
afterAll(() => close());
beforeEach(() => {
  servers.trouble = {};
});

/** Asks exactly for that path, where fetch would tidy it first. */
const ask = (path: string, headers = {}) =>
  new Promise<{ status: number; type?: string; text: string }>((resolve, reject) => {
    request(address, { path, headers }, answer => {
      let text = '';
      answer.setEncoding('utf8').on('data', part => (text += part));
      answer.on('end', () => resolve({ status: answer.statusCode!, type: answer.headers['content-type'], text }));
    })
      .on('error', reject)
      .end();
  });

const post = async (path: string, values: Record<string, string>) => {
  const answer = await fetch(address + path, { method: 'POST', body: new URLSearchParams(values) });
  return (await answer.json()) as unknown;
};

test.each([
  ['/', 200, 'text/html; charset=utf-8'],
  ['/bundle/json/all.json?v=2', 200, 'application/json; charset=utf-8'],
  ['/wb_webview/zoviv_level_asset_depository/audio/common/click.mp3', 200, 'audio/mpeg'],
  ['/bundle/json/none.json', 404, undefined],
  ['/../package.json', 404, undefined],
  ['/bundle/..%2f..%2fpackage.json', 404, undefined],
  ['/bundle/..%5c..%5cpackage.json', 404, undefined],
  ['/bundle/%ff', 404, undefined],
  ['/constructor', 404, undefined],
])('%s is answered with %i', async (path, status, type) => {
  expect(await ask(path)).toMatchObject({ status, type });
});

test('an unchanged file is not sent again', async () => {
  const first = await fetch(`${address}bundle/json/all.json`);
  const tag = first.headers.get('etag')!;
  expect(await ask('/bundle/json/all.json', { 'If-None-Match': tag })).toMatchObject({ status: 304, text: '' });
});

test('the game is open to all, and the time is right', async () => {
  expect(JSON.parse((await ask('/common/config/info?app_name=a&version=1&')).text).data.isAuditing).toBe(1);
  const { time } = JSON.parse((await ask('/common/common/time?app_name=a&')).text).data;
  expect(Math.abs(time - Date.now() / 1000)).toBeLessThan(60);
});

test('progress and invited friends are kept for each player', async () => {
  const ann = { app_name: 'app', uuid: 'ann' };
  await post('common/game-data/save', { ...ann, d_key: 'passLvList', d_data: '["1&2=3",4]' });
  const saved = async (uuid: string) =>
    JSON.parse(
      (await ask(`/common/game-data/multi-get?app_name=app&uuid=${uuid}&d_keys=passLvList,buildInfoList&`)).text,
    );
  expect(await saved('ann')).toEqual({ data: { passLvList: '["1&2=3",4]' } });
  expect(await saved('bob')).toEqual({ data: {} });

  const invite = { open_id: 'ann', share_id: '7' };
  for (const friend of ['bob', 'cat', 'bob']) await post('common/share/hit', { ...invite, hit_open_id: friend });
  expect(await post('common/share/info', invite)).toEqual({ data: { list: ['bob', 'cat'] } });
});

test('servers have bad days: told by a test, or by the address of a page', async () => {
  servers.trouble = { fail: 'bundle/', nonsense: 'common/config', slow: 'click', seconds: 0.2 };
  expect(await ask('/bundle/json/all.json')).toMatchObject({ status: 503 });
  expect(await ask('/common/config/info')).toMatchObject({ status: 200, text: expect.stringContaining('weather') });
  const begun = performance.now();
  await ask('/wb_webview/zoviv_level_asset_depository/audio/common/click.mp3');
  expect(performance.now() - begun).toBeGreaterThan(190);

  servers.trouble = {};
  const page = { Referer: `${address}?level=29908&fail=json` };
  expect(await ask('/bundle/json/all.json', page)).toMatchObject({ status: 503 });
  expect(await ask('/common/config/info', page)).toMatchObject({ status: 200 });
  expect(await ask('/bundle/json/all.json')).toMatchObject({ status: 200 });
});
