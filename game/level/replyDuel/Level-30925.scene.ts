// Two pirates on an island boast for who has to dig. Not the larger boast wins, but the one that swallows the other. The island is no island, and the cross marks its nose.

import { dot, line, oval, path, repeat } from '../../../art/draw.ts';
import { drawing, person } from '../../../art/index.ts';
import {
  backdrop,
  carried,
  component,
  conversation,
  DUEL,
  figure,
  group,
  picture,
  STRUCK,
  touched,
} from '../../../workshop/kit/index.ts';
import { replyIn } from '../../stagecraft/tipWords.ts';
import { leftTalk, rightTalk } from './replyDuel.scene.ts';

/** With its back full of sand. */
const whale = drawing(
  () =>
    oval(0, 250, 470, 250, '#4f7fb5') +
    oval(0, 300, 440, 190, '#6d9bcc') +
    path('M-330 92Q-250 18 0 12Q250 18 330 92Q170 130 0 120Q-170 130 -330 92z', '#f3d9a0') +
    repeat(7, i => dot(-240 + i * 80, 70 + (i % 3) * 14, 5, '#d9b36c')),
  () => ({ x: -470, y: 0, width: 940, height: 500 }),
);
/**
 * The second function gives the drawing's bounds, from -50 to 50 across and from -72 to 50 down,
 * and they have to follow when a shape changes: the brow peaks at -66 and with half of its width
 * of 9 comes to -70.5, just inside. The eye starts hidden in the scene. The level's `winAnim`
 * shows it before speaking `win`, because the bubble of that line names this eye as its speaker.
 */
const eye = drawing(
  () =>
    oval(0, 0, 42, 46, '#ffffff') +
    dot(8, 4, 24, '#2c1d3a') +
    dot(16, -6, 8, '#ffffff') +
    line('-46,-52 0,-66 46,-44', '#2f5a8c', 9),
  () => ({ x: -50, y: -72, width: 100, height: 122 }),
);
/**
 * Nine balls of foam lie on an arch over the top of the jet: the first and the last at y 60, the
 * middle one, i = 4, at 60 - 34 = 26. With a radius of 46 that one reaches up to -20, and the
 * outer ones to -206 and 206, so the bounds hold them. They are drawn last, to cover the flat end
 * of the water at 60.
 */
const spout = drawing(
  () =>
    path('M-60 470Q-40 260 -70 60H70Q40 260 60 470z', '#a9dcf7') +
    path('M-22 470Q-10 260 -26 60H20Q10 260 18 470z', '#e4f6ff') +
    oval(0, 470, 84, 18, '#f3fbff') +
    repeat(9, i => dot(-160 + i * 40, 60 - Math.sin((i / 8) * Math.PI) * 34, 46, i % 2 ? '#d5f0fd' : '#f3fbff')),
  () => ({ x: -210, y: -30, width: 420, height: 520 }),
);

/**
 * One numeral for each of the eleven steps, picked with `step - 1`. A twelfth step without an
 * entry here would put "undefined" into the sentence of `mistake`.
 */
const ORDINALS = ['一', '二', '三', '四', '五', '六', '七', '八', '九', '十', '十一'];

/**
 * A reply is its button, the words she says and, as a third part, what he says back. The good one
 * stands first and in steps 1 to 10 has no third part: he is left without an answer. Step 11 is a
 * trap where talking loses; the way out is dragging `chan` to `spot`, which lies on the cross at
 * [0, -442]. The number 11 is also written in `mistake`, in `at_1104` and in the `id`s of the
 * level's `boxes`, so adding or removing a step has to change them too.
 */
export default conversation({
  id: 30925,
  name: '你一句我一句',
  title: '吹牛吹过船长',
  loses: { strictly: { at: 1, back: 'step', offer: '复活到错误的问题' } },
  // Steps count from 1. Step 2 gives `第二个选项选：` and then whatever `replyIn` makes of the tip. In
  // step 11 no reply is right, so the sentence says not to choose, `不要选，`, before the same call.
  mistake: (tip, step) =>
    `您的操作已失误，第${ORDINALS[step - 1]}个选项${step === 11 ? '不要选，' : '选：'}${replyIn(tip)}`,
  sounds: { splash: { sound: 'splash' }, works: { sound: 'done' } },
  levelType: '搞笑',
  view: { at: [0, -65], width: 750 },
  bubbles: {
    nv_talk: { ...leftTalk(85), who: 'nv' },
    boy_talk: { ...rightTalk(170), who: 'boy' },
    whale_talk: { at: [-230, -430], voice: 'monster', who: 'eye' },
  },
  asks: 'boy_talk',
  replies: 'nv_talk',
  lines: {
    start: ['nv_talk', '比他大没用，得装得下他的牛'],
    lose: ['boy_talk', '我赢了，你从这挖到天黑吧'],
    win: ['whale_talk', '谁在挖我的鼻孔'],
    win2: ['boy_talk', '这回真上天了，不是吹的'],
  },
  steps: [
    {
      asks: '我这把胡子，能当船帆使',
      replies: [
        ['给我扎辫子', '这么短呀，给我扎辫子吧'],
        ['我辫子更长', '我辫子能绕地球三圈', '那也没我的帆呀'],
        ['该剪了', '是挺长的，该剪剪了', '剪了，船咋走'],
      ],
    },
    {
      asks: '我见过比船还大的鱼',
      replies: [
        ['是我家鱼苗', '那条呀，我家鱼缸里的鱼苗'],
        ['我见过更大的', '我见过比山还大的', '巧了，那条是我儿子钓的'],
        ['鱼见我就跑', '鱼见了我就跑', '是你没洗脚'],
      ],
    },
    {
      asks: '我一顿能吃十头牛',
      replies: [
        ['是我剩的', '那十头呀，是我吃剩的'],
        ['我吃一百头', '我一顿一百头', '那一百头，是我喂大的'],
        ['撑不撑', '那你撑不撑呀', '刚够垫个底'],
      ],
    },
    {
      asks: '我打个喷嚏，海上刮三天大风',
      replies: [
        ['我在吹汤', '那风呀，是我在吹汤'],
        ['我吹灭太阳', '我一口，吹灭太阳', '太阳还亮着呢'],
        ['多穿点', '你感冒了，多穿点', '船长，从不穿秋裤'],
      ],
    },
    {
      asks: '这岛昨天在东边，我一脚踢来的',
      replies: [
        ['给它挠痒呢', '你那脚是给它挠痒，它才游来的'],
        ['我踢过大陆', '我踢过一整块大陆', '那大陆，咋没动'],
        ['岛不会动', '岛又不会动', '你站稳了，再说一遍'],
      ],
    },
    {
      asks: '龙王见了我，都得请我喝茶',
      replies: [
        ['茶钱我给的', '他是我孙子，茶钱我给的'],
        ['玉帝请过我', '玉帝还请我喝酒呢', '那酒，是我送他的'],
        ['什么茶', '他请你喝什么茶', '海水，泡海带'],
      ],
    },
    {
      asks: '我的船，比这会喘气的岛还大',
      replies: [
        ['在我汤里', '昨天我喝汤，捞出来一条，是你的吧'],
        ['我的更大', '我的船，比天还大', '天，就挂在我桅杆上'],
        ['船在哪', '那船呢，怎么没看见', '太大了，你只看见一块'],
      ],
    },
    {
      asks: '我三岁就当船长了',
      replies: [
        ['证是我发的', '对，你那船长证，是我发的'],
        ['没出生就当', '我没出生，就当船长了', '那会儿，你妈还是我水手'],
        ['三岁真小', '三岁还尿床呢', '那叫，试水'],
      ],
    },
    {
      asks: '我一拳把天打了个洞',
      replies: [
        ['洞是我补的', '我说呢，那个洞，是我补上的'],
        ['我打了两个', '我一拳，打两个', '那两个，是我打剩的'],
        ['手疼不疼', '那你手疼不疼', '天比较疼'],
      ],
    },
    {
      asks: '我这辈子，从来没吹过牛',
      replies: [
        ['牛本来会飞', '我也没有，牛本来就会飞'],
        ['你刚吹完', '你刚才吹了九个', '那叫，谦虚'],
        ['我天天吹', '我天天吹', '承认了，你输了'],
      ],
    },
    {
      asks: '我吹不动了，铲子给你，你行你挖',
      replies: [
        ['你输了你挖', '你输了，该你挖', '我腰不好，上回扛山扛的'],
        ['我不会挖', '我不会挖', '吹了半天，连铲子都不会使'],
        ['明天再挖', '那明天再挖吧', '明天宝贝就游走了'],
      ],
      deed: '看好了，我一铲子挖到底',
      tips: '拖动铲子到沙滩上的叉',
      trap: true,
    },
  ],
  game: {
    sea: picture(backdrop('seaside')),
    whale: picture(whale, { at: [0, -640] }),
    penshui: picture(spout, { at: [0, -770], hidden: true }),
    box: picture('icon:cross-mark', { at: [0, -442], size: [110, 56] }),
    drops: picture('drops', { at: [0, -399], size: 60, has: [component('NodeAnimation', { motion: 'float' })] }),
    eye: picture(eye, { at: [-260, -560], hidden: true }),
    nv: figure(
      person('girl', {
        wears: 'playsuit',
        color: 'red',
        slots: {
          ...STRUCK,
          hat: { look: 'captainHat' },
          patch: { look: 'eyepatch' },
          chanzi: { icon: 'draw:shovel', at: 'handRight', size: 105, turn: 110, hidden: true },
        },
        acts: {
          ...DUEL,
          animation3: { motion: 'cry', mood: 'cry' },
          at_1104: { motion: 'write', mood: 'joy' }, // digs
          fei: { motion: 'float', mood: 'joy' },
        },
      }),
      { at: [-190, -440], scale: 1.36 },
    ),
    boy: figure(
      person('captain', {
        color: 'navy',
        mood: 'smug',
        slots: { ...STRUCK, beard: { look: 'longBeard', color: 'brown' } },
        acts: { ...DUEL, fei: { motion: 'float', mood: 'shocked' } },
      }),
      { at: [190, -440], scale: 1.08 },
    ),
    imgNode: group({ chan: carried('shovel', { stands: [60, -430], size: 130, hidden: true, reach: [130, 260] }) }),
    spot: touched([150, 130], { at: [0, -442] }),
  },
});
