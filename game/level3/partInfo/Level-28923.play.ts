import type { Play } from '../../../player/player.ts';
import type scene from './Level-28923.scene.ts';

export const win: Play<typeof scene> = async player => {
  await player.drag('mao', 'ying8'); // nobody pushes it yet
  const chain = ['qiu', 'huaban', 'shu', 'jiazi', 'qiqiu', 'gongji', 'shuitong', 'mao', 'yugan'] as const;
  for (const [i, thing] of chain.entries()) await player.drag(thing, `ying${i + 1}`);
  await player.tap('songshou');
};

/** He lets go, and there is only a yo-yo. */
export const lose: Play<typeof scene> = async player => {
  await player.drag('qiu', 'ying1');
  await player.tap('songshou');
};
