import { createCipheriv } from 'node:crypto';
import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';
import { afterAll, beforeAll, beforeEach, describe, expect, test, vi } from 'vitest';
import { clock } from '../../engine/clock.ts';
import { GameServers } from '../../servers/index.ts';
import { settings } from '../../servers/operations.ts';
import { resetSwitches } from '../common/switches.ts';
import { buildFor, serverAt } from '../SdkConfig.ts';
import { BmsCtl } from './BmsCtl.ts';
import { USUAL_IV, USUAL_KEY } from './cipher.ts';
import { get, network, post } from './http.ts';
import { MyMsgCtl } from './MyMsgCtl.ts';
import { myXxtea, xxtea_encrypt } from './myXxtea.ts';

const heard = vi.fn();
MyMsgCtl.GetInstance().on('httpRequestConfigSuccess', heard);

beforeEach(() => {
  vi.spyOn(console, 'info').mockImplementation(() => {});
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  heard.mockClear();
  buildFor();
  resetSwitches();
  clock.reset();
});

/** Every request gets this reply. Returns the addresses that were asked for. */
function reply(text: string, status = 200): string[] {
  const asked: string[] = [];
  network.send = async address => {
    asked.push(address);
    return new Response(text, { status });
  };
  return asked;
}

async function launchedWith(data: unknown): Promise<BmsCtl> {
  reply(JSON.stringify({ data }));
  const bms = new BmsCtl();
  await bms.requestConfig();
  return bms;
}

describe('launch configuration', () => {
  test('what the server leaves out keeps its usual value', async () => {
    const bms = await launchedWith({ isAuditing: 1, plotunlock: 8, GM: null, type3: [-29908], hideLv: 'none' });
    const values = ['plotunlock', 'GM', 'AdCheckpoint', 'type3', 'FullADTime', 'hideLv'].map(key =>
      bms.getConditionValueByType(key),
    );
    expect(values).toEqual([8, 0, [3, 3], [-29908], undefined, []]);
    expect([bms.getRequestConfigSuccess(), heard.mock.calls.length]).toEqual([true, 1]);
  });

  test.each<[unknown, review: boolean]>([
    [{ isAuditing: 0 }, true],
    [{ isAuditing: '0' }, true],
    [{ isAuditing: 1 }, false],
    [{ GM: 1 }, false],
    [{}, true],
    [[], true], // how some servers write an empty record
  ])('after %j the review goes on: %s', async (data, review) => {
    const bms = await launchedWith(data);
    expect([bms.getIsAuditing(), bms.getRequestConfigSuccess(), heard.mock.calls.length]).toEqual([review, true, 1]);
  });

  test.each([
    ['a page', '<p>Lovely weather today.</p>', 200],
    ['an empty reply', '', 200],
    ['no record', '{"data": "hello"}', 200],
    ['a list', '{"data": [1, 2]}', 200],
    ['nothing', 'null', 200],
    ['a refusal', '{"data": {"GM": 1}}', 503],
  ])('%s changes nothing, and the next request tries again', async (_what, text, status) => {
    reply(text, status);
    const bms = new BmsCtl();
    await bms.requestConfig();
    expect([bms.getConditionValueByType('GM'), bms.getIsAuditing(), heard.mock.calls.length]).toEqual([0, true, 0]);
    reply('{"data": {"GM": 1}}');
    await bms.requestConfig();
    expect(bms.getConditionValueByType('GM')).toBe(1);
  });

  test('a silent server is given up', async () => {
    network.send = () => new Promise(() => {});
    const bms = new BmsCtl();
    const request = bms.requestConfig();
    clock.advance(60_000);
    await request;
    expect([bms.getRequestConfigSuccess(), clock.pending()]).toEqual([false, 0]);
  });

  test('an iOS app is told in cipher, and overlooks what it cannot read', async () => {
    buildFor('IOS');
    const plain = JSON.stringify({ isAuditing: 1, title: '脑洞' });
    const secret = (key: string) => {
      const cipher = createCipheriv('aes-128-cbc', key, USUAL_IV);
      return cipher.update(plain, 'utf8', 'base64') + cipher.final('base64');
    };
    expect((await launchedWith(secret('another key here'))).getRequestConfigSuccess()).toBe(false);
    expect((await launchedWith('not even Base64 ☺')).getRequestConfigSuccess()).toBe(false);
    const bms = await launchedWith(secret(USUAL_KEY));
    expect([bms.getIsAuditing(), bms.getConditionValueByType('title')]).toEqual([false, '脑洞']);
    const server = settings['common/stat-info/info']!({});
    expect((await launchedWith(server)).getIsAuditing()).toBe(false);
  });
});

test('switches follow the review and the player’s address', async () => {
  expect(new BmsCtl().getConfigByTag('isAdsTrack')).toBe(true);
  const bms = await launchedWith({ isAuditing: 1, isAdsTrack: 1, videoicon: 'ip', extra: 'ip' });
  const all = () => [
    bms.getConfigByTag('isAdsTrack'),
    bms.getConditionByTagOutAudit('isAdsTrack', false),
    bms.getConditionByVideoicon('videoicon'),
    bms.getConditionByVideoicon('extra'),
  ];
  expect(all()).toEqual([false, true, true, false]);
  reply('{"data": {"is_enable": "1"}}');
  await bms.requestShieldIP();
  expect(all()).toEqual([false, true, false, true]);
});

test('only the cards at the third position are shared, and they are asked for once', async () => {
  const bms = new BmsCtl();
  reply('{"data": {"list": [{"position": 1, "id": 1}, {"position": 3, "id": 2}, {"position": "3", "id": 3}]}}');
  await bms.requestShare();
  expect(bms.getShareList().map(({ id }) => id)).toEqual([2, 3]);
  const asked = reply('{}');
  await bms.requestShare();
  expect(asked).toEqual([]);
});

test.each([
  [undefined, ''],
  ['https://ops.example/api', 'https://ops.example/api/'],
  ['https://ops.example/', 'https://ops.example/'],
])('a server set as %s is asked at %s', (setting, address) => {
  expect(serverAt(setting)).toBe(address);
});

test('values go out as they are, unless they would change what is asked', async () => {
  const asked = reply('{}');
  await get('here/info', { app_name: 'vazever', d_keys: 'a,b', version: '1.0&admin=1#' });
  expect(asked).toEqual(['here/info?app_name=vazever&d_keys=a,b&version=1.0%26admin=1%23&']);
});

describe('the stand-in servers', () => {
  const files = async () => undefined;
  const servers = new GameServers(files);
  const server = createServer((request, response) => void servers.answer(request, response));
  beforeAll(() => new Promise<void>(resolve => server.listen(0, '127.0.0.1', resolve)));
  afterAll(() => void server.close());
  beforeEach(() => {
    const { port } = server.address() as AddressInfo;
    network.send = (address, request) => fetch(`http://127.0.0.1:${port}/${address}`, request);
  });

  test('end the review, unless they are in trouble', async () => {
    const inReview = async () => {
      const bms = new BmsCtl();
      await bms.requestConfig();
      return bms.getIsAuditing();
    };
    expect(await inReview()).toBe(false);
    for (const trouble of [{ fail: 'config' }, { nonsense: 'config' }]) {
      servers.trouble = trouble;
      expect(await inReview()).toBe(true);
    }
    servers.trouble = {};
  });

  test('give back what was saved, letter by letter', async () => {
    const [app_name, uuid, d_data] = ['vazever', 'me', '{"rest": "100% & a+b = ü"}'];
    await post('common/game-data/save', { app_name, uuid, d_key: 'passLvList', d_data });
    const reply = await get('common/game-data/multi-get', { app_name, uuid, d_keys: 'unlockLvArr,passLvList' });
    expect(reply).toEqual({ data: { passLvList: d_data } });
  });
});

test.each(['动动脑筋', 'a', 'Nine hundred jokes. '.repeat(9)])(
  'what the build has enciphered can be read: %s',
  text => {
    expect(myXxtea.xxtea_decrypt(xxtea_encrypt(text, 'abcdefghijklmnop'), 'abcdefghijklmnop')).toBe(text);
  },
);
