// A matchmaker's files are nothing but the truth, politely put. Two of the ten do suit each other: she mustn't melt, he can't bear the sun.

import { dot, rect, repeat } from '../../../art/draw.ts';
import { drawing, type PropName, person } from '../../../art/index.ts';
import { type Actor, backdrop, figure, group, picture, portrait, words } from '../../../workshop/kit/index.ts';
import { placing } from './placing.scene.ts';

const [WIDTH, HEIGHT, TOP] = [362, 126, 214];
const file = drawing(
  () =>
    rect(0, 0, WIDTH - 12, HEIGHT - 10, '#c9a06a', 10) +
    rect(4, 4, WIDTH - 20, HEIGHT - 18, '#fffdf4', 8) +
    repeat(3, i => rect(126, 44 + i * 30, 208, 2, '#e5d3b3')),
  () => ({ x: 0, y: 0, width: WIDTH - 12, height: HEIGHT - 10 }),
);
const photo = drawing(
  () => rect(0, 0, 100, 100, '#cfc6da', 10) + dot(50, 40, 18, '#efe8f5') + rect(20, 62, 60, 38, '#efe8f5', 16),
  () => ({ x: 0, y: 0, width: 100, height: 100 }),
);
const spot = (id: number) => [(id % 2 ? -1 : 1) * (WIDTH / 2 + 1), TOP - Math.floor((id - 1) / 2) * HEIGHT] as const;

const single = <const Id extends number>(
  id: Id,
  name: string,
  who: Actor | PropName,
  about: readonly [string, string],
  says: string,
) => {
  const [x, y] = spot(id);
  return {
    about,
    id,
    name,
    icon: typeof who === 'string' ? who : portrait(who),
    at: [x - 112, y] as const,
    size: 96,
    empty: photo,
    says: ['', says] as const,
    tip: `拖动${name}到“${about[0]}”`,
  };
};
const SINGLES = [
  single(1, '冰冰', 'icon:snowman', ['性格偏冷', '夏天不见人'], '见面地点，我选冷库'),
  single(2, '伯爵', person('vampire'), ['白天在家', '只喝红的'], '番茄汁，他妈妈也在场'),
  single(3, '小宝', person('baby'), ['不抽烟不喝酒', '话还不会说'], '他妈带他来蹭空调的'),
  single(4, '老圣', person('santa'), ['工作稳定', '一年上一天班'], '爬烟囱进门，丈母娘要习惯'),
  single(5, '阿飘', person('ghost'), ['不占地方', '走路没声音'], '三百年了，年年说不急'),
  single(6, '老黑', person('thief'), ['爱串门', '从不空手走'], '他说对我家很满意'),
  single(7, '小鱼', person('mermaid'), ['住海景房', '不爱逛街'], '不是不爱逛，是没鞋'),
  single(8, '阿僵', person('undead'), ['作风正派', '从不拐弯'], '路口直走，然后就撞墙了'),
  single(9, '石头', person('worker'), ['家里有矿', '天天亲自挖'], '矿是老板的，家在矿上'),
  single(10, '大王', person('emperor'), ['房子很大', '家人有点多'], '三千个，还说自己单身'),
] as const;

export default placing({
  id: 30441,
  name: '档案照贴错了',
  title: '把照片贴回档案',
  levelType: '搞笑',
  loses: { at: 3, back: 'mistake' },
  view: { at: [0, 25], width: 740 },
  messageAt: [40, -425],
  teller: 'oldWoman',
  bubbles: {
    snow: { at: [-250, 262], voice: 'woman' },
    count: { at: [115, 262], tail: 'right', voice: 'man' },
  },
  lines: {
    start: ['', '风一吹，照片全掉了，我可句句实话'],
    win: ['snow', '我怕晒'],
    win2: ['count', '我也怕晒'],
    win3: ['', '干了三十年，头回成一对'],
  },
  vain: { else: ['', '我写的不是他，我有数'] },
  behind: {
    office: picture(backdrop('office', 'evening')),
    files: group(
      Object.fromEntries(
        SINGLES.map(({ id, name, about: [one, other] }) => [
          `file${id}`,
          picture(
            file,
            { at: spot(id) },
            {
              [`after_${id}`]: words(
                `姓名：${name}`,
                { letters: 24, align: 'left', color: '#c0392b' },
                { at: [60, 36], size: [210, 32], hidden: true },
              ),
              [`before_${id}`]: words('姓名：', { letters: 24, align: 'left' }, { at: [60, 36], size: [210, 32] }),
              one: words(one, { letters: 25, align: 'left' }, { at: [60, 4], size: [210, 32] }),
              other: words(other, { letters: 25, align: 'left' }, { at: [60, -27], size: [210, 32] }),
            },
          ),
        ]),
      ),
    ),
    aunt: figure(
      person('oldWoman', {
        wears: 'cardigan',
        color: 'red',
        mood: 'happy',
        acts: { at_win3: { motion: 'clap', mood: 'joy' } },
      }),
      {
        at: [-290, -600],
        scale: 0.56,
      },
    ),
  },
  cards: SINGLES,
});
