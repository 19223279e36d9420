import type { Play } from '../../../player/player.ts';
import type scene from './Level-31793.scene.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  for (let i = 0; i < 9; i++) {
    if (!player.sees(`right${i + 1}`)) await player.drag(`faceBox_${i}`, `place${i}`);
    await player.wait(0.6);
  }
};

/** Heads change until three changes were no use. */
export const lose: Level = async player => {
  const isWrong = (head: number, place: number) => head !== place && !player.sees(`right${place + 1}`);
  for (let turn = 0; turn < 40 && !player.isOver; turn++) {
    const [head, place] = [turn % 9, (turn * 4 + 1) % 9];
    if (isWrong(head, place) && !player.sees(`right${head + 1}`)) await player.drag(`faceBox_${head}`, `place${place}`);
    await player.wait(4);
  }
  await player.revive();
  await win(player);
};
