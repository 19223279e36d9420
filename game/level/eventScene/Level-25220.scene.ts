// A rocket is eight parts short, and grandma has packed far too much. What she packed is exactly what is missing.

import { rect } from '../../../art/draw.ts';
import { drawing, drawProp, person } from '../../../art/index.ts';
import { area, backdrop, component, figure, group, picture } from '../../../workshop/kit/index.ts';
import { carried, eventScene, onShelf, touched } from './eventScene.scene.ts';

const hidden = true;
const shakes = component('NodeAnimation', { motion: 'swing', size: 4, seconds: 0.5 });

const pilot = person('clerk', {
  wears: 'overalls',
  color: 'orange',
  mood: 'worried',
  acts: {
    at_start: { motion: 'idle', mood: 'worried' },
    at_2: { motion: 'happy', mood: 'happy' },
    at_5: { motion: 'thumbsUp', mood: 'happy' },
    at_8: { motion: 'scared', mood: 'shocked' },
  },
});
const gran = person('oldWoman', {
  mood: 'happy',
  slots: { key: { icon: 'old-key', at: 'handRight', size: 84, hidden } },
  acts: {
    at_start2: { motion: 'handsOnHips', mood: 'smug' },
    at_9: { motion: 'wave', mood: 'angry', shows: ['key'] },
  },
});
const engineer = person('worker', {
  mood: 'bored',
  slots: { list: { icon: 'clipboard', at: 'handLeft', size: 90 } },
  acts: {
    at_1: { motion: 'think', mood: 'cry' },
    at_3: { motion: 'clap', mood: 'joy' },
    at_win: { motion: 'wave', mood: 'joy' },
  },
});
const IN_CABIN = { scale: 0.24 } as const;

/** Of the open suitcase in which she sits. */
const front = drawing(
  () => rect(0, 0, 140, 42, '#3f9be0', 8) + rect(0, 18, 140, 5, '#2f7fc0') + rect(56, 20, 28, 8, '#4a3b5c', 3),
);
const SUITCASE = { stands: [-215, -457], size: 96 } as const;

export default eventScene({
  id: 25220,
  name: '奶奶送我上太空',
  title: '用奶奶的行李修好火箭',
  loses: { at: 1, back: 'mistake' },
  levelType: '搞笑',
  view: { at: [0, -170], width: 740 },
  bubbles: {
    gran_talk: { at: [-270, -130], who: ['gran', 'packed', 'after_8'] },
    pilot_talk: { at: [-130, -110] },
    engineer_talk: { at: [290, -90], tail: 'right' },
    cabin_talk: { at: [30, -50], who: 'she' },
  },
  lines: {
    start: ['engineer_talk', '还有五分钟发射，零件一个没到'],
    wish_1: ['engineer_talk', '油箱空了，得来点够冲的'],
    wish_2: ['engineer_talk', '天线光剩根杆，信号都接不住'],
    wish_4: ['pilot_talk', '椅子上啥也没拴，我得飘起来'],
    wish_5: ['pilot_talk', '这驾驶台，手都没处抓'],
    wish_6: ['pilot_talk', '上去有火推，下来谁兜着我'],
    wish_7: ['pilot_talk', '我睡觉死，没人喊能睡到火星'],
    wish_3: ['gran_talk', '那条缝，得拿最粘牙的堵'],
    wish_8: ['pilot_talk', '奶奶，最沉的那箱装的啥'],
    opened: ['gran_talk', '最沉的就是我，别落下'],
    start2: ['gran_talk', '奶奶的行李到了，一件都不许扔'],
    win: ['engineer_talk', '点火，这味儿咋这么香'],
    win2: ['cabin_talk', '到了天上多吃点，上面不长秤'],
  },
  vain: {
    pilot: {
      else: ['pilot_talk', '奶奶，我是去太空，不是去住校'],
      brought: ['pilot_talk', '别给我，装火箭上才管用'],
    },
    trunk: ['gran_talk', '这个最沉，里面有贵重的'],
    gran: { brought: ['gran_talk', '给我干啥，往火箭上装呀'] },
    engineer: {
      else: ['engineer_talk', '我学了八年火箭，不如她一口锅'],
      brought: ['engineer_talk', '图纸上没写这个，不过你试试'],
    },
    before_3: {
      pilot: { brought: ['pilot_talk', '别给我，火箭还漏着呢'] },
      hole: {
        wool: ['engineer_talk', '缝是缝上了，还嗖嗖漏风'],
        quilt: ['engineer_talk', '捂得住热气，捂不住漏气'],
        chilli: ['engineer_talk', '别，辣得它又裂开一点'],
      },
    },
    before_4: {
      chair: {
        quilt: ['pilot_talk', '暖和，可我还是会飘走'],
        pin: ['pilot_talk', '硌得慌，我坐得更不稳了'],
      },
    },
    panel: {
      wok: ['pilot_talk', '一打方向，炒了盘菜'],
      rice: ['pilot_talk', '粘住了，只会往左拐'],
    },
    tip: { wok: ['engineer_talk', '锅兜得住菜，兜不住风'], wool: ['engineer_talk', '一根线，吊不住他'] },
    before_2: { top: { pin: ['engineer_talk', '杆有了，缺的是圆的那块'] } },
    top: { rooster: ['engineer_talk', '那是风向标，不收信号'] },
    tank: { rice: ['engineer_talk', '粽子不着火，就是香'] },
    rocket: {
      quilt: ['pilot_talk', '兜我的得在上头张开'],
      brought: ['engineer_talk', '装这儿不对，看看哪儿还缺东西'],
    },
    else: ['gran_talk', '再翻翻，奶奶啥都带了'],
  },
  steps: [
    { id: 1, tips: '拖动辣椒酱到空油箱', says: ['engineer_talk', '一勺顶三吨油，我眼泪都出来了'] },
    { id: 2, tips: '拖动炒锅到火箭顶上', says: ['pilot_talk', '信号满格，还带点葱花味'] },
    { id: 3, tips: '拖动粽子到裂缝', says: ['gran_talk', '糯米最粘，古城墙都靠它'] },
    { id: 4, tips: '拖动毛线到座椅', says: ['gran_talk', '安全带给你织个蝴蝶结'] },
    { id: 5, tips: '拖动擀面杖到驾驶台', says: ['pilot_talk', '擀面杖打方向，稳'] },
    { id: 6, tips: '拖动花棉被到火箭的红尖', says: ['gran_talk', '当降落伞，落哪儿全村都认得'] },
    { id: 7, tips: '拖动公鸡到圆窗', says: ['gran_talk', '天上没早晨，靠它叫你起床'] },
    { id: 8, tips: '双击会动的行李箱，|拖动奶奶到驾驶舱', says: ['pilot_talk', '奶奶，你咋把自己也装上了'] },
    {
      id: 9,
      trap: true,
      errorTips: '您已游戏失败，不能拖动奶奶的行李到垃圾桶',
      says: [
        ['gran_talk', '钥匙我拿走了，回家吃饭'],
        ['pilot_talk', '奶奶，那是火箭钥匙'],
      ],
    },
  ],
  game: {
    field: picture(backdrop('meadow')),
    rocket: group(
      {
        after_win: picture('fire', { at: [0, -60], size: 170, angle: 180, hidden }),
        look: picture('rocket', { stands: [0, 0] }),
        chair: picture('armchair', { stands: [-38, 284], size: 84 }),
        panel: picture('icon:control-knobs', { at: [50, 316], size: 66 }),
        tank: area([112, 84], { at: [0, 118] }),
        empty: picture('icon:fuel-pump', { at: [0, 118], size: 66 }),
        after_1: group(
          {
            sauce: picture('sauceBottle', { at: [-28, 118], size: 70 }),
            heat: picture('fire', { at: [26, 118], size: 70 }),
          },
          { hidden },
        ),
        mast: picture('stick', { at: [0, 660], size: 60 }),
        top: area([120, 120], { at: [0, 642] }),
        after_2: picture('pan', { at: [0, 690], size: 130, angle: 24, hidden }),
        before_3: picture('crack', { at: [-64, 215], size: 84 }),
        hole: area([70, 70], { at: [-64, 215] }),
        after_3: picture('zongzi', { at: [-64, 215], size: 76, hidden }),
        after_4: picture('icon:ribbon', { at: [-38, 326], size: 60, hidden }),
        after_5: picture('rollingPin', { at: [50, 346], size: 74, angle: 60, hidden }),
        tip: area([180, 125], { at: [0, 577] }),
        after_6: picture(drawProp('quilt', { color: 'red' }), { at: [0, 580], size: 120, hidden }),
        porthole: area([70, 60], { at: [0, 470] }),
        after_7: picture('icon:rooster', { at: [0, 472], size: 62, hidden }),
        flies: group({ he: figure(pilot, { at: [40, 284], ...IN_CABIN }) }, { hidden }),
        cabin: area([172, 130], { at: [0, 350] }),
        after_8: group({ she: figure(gran, { at: [-40, 284], ...IN_CABIN }) }, { hidden }),
      },
      { at: [70, -440] },
    ),
    gran: figure(gran, { at: [-285, -450], scale: 0.62 }),
    pilot: figure(pilot, { at: [-140, -450], scale: 0.62 }),
    engineer: figure(engineer, { at: [238, -450], scale: 0.62 }),
    bin: picture('bin', { stands: [335, -455], size: 80 }),
    inBin: area([70, 74], { at: [337, -396] }), // on nobody's way to the rocket, and not right above the shelf
    trunk: touched('suitcase', { ...SUITCASE, has: [shakes] }),
    packed: carried(
      drawProp('suitcase', { open: 1 }),
      { stands: [-290, -457], size: 96, reach: [150, 230], hidden },
      {
        sits: figure(person('oldWoman', { pose: 'desk', mood: 'happy' }), { at: [0, -137], scale: 0.62 }),
        front: picture(front, { at: [0, -97] }),
      },
    ),
    list: onShelf({
      chilli: ['sauceBottle', '辣椒酱'],
      wok: ['pan', '炒锅'],
      rice: ['zongzi', '粽子'],
      wool: [drawProp('wool', { color: 'red' }), '毛线'],
      pin: ['rollingPin', '擀面杖'],
      quilt: [drawProp('quilt', { color: 'red' }), '花棉被'],
      rooster: ['icon:rooster', '公鸡'],
    }),
  },
});
