// An idol wakes up with the looks of a singer nobody knows, and the other way round. Only the voices stayed where they were.

import { drawProp, moving, outfit, person } from '../../../art/index.ts';
import { backdrop, collage, figure, group, noted, picture, standee, words } from '../../../workshop/kit/index.ts';
import { sortingScene, TAKES } from './sorting.scene.ts';

const hidden = true;
const idolLook = { hair: 'wavy', hairColor: 'pink', wears: 'evening', color: 'purple', skin: 'fair' } as const;
/** She has come straight from her barbecue stall. */
const plainLook = { hair: 'tangled', hairColor: 'black', wears: 'casual', color: 'grey', skin: 'fair' } as const;
const SOOT = { queban: { look: 'freckles' }, hui: { look: 'dirty' } } as const;
const GLITTER = drawProp('sparkles', { color: 'white' });
const microphone = { icon: 'microphone', at: 'handRight', size: 100 } as const;

const idol = person('woman', {
  ...idolLook,
  mood: 'happy',
  slots: { huatong: microphone },
  acts: { animation: { motion: 'dance', mood: 'joy' } },
});
const envious = person('woman', {
  ...plainLook,
  idle: 'daiji2',
  mood: 'sad',
  slots: SOOT,
  acts: { daiji4: { motion: 'pray', mood: 'evil' }, daiji5: { motion: 'jump', mood: 'joy', loop: false } },
});

/** The idol, with the looks of the other. */
const real = person('woman', {
  ...plainLook,
  idle: 'daiji',
  mood: 'worried',
  slots: {
    ...SOOT,
    jita: { icon: 'guitar', at: 'behind', size: 300, hidden },
    huatong: { ...microphone, hidden },
    qunzi1: { wear: 'sundress', color: 'sky', hidden },
    qunzi2: { wear: 'evening', color: 'gold', hidden },
    huangguan: { icon: 'crown', at: 'head', hidden },
  },
  acts: {
    ...TAKES,
    shi: { motion: 'no', mood: 'disgusted', shows: ['qunzi2'], hides: ['clothes', 'qunzi1'] },
    chang: { motion: 'happy', mood: 'joy', shows: ['huangguan', 'huatong'], hides: ['hui'] },
    fankui: { motion: 'cry', mood: 'cry', hides: ['huatong'] },
  },
});
/** The unknown one, with the looks of the idol. */
const fake = person('woman', {
  ...idolLook,
  idle: 'daiji',
  mood: 'smug',
  slots: {
    mojing: { look: 'sunglasses', hidden },
    mianmo: { icon: 'draw:sheetMask', at: 'face', size: 112, hidden },
    gaogenxie: { shoes: 'heels', color: 'red', hidden },
    qunzi2: { wear: 'princess', color: 'gold', hidden },
    liangpian: { icon: GLITTER, at: 'chest', size: 140, dy: 70, hidden },
    hua: { icon: 'bouquet', at: 'handLeft', size: 110, hidden },
    jiangbei: { icon: 'trophy', at: 'handRight', size: 110, hidden },
  },
  acts: {
    ...TAKES,
    de: { motion: 'happy', mood: 'joy', shows: ['jiangbei'], hides: ['mianmo', 'mojing'] },
    fankui: { motion: 'angry', mood: 'angry', hides: ['mianmo', 'mojing'] },
  },
});

const tag = (text: string, x: number) =>
  words(text, { letters: 30, color: '#ffffff', rim: '#4a3558' }, { at: [x, -432], size: [200, 40] });

const fan = (who: 'woman' | 'man' | 'girl', hair: 'ponytail' | 'short' | 'bob', color: 'red' | 'teal' | 'yellow') =>
  standee(person(who, { view: 'back', hair, wears: 'tshirt', color, pose: 'stand' }), 0.7);
const FANS = [fan('woman', 'ponytail', 'red'), fan('man', 'short', 'teal'), fan('girl', 'bob', 'yellow')] as const;
/** The fans at the feet of the singer. */
const fans = () =>
  group({
    one: picture(FANS[0], { stands: [-290, -800] }),
    two: picture(FANS[1], { stands: [-150, -820] }),
    three: picture(FANS[2], { stands: [-20, -790] }),
  });

/** Half a cob of corn looks out. */
const TIPS = collage(['icon:ear-of-corn', 0, 44, 80], [drawProp('carton', { open: 1 }), 0, -14, 120]);
const SEQUINS = collage([outfit('princess', { color: 'gold' }), 0, 0, 200], [GLITTER, 0, 0, 170]);

export default sortingScene({
  id: 26875,
  name: '歌后被掉包了',
  title: '帮助真明星成为歌后',
  closes: '10004',
  levelType: '真假',
  view: {
    at: [0, -80],
    width: 620,
    of: {
      concert: picture(backdrop('stage', 'night')),
      plain: figure(envious, { at: [-150, -390], scale: 0.88 }),
      idol: figure(idol, { at: [140, -390], scale: 0.88 }),
    },
  },
  sounds: { e2: { sound: 'swipe' }, magic: { sound: 'sparkle' } },
  bubbles: {
    nodeTalk: { at: [225, -205], who: 'kc_nv2', tail: 'right', mood: 'sad' },
    nodeTalk2: { at: [-235, 75], who: 'leftSpine1', voice: 'girl', mood: 'cry' },
    talkLeft: { at: [-235, 75], who: 'leftSpine1', voice: 'girl' },
    talkRight: { at: [235, 75], who: 'rightSpine1', tail: 'right', mood: 'smug' },
  },
  lines: {
    plan: ['talkRight', '明天的演唱会，我一声不吭'],
    '10001': ['nodeTalk', '凭啥大家都爱她，我出道到现在没人理', 2.8],
    '10002': ['nodeTalk', '我也要当国民偶像', 1.1],
    '10003': ['nodeTalk2', '脸和粉丝都没了，就剩一副嗓子', 2.2],
    '10004': ['talkRight', '脸和粉丝都归我了，咋输给一副嗓子', 2.6],
    '10005': ['talkLeft', '难道我真的不会唱歌', 1.8],
  },
  items: [
    {
      name: '润喉糖',
      what: 'icon:candy',
      to: 'left',
      left: '脸是她的，嗓子还是我的',
      right: '我又不出声，润它干嘛',
    },
    {
      name: '巧克力话筒',
      what: collage(['icon:microphone', -14, 0, 110], ['icon:chocolate-bar', 36, -24, 66]),
      to: 'right',
      left: '高音还没上去，它先化了',
      right: '不会响，还能偷吃一口，懂我',
    },
    {
      name: '话筒',
      what: noted('icon:microphone', '一碰就响'),
      to: 'left',
      left: '没插电，楼上也听见了',
      right: '这个怎么是开着的，快关掉',
    },
    {
      name: '原唱碟',
      what: noted('icon:optical-disk', '张嘴就行'),
      to: 'right',
      left: '这里面唱歌的人就是我呀',
      right: '它负责唱，我负责张嘴',
      rests: { at: [130, -505], size: 66 },
    },
    {
      name: '吉他',
      what: 'icon:guitar',
      to: 'left',
      left: '六根弦，刚好换六个盒饭',
      right: '这个好看，就是别让我弹',
    },
    {
      name: '高跟鞋',
      what: noted('icon:high-heeled-shoe', '站着别动'),
      to: 'right',
      left: '穿上它，我只顾着别摔了',
      right: '鞋跟高一寸，票价涨一百',
    },
    {
      name: '歌谱',
      what: 'icon:musical-score',
      to: 'left',
      left: '昨晚刚写的，邻居已经会唱了',
      right: '这纸上怎么全是小蝌蚪',
      rests: { at: [-325, -505], size: 66 },
    },
    {
      name: '墨镜',
      what: noted('icon:sunglasses', '睡着看不出'),
      to: 'right',
      left: '天黑戴这个，我找不着台',
      right: '戴上它，开会睡着也没人知道',
    },
    {
      name: '保温杯',
      what: noted('thermos', '泡着胖大海'),
      to: 'left',
      left: '歌可以忘词，水不能忘带',
      right: '里面泡胖大海，显得我像前辈',
      rests: { at: [-250, -505], size: 76 },
    },
    {
      name: '冰奶茶',
      what: noted('icon:bubble-tea', '伤嗓子'),
      to: 'right',
      left: '它伤嗓子，我就剩这副嗓子了',
      right: '全糖加冰，反正不是我唱',
      rests: { at: [205, -505], size: 76 },
    },
    {
      name: '闹钟',
      what: noted('icon:alarm-clock', '比鸡起得早'),
      to: 'left',
      left: '我五点吊嗓子，公鸡都请假了',
      right: '明星的天，下午才亮',
      rests: { at: [-175, -505], size: 66 },
    },
    {
      name: '面膜',
      what: noted('sheetMask', '不能张嘴'),
      to: 'right',
      left: '敷着它不能张嘴，今天白练了',
      right: '敷着上台，灯都不用开',
    },
    {
      name: '妈妈做的裙子',
      what: 'icon:dress',
      to: 'left',
      left: '妈妈缝得牢，正好去街上卖唱',
      right: '一颗钻都没有，怎么见人',
    },
    {
      name: '亮片裙',
      what: noted(SEQUINS, '比歌抢眼'),
      to: 'right',
      left: '我想让大家听歌，不是看裙子',
      right: '闪成这样，就差有人献花了',
    },
    {
      name: '打赏盒',
      what: noted(TIPS, '好听再给'),
      to: 'left',
      left: '第一个听众，赏了我半根玉米',
      right: '好听再给，那我一分都没有',
      rests: { at: [-290, -595], size: 90 },
    },
    {
      name: '鲜花',
      what: noted('icon:bouquet', '送自己的'),
      to: 'right',
      left: '歌还没唱，哪有自己送自己的',
      right: '卡片也是我写的，写得真感人',
    },
    {
      name: '雨伞',
      what: noted('icon:umbrella', '会挡住脸'),
      to: 'left',
      left: '下雨好，躲雨的都是听众',
      right: '伞太小，挡着我的脸了',
      rests: { at: [-190, -595], size: 84 },
    },
    {
      name: '网购奖杯',
      what: noted('icon:trophy', '九块九包邮'),
      to: 'right',
      left: '底下写着九块九包邮，我不要',
      right: '别撕价签，领完奖还能退',
    },
  ],
  game: {
    map1: group({
      concert: picture(backdrop('stage', 'night')),
      kc_nv1: figure(idol, { at: [-200, -360], scale: 0.85 }),
      fans: fans(),
      kc_nv2: figure(envious, { at: [225, -680], scale: 0.88 }),
      magic: group(
        {
          one: figure(moving({ puff: 'puff' }, { animation: 'pop' }), { at: [-200, -340], scale: 2.6, loop: false }),
          other: figure(moving({ puff: 'puff' }, { animation: 'pop' }), { at: [225, -640], scale: 2.6, loop: false }),
        },
        { hidden },
      ),
    }),
    map2: group(
      {
        backstage: picture(backdrop('washroom')),
        left1: group({ leftSpine1: figure(real, { at: [-185, -395], scale: 0.88, z: -1 }) }),
        right1: group({ rightSpine1: figure(fake, { at: [185, -395], scale: 0.88, z: -1 }) }),
        leftName: tag('真明星', -190),
        rightName: tag('假明星', 190),
      },
      { hidden },
    ),
    map3: group(
      {
        street: picture(backdrop('stage', 'festive')),
        fans: fans(),
        shiningParticle: picture('confetti', { at: [0, 260], size: 640, hidden }),
      },
      { hidden },
    ),
    map4: group({ concert: picture(backdrop('stage', 'night')), fans: fans() }, { hidden }),
  },
});
