// A tomcat makes himself beautiful for the white cat that waves at him every day. She is the lucky cat of a shop,
// and he is not the first.

import { animal, byItself, drawProp, person } from '../../../art/index.ts';
import { backdrop, figure, group, picture, words } from '../../../workshop/kit/index.ts';
import { carried, makeOverScene, together } from './makeOver.scene.ts';

const hidden = true;
/** Large enough to hide his chin. */
const BOW = { icon: 'ribbon', at: 'neck', size: 130, dy: 12, z: 99 } as const;

const tomcat = animal('cat', {
  color: 'orange',
  mood: 'smug',
  slots: {
    luanmao: { hair: 'tuft', color: 'brown' },
    lianzang: { look: 'dirty' },
    maoqiu: { look: 'catHair', color: 'white' },
    yuci: { icon: 'bone', at: 'face', size: 46, dy: 36 },
    toufa4: { hair: 'slick', color: 'blonde', hidden },
  },
  acts: {
    deyi: { motion: 'handsOnHips', mood: 'smug' },
    mi: { motion: 'wave', mood: 'love' },
    sha: { motion: 'still', mood: 'shocked' },
    ku: { motion: 'still', mood: 'cry' },
  },
});
const lucky = animal('cat', {
  color: 'white',
  mood: 'happy',
  idle: 'zhao',
  slots: {
    lingdang: { icon: 'bell', at: 'neck', size: 66 },
    jinbi: { icon: 'coin', at: 'chest', size: 110, dy: 40 },
    erduo: { look: 'bowHat', color: 'red' },
  },
  acts: { zhao: { motion: 'wave', mood: 'happy' }, kuai: { motion: 'wave', mood: 'happy', seconds: 0.35 } },
});
/** He had the same idea, and the same hat. */
const jilted = (color: 'grey' | 'black' | 'brown' | 'white') =>
  animal('cat', {
    color,
    mood: 'cry',
    slots: { jie: BOW, mao: { look: 'topHat' } },
  });
const owner = person('oldMan', {
  mood: 'bored',
  acts: { shuo: { motion: 'point', mood: 'smug' }, gan: { motion: 'no', mood: 'disgusted' } },
});

export default makeOverScene({
  id: 26611,
  name: '猫咪出门撩妹',
  title: '帮猫咪打扮好去撩妹',
  loses: { at: 'end', back: 'first', tells: 'last' },
  levelType: '变美',
  who: 'nan',
  speaks: 'mao_talk',
  view: { at: [-20, -50], width: 680 },
  bubbles: {
    mao_talk: { at: [100, 190], who: 'nan', tail: 'right', voice: 'man' },
    dian_talk: { at: [-240, 190], who: 'laoban' },
  },
  vain: {
    xiaobai: ['mao_talk', '别急，我这样过去会吓着她'],
    nan: { brought: ['mao_talk', '光这一样，配不上我'], else: ['mao_talk', '别上手，越摸越乱'] },
  },
  lines: {
    '10001': ['mao_talk', '今天要去撩妹，要好好收拾下'],
    '10002': ['mao_talk', '对面小白天天冲我招手'],
    win: ['mao_talk', '你招了三个礼拜，我来了'],
    win2: ['dian_talk', '它招的是财，不是你'],
    win3: ['dian_talk', '不信，问问前头那四只'],
    lose: ['mao_talk', '小白，你手怎么越摇越快'],
    lose2: ['dian_talk', '它在赶你走呢'],
  },
  steps: [
    {
      asks: '我要先打理下头发',
      order: ['jingdian', 'shuzi', 'tangci'],
      hides: ['luanmao'],
      cards: {
        shuzi: ['梳子', 'comb', '三七分，七分是帅', { hair: 'slick', color: 'brown' }],
        jingdian: ['插座', 'socket', '全站起来了，像个毛栗子', { hair: 'spiky', color: 'blonde' }],
        tangci: ['卷发筒', byItself({ look: 'curlersHat' }), '这是我奶奶的发型', { look: 'curlersHat' }],
      },
    },
    {
      asks: '要整个清爽的脸蛋',
      order: ['yugan', 'moshui', 'maojin'],
      hides: ['lianzang'],
      cards: {
        maojin: ['热毛巾', 'towel', '擦完才发现，我不是花猫'],
        yugan: [
          '小鱼干',
          'driedFish',
          '脸没洗成，先吃饱了',
          [{ icon: 'draw:driedFish', at: 'handRight', size: 90 }, { look: 'dirty' }],
        ],
        moshui: [
          '墨水',
          drawProp('bottle', { color: '#2b2440' }),
          '这下天黑了谁也找不着我',
          { look: 'dirty', color: 'black' },
        ],
      },
    },
    {
      asks: '处理下毛毛',
      order: ['zhanmao', 'tidao', 'jiaodai'],
      hides: ['maoqiu'],
      cards: {
        zhanmao: ['粘毛器', together('rollingPin', 'tape'), '擀面杖裹上胶带，俩凑一块才好使'],
        jiaodai: ['胶带', 'tape', '粘上了，撕下来得要我命', { icon: 'draw:tape', at: 'chest', size: 90 }],
        tidao: [
          '推子',
          'shaver',
          '推完有点冷，我不出门了',
          { wear: 'top', color: 'pink', sleeve: 'none', to: 'waist' },
        ],
      },
    },
    {
      asks: '整理下牙齿',
      order: ['yashua', 'bohe', 'dasuan'],
      tips: '拖动牙刷到猫薄荷，|选“薄荷牙刷”',
      hides: ['yuci'],
      cards: {
        yashua: ['牙刷', 'icon:toothbrush', '干刷呀，火星都刷出来了', { icon: 'fire', at: 'face', size: 60, dy: 30 }],
        bohe: ['猫薄荷', 'icon:herb', '嘿嘿，我刚才要干嘛来着', { icon: 'draw:dizzy', at: 'head', size: 130 }],
        dasuan: [
          '大蒜',
          'icon:garlic',
          '现在我一开口，谁都得让路',
          { icon: 'draw:stink', at: 'face', size: 90, dy: 60 },
        ],
      },
      of: ['yashua', 'bohe'],
      made: {
        boheshua: [
          '薄荷牙刷',
          together('icon:toothbrush', 'icon:herb'),
          [
            ['mao_talk', '一口白牙，专门对老鼠笑'],
            ['mao_talk', '就是脸圆，光挡一头可不够'],
          ],
          { icon: 'sparkles', at: 'face', size: 56, dx: 40, dy: 36 },
        ],
      },
    },
    {
      asks: '瘦个脸',
      order: ['xiangzi', 'lingjie', 'maozi'],
      tips: '拖动大领结到高帽子，|选“绅士套装”',
      cards: {
        lingjie: ['大领结', 'icon:ribbon', '下巴是小了，脑门还在', BOW],
        maozi: ['高帽子', 'icon:top-hat', '脸是长了，腮帮子没走', { look: 'topHat' }],
        xiangzi: ['小纸箱', 'carton', '脸没小，但我舍不得出来了', { icon: 'package', at: 'chest', size: 210, dy: 70 }],
      },
      of: ['lingjie', 'maozi'],
      made: {
        shenshi: [
          '绅士套装',
          together('icon:ribbon', 'icon:top-hat'),
          '上面压，下面挡，就剩帅了',
          [BOW, { look: 'topHat' }],
        ],
      },
    },
  ],
  cues: {
    '10002': { nan: 'mi' },
    '1': { nan: 'animation' },
    scene6: { fala: false },
    win: { nan: 'mi', aixin: true },
    win2: { laoban: 'shuo', nan: 'sha', aixin: false },
    win3: { dui: true },
    lose: { nan: 'animation', zhaocai: 'kuai' },
    lose2: { laoban: 'gan', nan: 'ku' },
  },
  game: {
    scene1: group({
      fangjian: picture(backdrop('room')),
      chuang: picture(drawProp('window'), { at: [-225, 30], size: 300 }),
      xiaobai: figure(lucky, { at: [-225, -95], scale: 0.46 }),
    }),
    scene6: group(
      {
        jie: picture(backdrop('shop')),
        laoban: figure(owner, { at: [-275, -400], scale: 0.85 }),
        guitai: picture('counter', { stands: [-190, -420], size: 400 }),
        zhaocai: figure(lucky, { at: [-120, -246], scale: 0.52 }),
      },
      { hidden },
    ),
    nan: figure(tomcat, { at: [120, -410], scale: 1.35 }),
    aixin: picture('icon:red-heart', { at: [-35, -20], size: 70, hidden }),
    dui: group(
      Object.fromEntries(
        (['grey', 'black', 'brown', 'white'] as const).map((color, i) => [
          `mao${i + 1}`,
          figure(jilted(color), { at: [-285 + i * 140, -650], scale: 0.5 }),
        ]),
      ),
      { hidden },
    ),
  },
  // On the floor, for whoever finds it.
  boxes: {
    fala: carried(
      'creamJar',
      { at: [-285, -330], size: 110 },
      { label: words('发蜡', { letters: 28, color: '#ffffff', rim: '#4a3558' }, { at: [0, -10] }) },
    ),
  },
  extras: [{ id: 11, tips: '拖动发蜡到猫咪头上', says: ['mao_talk', '滑得苍蝇站不住，没梳对也白抹'] }],
});
