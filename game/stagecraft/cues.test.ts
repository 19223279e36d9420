import { expect, test } from 'vitest';
import { Node } from '../../engine/node.ts';
import { enterNames } from '../common/level/names.ts';
import { changeScenery } from './cues.ts';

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
