import type { Play } from '../../../player/player.ts';
import type scene from './Level-26849.scene.ts';

type Level = Play<typeof scene>;

const toBelt: Level = async player => {
  await player.drag('s1_yifu', 'nvzhu');
  await player.drag('s2_guaizhang', 'nvzhu');
  await player.swipe('s3_guizi_box', 'left');
  await player.drag('s3_yifu', 's3_nv_box');
  await player.drag('s3_gangguan', 'nvzhu');
  await player.drag('s4_tuoxie', 'nvzhu');
};
const toTie: Level = async player => {
  await toBelt(player);
  await player.drag('s5_zhenguan', 's5_nan_box');
  await player.drag('s5_pidai', 'nvzhu');
  await player.swipe('s6_guizi_box', 'left');
  await player.drag('s6_yifu', 'nvzhu');
};

export const win: Level = async player => {
  await toTie(player);
  await player.drag('s7_dianjiqi', 'nvzhu');
  await player.drag('s7_lingdai', 'nvzhu');
};
/** Nobody tickles the cashier. */
export const lose: Level = async player => {
  await toTie(player);
  await player.drag('s7_lingdai', 'nvzhu');
};
/** He needs his trousers as long as he knows who he is. */
export const loseByBelt: Level = async player => {
  await toBelt(player);
  await player.drag('s5_pidai', 'nvzhu');
};
