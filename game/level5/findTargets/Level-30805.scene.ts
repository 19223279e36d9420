// Twelve things say that he hides somebody from her, and he has an excuse for each. It has four legs. One of the two has to
// go, and it isn't the dog.

import { animal, type PropName, person } from '../../../art/index.ts';
import {
  type Art,
  backdrop,
  carried,
  collage,
  figure,
  picture,
  standee,
  touched,
} from '../../../workshop/kit/index.ts';
import { findTargets, type Hideout } from './findTargets.scene.ts';

const fur = collage(['icon:feather', -20, 0, 50], ['icon:feather', 16, 12, 50, 60], ['icon:feather', 4, -12, 40, 120]);

/** What it is, how large, where, its name, his excuse, and now and then what she says to it. */
const CLUES = {
  bowl: ['bowl', 100, [-70, -290], '地上的碗', '我趴着吃，消化好'],
  fur: [fur, 100, [40, 20], '一撮毛', '换季，我掉毛'],
  shoe: ['icon:high-heeled-shoe', 90, [160, -290], '咬坏的鞋', '压力大，我啃的'],
  leash: ['rope', 90, [-310, 20], '绳子', '我散步怕自己走丢'],
  ball: ['icon:tennis', 84, [50, -200], '网球', '我自己扔，自己捡'],
  puddle: ['puddle', 130, [-190, -210], '地上一滩水', '我洒的茶，还热着呢'],
  scratch: ['icon:paw-prints', 90, [-130, 60], '墙上的爪印', '我画的梅花，没画完'],
} as const satisfies Readonly<
  Record<string, readonly [PropName | Art, number, readonly [number, number], string, string]>
>;
type Clue = keyof typeof CLUES;

export default findTargets({
  id: 30805,
  name: '十二个破借口',
  title: '找出12个可疑的东西',
  levelType: '找茬',
  view: { at: [130, -230], width: 560 },
  unseen: 'plain',
  bubbles: {
    he: { at: [210, -180], tail: 'right', voice: 'man' },
    she: { at: [310, -180], tail: 'right', voice: 'woman', mood: 'angry' },
  },
  lines: {
    start: ['she', '老实交代，家里藏着谁'],
    fur_2: ['she', '你掉的毛是金色的？'],
    puddle_2: ['she', '你喝的茶，有狗味'],
    last: ['she', '纸箱怎么在摇尾巴'],
    puppy_2: ['she', '你俩只能留一个'],
    win: ['she', '狗留下，你走'],
  },
  vain: { heSk: ['he', '看我干嘛，我身上就我的毛'], sheSk: ['she', '继续找，让他编'] },
  picture: {
    kitchen: picture(backdrop('kitchen')),
    fridge: picture('fridge', { stands: [310, -130], size: 130 }),
  },
  targets: {
    ...(Object.fromEntries(
      Object.entries(CLUES).map(([name, [what, size, at, card, says]]): [string, Hideout] => [
        name,
        { what, place: { at, size }, size: [Math.max(88, size), 88], card, tip: `点击${card}`, says: ['he', says] },
      ]),
    ) as { readonly [C in Clue]: Hideout }),
    bone: {
      what: 'icon:bone',
      place: { at: [310, 0], size: 90 },
      card: '冰箱里的骨头',
      tip: '双击冰箱，点击骨头',
      says: ['he', '医生让我补钙'],
      cover: { what: touched('fridge', { stands: [310, -130], size: 130 }), gesture: 'double' },
    },
    sausage: {
      what: 'sausage',
      place: { at: [-280, -90], size: 90 },
      card: '火腿肠',
      tip: '上滑盖子，点击火腿肠',
      says: ['he', '宵夜，我就爱吃带骨头图案的'],
      cover: { what: touched('lid', { at: [-280, -80], size: 130 }), gesture: 'up' },
    },
    paw: {
      what: collage(['mirror', 0, 0, 120], ['icon:paw-prints', 0, 0, 56]),
      place: { at: [180, 40] },
      card: '镜子上的爪印',
      tip: '拖开毛巾，点击镜子',
      says: ['he', '我给你画的爱心，用脚'],
      cover: { what: carried('towel', { at: [180, 40], size: 110 }), gesture: 'carry', stays: true },
    },
    photo: {
      what: collage(['icon:framed-picture', 0, 0, 100], ['dog', 0, 0, 50]),
      place: { at: [-320, -230] },
      card: '合影',
      tip: '双击抽屉，点击照片',
      says: ['he', '这是我表弟，没刮胡子'],
      cover: { what: touched('nightstand', { at: [-320, -230], size: 120 }), gesture: 'double' },
    },
    puppy: {
      what: standee(animal('dog', { mood: 'joy' }), 0.4),
      found: standee(animal('dog', { mood: 'joy' }), 0.44),
      place: { stands: [-190, -440] },
      card: '小狗',
      icon: 'dog',
      tip: '上滑纸箱，点击小狗',
      says: ['he', '这是，我请来看门的'],
      cover: {
        what: touched('carton', { stands: [-190, -450], size: 170 }),
        gesture: 'up',
        early: ['he', '纸箱别动，易碎品，汪'],
      },
    },
  },
  front: {
    heSk: figure(
      person('father', {
        mood: 'shy',
        acts: { at_puppy: { motion: 'pray', mood: 'scared' }, at_win: { motion: 'fall', mood: 'cry' } },
      }),
      { at: [210, -450], scale: 0.46 },
    ),
    sheSk: figure(
      person('mother', {
        mood: 'angry',
        acts: { animation: 'handsOnHips', at_win: { motion: 'kick', mood: 'angry' } },
      }),
      { at: [318, -450], scale: 0.46 },
    ),
  },
});
