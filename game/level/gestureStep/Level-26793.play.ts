import type { Play } from '../../../player/player.ts';
import type scene from './Level-26793.scene.ts';

type Level = Play<typeof scene>;

const WISHES = ['走秀冠军', '女神出门', '大眼小嘴', '白雪', '金銮殿'];

const wishFor = async (player: Parameters<Level>[0], looks: readonly string[]) => {
  for (const look of looks) {
    await player.until(() => player.sees('btnClick') && player.reads('kanban') === look, `no ${look}`);
    await player.tap('btnClick');
    await player.until(() => !player.sees('btnClick'), 'it goes on');
  }
};

const takeMoney: Level = async player => {
  await player.until(() => player.sees('longClick6'), 'no money');
  await player.hold('longClick6', 2.1);
  await player.tap('btnClick');
};

export const win: Level = async player => {
  await wishFor(player, WISHES);
  await takeMoney(player);
};

/** The first two wishes are caught too early. */
export const lose: Level = async player => {
  await wishFor(player, ['举重冠军', '女神刚醒', ...WISHES.slice(2)]);
  await takeMoney(player);
};
/** Nobody has held the money. */
export const loseMoney: Level = async player => {
  await wishFor(player, [...WISHES, '真金']);
};
