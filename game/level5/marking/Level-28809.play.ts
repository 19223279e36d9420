/*
 * Marks all seventeen answers by drawing on them as a finger would, once rightly and once with a
 * mistake. Both runs hand a string of marks to grade(), one sign for each answer from the top
 * down. It brings the answer into sight, then draws a tick as one stroke or a cross as two.
 */
import type { Play, Player } from '../../../player/player.ts';
import type scene from './Level-28809.scene.ts';

type Level = Play<typeof scene>;

/** The lowest answer that is seen whole. */
const BOTTOM = -210;

async function grade(player: Player<string>, marks: string): Promise<void> {
  for (const [i, mark] of [...marks].entries()) {
    // Looked up anew each time, because sliding the paper moves the areas and an old position
    // would miss the box.
    const place = () => player.looksAt('areas').find(({ name }) => name === `area${i + 1}`)!;
    // Answers come from the top down, so the paper has to be pushed up but never back. Each slide
    // goes 180 up, from -210 to -30, until the answer is no lower than BOTTOM.
    while (place().y < BOTTOM) {
      await player.slide([-200, BOTTOM], [-200, BOTTOM + 180]);
      await player.wait(1);
    }
    const { x, y } = place();
    if (mark === '√') await player.slide([x - 40, y + 20], [x + 50, y + 40], [x - 10, y - 30]);
    else {
      // No wait may come between these two strokes: the level forgets a lone line after
      // WAIT_SECONDS and would not see a cross.
      await player.slide([x - 40, y + 35], [x + 40, y - 35]);
      await player.slide([x + 40, y + 35], [x - 40, y - 35]);
    }
    await player.wait(0.3);
  }
}

/**
 * Ten ticks at 6 points make 60. The signs must agree with the true and false of the rows in the
 * scene.
 */
export const win: Level = player => grade(player as unknown as Player<string>, '××√√×√√√√×√×√×√×√');

/** The first answer is no better than the others. */
export const lose: Level = player => grade(player as unknown as Player<string>, '√×√√×√√√√×√×√×√×√');
