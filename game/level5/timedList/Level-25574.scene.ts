// An online guild meets for dinner after three years, and nobody looks like his name. The dreaded leader has a school bag.

import { dot, oval } from '../../../art/draw.ts';
import { drawing, type PropName, person } from '../../../art/index.ts';
import type { VoiceName } from '../../../art/sound/index.ts';
import { type Actor, backdrop, group, picture, portrait } from '../../../workshop/kit/index.ts';
import { board, placing, wordCard } from './placing.scene.ts';

const COUNT = 11;
/** Somewhere round the table; 1 is its middle, further out is larger. */
const round = (id: number, share: number) => {
  const angle = Math.PI / 2 - ((id - 1) / COUNT) * Math.PI * 2;
  return [Math.cos(angle) * 285 * share, -62 + Math.sin(angle) * 308 * share] as const;
};
const table = drawing(
  () =>
    oval(200, 222, 196, 212, '#a8683a') +
    oval(200, 212, 196, 208, '#d99a5f') +
    dot(200, 212, 92, '#f3c98f') +
    dot(200, 212, 82, '#fff4de'),
  () => ({ x: 0, y: 0, width: 400, height: 440 }),
);
const SIGN = [142, 42] as const;

const friend = <const Id extends number>(
  id: Id,
  name: string,
  who: Actor,
  has: PropName,
  clue: string,
  voice: VoiceName,
  says: string,
) => {
  const [x, y] = round(id, 1);
  return {
    who,
    has,
    ...wordCard({
      id,
      name,
      at: [x, y - 66],
      size: SIGN,
      empty: board(...SIGN, '#b9a9c2', '#efe8f5'),
      full: board(...SIGN, '#e2850f', '#ffe9b8'),
      tip: `拖动“${name}”给${clue}`,
      voice,
      head: [0, 128],
      says,
    }),
  };
};
const FRIENDS = [
  friend(
    1,
    '小仙女',
    person('athlete', { mood: 'happy' }),
    'icon:magic-wand',
    '拿魔法棒的壮汉',
    'man',
    '胳膊粗，是挥魔法棒挥的',
  ),
  friend(2, '冷面杀手', person('chef'), 'noodles', '端凉面的厨师', 'man', '一碗冷面，三分钟消灭'),
  friend(3, '一针见血', person('nurse'), 'icon:syringe', '护士', 'woman', '别躲，上回副本你也这么躲'),
  friend(
    4,
    '千里眼',
    person('oldMan', { slots: { g: { look: 'glasses' } } }),
    'icon:telescope',
    '戴眼镜的爷爷',
    'oldMan',
    '谁在说话，走近点',
  ),
  friend(5, '铁公鸡', person('boss'), 'piggyBank', '抱存钱罐的老板', 'man', '今天这顿，各付各的'),
  friend(
    6,
    '夜猫子',
    person('father', { mood: 'sleepy' }),
    'icon:baby-bottle',
    '拿奶瓶的爸爸',
    'man',
    '娃三点醒，我三点上线',
  ),
  friend(7, '孤狼', person('oldWoman'), 'icon:wolf', '带着狼的奶奶', 'oldWoman', '别怕，它吃素，我才吃肉'),
  friend(
    8,
    '喷火龙',
    person('woman', { mood: 'joy' }),
    'icon:hot-pepper',
    '吃辣椒的女人',
    'woman',
    '老板，再来一盆辣椒',
  ),
  friend(
    9,
    '水上漂',
    person('captain', { mood: 'sick' }),
    'icon:ring-buoy',
    '带救生圈的船长',
    'man',
    '我不会游泳，只能漂着',
  ),
  friend(10, '飞毛腿', person('worker', { skin: 'tan' }), 'icon:razor', '带剃须刀的大哥', 'man', '毛是真的，飞是吹的'),
  friend(
    11,
    '大魔王',
    person('schoolgirl', { mood: 'smug' }),
    'icon:backpack',
    '背书包的小姑娘',
    'girl',
    '都坐下，本会长说两句',
  ),
] as const;

export default placing({
  id: 25574,
  name: '名字对不上脸',
  title: '给网友对上网名',
  levelType: '搞笑',
  loses: { at: 3 },
  view: { at: [0, 170], width: 620 },
  bubbles: {
    leader: { at: [round(11, 1)[0], 270], voice: 'girl' },
    boss: { at: [round(5, 1)[0], -190], tail: 'right', voice: 'man' },
  },
  lines: {
    start: ['boss', '打了三年游戏，头回见真人'],
    win: ['leader', '散会，八点前我得到家'],
    win2: ['boss', '会长慢走，过马路牵着点'],
  },
  vain: { else: ['boss', '叫错人了，先自罚一杯茶'] },
  behind: {
    hall: picture(backdrop('restaurant', 'evening')),
    table: picture(table, { at: [0, -62] }),
    pot: picture('hotpot', { at: [0, -50], size: 140 }),
    faces: group(
      Object.fromEntries(
        FRIENDS.map(({ id, who }) => [`face${id}`, picture(portrait(who), { at: round(id, 1), size: 112 })]),
      ),
    ),
    goods: group(
      Object.fromEntries(FRIENDS.map(({ id, has }) => [`good${id}`, picture(has, { at: round(id, 0.52), size: 62 })])),
    ),
  },
  cards: FRIENDS,
});
