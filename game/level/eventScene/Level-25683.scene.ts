// Three stars are late for the photo of their film, and three extras have to look like the poster. They do so too well.

import { byItself, drawProp, person } from '../../../art/index.ts';
import { area, backdrop, figure, group, picture, standee } from '../../../workshop/kit/index.ts';
import { carried, eventScene, touched } from './eventScene.scene.ts';

const hidden = { hidden: true } as const;
const FEET = { at: [0, -260], scale: 0.95 } as const;
const body = (x: number) => ({ at: [x, -318], size: [190, 520], scale: 0.82 }) as const;

const lady = person('consort', {
  mood: 'happy',
  slots: { flower: { icon: 'hibiscus', at: 'head', size: 74, dx: 34, dy: 10 } },
});
const ruler = person('emperor', { mood: 'smug' });
const general = person('soldier', { mood: 'angry', slots: { belt: { look: 'belt', color: 'brown' } } });

const left = person('consort', {
  hair: 'short',
  slots: {
    face: { face: 'bored' },
    face2: { face: 'happy', ...hidden },
    hair2: { hair: 'palace', color: 'black', ...hidden },
    buns: { look: 'roundBelly', color: 'pink' },
    flower: { icon: 'hibiscus', at: 'handLeft', size: 84 },
    flower2: { icon: 'hibiscus', at: 'head', size: 74, dx: 34, dy: 10, ...hidden },
  },
  acts: { reaches: { motion: 'holdUpLeft' } },
});
const middle = person('emperor', {
  wears: 'shorts',
  color: 'sky',
  shoes: 'slippers',
  mood: 'smug',
  slots: { rolled: { wear: 'emperor', length: 0.2, flare: 12 }, robe: { wear: 'emperor', ...hidden } },
  acts: { animation: { motion: 'wave', mood: 'smug' }, lowered: { motion: 'idle', mood: 'smug' } },
});
const right = person('soldier', {
  wears: 'nothing',
  shoes: 'none',
  mood: 'angry',
  slots: {
    jacket: { wear: 'top', color: '#6f8a4a', sleeve: 'long', buttons: 'gold', collar: '#4f6538' },
    rolled: { wear: 'trousers', color: '#5d7a45', length: 0.42 },
    trousers: { wear: 'trousers', color: '#5d7a45', ...hidden },
    fringe: { look: 'longFringe', color: 'black' },
    beard: { look: 'beard', color: 'white' },
    short: { icon: 'draw:belt', at: 'chest', size: 84, dy: 92 },
    belt: { look: 'belt', color: 'brown', ...hidden },
    boots: { shoes: 'boots', color: 'brown', ...hidden },
  },
});

export default eventScene({
  id: 25683,
  name: '替身一点不像',
  title: '让替身跟海报一样',
  loses: { seconds: 150 },
  levelType: '找茬',
  view: { at: [0, -200], width: 740 },
  photo: true,
  bubbles: {
    zuo_talk: { at: [-250, -60], voice: 'girl' },
    zhong_talk: { at: [20, -60], mood: 'happy' },
    you_talk: { at: [250, -60], tail: 'right' },
    daoyan_talk: { at: [255, -430], who: 'camera', tail: 'right', voice: 'oldMan' },
    star_talk: { at: [-110, -290], mood: 'angry' },
  },
  lines: {
    start: ['daoyan_talk', '明星堵车，我眼镜也丢了'],
    wish_1: ['daoyan_talk', '左边那位，魂没进片场'],
    wish_2: ['daoyan_talk', '娘娘的头，咋轻了一斤'],
    wish_3: ['daoyan_talk', '海报上的花，不长在那儿'],
    wish_4: ['daoyan_talk', '娘娘的早饭，好像也想上镜'],
    wish_6: ['daoyan_talk', '皇上这是上朝，还是下海'],
    wish_7: ['daoyan_talk', '海报上，没人跟我打招呼'],
    wish_8: ['daoyan_talk', '将军没眼睛，拿啥瞄准'],
    wish_9: ['daoyan_talk', '将军一夜老了三十岁'],
    wish_11: ['daoyan_talk', '将军是怕敌人，还是怕热'],
    wish_12: ['daoyan_talk', '右边脚底下，我数出十个点点'],
    wish_5: ['zhong_talk', '朕站不稳，谁在脚下使坏'],
    wish_10: ['daoyan_talk', '我眯着眼看，腰那儿不太像'],
    early: ['daoyan_talk', '一点不像，粉丝会退票的'],
    clothes: ['zhong_talk', '先拉衣服，龙袍还卷着呢'],
    late: ['daoyan_talk', '明星快到了，替身可以回家了'],
    win: ['daoyan_talk', '太像了，这海报就你们三个上'],
    win2: ['star_talk', '让我进去，我就是海报上那个'],
    win3: ['daoyan_talk', '我眯着眼看，一点不像，保安'],
  },
  steps: [
    { id: 1, tips: '点击左边替身的脸', says: ['zuo_talk', '走神了，在想盒饭'] },
    { id: 2, tips: '下滑左边替身的头发', says: ['zuo_talk', '娘娘的头发好重，一斤二两'] },
    { id: 3, tips: '上滑左边替身手里的花', says: ['zuo_talk', '拿半天了，手酸，放头上吧'] },
    { id: 4, tips: '右滑左边替身的肚子', says: ['zuo_talk', '吃了六个包子，吸口气藏起来'] },
    { id: 5, tips: '点击地上的香蕉皮', says: ['zuo_talk', '谁扔的香蕉皮，差点摔了皇上'] },
    { id: 6, tips: '下滑中间替身的衣服', says: ['zhong_talk', '天热，龙袍先卷起来了'] },
    { id: 7, tips: '下滑中间替身举着的手', says: ['zhong_talk', '动画片里的皇上都这么摆'] },
    { id: 8, tips: '上滑右边替身的刘海', says: ['you_talk', '头发太长，我以为天黑了'] },
    { id: 9, tips: '左滑右边替身的胡子', says: ['you_talk', '隔壁组演圣诞老人，忘摘了'] },
    { id: 10, tips: '点击右边替身的皮带', says: ['you_talk', '皮带短了一截，借的我弟的'] },
    { id: 11, tips: '下滑右边替身的裤腿', says: ['you_talk', '裤腿一放，敌人就怕了'] },
    { id: 12, tips: '拖动靴子给右边的替身', says: ['you_talk', '两只都穿上，就不摔跤了'] },
  ],
  vain: {
    haibao: ['daoyan_talk', '海报不用改，改人'],
    zuo: ['zuo_talk', '我哪不像了'],
    zhong: ['zhong_talk', '朕觉得挺像的'],
    you: ['you_talk', '我演的啥来着'],
  },
  game: {
    set: picture(backdrop('stage')),
    haibao: picture(
      drawProp('photo', { people: [], high: 300 }),
      { at: [0, 185], size: [390, 260] },
      {
        lady: picture(standee(lady, 0.4), { at: [-118, 2] }),
        ruler: picture(standee(ruler, 0.4), { at: [0, 2] }),
        general: picture(standee(general, 0.4), { at: [118, 2] }),
      },
    ),
    zuo: group(
      {
        zuo_sk: figure(left, FEET),
        zuo_lian_box: touched([110, 80], { at: [0, 130] }),
        zuo_toufa_box: touched([130, 88], { at: [0, 215] }),
        zuo_duzi_box: touched([120, 120], { at: [0, -35] }),
        zuo_shou_box: touched([90, 110], { at: [-85, -70] }),
      },
      body(-245),
    ),
    zhong: group(
      {
        zhong_sk: figure(middle, FEET),
        zhong_yifu_box: touched([150, 290], { at: [0, -60] }),
        zhong_shou_box: touched([100, 150], { at: [95, 90] }),
      },
      body(0),
    ),
    you: group(
      {
        you_sk: figure(right, FEET),
        you_jiao_box: area([160, 100], { at: [0, -235] }),
        you_kujiao_box: touched([140, 90], { at: [0, -136] }),
        you_yaodai_box: touched([130, 80], { at: [0, -48] }),
        you_xiaba_box: touched([110, 88], { at: [0, 84] }),
        you_toufa_box: touched([130, 80], { at: [0, 165] }),
      },
      body(245),
    ),
    xiangjiaopi: touched('bananaPeel', { at: [-115, -545], size: 100 }),
    xiezi: carried(byItself({ shoes: 'boots', color: 'brown' }), { at: [60, -590], size: 110 }),
    camera: touched('icon:camera', { at: [285, -590], size: 130 }),
    star: figure(
      person('consort', {
        mood: 'angry',
        slots: { flower: { icon: 'hibiscus', at: 'head', size: 74, dx: 34, dy: 10 } },
      }),
      {
        at: [-560, -660],
        scale: 0.86,
      },
    ),
  },
});
