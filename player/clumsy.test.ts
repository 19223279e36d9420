import { expect, test, vi } from 'vitest';
import type { Node } from '../engine/node.ts';
import { win } from '../game/level/propBox/Level-29572.play.ts';
import { StepLevel } from '../game/stagecraft/StepLevel.ts';
import { type Box, usesOf } from '../game/stagecraft/uses.ts';
import { mixUp } from './clumsy.ts';
import type { Play } from './player.ts';

/** Two taps open its two cupboards. */
const CUPBOARDS = 29572;

const house = StepLevel.prototype as unknown as { boxOf(thing: Node): Box };

test('a base in which one tap counts for two is found out', async () => {
  expect(await mixUp(CUPBOARDS, win as Play)).toMatchObject({ passed: true });
  const { boxOf } = house;
  vi.spyOn(house, 'boxOf').mockImplementation(function (this: unknown, thing) {
    return { uses: usesOf(boxOf.call(this, thing)).map(({ doubleTap, ...use }) => use) };
  });
  const { problem } = await mixUp(CUPBOARDS, win as Play);
  expect(problem).toContain('"zuoGui" wants two taps, but one tap does it as well: "zuoGui" is open');
});
