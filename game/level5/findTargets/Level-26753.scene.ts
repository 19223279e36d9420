// A bear comes to ask for a battery, and eleven campers pass for something else. Then the bear's wife calls, and he lies down
// as well. Mosquitoes only bite what breathes, and they sit on him, too. Where they drop dead, somebody has lit a coil. Then she
// asks who helps with the dishes.

import { dot, line, rect, repeat, shape } from '../../../art/draw.ts';
import { animal, drawing, person, type RoleName } from '../../../art/index.ts';
import {
  type Art,
  backdrop,
  collage,
  component,
  figure,
  group,
  type Piece,
  picture,
  shadowless,
  standee,
  touched,
} from '../../../workshop/kit/index.ts';
import { toTap } from '../../stagecraft/tipWords.ts';
import { findTargets, type Hideout, type Says } from './findTargets.scene.ts';

/**
 * NonNullable strips the undefined that an optional parameter brings, so the type can serve a
 * default of {} below. Campers whose slots need it are cast to this type.
 */
type Options = NonNullable<Parameters<typeof person>[1]>;
/**
 * Stands a person up as a camper's found look. The scale falls back to 0.5, and a camper passes
 * his own where he needs another, as the sloth does with 0.42.
 */
const who = (role: RoleName, options: Options = {}, scale = 0.5): Art => standee(person(role, options), scale);

/** Two sheets in the wind; black hair hangs out below one of them. */
const sheet = (color: `#${string}`, hair = '') =>
  drawing(
    () =>
      hair +
      shape('-42,-150,0 42,-150,0 46,-60 40,-8 14,-16 -12,-4 -40,-12 -46,-70', color) +
      line('-62,-152 62,-152', '#8a6a4c', 5) +
      rect(-34, -160, 8, 20, '#f2a900', 2) +
      rect(26, -160, 8, 20, '#f2a900', 2),
  );
/**
 * Nine strands, 7 apart, starting at x from -30 to 26. The term (i * 5) % 14 makes the ends uneven
 * without chance, so the drawing is the same each time: strand 0 ends at y 16, strand 3 at 17,
 * strand 8 at 28. They start at y -30, behind the sheet, since it is painted after them, and only
 * the lower ends show below its hem.
 */
const HAIR = repeat(9, i =>
  line(`${i * 7 - 30},-30 ${i * 7 - 33},${4 + ((i * 5) % 14)} ${i * 7 - 28},${16 + ((i * 5) % 14)}`, '#2f2a3a', 5),
);

/** No bush would light one. */
const coil = drawing(
  () =>
    line(
      repeat(26, i => {
        // A spiral: each step turns 0.62 radians further and moves 0.95 outwards. The last step, i
        // = 25, is at 15.5 radians and radius 26.75, so the coil winds nearly two and a half
        // times.
        const [turn, r] = [i * 0.62, 3 + i * 0.95];
        // Multiplying by 6 and dividing by 10 squeezes y to 0.6 of its height, so the coil seems
        // to lie on the ground, and it rounds to tenths as x does. The first point is 3,0 and the
        // last -26.2,3.3. A space goes before each point but the first.
        return `${i ? ' ' : ''}${Math.round(Math.cos(turn) * r * 10) / 10},${Math.round(Math.sin(turn) * r * 6) / 10}`;
      }),
      '#2f6b4a',
      4,
    ) +
    dot(-25, -5, 4, '#ff6a3c') +
    line('-25,-12 -32,-26 -20,-40 -30,-58', '#f4f1ea', 4),
);

/** With what has dropped dead beside it. */
const SMOKED: readonly Piece[] = [
  [coil, 96, -34],
  ['icon:mosquito', 60, -50, 26, 180],
  ['icon:mosquito', 132, -44, 26, 180],
];

/**
 * What the table below needs for one camper. The picked fields go on to his target unchanged,
 * while where and bitten are taken out on the way. Where place gives a centre with at, as for the
 * sloth and the flower, foundAt says where the person stands afterwards, because a standing figure
 * needs a point for its feet.
 */
interface Camp extends Pick<Hideout, 'what' | 'found' | 'place' | 'foundAt'> {
  /**
   * The words for him in a tip, passed through toTap. For a bitten camper they mention the
   * mosquito, so they must agree with bitten.
   */
  readonly where: string;
  /**
   * Voice first, then the excuse. Required here, so that no camper is found without a word.
   */
  readonly says: Says;
  /** Mosquitoes know whoever breathes. */
  readonly bitten?: readonly [x: number, y: number];
}
/** Each camper: what he passes for, how he gets up, what he is called in a tip, and his excuse. */
const CAMPERS = {
  sloth: {
    what: shadowless('icon:sloth'),
    found: who('beauty', { mood: 'scared' }, 0.42),
    place: { at: [-262, 176], size: 74 },
    foundAt: { stands: [-262, 20] },
    where: '被蚊子叮的树懒',
    says: ['woman', '我是树懒，别催'],
    bitten: [-290, 142],
  },
  tent: {
    what: collage(['tent', 0, 40, 190], ['cupNoodles', 84, -26, 44]),
    found: collage(
      ['tent', 0, 60, 190],
      [who('worker', { pose: 'floor', mood: 'scared' }, 0.4), 0, 0],
      ['cupNoodles', 84, -6, 44],
    ),
    place: { stands: [-60, -20] },
    where: '泡着面的帐篷',
    says: ['man', '帐篷没人，面是自己泡的'],
  },
  ghost: {
    what: sheet('#ffffff', HAIR),
    found: who(
      'woman',
      { wears: 'sundress', color: 'white', hair: 'fringe', hairColor: 'black', mood: 'scared' },
      0.45,
    ),
    place: { stands: [300, -60] },
    where: '底下露头发的床单',
    says: ['woman', '我装诡，熊怕诡吧'],
  },
  flower: {
    what: 'icon:white-flower',
    found: collage([who('clerk', { pose: 'lie', mood: 'asleep' }), 0, 0], ['icon:white-flower', 0, 40, 50]),
    place: { at: [-205, -180], size: 56 },
    foundAt: { stands: [-215, -210] },
    where: '被蚊子叮的白花',
    says: ['man', '装得像吧，花是我自己带的'],
    bitten: [-176, -152],
  },
  deer: {
    what: collage(['icon:deer', 0, 0, 116], ['necktie', -22, -4, 30]),
    found: who('boss', { slots: { horns: { look: 'antlersHat' } }, mood: 'scared' } as Options, 0.46),
    place: { stands: [40, -220] },
    where: '打领带的鹿',
    says: ['man', '我是鹿，肉酸'],
  },
  mushroom: {
    what: 'icon:mushroom',
    found: collage([who('boy', { pose: 'crouch', mood: 'scared' }), 0, 0], ['icon:mushroom', 50, -20, 60]),
    place: { stands: [300, -290], size: 92 },
    where: '被蚊子叮的蘑菇',
    says: ['boy', '有毒，吃了会跳舞'],
    bitten: [334, -206],
  },
  worm: {
    what: collage(['icon:bug', 0, 0, 92], ['icon:ribbon', -22, 36, 30]),
    found: who('girl', { mood: 'shocked' }),
    place: { stands: [-290, -400] },
    where: '扎蝴蝶结的毛毛虫',
    says: ['girl', '我是毛毛虫，过两天就飞走'],
  },
  stone: {
    what: 'stone',
    found: who('schoolboy', { pose: 'crouch', mood: 'scared' }, 0.46),
    place: { stands: [-130, -400], size: 108 },
    where: '被蚊子叮的石头',
    says: ['boy', '石头不会说话，我也没说'],
    bitten: [-158, -322],
  },
  nap: {
    what: collage(['icon:wood', 0, 0, 112], ['slipper', -70, -44, 44], ['slipper', -98, -40, 44]),
    found: who('oldMan', { pose: 'floor', mood: 'bored' }),
    place: { stands: [100, -430] },
    where: '脱了拖鞋的木头',
    says: ['oldMan', '什么熊，我睡午觉呢'],
  },
  photo: {
    what: collage(['bush', 0, 0, 150], ...SMOKED),
    found: collage(
      [
        who('woman', {
          pose: 'floor',
          mood: 'shy',
          slots: { phone: { icon: 'mobile-phone', at: 'handRight' } },
        } as Options),
        0,
        0,
      ],
      ...SMOKED,
    ),
    place: { stands: [-225, -552] },
    where: '点着蚊香的草丛',
    says: ['woman', '点了蚊香呀，咋还有熊'],
  },
  homework: {
    what: collage(['icon:open-book', 0, 0, 104], ['icon:pencil', 24, 26, 50]),
    found: who('schoolgirl', { pose: 'floor', mood: 'happy' }),
    place: { stands: [-98, -655] },
    where: '会自己写字的作业本',
    says: ['girl', '熊来了，作业能不写了吧'],
  },
} as const satisfies Readonly<Record<string, Camp>>;
/**
 * The eleven names as a union, which as const satisfies keeps literal. Object.fromEntries forgets
 * them, so the targets below are cast back with this type; otherwise the scene's type would not
 * know the campers by name.
 */
type Camper = keyof typeof CAMPERS;

/**
 * Shared by the mosquitoes on campers and on the bear.
 */
const mosquito = 'icon:mosquito';
/**
 * Only the living mosquitoes carry this; the dead ones beside the coil are plain pieces of a
 * collage and stay still.
 */
const hums = component('NodeAnimation', { size: 6, seconds: 0.7 });
/**
 * Makes one mosquito for each camper with a bitten point, which are the sloth, the flower, the
 * mushroom and the stone. The others give an empty list, which flatMap drops; the doubled brackets
 * are there because it also unwraps one level of the pair. It is called twice, and the prefix
 * keeps the node names apart: before_sloth in the first group, again_sloth in the hidden one.
 */
const biting = (when: 'before' | 'again') =>
  Object.entries<Camp>(CAMPERS).flatMap(([name, { bitten }]) =>
    bitten ? [[`${when}_${name}`, picture(mosquito, { at: bitten, size: 30, has: [hums] })]] : [],
  );
/**
 * Drawn upwards from its foot at 0,0, with the leaves last so that they cover the ends of the
 * wood. The branch reaches out to x 140 on the right, and both sloths are placed beneath it, so
 * moving the tree means moving them and their mosquito as well.
 */
const tree = drawing(
  () =>
    line('-45,0 -40,-120 -45,-270', '#7a5140', 34) +
    line('-45,-190 30,-222 140,-226', '#7a5140', 18) +
    dot(-60, -300, 62, '#4f8a5b') +
    dot(0, -290, 44, '#5f9a63') +
    dot(146, -236, 22, '#5f9a63'),
);

/**
 * Eleven targets come out of CAMPERS, with where turned into a tip and bitten dropped; the bear is
 * written out by hand and makes the twelfth of the title. His looks are empty because he is drawn
 * as bearSk in front, so his target is just an area of 230 by 160, under a hold cover of 260 by
 * 170 with the same centre. Acts and group names repeat the ids of lines and targets, such as
 * start_2, nobody and bear, so renaming one of those means renaming them too.
 */
export default findTargets({
  id: 26753,
  name: '熊来借电池了',
  title: '找出12个躲熊的',
  levelType: '找茬',
  TimerNum: 60,
  view: { at: [20, -470], width: 700 },
  unseen: 'plain',
  bubbles: {
    he: { at: [200, -385], who: 'bearSk', tail: 'right', voice: 'monster' },
    wife: { at: [300, -325], tail: 'right', who: 'wifeSk', voice: 'woman', mood: 'angry' },
    mushroomTalk: { at: [300, -170], tail: 'right', who: 'mushroomDull', voice: 'boy' },
  },
  lines: {
    start: ['he', '借节电池，怎么没人理我'],
    start_2: ['wife', '碗洗了没，跑这来躲着'],
    last: ['wife', '我也是熊，还有谁躲着我'],
    win: ['wife', '还有三百个碗，谁来搭把手'],
    nobody: ['mushroomTalk', '没人，这儿只有蘑菇'],
  },
  vain: {
    scarecrow: ['', '稻草人，蚊子看都不看'],
    sloth2: ['', '真树懒，还没听见熊来'],
    realDeer: ['', '真鹿，上山从来不打领带'],
    real: [
      ['', '真的，蚊子都懒得叮'],
      ['', '这个不喘气，蚊子没兴趣'],
    ],
  },
  picture: {
    forest: picture(backdrop('meadow', 'evening')),
    tree: picture(tree, { stands: [-320, 10] }),
    sloth2: picture(shadowless('icon:sloth'), { at: [-186, 176], size: 74 }),
    scarecrow: picture('scarecrow', { stands: [92, 50], size: 84 }),
    realDeer: picture('icon:deer', { stands: [180, -130], size: 116 }),
    real: group({
      realSheet: picture(sheet('#ffd3dc'), { stands: [205, -20] }),
      realStone: picture('stone', { stands: [-10, -340], size: 108 }),
      realMushroom: picture('icon:mushroom', { stands: [205, -280], size: 92 }),
      realWood: picture('icon:wood', { stands: [-338, -100], size: 76 }),
      realFlower: picture('icon:white-flower', { at: [-285, -225], size: 56 }),
      realFlower2: picture('icon:white-flower', { at: [-120, -235], size: 56 }),
      realBush: picture('bush', { stands: [-330, -640], size: 120 }),
    }),
  },
  targets: {
    ...(Object.fromEntries(
      Object.entries<Camp>(CAMPERS).map(([name, { where, bitten: _, ...camper }]): [string, Hideout] => [
        name,
        { ...camper, tip: toTap(where) },
      ]),
    ) as { readonly [C in Camper]: Hideout }),
    bear: {
      what: collage(),
      found: collage(),
      place: { at: [155, -515], size: [230, 160] },
      tip: '长按装死的大熊',
      says: ['he', '别挠别挠，我起来洗'],
      cover: {
        what: touched([260, 170], { at: [155, -515] }),
        gesture: 'hold',
        finds: true,
        quiet: true,
      },
    },
  },
  front: {
    mosquitoes: group(Object.fromEntries(biting('before'))),
    after_nobody: group(Object.fromEntries(biting('again')), { hidden: true }),
    after_start_2: group(
      {
        wifeSk: picture(
          standee(
            animal('bear', { mood: 'angry', slots: { pin: { icon: 'draw:rollingPin', at: 'handRight', size: 140 } } }),
            0.6,
          ),
          { stands: [288, -540] },
        ),
      },
      { hidden: true },
    ),
    bearSk: figure(
      animal('bear', {
        mood: 'happy',
        slots: { cap: { icon: 'flashlight', at: 'handLeft', size: 90 } },
        acts: {
          once_start_2: { motion: 'faint', mood: 'asleep', loop: false },
          at_bear: { motion: 'cry', mood: 'shy', hides: ['cap'] },
          at_nobody: { motion: 'faint', mood: 'asleep', loop: false, hides: ['cap'] },
        },
      }),
      { at: [160, -600], scale: 0.68 },
    ),
    bites: group(
      {
        before_bear: group({
          onNose: picture(mosquito, { at: [236, -528], size: 30, has: [hums] }),
          onPaw: picture(mosquito, { at: [120, -478], size: 30, has: [hums] }),
        }),
      },
      { hidden: true, name: 'after_start_2' },
    ),
  },
});
