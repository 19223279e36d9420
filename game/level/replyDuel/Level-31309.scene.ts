// A wolf stands at a rabbit's window and wants to come in. He only brings a cake, but nobody told her that it is her birthday.
// The window stays shut, whatever he wants. The door was open.

import { animal, drawProp } from '../../../art/index.ts';
import { area, backdrop, collage, conversation, figure, group, picture, window } from '../../../workshop/kit/index.ts';
import { BROKEN_GLASS, GLASS } from './replyDuel.scene.ts';

/**
 * Marks what starts out of sight: the broken pane with its shards, the bear, and the scratches on
 * the page of a lost game.
 */
const hidden = true;
/**
 * One drawing for both marks on the lost page, at sizes 150 and 130. They belong to the second
 * line there, the same one that has the scratching sound.
 */
const SCRATCHES = drawProp('scratches', { color: '#55467a' });
/**
 * The glass is 20 units wider and higher than the opening of 310 by 410 behind it, so it covers
 * the edge by 10 on each side; the small window of the lost page keeps the same margin with 170 by
 * 270 over 150 by 250. The opening view borrows the size but sets its own position, 110 lower, so
 * a new position here doesn't reach it.
 */
const WINDOW = { at: [-195, 20], size: [330, 430] } as const;
/**
 * The hat is the same in the opening view, at the window and in the bed. In the bed the slots are
 * spread before the blanket is added, since a fresh slots object would leave the hat out.
 */
const wolf = { wears: 'nothing', slots: { mao: { look: 'bowHat' } } } as const;
/**
 * Shared by the wolf at the window, the rabbit and the bear. The first two spread it and add their
 * own acts, while the wolf in the bed has a sleepy version under the same key instead.
 */
const talks = { animation1: { motion: 'talk', mood: 'happy' } } as const;

/**
 * Three wrong replies lose, and the revive leads back to the step of the third. In the lose run
 * '+-++-++' these are steps two, five and seven: the last step has a deed, so its first reply,
 * opening the window, counts as wrong too. What wins is the ball, which lies behind the basket at
 * [10, -430] and needs the basket held first; it may be dropped on the pane or on the rabbit. The
 * wolf then runs to x = -760 inside his window, and win3 brings him back to [0, -240], where he
 * started, while the bear makes room.
 */
export default conversation({
  id: 31309,
  name: '来者不善',
  title: '别让小兔子上当',
  loses: { at: 3, back: 'step' },
  levelType: '搞笑',
  view: {
    at: [0, -80],
    width: 750,
    of: {
      room0: picture(backdrop('room', 'night')),
      wai0: window(
        [310, 410],
        {
          lin0: picture(backdrop('forest', 'night'), { at: [0, 60], scale: 0.6 }),
          lang0: figure(animal('wolf', { mood: 'smug', slots: wolf.slots }), { at: [0, -240], scale: 1.05 }),
        },
        { at: [-195, -90] },
      ),
      boli0: picture(GLASS, { at: [-195, -90], size: WINDOW.size }),
      tu0: figure(animal('rabbit', { mood: 'worried' }), { at: [190, -445], scale: [-1.2, 1.2] }),
    },
  },
  messageAt: [0, -500],
  bubbles: {
    lang_talk: { at: [-195, 240], voice: 'monster' },
    tu_talk: { at: [205, 200], tail: 'right', voice: 'girl' },
    xiong_talk: { at: [20, 130], who: 'after_win', voice: 'monster' },
    lang2_talk: { at: [-60, 60], tail: 'right', voice: 'monster' },
  },
  asks: 'lang_talk',
  replies: 'tu_talk',
  faces: { '101_1': 'worried', '201_1': 'worried', '301_1': 'worried', '501_1': 'worried', win3: 'worried' },
  sounds: { '704': { sound: 'glass' }, lose2: { sound: 'scratch' } },
  lines: {
    start: ['tu_talk', '妈妈说了，谁来都不开窗'],
    lose: ['lang2_talk', '床真软，你去外面睡吧'],
    lose2: ['', '小兔子：开门，我是外婆呀'],
    win: ['tu_talk', '箱子里怎么还藏着一个'],
    win2: ['xiong_talk', '生日快乐，门没锁，我先进来了'],
    win3: ['lang_talk', '门没锁，那我敲窗干嘛'],
  },
  steps: [
    {
      asks: '小兔子，我是外婆呀',
      replies: [
        ['耳朵太短', '外婆的耳朵，比我的还长', '那我是外公'],
        ['外婆好', '外婆好', '真乖，把窗打开'],
        ['张嘴看看', '张开嘴，我看看牙', '好呀，你凑近点看'],
      ],
    },
    {
      asks: '我给你带了胡萝卜',
      replies: [
        ['只见尾巴', '我只看见一条尾巴', '在我肚子里，不是，在家里'],
        ['放窗台上', '放窗台上吧', '好，那你开一下窗'],
        ['甜不甜', '甜不甜呀', '你出来尝尝'],
      ],
    },
    {
      asks: '外面好冷，让我烤烤火',
      replies: [
        ['你有毛', '你那身毛，比我家被子还厚', '这是大衣，不是毛'],
        ['给你毯子', '给你条毯子', '好呀，开窗递给我'],
        ['给你火柴', '给你一根火柴', '一根不够，我得点八根'],
      ],
    },
    {
      asks: '借把刀，要长一点的',
      replies: [
        ['用你的爪子', '你有爪子，还用借刀', '爪子切不齐，会沾上奶油'],
        ['短的行吗', '短的行吗', '也行，开窗递给我'],
        ['要多长', '要多长的', '你开窗，我比给你看'],
      ],
    },
    {
      asks: '问一下，你今天几岁了',
      replies: [
        ['外婆不知道', '你是外婆，还用问我', '外婆记性不好'],
        ['八岁', '今天刚八岁', '八岁好，快开窗，让我抱抱'],
        ['你猜', '你猜猜看', '来，我抱一下就知道了'],
      ],
    },
    {
      asks: '你出来，咱们玩捉迷藏',
      replies: [
        ['你先藏', '你先藏，藏远点，我数一万下', '一万，那得数到明天'],
        ['太黑了', '外面太黑了', '我有蜡烛，八根呢，快出来'],
        ['我来藏', '好呀，我来藏', '好，外面树多，快出来藏'],
      ],
    },
    {
      asks: '不开是吧，我数到三就进来',
      also: ['tu_talk', '我的球呢'],
      replies: [
        ['别进来', '别进来，我开窗', '这就对了'],
        ['躲箱子里', '那我躲进箱子里', '别，箱子里有人，不是，有灰'],
        ['我哭了', '我哭给你看', '哭吧，我拿个碗接着'],
      ],
      deed: ['lang_talk', '哎哟，我就是来送蛋糕的'],
      takes: 'qiu',
      onto: ['boli', 'tu'], // she throws it there
      tips: '长按篮子，|拖动球到窗户',
    },
  ],
  openers: { lanzi: { by: 'hold', was: 'icon:basket', at: [10, -430], size: 130, after: 6, front: true } },
  things: { qiu: { what: 'icon:softball', at: [10, -430], size: 100, behind: 'lanzi' } },
  goes: { '704': { lang: [-760, -430] }, win3: { lang: [0, -240], after_win: [620, -400] } },
  room: { room: picture(backdrop('room', 'night')) },
  game: {
    wai: window(
      [310, 410],
      {
        lin: picture(backdrop('forest', 'night'), { at: [0, 60], scale: 0.6 }),
        lang: figure(
          animal('wolf', {
            mood: 'smug',
            slots: wolf.slots,
            acts: {
              ...talks,
              while_wrong: { motion: 'happy', mood: 'joy' },
              at_704: { motion: 'run', mood: 'cry' },
              at_win3: { motion: 'talk', mood: 'cry' },
            },
          }),
          { at: [0, -240], scale: 1.05 },
        ),
      },
      { at: WINDOW.at },
    ),
    boli: area(WINDOW.size, { at: WINDOW.at }, { before_704: picture(GLASS, { size: WINDOW.size }) }),
    after_704: group(
      { po: picture(BROKEN_GLASS, WINDOW), sui: picture('shards', { at: [-195, -365], size: 260 }) },
      { hidden },
    ),
    after_win: figure(
      animal('bear', {
        mood: 'shy',
        slots: { mao: { look: 'partyHat' }, gao: { icon: 'birthday-cake', at: 'handRight', size: 120 } },
        acts: talks,
      }),
      { at: [20, -400], scale: 0.9, hidden },
    ),
    waipo: picture(collage([drawProp('pictureFrame'), 0, 0, 200], ['icon:rabbit-face', 0, 0, 120]), {
      at: [42, 10],
      size: 116,
    }),
    before_win: picture('carton', { stands: [60, -340], size: 190 }),
    tu: figure(
      animal('rabbit', {
        mood: 'worried',
        acts: {
          ...talks,
          while_right: { motion: 'happy', mood: 'joy' },
          while_wrong: { motion: 'scared', mood: 'scared' },
          at_win3: { motion: 'talk', mood: 'shocked' },
        },
      }),
      { at: [200, -465], scale: [-1.2, 1.2] },
    ),
  },
  pages: {
    lose: {
      room2: picture(backdrop('room', 'night')),
      chuang: picture('bed', { stands: [-40, -470], size: 420 }),
      lang2: figure(
        animal('wolf', {
          mood: 'sleepy',
          slots: { ...wolf.slots, bei: { look: 'blanket' } },
          acts: { animation1: { motion: 'talk', mood: 'sleepy' } },
        }),
        { at: [-60, -420], scale: 0.95 },
      ),
      chuangwai: window(
        [150, 250],
        {
          lin2: picture(backdrop('forest', 'night'), { at: [0, 40], scale: 0.4 }),
          tu2: figure(animal('rabbit', { mood: 'cry' }), { at: [0, -150], scale: 0.5 }),
        },
        { at: [215, 125] },
      ),
      boli2: picture(GLASS, { at: [215, 125], size: [170, 270] }),
      after_lose2: group(
        {
          a: picture(SCRATCHES, { at: [255, -110], size: 150 }),
          b: picture(SCRATCHES, { at: [-250, 160], size: 130 }),
        },
        { hidden },
      ),
    },
  },
});
