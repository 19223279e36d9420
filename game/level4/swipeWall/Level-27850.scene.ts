// A clerk has woken up in the palace and a consort in the office. Each gets back what she knows, and both go
// home. The emperor still wants to know about weekends. Two women have traded centuries and kept their job.

import { line, rect } from '../../../art/draw.ts';
import { byItself, COVERED, drawing, drawProp, outfit, person } from '../../../art/index.ts';
import { backdrop, cover, figure, group, picture, window } from '../../../workshop/kit/index.ts';
import { pairStoryScene } from './pairStory.scene.ts';

/** Two centuries side by side. */
const worlds = (left: ReturnType<typeof backdrop>, right: ReturnType<typeof backdrop>) => ({
  zuo: window([375, COVERED.height], { view: picture(left) }, { at: [-188, 0] }),
  you: window([375, COVERED.height], { view: picture(right) }, { at: [188, 0] }),
  feng: picture(cover().art!, { size: [8, COVERED.height] }),
});
/**
 * The icon is given without the `icon:` that the choice's own picture has, so 'icon:keyboard'
 * becomes 'keyboard' here, but drawn things keep their `draw:`, as with 'draw:writingBrush'. The
 * steps that use it pass a single result and not a `first` and `second`, so the thing looks the
 * same in either woman's hand.
 */
const held = (icon: string, size = 100) => ({ icon, at: 'handRight', size }) as const;
/** Of wood and gold, on a red cord. */
const plaque = drawing(
  () =>
    line('50,0 50,24', '#d8232f', 7) +
    rect(14, 20, 72, 100, '#f0b23a', 14) +
    rect(24, 30, 52, 80, '#a8702a', 8) +
    line('38,48 62,48', '#ffe39a', 7) +
    line('50,48 50,94', '#ffe39a', 7) +
    line('38,72 62,72', '#ffe39a', 7) +
    line('36,94 64,94', '#ffe39a', 7) +
    line('50,120 50,150', '#d8232f', 12),
);
/**
 * Three places share it: the robe the clerk wakes up in, the picture on the choice and the robe
 * put on by that choice. What is picked is therefore what gets worn, down to trim and sash.
 */
const ROBE = { color: 'red', trim: 'gold', sash: 'gold' } as const;
/**
 * The consort's starting clothes and `SUIT` both take it from here. They have to look alike,
 * because the blouse choice leaves her as she is and counts on her wearing it already.
 */
const BLOUSE = { color: 'white', collar: 'navy', sleeve: 'long' } as const;
/**
 * Kept apart from the blouse because in `inOffice` it fills a slot of its own, `qun`. `SUIT` adds
 * it after the blouse, so in the choice's picture the skirt is painted over the blouse's hem.
 */
const SKIRT = { color: 'navy', length: 0.55, flare: 8 } as const;
/**
 * It is worn and drawn from the same list. The clerk gets both pieces through `shows`, and the
 * picture on the choice joins the svg of each piece taken by itself. For the consort that choice
 * is an empty `second: {}`: she still has `inOffice` on, so there is nothing to add or hide.
 */
const SUIT = [
  { wear: 'top', ...BLOUSE },
  { wear: 'skirt', ...SKIRT },
] as const;
/**
 * The style is the wrong one but the colour is her own. In the fourth step the short hair comes in
 * brown, so the right pick gives her back the brown bob she has in `map1`. That step hides the
 * slot `hair` for both women, or the old hair would stay under the new.
 */
const clerk = { hair: 'palace', hairColor: 'brown' } as const;
/**
 * Her black is kept by the palace hair in the fourth step, so a wrong pick also shows the other
 * woman's colour. She is second in `people`, and so second in `ends`: after winning she stands at
 * x -150 beside the emperor, while the clerk is out at -700. After losing she needs his place at
 * 170, which is why `goes.lost` sends him to 700.
 */
const consort = { hair: 'bob', hairColor: 'black' } as const;
/** Her clothes in the wrong century. */
const inPalace = { yi: { wear: 'palace', ...ROBE } } as const;
/**
 * Two slots here against one in `inPalace`, which is why the robe choice hides `yi` and `qun` for
 * the consort but `yi` alone for the clerk. Leave out `qun` and the skirt would stay on together
 * with the robe.
 */
const inOffice = { yi: { wear: 'top', ...BLOUSE }, qun: { wear: 'skirt', ...SKIRT } } as const;

/**
 * The visitors in the fifth step hang on the order of its `next` list: `next_5` goes with the
 * first entry, `next_5_2` with the second, and so on. The boss is sent away at the third as the
 * eunuch speaks. The fifth has no bubble and no words; it leaves time for the consort to go off to
 * x -640 with the eunuch, before `next_5_6` brings her back to -150 while the maid talks. Take
 * that entry out and the maid's line moves up to the moment of leaving. At the end `after_over`
 * swaps the halves behind the women, so each stands in her own century without moving.
 */
export default pairStoryScene({
  id: 27850,
  name: '娘娘来上班了',
  title: '帮两人回自己的朝代',
  levelType: '搞笑',
  view: {
    at: [0, -160],
    width: 700,
    of: {
      office0: picture(backdrop('office')),
      a0: figure(
        person('consort', {
          color: 'red',
          mood: 'smug',
          slots: { pai: { icon: 'identification-card', at: 'chest', size: 90 } },
        }),
        { at: [-140, -560] },
      ),
      b0: figure(person('woman', { hair: 'bob', hairColor: 'brown', wears: 'blouseAndSkirt', mood: 'shocked' }), {
        at: [140, -560],
      }),
    },
  },
  calls: '原先穿宫装的小王',
  inHand: true,
  caption: '一早醒来，真换了',
  people: [
    person('woman', {
      ...clerk,
      wears: 'nothing',
      shoes: 'flats',
      slots: inPalace,
      acts: {
        at_hint_1: { motion: 'lookAround', mood: 'shocked' },
        at_over: { motion: 'wave', mood: 'joy' },
        at_lost: { motion: 'still', mood: 'cry' },
      },
    }),
    person('woman', {
      ...consort,
      wears: 'nothing',
      shoes: 'heels',
      slots: inOffice,
      acts: {
        at_hint_1: { motion: 'handsOnHips', mood: 'shocked' },
        at_over: { motion: 'wave', mood: 'joy' },
        at_won: { motion: 'talk', mood: 'smug' },
        at_won_2: { motion: 'clap', mood: 'joy' },
        at_lost: { motion: 'still', mood: 'cry' },
      },
    }),
  ],
  bubbles: {
    talk1: { at: [-160, 0], who: ['a1', 'end1', 'nv1'] },
    talk2: { at: [160, 0], who: ['b1', 'end2', 'nv2'], tail: 'right' },
    gong_talk: { at: [-250, 70], who: 'gong' },
    ban_talk: { at: [250, 70], tail: 'right', who: 'ban' },
    nu_talk: { at: [-250, 70], voice: 'girl', who: 'nu' },
    di_talk: { at: [200, 20], tail: 'right' },
    niang_talk: { at: [-160, 20], who: 'end2', mood: 'happy' },
  },
  goes: {
    // People of both worlds come by and say what they think, and one of them takes the consort along.
    '5_2': { ban: [285, -390], tong: [50, -365] },
    next_5: { ban: [285, -390], tong: [50, -365] },
    next_5_2: { gong: [-300, -400] },
    next_5_3: { ban: [640, -400], tong: [700, -370] },
    next_5_5: { gong: [-700, -400], role2: [-640, -540], nu: [-310, -400] },
    next_5_6: { role2: [-150, -540] },
    hint_6: { nu: [-640, -400] },
    lost: { di: [700, -540] },
  },
  lines: {
    begin: ['talk1', '加班到半夜，真想进宫当娘娘'],
    begin_2: ['talk2', '在宫里等皇上，真想出去上班'],
    over: ['talk1', '东西拿齐了，各回各朝'],
    won: ['niang_talk', '皇上，臣妾学了个词，叫双休'],
    won_2: ['di_talk', '准了，那奏折谁批'],
    lost: ['talk1', '回不去了，皇上让我写周报'],
    lost_2: ['talk2', '本宫也回不去，今晚还加班'],
  },
  steps: [
    {
      asks: '先认门，两块牌子各是谁的',
      left: ['工牌', 'icon:identification-card', { icon: 'identification-card', at: 'chest', size: 80, dy: 40 }],
      right: ['腰牌', plaque, { icon: plaque, at: 'chest', size: 84, dy: 96, z: 90 }],
      first: 'left',
      says: ['照片真丑，是我没错', '三斤重，这才叫牌子'],
      wrong: ['这牌子滴不开门，能砸开', '画像画得这么小，谁画的'],
    },
    {
      asks: '写点东西，看谁的手认得',
      left: ['毛笔', 'writingBrush', held('draw:writingBrush', 120)],
      right: ['键盘', 'icon:keyboard', held('keyboard')],
      first: 'right',
      says: ['收到，好的，手自己会打', '写个安字，一气呵成'],
      wrong: ['写了个收到，墨洒一桌', '这琴怎么弹不响'],
    },
    {
      asks: '困了，喝哪杯才醒',
      left: ['参茶', 'icon:teacup-without-handle', held('teacup-without-handle')],
      right: ['冰咖啡', 'icon:cup-with-straw', held('cup-with-straw')],
      first: 'right',
      says: ['就是这个苦味，像开周会', '暖到脚底，本宫想起御花园了'],
      wrong: ['喝完身上发烫，还是困', '谁给本宫下的药，真苦'],
    },
    {
      asks: '头发也得各回各朝',
      hides: ['hair'],
      left: ['利索短发', 'head', { hair: 'bob', color: 'brown' }],
      right: ['旗头', 'head', { hair: 'palace', color: 'black' }],
      first: 'left',
      says: ['脖子终于不用顶着花瓶了', '头一沉，心里就踏实'],
      wrong: ['再戴下去，颈椎要告我', '头上空了，走路都飘'],
    },
    {
      asks: '衣裳换回来，待会有人来查',
      left: [
        '宫装',
        outfit('palace', ROBE),
        {
          first: { shows: { wear: 'palace', ...ROBE }, hides: ['yi'] },
          second: { shows: { wear: 'palace', ...ROBE }, hides: ['yi', 'qun'] },
        },
      ],
      right: [
        '衬衫裙',
        drawing(() => SUIT.map(one => byItself(one).svg()).join('')),
        {
          first: {
            shows: SUIT,
            hides: ['yi'],
          },
          second: {},
        },
      ],
      first: 'right',
      says: ['能迈开腿了，赶地铁去', '三层，八斤，这才是衣服'],
      wrong: ['又给我套一件，热死了', '露着小腿，皇上看见得晕'],
      next: [
        ['ban_talk', '小王，你昨天让我跪下'],
        ['talk1', '老板，那是年会节目'],
        ['gong_talk', '娘娘，后宫都等着您呢'],
        ['talk2', '走，这班本宫早不想上了'],
        ['', '', 0.8],
        ['nu_talk', '娘娘又回来了，说忘了打卡'],
      ],
    },
    {
      asks: '中午了，饭在哪',
      left: ['御膳', 'icon:pot-of-food', held('pot-of-food')],
      right: ['外卖', 'icon:takeout-box', held('takeout-box')],
      first: 'right',
      says: ['满三十减五，我活过来了', '八十八道，凉了八十七道，正常'],
      wrong: ['八十八道菜，没一道加辣', '骑手要本宫给他五颗星'],
    },
    {
      asks: '鞋也别穿错了朝代',
      hides: ['shoes'],
      left: ['高跟鞋', drawProp('highHeel', { color: 'black' }), { shoes: 'heels', color: 'black' }],
      right: ['绣花鞋', 'clothShoes', { shoes: 'flats', color: 'red' }],
      first: 'left',
      says: ['嗒嗒嗒，听着像下班', '走十步就到头，这屋真小'],
      wrong: ['踩着软，一软就想躺', '崴了一下，以为有刺客'],
    },
    {
      asks: '给家里报个信，就说要回来了',
      left: ['信鸽', 'icon:dove', held('dove', 120)],
      right: ['手机', 'phone', held('mobile-phone', 80)],
      first: 'right',
      says: ['六十个未读，都是我妈', '飞吧，告诉皇上备膳'],
      wrong: ['鸽子已读不回，还冲我咕', '对着它说了半天，没人跪'],
    },
    {
      asks: '最后，拿上回去的盘缠',
      left: ['金元宝', 'ingot', held('draw:ingot')],
      right: ['交通卡', 'icon:credit-card', held('credit-card')],
      first: 'right',
      says: ['余额两块，正好到家', '一锭够买座宅子，就买头发绳'],
      wrong: ['地铁不收金子，保安收', '本宫拿它刮了刮指甲'],
    },
  ],
  map1: {
    ...worlds(backdrop('office', 'night'), backdrop('palace', 'night')),
    a1: figure(
      person('woman', {
        hair: 'bob',
        hairColor: 'brown',
        wears: 'blouseAndSkirt',
        color: 'navy',
        acts: { at_begin: { motion: 'wipe', mood: 'sleepy' } },
      }),
      { at: [-160, -540] },
    ),
    b1: figure(person('consort', { color: 'red', acts: { at_begin_2: { motion: 'cry', mood: 'sleepy' } } }), {
      at: [160, -540],
    }),
  },
  map2: {
    ...worlds(backdrop('palace'), backdrop('office')),
    after_over: group(worlds(backdrop('office'), backdrop('palace')), { hidden: true }),
    gong: figure(person('eunuch', { acts: { at_next_5_3: { motion: 'bow', mood: 'happy' } } }), {
      at: [-640, -400],
      scale: 0.78,
    }),
    nu: figure(
      person('woman', {
        hair: 'buns',
        wears: 'palace',
        color: 'green',
        acts: { at_next_5_6: { motion: 'talk', mood: 'shocked' } },
      }),
      {
        at: [-640, -400],
        scale: 0.78,
      },
    ),
    tong: figure(person('clerk', { hair: 'curly', wears: 'cardigan', mood: 'shocked' }), {
      at: [700, -370],
      scale: 0.74,
    }),
    ban: figure(person('boss', { acts: { at_next_5: { motion: 'point', mood: 'bored' } } }), {
      at: [640, -400],
      scale: 0.78,
    }),
  },
  map3: {
    palace: picture(backdrop('palace')),
    di: figure(
      person('emperor', {
        acts: {
          at_won: { motion: 'still', mood: 'joy' },
          at_won_2: { motion: 'think', mood: 'worried' },
        },
      }),
      { at: [170, -540] },
    ),
    /** Each has to stay where she doesn't belong. */
    page_lost: group(worlds(backdrop('palace', 'evening'), backdrop('office', 'evening')), { hidden: true }),
  },
  ends: [
    { at: [-700, -540], lost: [-170, -540] },
    { at: [-150, -560], lost: [170, -540] },
  ],
});
