// A shop in an old town solves any problem. The magistrate has the
// hiccups; cured, he can at last say what he has come for: a fine.

import { rect } from '../../../art/draw.ts';
import { animal, drawing, drawProp, person } from '../../../art/index.ts';
import { backdrop, component, figure, picture } from '../../../workshop/kit/index.ts';
import { carried, makeOverScene, touched } from '../sceneScore/makeOver.scene.ts';

const hidden = true;
/** The hammer that a judge bangs on his table. */
const gavel = drawing(() => rect(-60, -26, 120, 52, '#6b3f24', 8) + rect(-60, -26, 120, 14, '#8f5a36', 8));
/** The drawer before anybody pulls it. */
const shut = drawing(() => rect(-67, -35, 134, 70, '#d4935f', 6) + rect(-20, -4, 40, 9, '#7b4a2b', 4));
const KE = { at: [20, -400], scale: 0.98 } as const;
const acts = {
  daiji: { motion: 'idle', mood: 'sad' },
  hao: { motion: 'nod', mood: 'joy' },
  huai: { motion: 'no', mood: 'angry' },
} as const;
/** In the hand of whoever got it. */
const gets = (icon: string, size = 110) => ({ icon, at: 'handRight', size }) as const;

const keeper = person('scholar', {
  color: 'teal',
  mood: 'smug',
  slots: { hu: { look: 'moustache' }, shan: { icon: 'folding-hand-fan', at: 'handLeft', size: 110 } },
  acts: {
    daiji: { motion: 'idle', mood: 'smug' },
    hao: { motion: 'thumbsUp', mood: 'joy' },
    huai: { motion: 'scared', mood: 'shocked' },
    ku: { motion: 'cry', mood: 'cry', hides: ['shan'] },
  },
});
const magistrate = person('official', {
  acts: {
    daiji: { motion: 'hop', mood: 'dizzy' },
    deng: 'idle',
    xun: { motion: 'hop', mood: 'sick' },
    bupa: { motion: 'hop', mood: 'bored' },
    tian: { motion: 'hop', mood: 'happy' },
    he: { motion: 'drink', mood: 'happy' },
    fa: { motion: 'point', mood: 'smug' },
  },
});

export default makeOverScene({
  id: 27471,
  name: '一步一道难题',
  title: '帮店主给每人选对宝贝',
  set: { swipeReach: 30 },
  loses: { at: 1 },
  levelType: '动脑',
  who: 'dian',
  speaks: 'dian_talk',
  view: { at: [0, 10], width: 740 },
  bubbles: {
    dian_talk: { at: [-215, 196] },
    hai_talk: { at: [50, 190], tail: 'right' },
    zhu_talk: { at: [50, 100], tail: 'right', voice: 'baby' },
    shu_talk: { at: [50, 190], tail: 'right' },
    lao_talk: { at: [120, 190], tail: 'right' },
    gui_talk: { at: [50, 190], tail: 'right' },
    nv_talk: { at: [50, 190], tail: 'right' },
    ye_talk: { at: [130, 166], tail: 'right', voice: 'oldMan', who: 'guan' },
    guan_talk: { at: [200, 130], tail: 'right', voice: 'oldMan' },
  },
  vain: {
    before_7: { chouti: ['dian_talk', '抽屉里是我的茶，先忙客人'] },
    dian: { bei: ['dian_talk', '我不渴，渴的是别人'] },
  },
  lines: {
    '10001': ['guan_talk', '你这店，嗝，本官要了'],
    '10002': ['dian_talk', '茶都锁抽屉了，忙完六位再喝'],
    win: ['ye_talk', '顺了，你没交税，罚五百两'],
    win2: ['dian_talk', '大人，能把茶吐出来吗'],
    lose: ['dian_talk', '不灵不要钱，您把柜台搬走吧'],
    lose2: ['guan_talk', '柜台本官，嗝，要了'],
  },
  steps: [
    {
      on: 'hai',
      asks: ['hai_talk', '我想要星星，会响还会飞'],
      cards: {
        yanhua: [
          '烟花',
          'icon:sparkler',
          [
            ['dian_talk', '拿着，让你爹点，你捂耳朵'],
            ['hai_talk', '砰，它们是跑着出来的'],
          ],
          gets('sparkler'),
        ],
        fengzheng: [
          '风筝',
          'icon:kite',
          [
            ['dian_talk', '这颗会飞，线别松'],
            ['hai_talk', '它不响，我得自己喊砰'],
          ],
          gets('kite', 130),
        ],
        jingzi: [
          '镜子',
          'mirror',
          [
            ['dian_talk', '星星都在你眼睛里'],
            ['hai_talk', '里面就我一个，我也不响'],
          ],
          gets('draw:mirror', 130),
        ],
      },
    },
    {
      on: 'zhu',
      asks: ['zhu_talk', '快过年了，我吃不下饭'],
      cards: {
        rili: [
          '日历',
          'icon:tear-off-calendar',
          [
            ['dian_talk', '翻几页，年就过完了'],
            ['zhu_talk', '翻到正月十六，胃口回来了'],
          ],
          gets('tear-off-calendar'),
        ],
        pingguo: [
          '苹果',
          'icon:red-apple',
          [
            ['dian_talk', '来一口，开开胃'],
            ['zhu_talk', '塞我嘴里，你几个意思'],
          ],
          { icon: 'red-apple', at: 'face', size: 70, dy: 40 },
        ],
        baicai: [
          '大白菜',
          'icon:leafy-green',
          [
            ['dian_talk', '清淡的，先吃这个'],
            ['zhu_talk', '我吃胖了，高兴的是谁'],
          ],
          gets('leafy-green'),
        ],
      },
    },
    {
      on: 'shu',
      asks: ['shu_talk', '我一个人住，一翻书就睡着'],
      cards: {
        xianren: [
          '仙人掌',
          'icon:cactus',
          [
            ['dian_talk', '放桌上，专治瞌睡'],
            ['shu_talk', '放下巴底下，一点头就醒'],
          ],
          gets('cactus'),
        ],
        tongluo: [
          '铜锣',
          'gong',
          [
            ['dian_talk', '敲一下，准醒'],
            ['shu_talk', '我都睡着了，谁敲呀'],
          ],
          gets('draw:gong', 130),
        ],
        pipa: [
          '琵琶',
          'pipa',
          [
            ['dian_talk', '听一段，提提神'],
            ['shu_talk', '好曲子，听着更困了'],
          ],
          gets('draw:pipa', 170),
        ],
      },
    },
    {
      on: 'lao',
      asks: ['lao_talk', '老伴骂我四十年，我耳背了，难受'],
      cards: {
        laba: [
          '大喇叭',
          'icon:megaphone',
          [
            ['dian_talk', '拿回家，别对着自己'],
            ['lao_talk', '给她用，骂得真亮，舒坦'],
          ],
          gets('megaphone'),
        ],
        mianhua: [
          '棉花',
          'foam',
          [
            ['dian_talk', '耳朵塞上，清净'],
            ['lao_talk', '清净了，我才难受呀'],
          ],
          [
            { icon: 'draw:foam', at: 'face', size: 44, dx: -57 },
            { icon: 'draw:foam', at: 'face', size: 44, dx: 57 },
          ],
        ],
        li: [
          '梨',
          'icon:pear',
          [
            ['dian_talk', '给她润润嗓子'],
            ['lao_talk', '她嗓子好着呢，是我耳朵'],
          ],
          gets('pear', 90),
        ],
      },
    },
    {
      on: 'gui',
      asks: ['gui_talk', '我站人床头，人家说怕穷不怕我'],
      cards: {
        zhangdan: [
          '账单',
          'icon:receipt',
          [
            ['dian_talk', '别说话，举着就行'],
            ['gui_talk', '举着它去，全村都吓醒了'],
          ],
          gets('receipt'),
        ],
        mianju: [
          '鬼脸面具',
          'demonMask',
          [
            ['dian_talk', '戴上，包吓人'],
            ['gui_talk', '人家夸我可爱，还摸头'],
          ],
          { icon: 'draw:demonMask', at: 'face', size: 190 },
        ],
        lingdang: [
          '铃铛',
          'icon:bell',
          [
            ['dian_talk', '先响，再出场'],
            ['gui_talk', '都以为卖糖的来了'],
          ],
          gets('bell'),
        ],
      },
    },
    {
      on: 'nv',
      asks: ['nv_talk', '相公三个月没开口，就爱挑人错'],
      cards: {
        xiangqi: [
          '象棋',
          'chessman',
          [
            ['dian_talk', '陪他下，要输，渴死我了'],
            ['nv_talk', '我走错一步，他说到天亮'],
          ],
          gets('draw:chessman', 80),
        ],
        yingwu: [
          '鹦鹉',
          'icon:parrot',
          [
            ['dian_talk', '它会说话，带回去'],
            ['nv_talk', '现在是鹦鹉跟我说话'],
          ],
          gets('parrot'),
        ],
        lajiao: [
          '辣椒',
          'icon:hot-pepper',
          [
            ['dian_talk', '吃一根，他准开口'],
            ['nv_talk', '嘴是张开了，光喘气'],
          ],
          gets('hot-pepper'),
        ],
      },
    },
    {
      on: 'guan',
      asks: ['ye_talk', '到本官了，嗝，治治这个，嗝'],
      tips: '下滑打开抽屉，|拖动茶杯给大人',
      cards: {
        dasuan: [
          '大蒜',
          'icon:garlic',
          [
            ['dian_talk', '大人，一口吞下去'],
            ['ye_talk', '嗝，现在还有味了，嗝'],
          ],
          gets('garlic', 80),
        ],
        gu: [
          '惊堂木',
          gavel,
          [
            ['dian_talk', '大人，拍一下压惊'],
            ['ye_talk', '本官天天拍，嗝，不怕'],
          ],
          { icon: gavel, at: 'handRight', size: 80 },
        ],
        tanghulu: [
          '糖葫芦',
          'tanghulu',
          [
            ['dian_talk', '大人，含一颗顺顺气'],
            ['ye_talk', '甜的，嗝，还是嗝'],
          ],
          gets('draw:tanghulu', 130),
        ],
      },
      deed: [['ye_talk', '咕咚，咕咚，咕咚']],
    },
  ],
  cues: {
    ask: { dian: 'daiji' },
    right: { dian: 'hao' },
    wrong: { dian: 'huai' },
    '10001': { guan: 'daiji' },
    '1': { hai: 'daiji', guan: 'deng' },
    yanhua: { hai: 'hao' },
    yanhua_2: { hua: true },
    fengzheng: { hai: 'huai' },
    jingzi: { hai: 'huai' },
    '2': { hai: { x: -640 }, hua: false, zhu: true },
    rili: { zhu: 'hao' },
    pingguo: { zhu: 'huai' },
    baicai: { zhu: 'huai' },
    '3': { zhu: { x: -640 }, shu: true },
    xianren: { shu: 'hao' },
    tongluo: { shu: 'shui' },
    pipa: { shu: 'shui' },
    '4': { shu: { x: -640 }, lao: true },
    laba: { lao: 'hao' },
    mianhua: { lao: 'huai' },
    li: { lao: 'huai' },
    '5': { lao: { x: -640 }, gui: true },
    zhangdan: { gui: 'hao' },
    mianju: { gui: 'huai' },
    lingdang: { gui: 'huai' },
    '6': { gui: { x: -640 }, nv: true },
    xiangqi: { nv: 'hao' },
    yingwu: { nv: 'huai' },
    lajiao: { nv: 'huai' },
    '7': { nv: { x: -640 }, guan: { x: 110, does: 'daiji' } },
    dasuan: { guan: 'xun' },
    gu: { guan: 'bupa' },
    tanghulu: { guan: 'tian' },
    did7: { guan: 'he' },
    win: { guan: 'fa' },
    win2: { dian: 'ku' },
    lose2: { dian: 'ku', guan: 'daiji' },
  },
  game: {
    jie: picture(backdrop('ancientStreet')),
    hua: picture('firework', {
      at: [40, 250],
      size: 260,
      hidden,
      has: [component('NodeAnimation', { motion: 'beat' })],
    }),
    dian: figure(keeper, { at: [-215, -330], scale: 0.98 }),
    guitai: picture('counter', { stands: [-215, -372], size: 300 }),
    zhe: picture(shut, { at: [-215, -293], size: [150, 78] }),
    kai: picture('drawer', { at: [-215, -287], size: 150, hidden }),
    guan: figure(magistrate, { at: [262, -395], scale: 0.82 }),
    hai: figure(person('boy', { hair: 'topknot', wears: 'scholar', color: 'orange', acts }), KE),
    zhu: figure(animal('pig', { mood: 'sad', acts }), { ...KE, hidden }),
    shu: figure(
      person('scholar', {
        color: 'sky',
        acts: { ...acts, shui: { motion: 'sleep', mood: 'asleep' } },
      }),
      {
        ...KE,
        hidden,
      },
    ),
    lao: figure(person('oldMan', { wears: 'scholar', color: 'brown', acts }), {
      ...KE,
      scale: 1.12,
      hidden,
    }),
    gui: figure(person('ghost', { acts: { ...acts, hao: { motion: 'holdUp', mood: 'joy' } } }), { ...KE, hidden }),
    nv: figure(
      person('woman', {
        hair: 'bun',
        wears: 'palace',
        color: 'pink',
        acts,
      }),
      { ...KE, hidden },
    ),
  },
  boxes: {
    chouti: touched([150, 78], { at: [-215, -293] }),
    bei: carried(drawProp('cup'), { at: [-215, -235], size: 96, hidden }),
  },
});
