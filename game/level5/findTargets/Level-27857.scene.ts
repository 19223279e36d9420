// A dolls' hospital after the operation: twelve things are missing. The last one rings, and it rings in the bear.

import { line } from '../../../art/draw.ts';
import { drawing, type PropName, person } from '../../../art/index.ts';
import { backdrop, collage, figure, picture, touched } from '../../../workshop/kit/index.ts';
import { findTargets, type Hideout } from './findTargets.scene.ts';

/** The picture, size, place and name of each, and the doctor's line. */
const TOOLS = {
  scissors: ['icon:scissors', 90, [20, -68], '剪刀', '我还当小熊戴了蝴蝶结'],
  needle: ['icon:sewing-needle', 66, [-263, 104], '针', '扎在吊瓶上了，它一声没哭'],
  thread: ['icon:thread', 56, [150, -226], '线', '颜色不对，下次改成补丁熊'],
  button: ['button', 40, [306, -212], '纽扣', '抽屉把手？那是我大衣上的'],
  cotton: ['icon:cloud', 130, [-176, 338], '棉花', '我说天上怎么多了一朵'],
  plaster: ['icon:adhesive-bandage', 76, [-130, 228], '创可贴', '窗户裂了，我顺手给治了'],
  stethoscope: ['icon:stethoscope', 44, [-250, -336], '听诊器', '我脖子上这根，原来就是呀'],
  glue: ['glue', 52, [306, -130], '胶水', '粘住了，粘住的是我'],
  glasses: ['icon:glasses', 110, [-250, -156], '眼镜', '找半天，原来在我头上'],
  spoon: ['icon:spoon', 72, [-108, -126], '勺子', '手术用勺子？那是吃饭的'],
  sandwich: ['icon:sandwich', 72, [188, -136], '三明治', '还好，没缝进去'],
} as const satisfies Readonly<Record<string, readonly [PropName, number, readonly [number, number], string, string]>>;
type Tool = keyof typeof TOOLS;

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
    last: ['owner', '医生，小熊肚子在唱歌'],
    phone_2: ['doctor', '喂，妈，我在做手术'],
    win: ['owner', '再多缝一块糖进去吧'],
  },
  vain: { doctorSk: ['doctor', '我从业六年，今年六岁'], ownerSk: ['owner', '小熊疼不疼，我替它哭'] },
  picture: {
    ward: picture(backdrop('hospital')),
    crack: picture(
      drawing(() => line('-60,-50 -24,-30 -30,-6 0,0 22,26 14,44 52,66', '#8fb3c9', 5)),
      { at: [-130, 228] },
    ),
    cabinet: picture('nightstand', { stands: [306, -250], size: 90 }),
    table: picture('table', { stands: [20, -450], size: 330 }),
  },
  targets: {
    ...(Object.fromEntries(
      Object.entries(TOOLS).map(([name, [what, size, at, card, says]]): [string, Hideout] => [
        name,
        {
          what,
          place: { at, size },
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
      },
    },
  },
  front: {
    doctorSk: figure(
      person('girl', {
        wears: 'doctor',
        mood: 'smug',
        slots: { tube: { look: 'stethoscope' }, after_phone: { icon: 'mobile-phone', at: 'handRight', hidden: true } },
        acts: { at_phone: { motion: 'phone', mood: 'shocked' }, at_phone_2: { motion: 'phone', mood: 'shy' } },
      }),
      { at: [-250, -450], scale: 0.72 },
    ),
    ownerSk: figure(
      person('baby', { wears: 'pyjamas', mood: 'worried', acts: { at_win: { motion: 'jump', mood: 'joy' } } }),
      { at: [270, -450], scale: 0.72 },
    ),
  },
});
