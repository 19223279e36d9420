/*
 * These tests play small scenes made of two or three pieces, and one numbered level, through a
 * simulated player. They check dropping, look-alikes and early pieces by what the player sees and
 * by the outcome. Slides name bare coordinates, so a later slide must start exactly where an
 * earlier one let the piece go.
 */
import { expect, test } from 'vitest';
import { tryLevel, visitLevel } from '../../../player/trial.ts';
import { PiecesLevelBase } from './PiecesLevelBase.ts';
import { piecesScene } from './pieces.scene.ts';

class Level extends PiecesLevelBase {
  get tilt(): number {
    return this.named('piece1').angle;
  }
}

/**
 * The pieces give no id, so they are numbered from 1 in the order of the list, and `needs` counts
 * the same way.
 */
const sceneOf = (pieces: Parameters<typeof piecesScene>[0]['pieces']) =>
  piecesScene({ id: 1, name: '', title: '', bubbles: {}, lines: {}, picture: {}, pieces });

test('a piece stays where it is dropped, fits only in its place, and settles there with what it needs', async () => {
  const scene = sceneOf([
    { art: 'icon:bread', at: [-150, 200], lies: [-200, -300] },
    { art: 'icon:cheese-wedge', at: [150, 200], lies: [0, -300], needs: [1] },
  ]);
  const { player, level, leave } = await tryLevel(scene, Level);
  // Piece 2 lands exactly on its place, but piece 1 is still missing, so the step is refused and
  // the piece stays there.
  await player.slide([0, -300], [150, 200]);
  expect(player.sees('slot2')).toBe(false);
  // This is 250 from slot 1, far beyond the 60 that count as near.
  await player.slide([-200, -300], [0, 0]);
  expect(player.sees('slot1')).toBe(false);
  // The turn takes 0.15 seconds, so the angle is read after it has ended.
  await player.wait(0.5);
  expect(Math.abs((level as Level).tilt)).toBeGreaterThanOrEqual(10);
  // Laying piece 1 also settles piece 2, which wins without another move.
  await player.slide([0, 0], [-150, 200]);
  expect(player.sees('slot1')).toBe(true);
  expect(await player.outcome()).toBe('won');
  leave();
});

test('of two pieces that look alike each fits in either place', async () => {
  const leaf = { art: 'icon:leaf-fluttering-in-wind' } as const;
  const scene = sceneOf([
    { ...leaf, at: [-150, 200], lies: [-200, -300] },
    { ...leaf, at: [150, 200], lies: [0, -300] },
  ]);
  const { player, leave } = await tryLevel(scene, Level);
  // Same art and same size make them twins, so this completes step 2 and leaves slot 1 for piece
  // 2.
  await player.drag('piece1', 'slot2');
  expect([player.sees('slot2'), player.sees('piece1')]).toEqual([true, false]);
  await player.drag('piece2', 'slot1');
  expect(await player.outcome()).toBe('won');
  leave();
});

test("two that look alike and were laid too early settle where they are, each in the other's place", async () => {
  const foot = { art: 'icon:leaf-fluttering-in-wind', needs: [3] } as const;
  const scene = sceneOf([
    { ...foot, at: [-150, 200], lies: [-200, -300] },
    { ...foot, at: [150, 200], lies: [0, -300] },
    { art: 'icon:bread', at: [0, 0], lies: [200, -300] },
  ]);
  const { player, leave } = await tryLevel(scene, Level);
  await player.slide([-200, -300], [150, 200]);
  await player.slide([0, -300], [-150, 200]);
  expect([player.sees('slot1'), player.sees('slot2')]).toEqual([false, false]);
  // Piece 3 frees both steps, and each waiting piece takes the slot it lies on, not the one with
  // its own number.
  await player.slide([200, -300], [0, 0]);
  expect(await player.outcome()).toBe('won');
  leave();
});

test('either bell of the alarm clock fits on either side', async () => {
  const { player, leave } = await visitLevel(29044);
  await player.drag('piece1', 'slot1');
  await player.drag('piece9', 'slot10');
  expect([player.sees('slot10'), player.sees('piece9')]).toEqual([true, false]);
  leave();
});
