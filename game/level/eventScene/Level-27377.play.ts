import type { Play } from '../../../player/player.ts';
import { answering } from './answers.play.ts';
import type scene from './Level-27377.scene.ts';

type Level = Play<typeof scene>;

/** Nobody loses: whoever gets money or a rude word asks again. */
export const { win }: { readonly win: Level } = answering(8);
