/*
 * Drags jigsaw pieces to check that a slot holding a wrong piece turns away one from the shelf,
 * and takes it once the wrong one has moved home.
 */
import { expect, test } from 'vitest';
import { visitLevel } from '../../../player/trial.ts';
import type Level26482 from './Level-26482.ts';

const ABOVE_FINGER = 71;

test('a piece flies back to the shelf from a place where a wrong one lies', async () => {
  const { level, player, leave } = await visitLevel(26482);
  const jigsaw = level as Level26482;
  const lay = async (piece: number, slot: number) => {
    const { x, y } = jigsaw.node.toLocal(jigsaw.named(`slot${slot}`).worldMiddle);
    // The level carries a piece 71 above the finger, so the finger stops that much lower to bring
    // the piece over the slot.
    await player.drag(`piece${piece}`, [x, y - ABOVE_FINGER]);
    await player.wait(1);
    return jigsaw.node.all().find(({ name }) => name === `piece${piece}`)!;
  };
  await player.wait(2); // the end of the shelf is shown first
  const [wrong, refused] = [await lay(1, 2), await lay(2, 2)];
  expect([wrong.parent!.name, refused.parent!.name, refused.y, refused.scaleX]).toEqual(['pingtu_a', 'thing', 0, 1]);
  expect(jigsaw.completeCount).toBe(0);
  // Piece 1 goes home and empties slot 2, so piece 2 is no longer refused there.
  await lay(1, 1);
  await lay(2, 2);
  expect(jigsaw.completeCount).toBe(2);
  leave();
});
