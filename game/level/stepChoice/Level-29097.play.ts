import type { Play } from '../../../player/player.ts';
import type scene from './Level-29097.scene.ts';

type Level = Play<typeof scene>;

const bedroom: Level = async player => {
  await player.drag('you', 'men1');
  await player.hold('naozhong');
  await player.drag('zhentou', 'beizi1');
  await player.tap('excapeBtnBox');
};
const nursery: Level = async player => {
  await player.drag('naizui', 'lan');
  await player.swipe('yazi', 'left');
  await player.tap('excapeBtnBox');
};
const others: Level = async player => {
  await player.drag('tanzi', 'shafa');
  await player.drag('tuoxie', 'nan');
  await player.tap('excapeBtnBox');
  await player.drag('gutou', 'gou');
  await player.tap('yugan');
  await player.tap('excapeBtnBox');
};

export const win: Level = async player => {
  await bedroom(player);
  await nursery(player);
  await others(player);
};

/** A duck in the way, and a television that nobody may switch off. */
export const lose: Level = async player => {
  await bedroom(player);
  await player.drag('naizui', 'lan');
  await player.tap('excapeBtnBox');
  await player.revive();
  await player.swipe('yazi', 'left');
  await player.tap('excapeBtnBox');
  await player.tap('dianshi');
  await player.revive();
  await others(player);
};
