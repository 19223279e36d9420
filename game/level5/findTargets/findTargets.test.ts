import { expect, test } from 'vitest';
import { playThrough } from '../../../player/play.ts';
import type { Player } from '../../../player/player.ts';
import { tryLevel } from '../../../player/trial.ts';
import { touched } from '../../../workshop/kit/index.ts';
import { FindTargetsLevelBase } from './FindTargetsLevelBase.ts';
import { findTargets } from './findTargets.scene.ts';

test('a miss costs nothing, nobody is found twice, and the basket opens only when its owner is found', async () => {
  const play = async (player: Player) => {
    const found = () => player.reads('lblCount');
    await player.slide([0, 250], [0, 250]);
    await player.tap('girl');
    await player.wait(0.3);
    await player.tap('girl');
    expect(found()).toBe('1/27');
    await player.swipe('gaizishanghua', 'up'); // its owner comes first
    expect([found(), player.sees('gaizishanghua')]).toEqual(['1/27', true]);
    await player.tap('gaizishanghua'); // her head is behind it
    expect(found()).toBe('2/27');
    await player.swipe('gaizishanghua', 'up');
    await player.tap('son');
    expect(found()).toBe('3/27');
    throw new Error('seen enough');
  };
  expect((await playThrough(24866, 'win', play)).problem).toBe('seen enough');
});

test('what was pulled off somebody hides nothing else, wherever it is dropped', async () => {
  const play = async (player: Player) => {
    await player.drag('childCover', 'keysArea');
    await player.wait(1);
    for (const found of ['keysArea', 'childArea']) {
      await player.tap(found);
      await player.wait(1);
    }
    expect(player.reads('lblCount')).toBe('2/12');
    throw new Error('seen enough');
  };
  expect((await playThrough(26533, 'win', play)).problem).toBe('seen enough');
});

class Level extends FindTargetsLevelBase {}
const withCake = (gesture: 'tap' | 'up') =>
  findTargets({
    id: 1,
    name: '',
    title: '',
    lines: {},
    picture: {},
    loses: { at: 2, back: 'mistake' },
    targets: {
      cake: {
        what: 'icon:birthday-cake',
        place: { at: [200, 0], size: 100 },
        tip: '点击盒子，|点击蛋糕',
        cover: { what: touched('icon:package', { at: [200, 0], size: 160 }), gesture, early: ['girl', 'not yet'] },
      },
      sock: { what: 'icon:socks', place: { at: [-200, 0], size: 100 }, tip: '点击袜子' },
    },
  });

const scene = withCake('tap');

test('pulling at what is meant finds it, and pulling at the picture costs no try', async () => {
  const { player, leave } = await tryLevel(scene, Level);
  for (let i = 0; i < 2; i++) await player.slide([0, 200], [0, 320]);
  expect(player.isOver).toBe(false);
  await player.swipe('sock', 'up');
  expect(player.reads('lblCount')).toBe('1/2');
  leave();
});

test('a cover only moves when it is touched the wrong way, and the second time a hand comes', async () => {
  const { player, level, leave } = await tryLevel(withCake('up'), Level);
  await player.tap('sock');
  await player.wait(3);
  const hands = [];
  for (let i = 0; i < 2; i++) {
    await player.tap('cakeCover');
    await player.wait(1);
    hands.push(level.node.child('tipHand') !== undefined);
  }
  expect(hands).toEqual([false, true]);
  leave();
});

test('what hides the last thing opens only when all others are found', async () => {
  const { player, leave } = await tryLevel(scene, Level);
  await player.tap('cakeCover');
  await player.wait(2);
  expect(player.sees('cakeCover')).toBe(true);
  await player.tap('sock');
  await player.wait(2);
  await player.tap('cakeCover');
  await player.wait(2);
  await player.tap('cake');
  expect(await player.outcome()).toBe('won');
  leave();
});

test('a tip names what is in sight, and no hand gives away what hides elsewhere', async () => {
  const { level, player, leave } = await tryLevel(scene, Level);
  await player.wait(0.5);
  const ask = () => [(level as Level).func_getTips(), level.node.child('tipHand') !== undefined];
  expect(ask()).toEqual(['点击袜子', false]);
  await player.tap('sock');
  await player.wait(2);
  expect(ask()).toEqual(['点击盒子，点击蛋糕', true]);
  await player.tap('cakeCover');
  await player.wait(2);
  expect(ask()).toEqual(['点击蛋糕', false]);
  leave();
});

test('where misses count, the last one loses, and a revive brings all of them back', async () => {
  const { player, leave } = await tryLevel(scene, Level);
  for (let tap = 0; tap < 2; tap++) {
    await player.slide([-200, 0], [-200, 0]); // the socks, which are gone the second time
    await player.wait(2);
  }
  expect(player.reads('remainLbl')).toBe('2');
  for (const x of [-30, 30]) {
    await player.slide([x, -300], [x, -300]);
    await player.wait(2);
  }
  await player.revive();
  expect(player.reads('remainLbl')).toBe('2');
  leave();
});

test('the one whom the last lines ask for may be found first', async () => {
  const play = async (player: Player) => {
    await player.tap('beddingCover');
    await player.wait(1);
    expect(player.reads('lblCount')).toBe('1/12');
    throw new Error('seen enough');
  };
  expect((await playThrough(29034, 'win', play)).problem).toBe('seen enough');
});
