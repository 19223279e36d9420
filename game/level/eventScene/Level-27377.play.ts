import type { Play } from '../../../player/player.ts';
import { answering } from './answers.play.ts';
import type scene from './Level-27377.scene.ts';

type Level = Play<typeof scene>;

export const { win, lose }: { readonly win: Level; readonly lose: Level } = answering(8);
