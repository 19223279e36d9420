// A dolls' hospital after the operation: twelve things are missing. Most have become a part of the ward, or of what people
// wear. The X-ray shows fine ribs, in a bear that is stuffed with cotton: they are the messages on mother's phone.

import { dot, line, oval, path, rect, repeat } from '../../../art/draw.ts';
import { drawing, drawProp, type PropName, person } from '../../../art/index.ts';
import { type Art, backdrop, collage, figure, picture, touched } from '../../../workshop/kit/index.ts';
import type { Items } from '../../common/scene.ts';
import { toTap } from '../../stagecraft/tipWords.ts';
import { amid, findTargets, type Hideout, unseen } from './findTargets.scene.ts';

/** It passes for the only hair of a baby, but is as blue as what the needle holds. */
const curl = drawing(() => line('0,34 -10,16 -4,-4 16,-6 18,10 6,12', '#3f86e6', 6));
/** Cloth has no ribs. These begin now at the left and now at the right, as people who chat do. */
const xray = drawing(() => {
  const [cloth, bone] = ['#4d78ad', '#dcebf8'];
  return (
    rect(-92, -104, 184, 208, '#dfe7ee', 8) +
    rect(-82, -94, 164, 188, '#1f3557', 4) +
    dot(-34, -70, 15, cloth) +
    dot(34, -70, 15, cloth) +
    oval(-56, 18, 17, 30, cloth, 'transform="rotate(28 -56 18)"') +
    oval(56, 18, 17, 30, cloth, 'transform="rotate(-28 56 18)"') +
    oval(0, 30, 50, 52, cloth) +
    dot(0, -42, 42, cloth) +
    dot(-28, 74, 18, cloth) +
    dot(28, 74, 18, cloth) +
    rect(-27, -4, 54, 76, 'none', 15, `stroke="${bone}" stroke-width="6"`) +
    repeat(5, i => line(i % 2 ? `-6,${11 + i * 12} 18,${9 + i * 12}` : `-18,${9 + i * 12} 6,${11 + i * 12}`, bone, 6))
  );
});
/** Of the red cross on the wall only the upright bar is left. */
const missingBar = drawing(() => rect(-43, -14, 31, 28, '#ffffff') + rect(12, -14, 31, 28, '#ffffff'));
/** Sewn on at the top, and still loose below. */
const flap = drawing(
  () =>
    path('M-26 -20H26V18Q14 27 0 20Q-14 14 -26 22Z', '#f7c56f') +
    path('M-21 16V-15H21V13', 'none', 'stroke="#b5742c" stroke-width="3" stroke-dasharray="6 5"'),
  () => ({ x: -28, y: -22, width: 56, height: 50 }),
);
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
  thread: [curl, 40, [270, -264], '线', '宝宝没头发，那是我的线'],
  button: ['button', 40, [306, -212], '纽扣', '抽屉把手？那是我大衣上的'],
  cotton: [drawProp('foam', { color: '#ffffff' }), 128, [-176, 338], '棉花', '我说这朵云怎么飘进屋了'],
  plaster: ['icon:adhesive-bandage', 62, [185, 362], '创可贴', '红十字缺一横，我给贴上了'],
  stethoscope: [unseen(44, 44), 44, [-250, -336], '听诊器', '我脖子上这根，原来就是呀'],
  glue: ['glue', 52, [300, -130], '胶水', '我说这台灯怎么粘手'],
  glasses: ['icon:glasses', 110, [-250, -156], '眼镜', '找半天，原来在我头上'],
  thermometer: ['icon:thermometer', 110, [-263, -8], '体温计', '我说吊瓶架怎么发烧了'],
  mask: ['faceMask', 66, [270, -378], '口罩', '那不是围嘴，是我的口罩'],
} as const satisfies Readonly<
  Record<string, readonly [PropName | Art, number, readonly [number, number], string, string]>
>;
type Tool = keyof typeof TOOLS;
/** How some of them lie or stand. */
const ANGLES: { readonly [tool: string]: number } = { plaster: -45, thermometer: -45 };
/** What hides a part of some. */
const BEFORE: { readonly [tool: string]: Items } = {
  glue: { shade: picture('lampshade', { at: [300, -92], size: 78 }) },
};

export default findTargets({
  id: 27857,
  name: '一件都没少吧',
  title: '找齐手术用的12样东西',
  levelType: '找茬',
  set: { swipeReach: 80 },
  view: { at: [10, -180], width: 640 },
  unseen: 'plain',
  bubbles: {
    doctor: { at: [-230, -128], who: 'doctorSk' },
    owner: { at: [260, -190], who: 'ownerSk', tail: 'right' },
  },
  lines: {
    start: ['doctor', '手术成功，清点一下工具'],
    start_2: ['doctor', '拍过片了，骨头也没少'],
    last: ['doctor', '工具少一样，肋骨倒一根没少'],
    win: ['doctor', '喂，妈，我在做手术'],
    win_2: ['doctor', '我妈问，看见她手机没有'],
    win_3: ['owner', '叫她打一个，听听在哪响'],
  },
  vain: {
    doctorSk: ['doctor', '我从业六年，今年六岁'],
    ownerSk: ['owner', '小熊疼不疼，我替它哭'],
    xray: ['doctor', '肋骨五根，排得真整齐'],
    phoneCover: ['owner', '轻点，它刚缝好'],
  },
  picture: {
    ward: picture(backdrop('hospital')),
    bar: picture(missingBar, { at: [185, 362] }),
    xray: picture(xray, { at: [130, 170] }),
    cabinet: picture('nightstand', { stands: [306, -250], size: 90 }),
    table: picture('table', { stands: [20, -450], size: 330 }),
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
      person('baby', {
        wears: 'pyjamas',
        color: 'pink',
        hair: 'none',
        mood: 'worried',
        acts: { at_win_3: { motion: 'idle', mood: 'joy' } },
      }),
      { at: [270, -450], scale: 0.72 },
    ),
  },
  targets: {
    ...(Object.fromEntries(
      Object.entries(TOOLS).map(([name, [what, size, at, card, says]]): [string, Hideout] => [
        name,
        {
          what,
          place: { at, size, angle: ANGLES[name] ?? 0 },
          ...(BEFORE[name] && { behind: BEFORE[name] }),
          size: [Math.max(74, size), Math.max(74, size)],
          card,
          ...(name === 'stethoscope' && { icon: 'icon:stethoscope' as const }), // hangs around her neck already
          tip: toTap(card),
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
      tip: '上滑小熊的肚子，|点击手机',
      says: ['doctor', '我说棉花肚子哪来的肋骨'],
      cover: {
        what: touched('icon:teddy-bear', { at: [20, -190], size: 240 }, { flap: picture(flap, { at: [0, -36] }) }),
        gesture: 'up',
        quiet: true,
      },
    },
  },
  front: {
    after_win_2: picture(search, { at: [40, 166], hidden: true }),
  },
});
