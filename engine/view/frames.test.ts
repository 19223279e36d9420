import { expect, test, vi } from 'vitest';
import { clock } from '../clock.ts';
import { playFrames } from './frames.ts';

test('what is to happen a moment after the device wakes does not happen at once', () => {
  let frame = (_now: number) => {};
  vi.stubGlobal('requestAnimationFrame', (next: typeof frame) => void (frame = next));
  playFrames({ draw() {} });
  frame(0);
  frame(16);
  const soundIsBack = vi.fn();
  clock.after(200, soundIsBack); // said in the sleep's last moment
  frame(30_000);
  expect(soundIsBack).not.toHaveBeenCalled();
  frame(30_200);
  expect(soundIsBack).toHaveBeenCalledOnce();
  vi.unstubAllGlobals();
});
