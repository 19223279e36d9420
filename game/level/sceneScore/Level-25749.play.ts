import type { Play } from '../../../player/player.ts';
import type scene from './Level-25749.scene.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  await player.drag('maoxian', 'nainai_box'); // not before it has been wound
  await player.drag('shiyifu', 'didi_box');
  await player.drag('ganyifu', 'nainai_box');
  await player.drag('tang', 'didi_box');
  await player.drag('mianhuatang', 'nainai_box');
  await player.drag('shanzi', 'didi_box');
  await player.drag('yanjing', 'nainai_box');
  await player.drag('hulahoop', 'nainai_box'); // it springs back once
  await player.drag('hulahoop', 'nainai_box');
  await player.drag('maoxian', 'didi_box');
  await player.drag('qiu', 'nainai_box');
};

/** The boy is content, and his grandmother has been left alone. */
export const lose: Level = async player => {
  await player.drag('shiyifu', 'didi_box');
  await player.drag('kele', 'didi_box');
};

/** All wool and no hoop: wound up, he cannot hold it back. */
export const woundUp: Level = async player => {
  await player.drag('maoxian', 'didi_box');
  await player.drag('hulahoop', 'nainai_box');
  await player.drag('qiu', 'nainai_box');
  for (const thing of ['shiyifu', 'tang', 'shanzi'] as const) await player.drag(thing, 'didi_box');
  for (const thing of ['ganyifu', 'mianhuatang', 'yanjing'] as const) await player.drag(thing, 'nainai_box');
};

/** Grandma watches films, and the boy turns on. */
export const loseOnline: Level = async player => {
  await player.drag('shiyifu', 'didi_box');
  await player.drag('shouji', 'nainai_box');
};
