// Fifteen animals lie down beside a tape, and the village head is longer than all of them: it is in his title.

import type { PropName } from '../../../art/index.ts';
import { person } from '../../../art/index.ts';
import { backdrop, picture, portrait } from '../../../workshop/kit/index.ts';
import { chart } from './chart.scene.ts';

/** The longest first. */
const ANIMALS: readonly (readonly [name: string, icon: PropName, length: string, about: string, says: string])[] = [
  ['蓝鲸', 'icon:whale', '30米', '尺子不够长', '隔壁村的尺子也借来了'],
  ['大蟒蛇', 'icon:snake', '8米', '得先解开', '解开八米，解了一上午'],
  ['大象', 'icon:elephant', '6米', '鼻子吵着要算', '算上鼻子，后面的不服'],
  ['鳄鱼', 'icon:crocodile', '5米', '没人敢量嘴', '量嘴的那位，跑了第一名'],
  ['河马', 'icon:hippopotamus', '4米', '一大半是肚子', '吸口气，短了半米'],
  ['骆驼', 'icon:camel', '3米', '背上按不平', '按下一个，起来一个'],
  ['老虎', 'icon:tiger', '2米', '长短听它的', '它说两米，没人问第二遍'],
  ['山羊', 'icon:goat', '1米3', '胡子另外算', '个子量完，胡子也要报名'],
  ['狐狸', 'icon:fox', '70厘米', '尾巴不许算', '不算尾巴，它哭了一场'],
  ['小猫', 'icon:cat', '50厘米', '非要团着量', '拉开有一米，谁敢拉'],
  ['刺猬', 'icon:hedgehog', '25厘米', '量一次疼一次', '量的人，手还没好'],
  ['小鸟', 'icon:bird', '14厘米', '不许伸嘴', '它踮脚了，扣一厘米'],
  ['小鱼', 'icon:tropical-fish', '8厘米', '量完它就忘', '你好，今天来量啥'],
  ['蜜蜂', 'icon:honeybee', '1厘米', '屁股那根不算', '算上那根，也没人敢量'],
  ['蚂蚁', 'icon:ant', '半厘米', '站直也这样', '站直了，哦，已经站直了'],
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
  cards: ANIMALS.map(([name, icon, length, about, says], i) => ({
    name,
    icon,
    hint: `第${i + 1}名\n${about}`,
    tip: `第${i + 1}名：${name}`,
    sign: length,
    size: 98,
    signAt: 74,
    says,
  })),
  finale: [portrait(person('oldMan', { mood: 'smug' })), '村长：我不长，我是长'],
});
