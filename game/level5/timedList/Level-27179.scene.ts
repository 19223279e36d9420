// Fifteen animals lie down beside a tape, and the village head is longer than all of them: it is in his title.

import type { PropName } from '../../../art/index.ts';
import { person } from '../../../art/index.ts';
import { backdrop, picture, portrait } from '../../../workshop/kit/index.ts';
import { chart } from './chart.scene.ts';

/** The longest first. */
const ANIMALS: readonly (readonly [name: string, icon: PropName, length: string, says?: string])[] = [
  ['蓝鲸', 'icon:whale', '30米', '尺子不够，隔壁村也不够'],
  ['大蟒蛇', 'icon:snake', '8米', '麻烦您先把自己解开'],
  ['大象', 'icon:elephant', '6米', '鼻子算不算，吵了一上午'],
  ['鳄鱼', 'icon:crocodile', '5米', '量嘴那头，谁替我去'],
  ['河马', 'icon:hippopotamus', '4米', '有三米是肚子'],
  ['骆驼', 'icon:camel', '3米', '驼峰又不让摊平'],
  ['老虎', 'icon:tiger', '2米', '您说多长就多长'],
  ['山羊', 'icon:goat', '1米3', '胡子是胡子，个子是个子'],
  ['狐狸', 'icon:fox', '70厘米', '尾巴不算，它跟我急了'],
  ['小猫', 'icon:cat', '50厘米', '拉开有一米，按团着的算'],
  ['刺猬', 'icon:hedgehog', '25厘米', '量的人，手还没好'],
  ['小鸟', 'icon:bird', '14厘米', '别伸嘴，伸嘴算作弊'],
  ['小鱼', 'icon:tropical-fish', '8厘米', '刚量完它就忘了，得再量'],
  ['蜜蜂', 'icon:honeybee', '1厘米', '屁股上那根不算'],
  ['蚂蚁', 'icon:ant', '半厘米', '站直了，哦，已经站直了'],
];

export default chart({
  id: 27179,
  name: '动物界谁最长',
  title: '从长到短排一排',
  levelType: '搞笑',
  teller: 'oldMan',
  set: { isRanking: true },
  bubbles: {},
  lines: {
    start: ['', '一个个来，尾巴别缩着'],
    higher: ['', '它比这长，往前挪'],
    lower: ['', '它没这么长，往后挪'],
    win: ['', '量完了，最长的是谁'],
    win2: ['', '当然是我，我是村长'],
  },
  around: { village: picture(backdrop('village')) },
  headline: '全村动物身长大赛',
  columns: 5,
  cell: [180, 210],
  sheet: ['#f4f7e3', '#9fb860'],
  hints: { goes: true, letters: 28 },
  cards: ANIMALS.map(([name, icon, length, says], i) => ({
    name,
    icon,
    hint: `第${i + 1}名`,
    tip: `第${i + 1}名：${name}`,
    sign: length,
    size: 110,
    signAt: 74,
    ...(says && { says }),
  })),
  finale: [portrait(person('oldMan', { mood: 'smug' })), '村长：我不长，我是长'],
});
