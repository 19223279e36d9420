import type { Play } from '../../../player/player.ts';
import { running, type Stand } from './fallingProps.play.ts';
import type scene from './Level-28689.scene.ts';

type Level = Play<typeof scene>;

const RIGHT: readonly Stand[] = ['left', 'right', 'left', 'right', 'right'];

export const win: Level = player => {
  const warmUp = async (sign: string) => void (sign === 'kongtiao' && (await player.tap('step5ClickBox')));
  return running({ does: warmUp })(player, RIGHT);
};

/** At sixteen degrees she freezes again. */
export const lose: Level = player => running()(player, RIGHT);
