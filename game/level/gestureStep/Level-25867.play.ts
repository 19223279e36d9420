/*
 * Plays the day in three orders. Each run starts with the apron, which opens the second chapter,
 * and ends with a tap on zhong; only win does all of work in between, while the losing runs leave
 * most errands undone.
 */
import type { Play } from '../../../player/player.ts';
import type scene from './Level-25867.scene.ts';

type Level = Play<typeof scene>;

const work: Level = async player => {
  // Too early on purpose: step 10 waits for 9, so the bottle has to remain usable for the second
  // try below.
  await player.drag('naiping', 'wawa');
  await player.drag('suanpan', 'popo');
  await player.doubleTap('doubleClick3');
  await player.drag('move3', 'popo');
  await player.drag('yinxiang', 'lao');
  await player.drag('maoxian', 'popo');
  await player.drag('jiaozi', 'kehu');
  await player.drag('hu', 'shan');
  // The kettle is here again because #useKettle put it back after shan, with 9 still open. This
  // time 8 is done, so it is hidden.
  await player.drag('hu', 'naiping');
  await player.drag('naiping', 'wawa');
  await player.doubleTap('doubleClick4');
  await player.drag('move4', 'diban');
  await player.drag('shouji', 'nv');
};

export const win: Level = async player => {
  await player.drag('weiqunBox', 'nv1');
  await work(player);
  await player.tap('zhong');
};

/** The flowers get the hot water, and there is none for the baby. */
export const lose: Level = async player => {
  await player.drag('weiqunBox', 'nv1');
  await player.drag('hu', 'hua');
  await player.drag('suanpan', 'popo');
  await player.tap('zhong');
};
/** She looks at the clock too soon. */
export const loseEarly: Level = async player => {
  await player.drag('weiqunBox', 'nv1');
  await player.drag('suanpan', 'popo');
  await player.tap('zhong');
};
