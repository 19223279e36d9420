// A bear comes to ask for a battery, and eleven campers play dead, or at least something else. Then the bear's wife calls, and
// he lies down as well.

import { dot, line } from '../../../art/draw.ts';
import { animal, drawing, person, type RoleName } from '../../../art/index.ts';
import {
  type Art,
  backdrop,
  collage,
  figure,
  group,
  picture,
  shadowless,
  standee,
  touched,
} from '../../../workshop/kit/index.ts';
import { findTargets, type Hideout, type Says } from './findTargets.scene.ts';

type Options = NonNullable<Parameters<typeof person>[1]>;
const who = (role: RoleName, options: Options = {}, scale = 0.5): Art => standee(person(role, options), scale);

/** Each camper as he plays dead and as he gets up, his place, his name in a tip, and his excuse. */
const CAMPERS = {
  sloth: [
    who('beauty', { pose: 'hang', mood: 'asleep' }, 0.42),
    who('beauty', { mood: 'scared' }, 0.42),
    [-270, 20],
    '挂在树枝上的女孩',
    'woman',
    '我是树懒，别催',
  ],
  tent: [
    collage(['tent', 0, 40, 190], ['icon:leg', -26, -30, 60, 90], ['icon:leg', 20, -34, 60, 90]),
    collage(['tent', 0, 60, 190], [who('worker', { pose: 'floor', mood: 'scared' }, 0.4), 0, 0]),
    [-40, -20],
    '帐篷外面的脚',
    'man',
    '帐篷没人，脚是忘拿走的',
  ],
  ghost: [
    who(
      'woman',
      { wears: 'sundress', color: 'white', hair: 'fringe', hairColor: 'black', skin: 'pale', mood: 'smug' },
      0.45,
    ),
    who('woman', { wears: 'sundress', color: 'white', hair: 'fringe', hairColor: 'black', mood: 'scared' }, 0.45),
    [300, -60],
    '敷着面膜的女孩',
    'woman',
    '我装鬼，熊怕鬼吧',
  ],
  flower: [
    collage([who('clerk', { pose: 'lie', mood: 'asleep' }), 0, 0], ['icon:white-flower', 0, 40, 50]),
    who('clerk', { pose: 'floor', mood: 'shy' }),
    [-215, -210],
    '胸口放花的男人',
    'man',
    '装得像吧，花是我自己带的',
  ],
  deer: [
    collage(['antler', -30, 46, 70, 16], ['antler', 26, 48, 70, -30], ['bush', 0, 0, 160], ['necktie', -4, -8, 54]),
    who('boss', { slots: { horns: { look: 'antlersHat' } }, mood: 'scared' } as Options, 0.46),
    [60, -210],
    '长着角打领带的草丛',
    'man',
    '我是鹿，肉酸',
  ],
  mushroom: [
    collage(['shortLegs', 0, -64, 50], ['icon:mushroom', 0, 0, 130]),
    collage([who('boy', { pose: 'crouch', mood: 'scared' }), 0, 0], ['icon:mushroom', 50, -20, 60]),
    [300, -290],
    '长着脚的蘑菇',
    'boy',
    '有毒，吃了会跳舞',
  ],
  worm: [
    collage([who('girl', { pose: 'swaddled', mood: 'asleep' }), 0, 0]),
    who('girl', { mood: 'shocked' }),
    [-290, -400],
    '裹成一条的女孩',
    'girl',
    '我是毛毛虫，过两天就飞走',
  ],
  stone: [
    collage(['shortLegs', 0, -48, 50], ['stone', 0, 0, 130]),
    who('schoolboy', { pose: 'crouch', mood: 'scared' }, 0.46),
    [-130, -400],
    '长着脚的石头',
    'boy',
    '石头不会说话，我也没说',
  ],
  nap: [
    collage(['icon:wood', 0, 0, 120], ['icon:zzz', 54, 62, 44]),
    who('oldMan', { pose: 'floor', mood: 'bored' }),
    [100, -430],
    '打呼噜的木头',
    'oldMan',
    '什么熊，我睡午觉呢',
  ],
  photo: [
    collage(['bush', 0, 0, 150], ['glow', 20, 12, 110], ['icon:mobile-phone', 20, 12, 46]),
    who('woman', {
      pose: 'floor',
      mood: 'shy',
      slots: { phone: { icon: 'mobile-phone', at: 'handRight' } },
    } as Options),
    [-225, -552],
    '草丛里亮着的手机',
    'woman',
    '等会儿再晕，先发个定位',
  ],
  homework: [
    collage(['shortLegs', 0, -58, 56], ['icon:open-book', 0, 0, 130]),
    who('schoolgirl', { pose: 'floor', mood: 'happy' }),
    [-98, -655],
    '长着脚的作业本',
    'girl',
    '熊来了，作业能不写了吧',
  ],
} as const satisfies Readonly<Record<string, readonly [Art, Art, readonly [number, number], string, ...Says]>>;
type Camper = keyof typeof CAMPERS;

const tree = drawing(
  () =>
    line('-45,0 -40,-120 -45,-270', '#7a5140', 34) +
    line('-45,-190 30,-222 140,-226', '#7a5140', 18) +
    dot(-60, -300, 62, '#4f8a5b') +
    dot(0, -290, 44, '#5f9a63') +
    dot(146, -236, 22, '#5f9a63'),
);

export default findTargets({
  id: 26753,
  name: '最后一个会装死',
  title: '找出12个躲熊的',
  levelType: '找茬',
  TimerNum: 60,
  view: { at: [20, -470], width: 700 },
  unseen: 'plain',
  bubbles: {
    he: { at: [200, -385], tail: 'right', voice: 'monster' },
    wife: { at: [300, -325], tail: 'right', who: 'wifeSk', voice: 'woman', mood: 'angry' },
    camper: { at: [-105, -450], voice: 'girl' },
  },
  lines: {
    start: ['he', '借节电池，怎么没人理我'],
    start_2: ['wife', '碗洗了没，跑这来躲着'],
    last: ['wife', '还差一个，昨晚说好洗碗的'],
    win: ['camper', '原来这招是跟你学的'],
  },
  vain: {
    scarecrow: ['he', '稻草人，站岗呢，不会喘气'],
    sloth2: ['he', '真树懒，还没听见我来'],
    real: [
      ['he', '这个是真的，不用装'],
      ['he', '打扰了，我找会说话的'],
    ],
  },
  picture: {
    forest: picture(backdrop('meadow', 'evening')),
    tree: picture(tree, { stands: [-320, 10] }),
    sloth2: picture(shadowless('icon:sloth'), { at: [-186, 176], size: 74 }),
    scarecrow: picture('scarecrow', { stands: [206, 40], size: 84 }),
    real: group({
      realStone: picture('stone', { stands: [-20, -330], size: 100 }),
      realMushroom: picture('icon:mushroom', { stands: [196, -270], size: 90 }),
      realDeer: picture('icon:deer', { stands: [160, -70], size: 110 }),
      realWood: picture('icon:wood', { stands: [-338, -100], size: 76 }),
    }),
  },
  targets: {
    ...(Object.fromEntries(
      Object.entries(CAMPERS).map(([name, [what, found, stands, where, ...says]]): [string, Hideout] => [
        name,
        { what, found, place: { stands }, tip: `点击${where}`, says },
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
      },
    },
  },
  front: {
    after_start_2: group(
      {
        wifeSk: picture(
          standee(
            animal('bear', { mood: 'angry', slots: { pin: { icon: 'draw:rollingPin', at: 'handRight', size: 140 } } }),
            0.6,
          ),
          { stands: [300, -540] },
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
          at_win: { motion: 'wipe', mood: 'sad', hides: ['cap'] },
        },
      }),
      { at: [160, -600], scale: 0.68 },
    ),
  },
});
