import type { Play } from '../../../player/player.ts';
import { phoning } from './eavesdrop.play.ts';
import type scene from './Level-25406.scene.ts';

type Level = Play<typeof scene>;

const closeAll: Level = async player => {
  await player.doubleTap('door_close');
  await player.drag('mao', 'door_box');
  await player.drag('suo_s', 'door_box');
  await player.swipe('chuanglian_open', 'left');
  await player.swipe('chazuo_box', 'down');
  await player.drag('shu_s', 'jiankong');
  await player.drag('wawa', 'lajitong');
  await player.drag('chuizi', 'flower');
  await player.swipe('chouti_box', 'down');
  await player.drag('jiaobu', 'xinglixiang');
  await player.doubleTap('beizi1');
  await player.drag('siwa', 'tongfeng');
};

export const { win, lose }: { readonly win: Level; readonly lose: Level } = phoning(closeAll);
