import { expect, test } from 'vitest';
import { readSkeleton } from '../../engine/figure/read.ts';
import { Node } from '../../engine/node.ts';
import { Skeleton } from '../../engine/skeleton.ts';
import { enterNames } from '../common/level/names.ts';
import { actMeanwhile, changeScenery } from './cues.ts';

test('a step changes all things of the same name, wherever they stand', () => {
  const game = new Node('game');
  for (const room of ['kitchen', 'bath']) {
    const place = game.add(new Node(room));
    place.add(new Node('before_3'));
    place.add(new Node('after_3')).active = false;
  }
  const scenery = new Map([['game', game]]);
  enterNames(game, scenery);
  changeScenery(scenery, '3');
  for (const { children } of game.children) expect(children.map(({ active }) => active)).toEqual([false, true]);
});

test('what is in a hand for two lines is still there after the first', () => {
  const game = new Node('game');
  const girl = game.add(new Node('girl')).put(new Skeleton());
  girl.data = readSkeleton({ bones: [{ name: 'root' }], slots: [{ name: 'while_3', bone: 'root' }] });
  girl.setSlot('while_3', 0);
  const scenery = new Map([['game', game]]);
  enterNames(game, scenery);
  const endStep = actMeanwhile(scenery, 'while_3');
  actMeanwhile(scenery, 'while_3')();
  expect(girl.slotAlpha('while_3')).toBe(1);
  endStep();
  expect(girl.slotAlpha('while_3')).toBe(0);
});
