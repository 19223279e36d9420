// The turtle wants its second race, and twenty-four animals have come to watch. The rabbit has changed his profession since
// he lost the first one.

import { oval, rect, repeat } from '../../../art/draw.ts';
import { animal, drawing, type PropName, person } from '../../../art/index.ts';
import { type Art, backdrop, collage, figure, group, picture, standee, touched } from '../../../workshop/kit/index.ts';
import { closingPhoto, findTargets, type Hideout, type Says } from './findTargets.scene.ts';

const kit = (kind: Parameters<typeof animal>[0], scale = 0.36, mood: 'happy' | 'asleep' = 'happy'): Art =>
  standee(animal(kind, { mood }), scale);

/** A wolf under sheep's wool. */
const woolly = (mood: 'happy' | 'asleep') =>
  standee(animal('wolf', { mood, slots: { wool: { icon: 'icon:cloud', at: 'head', size: 170, dy: 64 } } }), 0.36);
/** The ears give away who sits in the hat. */
const ears = drawing(
  () =>
    oval(-13, 0, 9, 34, '#fff') +
    oval(-13, 4, 4, 24, '#ffb3c9') +
    oval(13, 0, 9, 34, '#fff') +
    oval(13, 4, 4, 24, '#ffb3c9'),
);
/** Each spectator, its seat, its name in a tip, and its line about the race. */
const FANS = {
  eagle: ['icon:eagle', -290, 200, '老鹰', 'man', '上次我在天上，看得最清楚'],
  bat: ['icon:bat', -170, 236, '蝙蝠', 'boy', '几点了，我刚起床'],
  giraffe: ['icon:giraffe', 150, 228, '长颈鹿', 'woman', '前面的别站起来，哦没事'],
  owl: ['icon:owl', 10, 198, '猫头鹰', 'oldMan', '裁判是我，睁只眼闭只眼'],
  elephant: ['icon:elephant', -308, 50, '大象', 'man', '我坐一个位，买了四张票'],
  gorilla: ['icon:gorilla', -192, 70, '大猩猩', 'monster', '加油声我包了'],
  parrot: ['icon:parrot', 300, 190, '鹦鹉', 'girl', '各位观众，各位观众'],
  lion: ['icon:lion', 10, 70, '狮子', 'man', '本王坐中间，旁边没人敢坐'],
  zebra: ['icon:zebra', 204, 52, '斑马', 'woman', '我不是斑马线，别踩'],
  kangaroo: ['icon:kangaroo', 312, 50, '袋鼠', 'woman', '票在兜里，孩子也在'],
  bear: [kit('bear'), -310, -130, '棕熊', 'man', '自带蜂蜜，边看边吃'],
  fox: [kit('fox'), -190, -120, '狐狸', 'woman', '我卖票的，一张卖三回'],
  panda: [kit('panda'), -70, -130, '熊猫', 'boy', '黑眼圈是熬夜等的'],
  pig: [kit('pig'), 50, -120, '小猪', 'boy', '我来吃烤肠的'],
  wolf: [woolly('happy'), 170, -130, '戴羊毛的大灰狼', 'man', '咩，我也是羊，旁边那位别走'],
  sheep: [kit('sheep'), 290, -120, '绵羊', 'woman', '能换个座吗'],
  snail: ['icon:snail', -308, -300, '蜗牛', 'oldMan', '去年出发的，刚好赶上'],
  hedgehog: ['icon:hedgehog', -70, -290, '刺猬', 'boy', '身边怎么老是空着'],
  monkey: [kit('monkey'), 314, -300, '猴子', 'boy', '香蕉皮不是我扔跑道上的'],
  frog: [kit('frog'), 224, -300, '青蛙', 'boy', '跳着跑算犯规不'],
  skunk: ['icon:skunk', 80, -290, '臭鼬', 'girl', '我一来，座位就松快了'],
  koala: ['icon:koala', -204, -290, '考拉', 'baby', '到终点叫我'],
  mouse: [kit('mouse', 0.3), -310, -440, '老鼠', 'girl', '我坐第一排，等得睡了两觉'],
  sloth: ['icon:sloth', -190, -430, '树懒', 'oldMan', '加，后面那字是啥来着'],
} as const satisfies Readonly<Record<string, readonly [PropName | Art, number, number, string, ...Says]>>;
type Fan = keyof typeof FANS;
const watching = (what: Art | PropName, eyes = 0) => collage([what, 0, 0, 104], ['icon:eyes', 0, eyes, 38]);
const crossing = drawing(() => repeat(5, i => rect(i * 22 - 52, -30, 13, 60, i % 2 ? '#3c3350' : '#ffffff', 2)));
/** Some haven't paid, and are taken for something else. */
const FREE: { readonly [F in Fan]?: readonly [Art, where: string] } = {
  bat: [watching('icon:closed-umbrella', 10), '长眼睛的雨伞'],
  zebra: [watching(crossing), '长眼睛的斑马线'],
  hedgehog: [watching('icon:cactus', 8), '长眼睛的仙人掌'],
  lion: [watching('icon:sunflower', 22), '坐在正中间的向日葵'],
  parrot: [watching('icon:loudspeaker'), '长眼睛的喇叭'],
  kangaroo: [collage(['furTail', 50, -6, 70, -60], ['handbag', 0, 0, 96]), '拖着尾巴的手提包'],
};
/** Others are of one size. */
const SIZES: Readonly<Record<string, number>> = { giraffe: 160, owl: 76 };
/** All but the icons can close their eyes. */
const ASLEEP = ['bear', 'fox', 'panda', 'pig', 'wolf', 'sheep', 'monkey', 'frog', 'mouse'] as const;

/** Benches, one above the other. */
const stand = drawing(() =>
  [0, 146, 332, 500]
    .map(
      (y, i) =>
        rect(-375, y, 750, [146, 186, 168, 60][i]!, i % 2 ? '#dfc7a0' : '#d3b78c') + rect(-375, y, 750, 14, '#a8794f'),
    )
    .join(''),
);

export default findTargets({
  id: 27028,
  name: '森林快速点名',
  title: '点到25只动物',
  levelType: '找茬',
  TimerNum: 240,
  view: { at: [-20, -60], width: 700 },
  unseen: '#4f7a70',
  bubbles: {
    turtle: { at: [-60, -440], voice: 'oldMan' },
    magician: { at: [230, -400], tail: 'right', voice: 'man' },
  },
  lines: {
    start: ['turtle', '说好再比一次，先点名，逃票的也算'],
    last: ['turtle', '观众都来了，兔子呢'],
    last_2: ['magician', '别看我，我帽子里没东西，真的'],
    win: ['turtle', '赢了，人呢，全睡着了'],
  },
  vain: {
    teddy: ['girl', '我是毛绒的，帮人占座'],
    piggy: ['boy', '我是存钱罐，买票的钱在我肚里'],
    magicianSk: ['magician', '我的魔法棒，饿了还能啃'],
    turtleSk: ['turtle', '我到了，我三天前就到了'],
  },
  picture: {
    meadow: picture(backdrop('meadow')),
    stand: picture(stand, { at: [0, -134] }),
    teddy: picture('icon:teddy-bear', { at: [-90, 62], size: 100, tint: '#4f7a70' }),
    piggy: picture('piggyBank', { at: [108, 54], size: 90, tint: '#4f7a70' }),
  },
  targets: {
    ...(Object.fromEntries(
      Object.entries(FANS).map(([name, [who, x, y, title, ...says]]): [string, Hideout] => {
        const [what, where] = FREE[name as Fan] ?? [who, title];
        return [
          name,
          {
            what,
            ...(what !== who && { found: who }),
            place: typeof who === 'string' ? { at: [x, y], size: SIZES[name] ?? 104 } : { stands: [x, y - 60] },
            tip: `点击${where}`,
            says,
          },
        ];
      }),
    ) as { readonly [F in Fan]: Hideout }),
    rabbit: {
      what: standee(animal('rabbit', { mood: 'shy' }), 0.42),
      found: standee(animal('rabbit', { mood: 'shy' }), 0.42),
      place: { stands: [96, -598] },
      hidden: true,
      tip: '长按魔术师，点击兔子',
      says: ['boy', '输了以后我就改行了'],
      cover: {
        what: touched([150, 270], { at: [260, -530] }),
        gesture: 'hold',
      },
      behind: { after_rabbitCover: picture('icon:top-hat', { at: [96, -610], size: 120, angle: 180, hidden: true }) },
    },
  },
  front: {
    after_win: group(
      {
        ...Object.fromEntries(
          ASLEEP.map(kind => {
            const [, x, y] = FANS[kind];
            return [
              `${kind}Asleep`,
              picture(kind === 'wolf' ? woolly('asleep') : kit(kind, kind === 'mouse' ? 0.3 : 0.36, 'asleep'), {
                stands: [x, y - 60],
              }),
            ];
          }),
        ),
        ...Object.fromEntries(
          Object.entries(FANS).map(([name, [, x, y]]) => [
            `${name}Zzz`,
            picture('icon:zzz', { at: [x + 36, y + 44], size: 44 }),
          ]),
        ),
      },
      { hidden: true },
    ),
    ...closingPhoto(
      ['icon:chequered-flag', 130, 40, 120],
      [standee(animal('turtle', { mood: 'joy' }), 0.6), 20, -50],
      ['icon:zzz', -120, 70, 90],
      [standee(animal('sheep', { mood: 'asleep' }), 0.5), -120, -60],
    ),
    turtleSk: figure(
      animal('turtle', {
        mood: 'smug',
        slots: { band: { icon: 'stopwatch', at: 'handRight', size: 90 } },
        acts: { at_win: 'run' },
      }),
      { at: [-70, -655], scale: 0.56 },
    ),
    // Only when everybody asks for the rabbit do the ears come out.
    after_last: group({ before_rabbitCover: picture(ears, { at: [258, -372] }) }, { hidden: true }),
    magicianSk: figure(
      person('groom', {
        mood: 'smug',
        slots: { wand: { icon: 'carrot', at: 'handRight', size: 100 }, before_rabbitCover: { look: 'topHat' } },
      }),
      {
        at: [260, -655],
        scale: 0.46,
      },
    ),
  },
});
