import { afterEach, expect, test, vi } from 'vitest';
import type { Node } from '../engine/node.ts';
import { win } from '../game/level/propBox/Level-29572.play.ts';
import { win as fillRack } from '../game/level3/partInfo/Level-31271.play.ts';
import { StepLevel } from '../game/stagecraft/StepLevel.ts';
import { type Handling, usesOf } from '../game/stagecraft/uses.ts';
import { ZovivLevelBase } from '../game/stagecraft/ZovivLevelBase.ts';
import { mixUp } from './clumsy.ts';
import type { Play } from './player.ts';

/** Two taps open its two cupboards. */
const CUPBOARDS = 29572;
/** When all twelve things are on it, the thirteenth is still a trap. */
const RACK = 31271;

const house = StepLevel.prototype as unknown as { boxOf(thing: Node): Handling };

afterEach(() => void vi.restoreAllMocks());

test('a base in which one tap counts for two is found out', async () => {
  expect((await mixUp(CUPBOARDS, win as Play)).problem).toBeUndefined();
  const { boxOf } = house;
  vi.spyOn(house, 'boxOf').mockImplementation(function (this: unknown, thing) {
    return { uses: usesOf(boxOf.call(this, thing)).map(({ doubleTap, ...use }) => use) };
  });
  const { problem } = await mixUp(CUPBOARDS, win as Play);
  expect(problem).toContain('"zuoGui" wants two taps, but one tap does it as well: "zuoGui" is open');
});

test('a base in which deeds still count after the last right one is found out', async () => {
  vi.spyOn(ZovivLevelBase.prototype, 'isDecided', 'get').mockImplementation(function (this: ZovivLevelBase) {
    return this.state === 'over';
  });
  const { problem } = await mixUp(RACK, fillRack as Play);
  expect(problem).toContain('whoever touches on after the last right deed is offered a revive');
});
