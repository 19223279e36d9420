// A star and a fan have fallen asleep, and their souls went back to the
// wrong ones. The star practises in the fan, and the fan eats in the star.

import { drawProp, outfit, person } from '../../../art/index.ts';
import { backdrop, collage, component, figure, group, picture } from '../../../workshop/kit/index.ts';
import { confetti, heads, pair, portrayed, sortingScene, swapPuffs, TAKES } from './sorting.scene.ts';

const hidden = true;
const microphone = { icon: 'microphone', at: 'handRight', size: 110, hidden } as const;
const floats = { has: [component('NodeAnimation', { motion: 'float' })], opacity: 170 } as const;

const star = { hair: 'long', hairColor: 'black', wears: 'evening', color: 'wine' } as const;
const fan = { hair: 'buns', hairColor: 'brown', wears: 'hoodie', color: 'yellow', build: 'fat' } as const;
const halo = { look: 'haloHat' } as const;
const starSoul = person('woman', { ...star, mood: 'smug', slots: { halo } });
const fanSoul = person('woman', { ...fan, mood: 'happy', slots: { halo } });
const clerk = person('official', {
  mood: 'sleepy',
  slots: { dianhua: { icon: 'telephone-receiver', at: 'handRight', size: 80 } },
  acts: { animation2: { motion: 'phone', mood: 'happy' }, at_10010: { motion: 'lookAround', mood: 'worried' } },
});
const dancer = (color: 'teal' | 'purple') =>
  person('man', { wears: 'suit', color, acts: { animation: 'dance', at_10011: { motion: 'point', mood: 'joy' } } });

/** The fan, in the star. */
const fanInside = person('woman', {
  ...star,
  idle: 'daiji',
  mood: 'happy',
  slots: {
    doudouxian: { look: 'spots', hidden },
    tuoxie: { shoes: 'slippers', color: 'pink', hidden },
    doulifu: { wear: 'evening', color: 'pink', hidden },
    jitui: { icon: 'poultry-leg', at: 'chest', size: 80, dx: 36, dy: 110, z: 90, hidden },
    nahuatong: microphone,
  },
  acts: { ...TAKES, chang: { motion: 'talk', mood: 'dizzy' }, ku: { motion: 'cry', mood: 'cry' } },
});
/** The star, in the fan. */
const starInside = person('woman', {
  ...fan,
  idle: 'daiji',
  mood: 'worried',
  slots: {
    doudou: { look: 'spots' },
    gaogen: { shoes: 'heels', color: 'gold', hidden },
    lifu: { wear: 'evening', color: 'navy', build: 'fat', hidden },
    nahuatong: microphone,
  },
  acts: {
    ...TAKES,
    at_10003: { motion: 'scared', mood: 'shocked' },
    at_10009: { motion: 'idle', mood: 'worried' },
    chang: { motion: 'shout', mood: 'joy' },
    ku: { motion: 'cry', mood: 'cry' },
  },
});

export default sortingScene({
  id: 26998,
  name: '灵魂投错胎了',
  title: '别看长相，看灵魂',
  closes: '10011',
  levelType: '真假',
  view: portrayed(backdrop('stage'), fanInside, starInside, [0.95, 0.95]),
  sounds: { magic: { sound: 'sparkle' }, e2: { sound: 'swipe' }, applause: { sound: 'applause' } },
  bubbles: {
    nodeTalk: { at: [40, 90], who: 'kaichang' },
    talkDancer: { at: [-250, 60], who: 'zy1', mood: 'happy' },
    talkClerk: { at: [10, 90], who: 'guan', mood: 'scared' },
    ...heads({ voice: 'woman', mood: 'happy' }, { voice: 'woman', mood: 'angry' }),
  },
  lines: {
    '10001': ['nodeTalk', '睡醒了就回去，大明星走左边'],
    '10002': ['nodeTalk', '哎，走反了，等我接个电话'],
    '10003': ['talkRight', '我是大明星，我肚子怎么在叫'],
    '10009': ['talkLeft', '裙子真好看，就是没口袋装鸡腿'],
    '10004': ['talkLeft', '有东西给反了，我吃啥都不香'],
    '10005': ['talkRight', '我也开不了嗓，今晚唱不动'],
    '10006': ['talkLeft', '嗝，不好意思，这句是副歌'],
    '10007': ['talkRight', '嗓子里全是炸鸡，话筒给我'],
    '10008': ['talkRight', '大家好，这才是我的嗓子'],
    '10010': ['talkClerk', '换回来了，咦，人呢'],
    '10011': ['talkDancer', '两个人一起吃火锅去了'],
  },
  goes: {
    10004: { talkLeft: [-105, 60] },
    10005: { talkRight: [105, 60] },
    10006: { talkLeft: [-105, 60] },
    10007: { talkRight: [105, 60] },
  },
  items: [
    { name: '炸鸡', what: 'icon:poultry-leg', to: 'left', left: '外面脆，里面也是我的', right: '拿走，嗓子最怕这个' },
    { name: '面膜', what: 'sheetMask', to: 'right', left: '这片芝士咋没味道', right: '痘痘先请假，我要上台' },
    {
      name: '沙拉配三瓶酱',
      what: collage(
        ['sauceJar', -52, 34, 70],
        ['sauceJar', 0, 44, 70],
        ['sauceJar', 52, 34, 70],
        ['icon:green-salad', 0, 0, 110],
      ),
      to: 'left',
      left: '菜是垫底的，我吃酱',
      right: '三瓶酱，我得跑到明年',
    },
    { name: '哑铃', what: 'dumbbell', to: 'right', left: '太重了，换成两只鸡腿', right: '举一百下，先热热身' },
    {
      name: '糖做的哑铃',
      what: collage(['dumbbell', 0, 0, 110], ['icon:candy', 30, -26, 60]),
      to: 'left',
      left: '举一下，舔一口，练完了',
      right: '越举越轻，它化我手上了',
    },
    {
      name: '青菜',
      what: 'icon:leafy-green',
      to: 'right',
      left: '这是给兔子点的吧',
      right: '三片当晚饭，隔壁火锅真香',
    },
    { name: '火锅', what: 'hotpot', to: 'left', left: '礼服别怕，红油也算红毯', right: '嗓子要冒烟了' },
    { name: '跳绳', what: 'skippingRope', to: 'right', left: '这是绑零食用的吧', right: '一千个，能换一口火锅汤吗' },
    {
      name: '鸡腿点歌机',
      what: collage(
        ['icon:video-game', 0, -10, 116],
        ['icon:microphone', 34, 32, 60],
        ['icon:poultry-leg', -36, 32, 60],
      ),
      to: 'left',
      left: '唱一句奖一个鸡腿，我唱到天亮',
      right: '它给我打六十分，我不跟它玩',
    },
    { name: '吉他', what: 'icon:guitar', to: 'right', left: '这盆子怎么还有弦', right: '弦一响，我就醒了' },
    { name: '拖鞋', what: 'slippers', to: 'left', left: '高跟鞋，你退休了', right: '穿这个走红毯，保安不认' },
    {
      name: '高跟鞋',
      what: drawProp('highHeel', { color: 'gold' }),
      to: 'right',
      left: '踩上去，够得着冰箱顶了',
      right: '走两步，气势就回来了',
    },
    {
      name: '只许看的蛋糕',
      what: collage(['pictureFrame', 0, 0, 120], ['icon:birthday-cake', 0, 0, 62]),
      to: 'right',
      left: '舔了，纸的，真的在哪儿',
      right: '经纪人说，一天只许看三眼',
    },
    {
      name: '写着歌的菜单',
      what: collage(['icon:clipboard', 0, 0, 116], ['notes', 0, -8, 60]),
      to: 'right',
      left: '点了半天，一盘肉都没有',
      right: '昨晚饿着写的，特别动人',
    },
    {
      name: '带兜的礼服',
      what: collage([outfit('evening', { color: 'pink' }), 0, 0, 120], ['icon:poultry-leg', 20, -14, 44]),
      to: 'left',
      left: '终于有兜了，鸡腿请坐',
      right: '一转圈，飞出去一只鸡腿',
    },
    {
      name: '没兜的礼服',
      what: outfit('evening', { color: 'navy' }),
      to: 'right',
      left: '没兜，鸡腿往哪儿坐',
      right: '亮片够多，后排也看得见',
    },
  ],
  game: {
    map1: group({
      office: picture(backdrop('heaven')),
      kaichang: figure(clerk, { at: [0, -300], scale: 0.78 }),
      xinghun: figure(starSoul, { at: [-200, -560], scale: 0.62, ...floats }),
      fanhun: figure(fanSoul, { at: [200, -560], scale: 0.62, ...floats }),
    }),
    map2: group(
      {
        room: picture(backdrop('room', 'evening')),
        ...pair(fanInside, starInside, ['吃货的灵魂', '明星的灵魂'], 0.95),
        linghun1: figure(fanSoul, { at: [-185, 120], scale: 0.45, opacity: 170 }),
        linghun2: figure(starSoul, { at: [185, 120], scale: 0.45, opacity: 170 }),
      },
      { hidden },
    ),
    map3: group(
      {
        stage: picture(backdrop('stage', 'night')),
        zy1: figure(dancer('teal'), { at: [-280, -330], scale: 0.8 }),
        zy2: figure(dancer('purple'), { at: [285, -330], scale: 0.8 }),
        guan: figure(clerk, { at: [10, -420], scale: 0.95, hidden }),
        smoke: swapPuffs([-160, -400], [40, -400], 2.4),
        shiningParticle: confetti(),
      },
      { hidden },
    ),
  },
});
