// A wife questions the parrot about her husband. It can only repeat the last thing that it has heard,
// and everything in the room talks, often two at a time. It can't read subtitles. The last word is the wife's own.

import { dot, rect } from '../../../art/draw.ts';
import { drawing, drawProp, moving, person } from '../../../art/index.ts';
import {
  backdrop,
  CHAT,
  conversation,
  figure,
  group,
  hearts,
  picture,
  window,
  words,
} from '../../../workshop/kit/index.ts';

/** A thing that stirs while it speaks. */
const talks = (what: Parameters<typeof drawProp>[0], lines: readonly string[], options = {}) =>
  moving({ look: drawProp(what, options) }, {
    animation: 'still',
    ...Object.fromEntries(
      lines.flatMap(line => [
        [`at_hear_${line}`, 'shake'],
        [`at_${line[0]}`, 'still'],
      ]),
    ),
  } as { readonly animation: 'still' });

/** The cleaning robot, half under the sofa. */
const cleaner = drawing(
  () =>
    rect(0, 0, 150, 42, '#4a4560', 18) +
    rect(8, 0, 134, 12, '#8f88b5', 6) +
    dot(34, 24, 7, '#7dff9b') +
    dot(58, 24, 7, '#7dff9b') +
    rect(14, 38, 122, 8, '#2b2446', 4),
  () => ({ x: 0, y: 0, width: 150, height: 46 }),
);

const wife = person('mother', {
  idle: 'daiji',
  mood: 'angry',
  acts: { ...CHAT, at_win: { motion: 'happy', mood: 'joy' } },
});
const husband = person('father', {
  idle: 'daiji',
  mood: 'scared',
  slots: { drops: { look: 'sweat' } },
  acts: { ...CHAT, at_win: { motion: 'happy', mood: 'joy' }, at_snack: { motion: 'scared', mood: 'shocked' } },
});
const parrot = moving(
  { bird: 'icon:parrot' },
  { daiji: 'sway', shuohua: 'hop', kaixin: 'hop', shengqi: 'shake', jingya: 'shake' },
);

const taught = '它咋还会答题，是你教的吧';
const old = '这句早过去了，谁提醒它的';

export default conversation({
  id: 24754,
  name: '鹦鹉别乱说',
  title: '替鹦鹉学舌',
  closes: 'snack',
  loses: { at: 3, back: 'step' },
  levelType: '搞笑',
  view: { at: [0, -165], width: 740 },
  bubbles: {
    wife_talk: { at: [-210, 0], mood: 'angry', who: 'wife' },
    parrot_talk: { at: [10, -95], voice: 'ghost', mood: 'happy', who: 'parrot' },
    man_talk: { at: [225, 0], tail: 'right', who: 'man' },
    tv_talk: { at: [0, 280], voice: 'woman', mood: 'happy' },
    street_talk: { at: [-240, 240], who: 'streetWindow', voice: 'oldMan' },
    phone_talk: { at: [-60, 60], who: 'mobile', voice: 'woman' },
    robot_talk: { at: [60, -400], who: 'robot', voice: 'boy' },
    lift_talk: { at: [260, 200], tail: 'right', voice: 'woman' },
  },
  asks: 'wife_talk',
  replies: 'parrot_talk',
  faces: {
    '101_1': 'bored',
    '201_1': 'neutral',
    '301_1': 'happy',
    '401_1': 'smug',
    '501_1': 'worried',
    hear_6_2: 'sad',
    '601_1': 'happy',
  },
  lines: {
    start: ['wife_talk', '你嘴里没实话，鹦鹉最老实，我问它'],
    start2: ['man_talk', '它哪会答，就会学最后听见的那句'],
    hear_1: ['tv_talk', '欢迎收看天气预报'],
    hear_2: ['tv_talk', '明天大太阳'],
    hear_2_2: ['street_talk', '包子，热乎的包子'],
    hear_3: ['man_talk', '快说，给老板打的'],
    hear_3_2: ['phone_talk', '您的电话已停机'],
    hear_4: ['robot_talk', '我被卡住了'],
    hear_5: ['man_talk', '别说花盆里有钱'],
    hear_5_2: ['lift_talk', '请勿靠门'],
    hear_6: ['tv_talk', '今晚降温，请多穿衣'],
    hear_6_2: ['wife_talk', '唉，以前我老公最老实'],
    lose: ['wife_talk', '今晚你俩都睡阳台'],
    win: ['wife_talk', '听着都是实话，我买菜去了'],
    snack: ['parrot_talk', '瓜子一天两包，不然我全说'],
  },
  steps: [
    {
      asks: '今天谁来过',
      replies: [
        ['欢迎收看天气预报', '欢迎收看天气预报', '就看了个电视，行吧'],
        ['没有人来过', '没有人来过', taught],
        ['他同事来过', '他同事来过', taught],
      ],
    },
    {
      asks: '他中午吃的啥',
      replies: [
        ['热乎的包子', '包子，热乎的包子', '还行，没下馆子'],
        ['热乎的饺子', '饺子，热乎的饺子', '楼下喊的是包子，谁教你的'],
        ['明天大太阳', '明天大太阳', old],
      ],
    },
    {
      asks: '他给谁打电话了',
      replies: [
        ['您的电话已停机', '您的电话已停机', '停机好，省话费'],
        ['给老板打的', '给老板打的', '老板？我听见有人小声教你了'],
        ['热乎的包子', '包子，热乎的包子', old],
      ],
    },
    {
      asks: '那他上午躲哪儿去了',
      replies: [
        ['我被卡住了', '我被卡住了', '又钻沙发底下找钱，像他'],
        ['我被抓住了', '我被抓住了', '电视都静音了，它还认字？'],
        ['他去跑步了', '他去跑步了', taught],
      ],
    },
    {
      asks: '家里还有啥瞒着我',
      replies: [
        ['请勿靠门', '请勿靠门', '门刚刷的漆呀，早说嘛'],
        ['花盆里有钱', '花盆里有钱', '花盆里有钱，我去看看'],
        ['我被卡住了', '我被卡住了', old],
      ],
    },
    {
      asks: '那你说，他这人咋样',
      replies: [
        ['我老公最老实', '我老公最老实', '连鹦鹉都这么说'],
        ['他这人不错', '他这人不错', taught],
        ['请多穿衣', '今晚降温，请多穿衣', old],
      ],
    },
  ],
  game: {
    room: picture(backdrop('room')),
    streetWindow: figure(talks('window', ['2_2'], { open: 1 }), { at: [-250, 30], scale: 0.7 }),
    tv: figure(talks('television', ['1', '2', '6'], { on: 1 }), { at: [10, 130], scale: 0.8 }),
    before_5: group({
      after_4: group(
        {
          mute: picture('icon:muted-speaker', { at: [-78, 40], size: 56 }),
          subtitle: words('我被抓住了', { letters: 38, color: '#ffffff' }, { at: [0, -30] }),
        },
        { at: [10, 228], hidden: true },
      ),
    }),
    lift: figure(talks('liftDoor', ['5_2']), { at: [285, -215], scale: 0.72 }),
    table: picture('nightstand', { stands: [-80, -225], size: 110 }),
    mobile: figure(talks('icon:telephone', ['3_2']), { at: [-80, -110], scale: 0.9 }),
    man: figure(husband, { at: [225, -450], scale: [-0.78, 0.78] }),
    plant: picture('icon:potted-plant', { stands: [-325, -300], size: 120 }),
    robot: figure(moving({ look: cleaner }, { animation: 'still', at_hear_4: 'shake', at_4: 'still' }), {
      at: [85, -470],
    }),
    sofa: picture('sofa', { stands: [220, -485], size: 290 }),
    perch: picture(drawProp('floorLamp', { bare: 1 }), { stands: [10, -470], size: [90, 230] }),
    air: window([260, 320], { parrot: figure(parrot, { at: [0, -100], scale: 1.3 }) }, { at: [10, -145] }), // no shadow
    wife: figure(wife, { at: [-210, -490], scale: 0.84 }),
    hearts: hearts(3),
  },
});
