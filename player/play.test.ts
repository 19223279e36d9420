import { afterEach, expect, test, vi } from 'vitest';
import { win } from '../game/level/propBox/Level-29572.play.ts';
import { StepLevel } from '../game/stagecraft/StepLevel.ts';
import { ZovivLevelBase } from '../game/stagecraft/ZovivLevelBase.ts';
import { playThrough } from './play.ts';
import type { Play } from './player.ts';

interface Steps {
  sayStep(id: number): Promise<void>;
}
interface Ends {
  winAnim(): Promise<void>;
  ending(): Promise<void>;
  suc(delay?: number): Promise<void>;
}

afterEach(() => void vi.restoreAllMocks());

test('a base that talks on after the level is won is found out', async () => {
  const play = () => playThrough(29572, 'win', win as Play);
  expect((await play()).problem).toBeUndefined();
  vi.spyOn(ZovivLevelBase.prototype as unknown as Ends, 'winAnim').mockImplementation(function (this: Ends) {
    this.suc(0);
    return this.ending();
  });
  expect((await play()).problem).toContain('"win2" is said after the level has ended');
});

test('a deed that breaks while nobody awaits it is told of the play in which it did', async () => {
  vi.spyOn(StepLevel.prototype as unknown as Steps, 'sayStep').mockRejectedValueOnce(
    new Error('the cupboard is stuck'),
  );
  expect((await playThrough(29572, 'win', win as Play)).problem).toContain('the cupboard is stuck');
});
