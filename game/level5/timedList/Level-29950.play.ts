import type { Play } from '../../../player/player.ts';
import type scene from './Level-29950.scene.ts';

type Level = Play<typeof scene>;

const ALL = [1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11, 12] as const;

/** The one who has come forward goes to his row, until nobody is left. */
export const win: Level = async player => {
  for (const _ of ALL) {
    const next = () => ALL.find(id => player.sees(`item${id}`));
    await player.until(() => player.isOver || next() !== undefined, 'nobody comes forward');
    const id = next();
    if (id) await player.drag(`item${id}`, `place${id}`);
    await player.wait(0.6);
  }
};

/** Three times into a row of another kind; beside them all it costs nothing. */
export const lose: Level = async player => {
  await player.wait(2);
  const id = ALL.find(one => player.sees(`item${one}`))!;
  await player.drag(`item${id}`, [0, -560]);
  for (let i = 0; i < 3; i++) {
    await player.drag(`item${id}`, id > 6 ? 'place1' : 'place12');
    await player.wait(1);
  }
  await player.revive();
  await win(player);
};
