import { expect, test } from 'vitest';
import type { Box } from '../../../engine/geometry.ts';
import { stage } from '../../../engine/stage.ts';
import { playThrough, quickHands } from '../../../player/play.ts';
import type { Player } from '../../../player/player.ts';
import scene from './Level-23359.scene.ts';
import payday from './Level-25706.scene.ts';
import brush from './Level-30879.scene.ts';
import type { WordRow } from './WordHalvesLevelBase.ts';
import { join } from './wordHalves.play.ts';

test.each([23359, 23439, 24920, 25706])('%i: no word joins by itself at the first touch', async level => {
  let joined: number[] | undefined;
  const play = async (player: Player) => {
    await player.tap('left1');
    joined = Array.from({ length: 20 }, (_, i) => i + 1).filter(id => player.sees(`${id}`));
    throw new Error('seen enough');
  };
  expect((await playThrough(level, 'win', play)).problem).toBe('seen enough');
  expect(joined).toEqual([]);
});

test('nobody sees which halves belong together before they are dealt', async () => {
  let width: number | undefined;
  const play = async (player: Player) => {
    expect(player.reads('right1')).toBe('牛');
    width = [...stage.root.all()].find(({ name }) => name === 'right1')!.worldBox().width;
    throw new Error('seen enough');
  };
  expect((await playThrough(30879, 'win', play)).problem).toBe('seen enough');
  expect(width).toBe(0);
});

test('a word that is joined at the edge of the screen is seen whole', async () => {
  let card: Box | undefined;
  const play = async (player: Player) => {
    await player.tap('right4');
    const { id } = (scene.data!.rows as readonly WordRow[]).find(({ right }) => right === player.reads('right4'))!;
    await player.drag(`left${id}`, 'right4');
    card = [...stage.root.all()].find(({ name, live }) => live && name === id)!.worldBox();
    throw new Error('seen enough');
  };
  expect((await playThrough(23359, 'win', play)).problem).toBe('seen enough');
  expect(card!.x + card!.width).toBeLessThan(stage.width);
});

test('a half that was taken at its edge finds the one under the finger', async () => {
  const play = async (player: Player) => {
    await player.wait(1);
    const named = (name: string) => [...stage.root.all()].find(node => node.live && node.name === name)!;
    const right = [...Array(12).keys()].find(i => player.reads(`right${i + 1}`) === '猫')! + 1;
    const [from, to] = [named(`right${right}`).worldMiddle, named('left8').worldMiddle];
    const at = { x: from.x + 45, y: from.y - 40 };
    quickHands.down(at);
    quickHands.move({ x: to.x - 45, y: to.y + 40 });
    quickHands.up();
    await player.wait(1);
    expect(player.sees('8')).toBe(true);
    throw new Error('seen enough');
  };
  expect((await playThrough(30879, 'win', play)).problem).toBe('seen enough');
});

test('a word of the last row is seen whole, with its name', async () => {
  let low = Number.POSITIVE_INFINITY;
  const play = async (player: Player) => {
    const rows = scene.data!.rows as readonly WordRow[];
    for (const { id, right } of rows.slice(0, 16)) await join(player, Number(id), right, rows.length);
    const card = [...stage.root.all()].find(({ name, live }) => live && name === '16')!;
    for (let look = 0; look < 30; look++) {
      low = Math.min(low, card.worldBox().y);
      await player.wait(0.1);
    }
    throw new Error('seen enough');
  };
  expect((await playThrough(23359, 'win', play)).problem).toBe('seen enough');
  expect(low).toBeGreaterThanOrEqual(0);
});

test('a word is asked for until it is found, and then another one', async () => {
  const rows = payday.data!.rows as readonly WordRow[];
  const lines = payday.lines as Readonly<Record<string, { readonly text: string }>>;
  const play = async (player: Player) => {
    const asked = () => rows.find(({ id }) => lines[id]!.text === player.reads('msg').replace('\n', ''));
    await player.wait(5);
    const first = asked()!;
    const other = rows.find(row => row !== first)!;
    await join(player, Number(other.id), other.right, rows.length);
    await player.wait(30);
    expect(asked()).toBe(first);
    await join(player, Number(first.id), first.right, rows.length);
    await player.wait(5);
    expect([undefined, first, other]).not.toContain(asked());
    throw new Error('seen enough');
  };
  expect((await playThrough(25706, 'win', play)).problem).toBe('seen enough');
});

test('two halves that only seem to belong together are told why not, whichever of them is carried', async () => {
  const told: string[] = [];
  const play = async (player: Player) => {
    await player.wait(1);
    const goose = Array.from({ length: 12 }, (_, i) => `right${i + 1}`).find(half => player.reads(half) === '鹅')!;
    for (const [from, to] of [
      [goose, 'left1'],
      ['left1', goose],
    ] as const) {
      await player.drag(from, to);
      await player.wait(0.5);
      told.push(player.reads('msg'));
      await player.wait(6);
    }
    throw new Error('seen enough');
  };
  expect((await playThrough(30879, 'win', play)).problem).toBe('seen enough');
  expect(told.map(text => text.replace('\n', ''))).toEqual(Array(2).fill(brush.lines.天鹅.text));
});

test('a half that is let go between two others finds its own, though the other one is nearer', async () => {
  const { id, right } = (brush.data!.rows as readonly WordRow[])[3]!;
  let isJoined: boolean | undefined;
  const play = async (player: Player) => {
    await player.wait(1);
    const half = Array.from({ length: 12 }, (_, i) => `right${i + 1}`).find(one => player.reads(one) === right)!;
    const [above, own] = ['left1', 'left4'].map(one => [...stage.root.all()].find(({ name }) => name === one)!);
    const { x, y } = above!.worldMiddle;
    const between = y + (own!.worldMiddle.y - y) * 0.4;
    await player.drag(half, [x - stage.width / 2, between - stage.height / 2]);
    isJoined = player.sees(id);
    throw new Error('seen enough');
  };
  expect((await playThrough(30879, 'win', play)).problem).toBe('seen enough');
  expect(isJoined).toBe(true);
});
