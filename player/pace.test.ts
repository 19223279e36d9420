import { afterEach, expect, test, vi } from 'vitest';
import { Tween } from '../engine/tween.ts';
import { lose } from '../game/level3/partInfo/Level-29553.play.ts';
import { reviveOften } from './pace.ts';
import type { Play } from './player.ts';

/** They ride along a road. */
const RIDE = 29553;

afterEach(() => void vi.restoreAllMocks());

test('a road that runs faster after each revive is found out', async () => {
  expect((await reviveOften(RIDE, lose as Play))?.problem).toBeUndefined();
  const { remember } = Tween.prototype;
  vi.spyOn(Tween.prototype, 'remember').mockImplementation(function (this: Tween<object>) {
    const goBack = remember.call(this);
    return () => {
      goBack();
      this.speed *= 1.3;
    };
  });
  const { problem } = (await reviveOften(RIDE, lose as Play))!;
  expect(problem).toBe('after 2 revives in a row "roadNode" moves 1.7 times as fast as before');
});
