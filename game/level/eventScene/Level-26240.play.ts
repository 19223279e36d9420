import type { Play } from '../../../player/player.ts';
import type scene from './Level-26240.scene.ts';

type Level = Play<typeof scene>;

const toGranny: Level = async player => {
  await player.drag('hongbao', 's1_xin');
  const onto = ['s2_l_1_shuangren', 's2_l_1_xifu', 's2_l_1_xifu', 's2_r_1_mama', 's2_l_1_xifu', 's2_qiang'] as const;
  for (const [i, who] of onto.entries()) await player.drag(`q2_${i}` as never, who);
};
const toMoney: Level = async player => {
  await toGranny(player);
  await player.drag('fangzi', 's3_popo');
  for (const [i, who] of (['s6_nan', 's6_popo', 's6_jiuping'] as const).entries())
    await player.drag(`q6_${i}` as never, who);
};

export const win: Level = async player => {
  await toMoney(player);
  await player.drag('money22', 's6_mama');
};
export const lose: Level = async player => {
  await toMoney(player);
  await player.drag('money22', 's6_popo');
};
/** Three times she is given what she asks for. */
export const loseByMoving: Level = async player => {
  await toGranny(player);
  await player.tap('btn_he_panfang');
  for (const [i, what] of (['s7_desk', 's7_popozuo', 's7_old_bg'] as const).entries())
    await player.drag(`q7_${i}` as never, what);
};
