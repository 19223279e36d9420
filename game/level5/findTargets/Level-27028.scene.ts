// The turtle wants its second race, and twenty-four animals have come to watch. The rabbit has changed his profession since
// he lost the first one. The sheep has fled from the seat beside the wolf up among the clouds. This time it isn't the rabbit who
// falls asleep.

import { line, group as moved, oval, rect, repeat } from '../../../art/draw.ts';
import { animal, drawing, type PropName, person } from '../../../art/index.ts';
import {
  type Art,
  backdrop,
  collage,
  figure,
  group,
  picture,
  standee,
  touched,
  winkingOwl,
} from '../../../workshop/kit/index.ts';
import { toTap } from '../../stagecraft/tipWords.ts';
import { findTargets, type Hideout, type Says } from './findTargets.scene.ts';

/** What some have brought to eat. */
const SNACKS: { readonly [kind: string]: string } = { bear: 'honey-pot', pig: 'hot-dog' };
/**
 * Makes a spectator that can be shown awake and asleep. Scale and mood are parameters because the
 * picture after the win must fit over the first one: the mouse is 0.3 in FANS and has to be 0.3
 * there as well.
 */
const kit = (kind: Parameters<typeof animal>[0], scale = 0.36, mood: 'happy' | 'asleep' = 'happy'): Art => {
  // Undefined for every kind but the bear and the pig, although the declared type promises a
  // string. The check on the next lines relies on that.
  const icon = SNACKS[kind];
  // Spreading undefined adds nothing, so a fox gets no slots at all instead of an empty one. Only
  // a kind listed in SNACKS holds something in its right hand.
  return standee(
    animal(kind, { mood, ...(icon && { slots: { snack: { icon, at: 'handRight', size: 110 } } }) }),
    scale,
  );
};

/** A wolf under sheep's wool. */
const woolly = (mood: 'happy' | 'asleep') =>
  standee(animal('wolf', { mood, slots: { wool: { icon: 'icon:cloud', at: 'head', size: 170, dy: 64 } } }), 0.36);
/** The magician's shadow on the grass, from his feet to the hat. Somebody in there has long ears. */
const SHADE = '#6fae78';
/**
 * Drawn upright and then laid down by the matrix: x becomes x + 0.55y, and y shrinks to 0.46. The
 * feet at y 0 stay put, while the tip of the right ear goes from (16, -364) to about (-184, -167).
 * The box is written by hand for the slanted result, so a change to the matrix or the ears needs
 * new numbers there. It is shown only until the magician's cover is gone.
 */
const eared = drawing(
  () =>
    moved(
      'matrix(1 0 0.55 0.46 0 0)',
      rect(-24, -100, 18, 100, SHADE) +
        rect(6, -100, 18, 100, SHADE) +
        rect(-34, -185, 68, 95, SHADE, 16) +
        oval(0, -205, 27, 30, SHADE) +
        rect(-46, -240, 92, 12, SHADE, 4) +
        rect(-28, -290, 56, 56, SHADE) +
        oval(-16, -322, 11, 42, SHADE) +
        oval(16, -322, 11, 42, SHADE),
    ),
  () => ({ x: -230, y: -170, width: 260, height: 170 }),
);
/** Each spectator, its seat, its name in a tip, and its line about the race. */
const FANS = {
  eagle: ['icon:eagle', -290, 200, '老鹰', 'man', '上次我在天上，看得最清楚'],
  bat: ['icon:bat', -170, 236, '蝙蝠', 'boy', '几点了，我刚起床'],
  giraffe: ['icon:giraffe', 150, 228, '长颈鹿', 'woman', '前面的别站起来，哦没事'],
  owl: [winkingOwl, 10, 209, '猫头鹰', 'oldMan', '裁判是我，睁只眼闭只眼'],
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
  wolf: [woolly('happy'), 170, -130, '戴羊毛的大灰狼', 'man', '咩，我也是羊，旁边那位老躲我'],
  sheep: [kit('sheep'), 290, -120, '绵羊', 'woman', '能换个座吗'],
  snail: ['icon:snail', -308, -300, '蜗牛', 'oldMan', '去年出发的，刚好赶上'],
  hedgehog: ['icon:hedgehog', -70, -290, '刺猬', 'boy', '身边怎么老是空着'],
  monkey: [kit('monkey'), 314, -300, '猴子', 'boy', '香蕉都吃完了，还没开跑'],
  frog: [kit('frog'), 224, -300, '青蛙', 'boy', '跳着跑算犯规不'],
  skunk: ['icon:skunk', 80, -290, '臭鼬', 'girl', '我一来，座位就松快了'],
  koala: ['icon:koala', -204, -290, '考拉', 'baby', '到终点叫我'],
  mouse: [kit('mouse', 0.3), -310, -440, '老鼠', 'girl', '我坐第一排，等得睡了两觉'],
  sloth: ['icon:sloth', -190, -430, '树懒', 'oldMan', '加，后面那字是啥来着'],
} as const satisfies Readonly<Record<string, readonly [PropName | Art, number, number, string, ...Says]>>;
/**
 * Holds FREE to names that have a seat, and gives the targets their exact keys back after
 * Object.fromEntries.
 */
type Fan = keyof typeof FANS;
/**
 * Five stripes 22 apart, from x -52 to 49, with the first, third and last white and the two
 * between them dark. The disguised zebra lays this over a tail.
 */
const crossing = drawing(() => repeat(5, i => rect(i * 22 - 52, -30, 13, 60, i % 2 ? '#3c3350' : '#ffffff', 2)));
/** A cloud has no legs. */
const runaway = collage(
  [drawing(() => [-24, -12, 12, 24].map(x => line(`${x},0 ${x},30`, '#4a4358', 7)).join('')), 0, -36],
  ['icon:cloud', 0, 0, 112],
);
/** Some haven't paid, and are taken for something else. One thing gives each of them away; what has nothing of the kind is real. */
const FREE: { readonly [F in Fan]?: readonly [Art, where: string] } = {
  bat: [collage(['icon:closed-umbrella', 0, 0, 100], ['icon:zzz', 34, 34, 44]), '打呼噜的雨伞'],
  zebra: [collage(['furTail', 54, 8, 44, -60], [crossing, 0, 0, 104]), '长尾巴的斑马线'],
  hedgehog: [collage(['icon:cactus', 0, 0, 104], ['icon:red-apple', 6, 46, 34]), '扎着苹果的仙人掌'],
  lion: [collage(['furTail', 30, -36, 48, -50], ['icon:sunflower', 0, 0, 104]), '长尾巴的向日葵'],
  parrot: [collage(['icon:feather', -40, 36, 56, 20], ['icon:loudspeaker', 0, 0, 96]), '插着羽毛的喇叭'],
  pig: [collage(['piggyBank', 0, 0, 96], ['icon:hot-dog', -44, -16, 52]), '吃烤肠的存钱罐'],
  sheep: [runaway, '长腿的云'],
  mouse: [collage(['furTail', 48, -12, 60, -60], ['icon:cheese-wedge', 0, 0, 84]), '长尾巴的奶酪'],
  kangaroo: [collage(['furTail', 50, -6, 70, -60], ['handbag', 0, 0, 96]), '拖着尾巴的手提包'],
};
/** Others are of one size. */
const SIZES: Readonly<Record<string, number>> = { giraffe: 160 };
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

/** Said by the magician and by his hat. */
const WAND = ['magician', '我的魔法棒，饿了还能啃'] as const;
/**
 * Forbids the very gesture that uncovers the rabbit, and so gives it away. Until the last target
 * is left it shares its turn with the line about the wand; after that it is the only answer, from
 * the cover and from the magician alike.
 */
const HOLD = ['magician', '碰一下没事，别按着不放'] as const;

/**
 * Twenty-five targets: the twenty-four of FANS and the rabbit; the title states the number in
 * plain text. The plain sunflower, umbrella, cactus and piggy bank are decoys, each answering with
 * the sign it lacks. The rabbit starts hidden under a touch area laid over the magician. When that
 * cover goes, names do the rest: the eared shadow and the top hat on his head belong to
 * before_rabbitCover, and the hat turned upside down to after_rabbitCover. After the win all
 * twenty-four spectators get their sleep signs, but only those in ASLEEP get a new picture.
 */
export default findTargets({
  id: 27028,
  name: '森林快速点名',
  title: '点到25只动物',
  levelType: '找茬',
  TimerNum: 260,
  view: { at: [-20, -60], width: 700 },
  unseen: '#4f7a70',
  bubbles: {
    turtle: { at: [-60, -440], who: 'turtleSk', voice: 'oldMan' },
    magician: { at: [230, -400], who: 'magicianSk', tail: 'right' },
    bunny: { at: [110, -370], who: 'rabbit', voice: 'boy' },
  },
  lines: {
    start: ['turtle', '说好再比一次，先点名，逃票的也算'],
    last: ['turtle', '观众都来了，兔子呢'],
    last_2: ['magician', '下一个节目，大变胡萝卜'],
    win: ['turtle', '我赢了，谁看见了'],
    win_2: ['bunny', '这回睡着的，真不是我'],
  },
  vain: {
    sunflower: ['girl', '我真是花，你看我有尾巴吗'],
    umbrella: ['boy', '我是伞，从来不打呼噜'],
    cactus: ['boy', '我是仙人掌，不长苹果'],
    piggy: ['boy', '我是存钱罐，从来不吃东西'],
    before_last: { rabbitCover: [WAND, HOLD], magicianSk: [WAND, HOLD] },
    after_last: { rabbitCover: HOLD, magicianSk: HOLD },
    turtleSk: ['turtle', '我是选手，点看台上的'],
  },
  picture: {
    meadow: picture(backdrop('meadow')),
    stand: picture(stand, { at: [0, -134] }),
    sunflower: picture('icon:sunflower', { at: [-90, 66], size: 104 }),
    piggy: picture('piggyBank', { at: [108, 54], size: 96 }),
    umbrella: picture('icon:closed-umbrella', { at: [-80, 208], size: 100 }),
    cactus: picture('icon:cactus', { at: [14, -428], size: 96 }),
  },
  targets: {
    ...(Object.fromEntries(
      Object.entries(FANS).map(([name, [who, x, y, title, ...says]]): [string, Hideout] => {
        // Whoever hasn't paid brings both a disguise and the words for the tip; the others stand
        // for themselves under their own title. The bat is looked for as a snoring umbrella, the
        // snail as a snail.
        const [what, where] = FREE[name as Fan] ?? [who, title];
        // The comparison is by identity: the fallback above returns the same who, so found is
        // added only for a disguise. Icons are centred on their seat, at 104 unless SIZES says
        // otherwise. Drawn figures stand with their feet 60 lower, so the pig at [50, -120] stands
        // at [50, -180]. The sheep's entry has to come after the general place, which it replaces:
        // it waits at [-80, 318] and gets its seat only when found.
        return [
          name,
          {
            what,
            ...(what !== who && { found: who }),
            place: typeof who === 'string' ? { at: [x, y], size: SIZES[name] ?? 104 } : { stands: [x, y - 60] },
            ...(name === 'sheep' && { place: { at: [-80, 318] }, foundAt: { stands: [x, y - 60] } }),
            tip: toTap(where),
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
      tip: '长按魔术师，|点击兔子',
      says: ['boy', '输了以后我就改行了'],
      cover: {
        what: touched([150, 330], { at: [260, -500] }),
        gesture: 'hold',
        quiet: true,
      },
      behind: { after_rabbitCover: picture('icon:top-hat', { at: [96, -610], size: 120, angle: 180, hidden: true }) },
    },
  },
  front: {
    after_win: group(
      {
        ...Object.fromEntries(
          ASLEEP.map(kind => {
            // The first entry, the awake look, is skipped, since only the seat is needed.
            const [, x, y] = FANS[kind];
            // Same feet, 60 below the seat, and same scale as in the targets, or the waking animal
            // would show behind the sleeping one. The wolf needs woolly, because kit would put him
            // there without his wool. For the sheep this is the seat it was given when found, not
            // its place in the sky.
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
    // Where nobody's sleep is hidden.
    closing: picture('icon:chequered-flag', { at: [-190, -560], size: 150, hidden: true }),
    turtleSk: figure(
      animal('turtle', {
        mood: 'smug',
        slots: { band: { icon: 'stopwatch', at: 'handRight', size: 90 } },
        acts: { at_win: 'run' },
      }),
      { at: [-70, -655], scale: 0.56 },
    ),
    before_rabbitCover: picture(eared, { at: [158, -566] }),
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
