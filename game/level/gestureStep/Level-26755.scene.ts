// A consort and a housewife are tired, each of her own life, and swap. When they are back, two husbands wash up.

import { byItself, outfit, person } from '../../../art/index.ts';
import { area, backdrop, collage, figure, group, noted, portrait } from '../../../workshop/kit/index.ts';
import { confetti, halves, heads, pair, portrayed, sortingScene, swapPuffs, TAKES } from './sorting.scene.ts';

const hidden = true;
const dishes = { icon: 'draw:dishPile', at: 'handRight', size: 110 } as const;

const consort = person('consort', { mood: 'bored', acts: { lei: { motion: 'cry', mood: 'cry' } } });
const housewife = person('mother', {
  build: 'fat',
  mood: 'worried',
  idle: 'daiji2',
  slots: { wan: dishes },
  acts: { daiji4: { motion: 'pray', mood: 'joy' } },
});

/** The housewife, as a consort. */
const inPalace = person('consort', {
  idle: 'animation',
  mood: 'happy',
  slots: {
    toushi2: { look: 'phoenixHat', hidden },
    yifu2: { wear: 'palace', color: 'gold', hidden },
    lifu: { wear: 'evening', color: 'wine', hidden },
  },
  acts: { ...TAKES, daiji: 'idle', ku: { motion: 'cry', mood: 'cry' } },
});
/** The consort, as a housewife. */
const atHome = person('mother', {
  build: 'fat',
  mood: 'shocked',
  slots: {
    yifu2pang: { wear: 'evening', color: 'wine', hidden },
    toushi2: { look: 'phoenixHat', hidden },
    gongzhuang: { wear: 'palace', color: 'gold', hidden },
    zhuang: { look: 'makeup', hidden },
  },
  acts: { ...TAKES, ku: { motion: 'cry', mood: 'cry' } },
});

const emperor = person('emperor', { mood: 'worried', slots: { wan: dishes } });
const husband = person('father', {
  mood: 'happy',
  slots: { wan: { icon: 'draw:bowl', at: 'handRight', size: 90 } },
});

export default sortingScene({
  id: 26755,
  name: '贵妃当家庭主妇',
  title: '帮助两人恢复原样',
  closes: '10011',
  levelType: '真假',
  view: portrayed(backdrop('palace'), housewife, consort),
  sounds: { magic: { sound: 'sparkle' } },
  bubbles: {
    nodeTalk: { at: [-235, 115], who: ['guifei', 'leftSpine1'], mood: 'sad' },
    nodeTalk2: { at: [235, 115], who: ['rightSpine1', 'kaichang'], tail: 'right', mood: 'sad' },
    talkEmperor: { at: [-100, -55], who: 'huangdi', tail: 'right', mood: 'sad' },
    talkWife: { at: [105, 0], who: 'laopo', mood: 'happy' },
    talkHusband: { at: [300, -55], who: 'laogong', tail: 'right', mood: 'happy' },
    ...heads({ voice: 'woman', mood: 'happy' }, { voice: 'woman', mood: 'smug' }, 115),
  },
  lines: {
    rule: ['talkLeft', '在哪儿用哪儿的，手艺还是自己的'],
    '10001': ['nodeTalk', '斗了十年，连个说话的人都没有'],
    '10002': ['nodeTalk2', '洗了十年碗，也没人叫我娘娘'],
    '10003': ['nodeTalk2', '要是能换一天就好了'],
    '10004': ['nodeTalk2', '太酷了，我的穿越开始了'],
    push: ['talkLeft', '玩够了，我家就在右边，就差一步'],
    home: ['talkLeft', '娃的作业还等我签字呢'],
    '10005': ['nodeTalk', '规矩太多，我想回家洗碗'],
    '10006': ['nodeTalk2', '这儿没人跪，本宫睡不着'],
    '10007': ['talkWife', '玩得真开心，老公，碗洗了吗'],
    '10010': ['talkHusband', '洗了洗了，娘娘请过目'],
    '10008': ['nodeTalk', '这梦真有意思，皇上，该你洗碗了'],
    '10011': ['talkEmperor', '朕洗，朕这就洗'],
  },
  fails: tips => `您已操作失误请重新开始：需要${tips}`,
  vain: {
    after_18: { area2: { else: ['talkRight', '本宫不认路，让她过来'] } },
    area1: { else: ['talkLeft', '身子在宫里，手艺是家里的'] },
    area2: { else: ['talkRight', '身子在家里，手艺是宫里的'] },
  },
  items: [
    {
      name: '中式糕点',
      what: 'icon:moon-cake',
      to: 'left',
      left: '御厨做的，吃完还不用我洗碗',
      right: '天天吃这个，本宫才跑出来的',
    },
    {
      name: '蛋糕',
      what: noted('icon:shortcake', '奶油加倍'),
      to: 'right',
      left: '宫里哪来的奶油，太监要查三天',
      right: '顶上这颗红宝石，居然能吃',
    },
    {
      name: '扫把',
      what: noted('icon:broom', '十年老手用'),
      to: 'left',
      left: '十年的手艺，皇上都看呆了',
      right: '本宫只横扫六宫，不扫客厅',
      rests: { at: [-305, -575], size: 100 },
    },
    {
      name: '刺绣',
      what: noted(
        collage(['handkerchief', 0, 0, 120], ['icon:hibiscus', 0, 0, 54], ['icon:thread', 44, -36, 54]),
        '会的人来',
      ),
      to: 'right',
      left: '我连扣子都缝歪，别吓着皇上',
      right: '绣朵大牡丹，盖在电视上',
    },
    {
      name: '游山玩水',
      what: noted('icon:national-park', '八个人抬'),
      to: 'left',
      left: '八个人抬着我，一点都不堵车',
      right: '门口堵了两个钟头，山还没见着',
    },
    {
      name: '历史书',
      what: noted('icon:orange-book', '写到她了'),
      to: 'right',
      left: '别给我看结局，我正过着呢',
      right: '写到我了，就半行字',
      rests: { at: [325, -505], size: 76 },
    },
    {
      name: '孩子',
      what: portrait(person('boy', { hair: 'topknot', hairColor: 'black', wears: 'scholar', color: 'gold' })),
      to: 'left',
      left: '小皇子也不写作业，这个我熟',
      right: '他叫我母妃，送错地方了吧',
      rests: { at: [-240, -530], size: 84 },
    },
    {
      name: '男人',
      what: portrait(husband),
      to: 'right',
      left: '后宫不让进男人，快藏起来',
      right: '他给本宫削苹果，皇上都不会',
      rests: { at: [240, -505], size: 84 },
    },
    {
      name: '牌子',
      what: noted('nameTally', '翻到谁是谁'),
      to: 'left',
      left: '皇上叫我去吃饭，有人做饭真好',
      right: '这家一共三口人，还用翻牌子',
    },
    {
      name: '手机',
      what: collage(['icon:mobile-phone', 0, 0, 130], ['icon:woman-dancing', 0, 6, 56]),
      to: 'right',
      left: '没信号，还得等三百年',
      right: '这小镜子里，怎么有人在跳舞',
    },
    {
      name: '护肤品',
      what: noted('creamJar', '太医监制'),
      to: 'left',
      left: '珍珠磨的，这一把够交房租',
      right: '宫里带出来的吧，早就过期了',
    },
    {
      name: '彩妆',
      what: noted('icon:lipstick', '太后不许'),
      to: 'right',
      left: '太后说这颜色，只能刷宫门',
      right: '画了十八层，亲妈来了都不认得',
    },
    {
      name: '金头饰礼服',
      what: collage([outfit('palace', { color: 'gold' }), 0, -40, 150], [byItself({ look: 'phoenixHat' }), 0, 62, 100]),
      to: 'left',
      left: '三斤金子顶头上，我都不敢点头',
      right: '门太矮，戴上它本宫进不了屋',
    },
    {
      name: '现代礼服',
      what: outfit('evening', { color: 'wine' }),
      to: 'right',
      left: '露着胳膊，太后抱着被子来裹我',
      right: '布少一半，价钱倒多一倍',
    },
    {
      name: '古代宫女',
      what: portrait(person('servant')),
      to: 'left',
      left: '她给我捶背，我给她捶腿',
      right: '客厅就这么大，她没地方跪',
      rests: { at: [-320, -425], size: 84 },
    },
    {
      name: '保姆',
      what: portrait(person('maid')),
      to: 'right',
      left: '我自己就是干这个的',
      right: '一小时五十块，国库撑得住吗',
      rests: { at: [325, -410], size: 84 },
    },
    {
      name: '散步',
      what: noted('icon:footprints', '裙子三丈长'),
      to: 'left',
      left: '裙子三丈长，只能慢慢走',
      right: '走两步就是墙，还是跑吧',
    },
    {
      name: '跑步',
      what: noted('icon:woman-running', '去抢鸡蛋'),
      to: 'right',
      left: '跑一步，金子掉一地',
      right: '没有轿子，跑着去抢鸡蛋',
    },
  ],
  last: { RSlide19: ['右滑左边的女生', area([300, 600], { at: [-185, -130], hidden })] },
  game: {
    map1: group({
      places: halves(backdrop('palace'), backdrop('kitchen')),
      guifei: figure(consort, { at: [-185, -395], scale: 0.88 }),
      kaichang: figure(housewife, { at: [185, -395], scale: 0.88 }),
      magic: swapPuffs([-185, -360], [185, -360]),
    }),
    map2: group(
      {
        places: halves(backdrop('palace'), backdrop('livingRoom')),
        ...pair(inPalace, atHome, ['现代魂穿女', '古代魂穿女']),
        smoke: swapPuffs([-100, -360], [190, -360], 3),
      },
      { hidden },
    ),
    map3: group(
      {
        places: halves(backdrop('palace'), backdrop('livingRoom')),
        guifei: figure(person('consort', { mood: 'smug' }), { at: [-275, -395], scale: 0.72 }),
        huangdi: figure(emperor, { at: [-115, -470], scale: 0.72 }),
        laopo: figure(person('mother', { build: 'fat', mood: 'joy' }), { at: [95, -395], scale: 0.72 }),
        laogong: figure(husband, { at: [265, -470], scale: 0.72 }),
        shiningParticle: confetti(),
      },
      { hidden },
    ),
    map4: group({ places: halves(backdrop('palace', 'night'), backdrop('livingRoom', 'night')) }, { hidden }),
  },
});
