// A dolls' hospital after the operation: twelve things are missing. Most of them have become a part of the ward, and the last
// one rings, in the bear. It is mother, who misses the phone that she holds.

import { line, oval, rect } from '../../../art/draw.ts';
import { drawing, drawProp, type PropName, person } from '../../../art/index.ts';
import { type Art, backdrop, collage, figure, picture, touched } from '../../../workshop/kit/index.ts';
import type { Items } from '../../common/scene.ts';
import { amid, findTargets, type Hideout } from './findTargets.scene.ts';

/** It passes for a crack in the window, but goes on over the frame. */
const loose = drawing(() => line('-60,-70 -36,-40 -44,-26 -6,2 -14,18 18,44 12,58 34,84 34,112', '#7fa6bf', 4));
/** She has turned everything over. */
const search = collage(
  [drawing(() => rect(-210, -160, 420, 320, '#fffdf6', 12) + rect(-194, -144, 388, 288, '#ffe6c9', 6)), 0, 0],
  ['sofa', -40, -70, 270],
  ['pillow', -140, 84, 80, 30],
  ['pillow', -30, 100, 70, -25],
  ['icon:slippers', -90, 30, 44, 60],
  [
    amid(
      { motion: 'phone' },
      person('mother', { mood: 'worried', slots: { phone: { icon: 'mobile-phone', at: 'handRight' } } }),
      0.55,
    ),
    104,
    -6,
  ],
);
/** The picture, size, place and name of each, and the doctor's line. */
const TOOLS = {
  scissors: ['icon:scissors', 90, [20, -68], '剪刀', '我还当小熊戴了蝴蝶结'],
  needle: ['icon:sewing-needle', 66, [-263, 104], '针', '扎在吊瓶上了，它一声没哭'],
  thread: [loose, 116, [-130, 206], '线', '窗户没裂呀，是我的线'],
  button: ['button', 40, [306, -212], '纽扣', '抽屉把手？那是我大衣上的'],
  cotton: [drawProp('foam', { color: '#ffffff' }), 128, [-176, 338], '棉花', '我说这朵云怎么飘进屋了'],
  plaster: ['icon:adhesive-bandage', 62, [180, 362], '创可贴', '红十字缺一横，我给贴上了'],
  stethoscope: ['icon:stethoscope', 44, [-250, -336], '听诊器', '我脖子上这根，原来就是呀'],
  glue: ['glue', 52, [300, -130], '胶水', '我说这台灯怎么粘手'],
  glasses: ['icon:glasses', 110, [-250, -156], '眼镜', '找半天，原来在我头上'],
  spoon: ['icon:spoon', 100, [-177, -8], '勺子', '压舌头的，小熊没有舌头'],
  sandwich: ['icon:sandwich', 72, [188, -136], '三明治', '给小熊填肚子的，它不张嘴'],
} as const satisfies Readonly<
  Record<string, readonly [PropName | Art, number, readonly [number, number], string, string]>
>;
type Tool = keyof typeof TOOLS;
/** How some of them lie or stand. */
const ANGLES: { readonly [tool: string]: number } = { plaster: 45, spoon: -45 };
/** What hides a part of some. */
const BEFORE: { readonly [tool: string]: Items } = {
  sandwich: {
    lump: picture(
      drawing(() => oval(0, 0, 66, 34, '#9fd0cd')),
      { at: [188, -160] },
    ),
  },
  glue: { shade: picture('lampshade', { at: [300, -92], size: 78 }) },
};

export default findTargets({
  id: 27857,
  name: '一件都没少吧',
  title: '找齐手术用的12样东西',
  levelType: '找茬',
  view: { at: [10, -180], width: 640 },
  unseen: 'plain',
  bubbles: { doctor: { at: [-230, -128], voice: 'girl' }, owner: { at: [260, -190], tail: 'right', voice: 'baby' } },
  lines: {
    start: ['doctor', '手术成功，清点一下工具'],
    last: ['owner', '小熊肚子老响，是饿了吧'],
    last_2: ['doctor', '刚缝好，不能吃东西'],
    win: ['doctor', '喂，妈，我在做手术'],
    win_2: ['doctor', '我妈问，看见她手机没有'],
    win_3: ['owner', '叫她打一个，听听在哪响'],
  },
  vain: { doctorSk: ['doctor', '我从业六年，今年六岁'], ownerSk: ['owner', '小熊疼不疼，我替它哭'] },
  picture: {
    ward: picture(backdrop('hospital')),
    cabinet: picture('nightstand', { stands: [306, -250], size: 90 }),
    table: picture('table', { stands: [20, -450], size: 330 }),
  },
  targets: {
    ...(Object.fromEntries(
      Object.entries(TOOLS).map(([name, [what, size, at, card, says]]): [string, Hideout] => [
        name,
        {
          what,
          place: { at, size, angle: ANGLES[name] ?? 0 },
          ...(BEFORE[name] && { behind: BEFORE[name] }),
          size: [Math.max(84, size), Math.max(84, size)],
          card,
          tip: `点击${card}`,
          says: ['doctor', says],
        },
      ]),
    ) as { readonly [T in Tool]: Hideout }),
    phone: {
      what: collage(['icon:teddy-bear', 0, 0, 240], ['icon:mobile-phone', 0, -34, 70]),
      found: collage(['icon:teddy-bear', 0, 0, 240], ['icon:adhesive-bandage', 0, -34, 70]),
      place: { at: [20, -190] },
      card: '手机',
      icon: 'icon:mobile-phone',
      tip: '上滑小熊的肚子，点击手机',
      says: ['doctor', '我说怎么少一部手机'],
      cover: {
        what: touched('icon:teddy-bear', { at: [20, -190], size: 240 }),
        gesture: 'up',
        quiet: true,
      },
    },
  },
  front: {
    after_win_2: picture(search, { at: [40, 166], hidden: true }),
    doctorSk: figure(
      person('girl', {
        wears: 'doctor',
        mood: 'smug',
        slots: { tube: { look: 'stethoscope' }, after_phone: { icon: 'mobile-phone', at: 'handRight', hidden: true } },
        acts: { at_phone: { motion: 'phone', mood: 'shocked' }, at_win: { motion: 'phone', mood: 'shy' } },
      }),
      { at: [-250, -450], scale: 0.72 },
    ),
    ownerSk: figure(
      person('baby', { wears: 'pyjamas', mood: 'worried', acts: { at_win_3: { motion: 'jump', mood: 'joy' } } }),
      { at: [270, -450], scale: 0.72 },
    ),
  },
});
