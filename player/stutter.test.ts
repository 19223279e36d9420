import { afterEach, expect, test, vi } from 'vitest';
import { stage } from '../engine/stage.ts';
import { win } from '../game/level/propBox/Level-29572.play.ts';
import type { Play } from './player.ts';
import { playInStutter } from './stutter.ts';

afterEach(() => void vi.restoreAllMocks());

test('a few frames take long, the same ones each time, and the level is won', async () => {
  const step = stage.step.bind(stage);
  const frames: number[] = [];
  vi.spyOn(stage, 'step').mockImplementation(seconds => {
    frames.push(seconds);
    step(seconds);
  });
  expect((await playInStutter(29572, win as Play)).problem).toBeUndefined();
  const first = frames.splice(0);
  const long = first.filter(seconds => seconds >= 0.1);
  expect(long.length).toBeGreaterThan(5);
  expect(long.length).toBeLessThan(first.length / 40);
  await playInStutter(29572, win as Play);
  expect(frames).toEqual(first);
});
