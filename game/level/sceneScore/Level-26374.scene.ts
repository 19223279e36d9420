// The light is out, somebody from next door knocks, and she makes herself beautiful in the dark. He wants to borrow a candle.

import { drawProp, person } from '../../../art/index.ts';
import { backdrop, figure, group, picture, window } from '../../../workshop/kit/index.ts';
import { ground } from '../../../workshop/kit/interface.ts';
import { carried, makeOverScene, onFigures, painted } from './makeOver.scene.ts';

/**
 * Shorthand for things that start out of sight. The acts fei and daqiang show shi and shouqiang,
 * the level class shows bengdai and the two round hair slots, and cues show the open door and the
 * glow.
 */
const hidden = true;
/**
 * Cards of step four with the build each gives her. The values must match the body entries there,
 * since the paints of step five have to fit the figure she has by then: yujia normal, shui slim,
 * dangao round.
 */
const FIGURES = { yujia: 'normal', shui: 'slim', dangao: 'round' } as const;

/**
 * What a step can take off her is a slot of its own, named in that step's hides. Body hair exists
 * twice because the drawings made for her first figure don't fit the round one. With shengfa in
 * step three and dangao in step four, the cake's last list names jiaoshui, shengfa and shengfa_2,
 * and the level class shows maotui_yuan and maoshou_yuan instead. After tidao it shows neither, as
 * the legs are shaved. The towel bengdai has z 99 to lie over her face, and stays for one second.
 */
const her = person('woman', {
  wears: 'nothing',
  hair: 'none',
  shoes: 'slippers',
  mood: 'worried',
  slots: {
    ti: { body: 'plump' },
    yifu: { wear: 'sundress', color: 'teal', build: 'plump' },
    toufahou: { hair: 'tangled', color: 'brown' },
    lian_hou: { look: 'dirty' },
    shi: { look: 'wet', hidden },
    bengdai: { icon: 'draw:towel', at: 'face', size: 130, z: 99, hidden },
    maotui: { look: 'legHair' },
    maotui_yuan: { look: 'legHair', build: 'round', hidden },
    maoshou_yuan: { look: 'furryArms', color: '#4a3440', build: 'round', hidden },
    ...onFigures(FIGURES, {
      lajiao: painted('#ee6a50'),
      putao: painted('#b48ad8'),
      gali: painted('#f6cb3c'),
      did5: painted('#ffdcae'),
    }),
  },
  acts: {
    daiji: { motion: 'idle', mood: 'worried' },
    huang: { motion: 'scared', mood: 'scared' },
    dai: { motion: 'idle', mood: 'shocked' },
    fei: { motion: 'faint', mood: 'dizzy', shows: ['shi'] },
  },
});
/**
 * The same man is placed twice, as kan in the window of the closed door and as nan in the open
 * doorway, so a change here shows in both. The water pistol stays hidden until daqiang, which
 * plays only after the losing ending has opened the door.
 */
const him = person('man', {
  wears: 'pyjamas',
  color: 'blue',
  slots: { shouqiang: { icon: 'water-pistol', at: 'handRight', size: 120, hidden } },
  acts: {
    animation: { motion: 'knock', mood: 'happy' },
    kaixin: { motion: 'clap', mood: 'joy' },
    daiji2: { motion: 'scared', mood: 'scared' },
    daqiang: { motion: 'point', mood: 'scared', shows: ['shouqiang'] },
  },
});

/**
 * Unlike a hidden prop, the candle stands on the table from the start and can be dragged too
 * early; not_5 is the answer to that, and the level class ties the candle to step five. His bubble
 * names both kan and nan, because the endings hide nanMask and show the door group with the other
 * figure. The open door covers the place of the closed one, as -330 - 48 = -378 at the same scale.
 * The deed brings two drawings, her lit skin and a burning candle in her hand, while the did5 cue
 * adds the glow around her.
 */
export default makeOverScene({
  id: 26374,
  name: '素颜不敢开门',
  title: '开门前帮她变美',
  TimerNum: 150,
  levelType: '变美',
  sounds: { once_lose2: { sound: 'hit' } },
  who: 'nv',
  speaks: 'nv_talk',
  view: { at: [0, -60], width: 740 },
  bubbles: {
    nv_talk: { at: [110, 215], tail: 'right' },
    nan_talk: { at: [-215, 165], who: ['kan', 'nan'] },
  },
  vain: { men: { brought: ['nan_talk', '门还关着呢，递不出来'], else: ['nan_talk', '门铃没电，我用手敲的'] } },
  lines: {
    not_5: ['nv_talk', '先收拾利索，再点灯'],
    '10001': ['nan_talk', '我是隔壁小王，你家也黑着吗'],
    '10002': ['nv_talk', '坏了，停电停得我脸都没洗'],
    win: ['nan_talk', '太好了，我就是来借蜡烛的'],
    win2: ['nv_talk', '我收拾了一个钟头，你借蜡烛'],
    lose: ['nan_talk', '妈呀，停电还闹鬼'],
    lose2: ['nan_talk', '别过来，我有水枪'],
  },
  steps: [
    {
      asks: '头发摸着像个鸟窝',
      hides: ['toufahou'],
      cards: {
        shuzi: ['梳子', 'comb', '通了，还梳出一片叶子', { hair: 'wavy', color: 'brown' }],
        jiandao: ['剪刀', 'icon:scissors', '摸黑剪的，剪到哪算哪', { hair: 'tuft', color: 'brown' }],
        bianpao: ['鞭炮', 'firecrackers', '亮是亮了一下，头也炸了', { hair: 'spiky', color: 'black' }],
      },
    },
    {
      asks: '找蜡烛蹭了一脸灰',
      hides: ['lian_hou'],
      cards: {
        mianmo: ['湿毛巾', 'towel', '擦干净了，原来我长这样'],
        jiazi: ['夹子', 'icon:clamp', '脸是小了，疼得直眨眼', [{ look: 'dirty' }, { look: 'tears' }]],
        huazhuang: [
          '化妆盒',
          'makeup',
          '太黑，口红涂眉毛上了',
          [{ look: 'dirty' }, { look: 'crookedBrows', color: 'red' }],
        ],
      },
    },
    {
      asks: '一冬天没刮，秋裤都省了',
      hides: ['maotui'],
      cards: {
        tidao: ['刮毛刀', 'icon:razor', '刮完了，明天得买秋裤'],
        jiaoshui: ['胶水', 'glue', '粘住了，连拖鞋一起', { look: 'legHair' }],
        shengfa: [
          '生发水',
          'sprayBottle',
          '拿错瓶了，手上也长了',
          [{ look: 'legHair' }, { look: 'furryArms', color: '#4a3440' }],
        ],
      },
    },
    {
      asks: '裙子绷得紧，喘气得预约',
      hides: ['ti', 'yifu'],
      cards: {
        yujia: [
          '瑜伽垫',
          'yogaMat',
          '练了两下，裙子松口气了',
          [{ wear: 'sundress', color: 'teal' }, { body: 'normal' }],
        ],
        shui: [
          '光喝水',
          'waterBottle',
          '饿成这样，门都拉不动',
          [{ wear: 'sundress', color: 'teal', build: 'slim' }, { body: 'slim' }],
        ],
        dangao: [
          '蛋糕',
          'icon:shortcake',
          '一口没剩，裙子投降了',
          [{ wear: 'sundress', color: 'teal', build: 'round' }, { body: 'round' }],
          ['jiaoshui', 'shengfa', 'shengfa_2'],
        ],
      },
    },
    {
      asks: '乌漆麻黑的，脸色咋才能好看',
      tips: '拖动蜡烛给她',
      hides: ['ti', 'yujia_2', 'shui_2', 'dangao_2'],
      cards: {
        lajiao: ['辣椒面', 'icon:hot-pepper', '红是红了，像刚跟人吵完', { body: 'normal', skin: '#ee6a50' }],
        putao: ['葡萄汁', 'icon:grapes', '紫得发亮，像根茄子', { body: 'normal', skin: '#b48ad8' }],
        gali: ['咖喱', 'icon:curry-rice', '黄澄澄的，就差一碗米饭', { body: 'normal', skin: '#f6cb3c' }],
      },
      deed: [
        '烛光一照，谁都好看',
        [
          { body: 'normal', skin: '#ffdcae' },
          { icon: drawProp('waxCandle', { on: 1 }), at: 'handLeft', size: 96 },
        ],
      ],
    },
  ],
  comes: { '10002': { nv: -600 } },
  cues: {
    '10002': { nv: 'huang' },
    '1': { nv: 'daiji' },
    did5: { guang: true },
    win: { men: false, nanMask: false, door: true, nan: 'kaixin' },
    win2: { nv: 'dai' },
    lose: { men: false, nanMask: false, door: true, nan: 'daiji2' },
    lose2: { nan: 'daqiang', nv: { x: 190, y: -565, does: 'fei' } },
  },
  game: {
    room: picture(backdrop('room', 'night')),
    men: picture('door', { stands: [-215, -378], scale: 1.22 }),
    nanMask: window(
      [146, 176],
      { sky: ground('#3b3a6e', { size: [146, 176] }), kan: figure(him, { at: [0, -370], scale: 0.8 }) },
      { at: [-215, 35] },
    ),
    door: group(
      {
        kai: picture(drawProp('door', { open: 1, beyond: '#3b3a6e' }), { stands: [0, -48], scale: 1.22 }),
        nan: figure(him, { at: [0, -20], scale: 0.84 }),
      },
      { at: [-215, -330], hidden },
    ),
    guang: picture('glow', { at: [110, -100], size: 760, opacity: 130, hidden }),
    zhuozi: picture('table', { stands: [290, -410], size: 170 }),
    nv: figure(her, { at: [110, -395], scale: 1.08 }),
  },
  boxes: { candle: carried('waxCandle', { at: [290, -258], size: 96 }) },
});
