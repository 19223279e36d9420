import type { Play } from '../../../player/player.ts';
import type scene from './Level-28107.scene.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  await player.drag('fastfood', 'nv_box'); // nobody wears noodles
  await player.drag('zhixiang', 'nv_box'); // there is a bottle on it
  await player.doubleTap('guizi_box');
  const things = [
    'pijiuping',
    'zhixiang',
    'manggun',
    'heisi_box',
    'flower',
    'feiji',
    'chuanglian',
    'yueliang',
  ] as const;
  for (const thing of things) await player.drag(thing, 'nv_box');
  await player.drag('fastfood', 'buddy_box');
  await player.drag('yujiaqiu', 'nv_box');
};

/** Nobody has a costume in time. */
export const lose: Level = player => player.wait(150);
