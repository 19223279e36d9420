import type { Play } from '../../../player/player.ts';
import { running, type Stand } from './fallingProps.play.ts';
import type scene from './Level-28689.scene.ts';

type Level = Play<typeof scene>;

const RIGHT: readonly Stand[] = ['left', 'right', 'left', 'right', 'right'];

const careful = (player: Parameters<Level>[0]) =>
  running({ does: async sign => void (sign === 'kongtiao' && (await player.tap('step5ClickBox'))) });

export const win: Level = player => careful(player)(player, RIGHT);

/** At sixteen degrees it freezes again. */
export const lose: Level = async player => {
  await running()(player, RIGHT);
  await player.revive();
  await careful(player)(player, RIGHT.slice(-1));
};
