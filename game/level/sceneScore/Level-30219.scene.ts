// A singer and a boss both want to take her out, and she takes the evening for herself. The table for two is booked anyway.

import { rect } from '../../../art/draw.ts';
import { drawing, drawProp, person } from '../../../art/index.ts';
import { backdrop, component, figure, group, hearts, picture, words } from '../../../workshop/kit/index.ts';
import { carried, makeOverScene, together, touched } from './makeOver.scene.ts';

/**
 * Shorthand for what starts out of sight. The ticks wait for the first card, the boss's phone for
 * his `dian` act, and the restaurant and its table for `win3`; the rose waits until the bell is
 * pulled.
 */
const hidden = true;
/**
 * Only the line `des` under the heading beats; `tagRoot` above it keeps still. Both sit in the
 * group `startNode`, which `backLeft` and `backRight` alike switch off, so the beat is gone as
 * soon as a man is chosen.
 */
const pulse = component('NodeAnimation', { motion: 'beat' });
/**
 * The first function draws the rope and the second tells its bounds, so the 7 by 460 stands in
 * both and has to be changed in both, or the picture would be measured wrongly. It hangs at the
 * same x as the bell, -305, and `win3` takes rope and bell away together, so that neither is left
 * hanging in the restaurant.
 */
const rope = drawing(
  () => rect(0, 0, 7, 460, '#a8743f'),
  () => ({ x: 0, y: 0, width: 7, height: 460 }),
);

/**
 * The cues call her acts by name: `xiang` while she wonders, `shuai` when she wins, `nan` once the
 * chosen man has left her. Her casual white comes back in the last step. That step hides
 * `clothes`, so its cards bring a garment of their own: the three plain cards put the same casual
 * white on again, and only `tisheng` changes her into the red evening dress.
 */
const her = person('woman', {
  hair: 'ponytail',
  hairColor: 'black',
  wears: 'casual',
  color: 'white',
  mood: 'shy',
  acts: {
    xiang: { motion: 'think', mood: 'shy' },
    shuai: { motion: 'handsOnHips', mood: 'smug' },
    nan: { motion: 'lookAround', mood: 'sad' },
  },
});
/**
 * `xi` and `zou` work as a pair with the boss's acts of the same names: `backLeft` gives the
 * singer `xi` and the boss `zou`, and `backRight` turns it round. A renamed act has to be renamed
 * in the cues as well. In `win3` he plays `xi` once more, this time for the dinner with the boss.
 */
const singer = person('man', {
  hair: 'spiky',
  hairColor: 'pink',
  wears: 'suit',
  color: 'white',
  slots: { mo: { look: 'sunglasses' } },
  acts: {
    suan: { motion: 'lookAround', mood: 'shy' },
    chang: { motion: 'dance', mood: 'wink' },
    xi: { motion: 'clap', mood: 'love' },
    kan: { motion: 'lookAround', mood: 'shocked' },
    zou: { motion: 'no', mood: 'sad' },
  },
});
/**
 * Briefcase and phone share the right hand, so the phone starts hidden and `dian` swaps the two:
 * it shows `ji` and hides `bao` for as long as he is on the phone. The cue `10003` starts that act
 * with his first line, and cue `1` ends it. When he leaves in `lost2` he goes to x 620, far beyond
 * half of the 740 wide view; the singer leaves by the other side, at -620.
 */
const boss = person('man', {
  hair: 'slick',
  wears: 'suit',
  color: 'navy',
  mood: 'smug',
  slots: {
    bao: { icon: 'briefcase', at: 'handRight', size: 100 },
    ji: { icon: 'mobile-phone', at: 'handRight', size: 66, hidden },
  },
  acts: {
    suan: { motion: 'lookAround', mood: 'shy' },
    dian: { motion: 'phone', mood: 'smug', shows: ['ji'], hides: ['bao'] },
    xi: { motion: 'thumbsUp', mood: 'love' },
    kan: { motion: 'lookAround', mood: 'shocked' },
    zou: { motion: 'no', mood: 'angry' },
  },
});

/**
 * The first step picks the man. Steps two to five hold one card for the singer, answered in
 * `talk2`, one for the boss, answered in `talk3`, and one for neither, whose line names no bubble.
 * Cues bear the names of lines and cards, so these must agree. In `win2` she slides out to -620;
 * in `win3` the men move to -130 and 190, which is 160 to either side of the table at 30. The rose
 * starts hidden exactly where the bell hangs, and extra 11 is the id that the level's `boxes` use
 * for giving it.
 */
export default makeOverScene({
  id: 30219,
  component: 'SuitorsLevelBase',
  name: '两个男人选哪个',
  title: '帮她选一个，再讨他喜欢',
  loses: { at: 'end', tells: 'last' },
  levelType: '搞笑',
  who: 'nv',
  speaks: 'talk1',
  view: { at: [0, 10], width: 740 },
  bubbles: {
    talk1: { at: [-35, 200], who: 'nv' },
    talk2: { at: [-245, 150], who: 'nan1' },
    talk3: { at: [250, 150], who: 'nan2', tail: 'right' },
  },
  lines: {
    '10001': ['talk1', '他俩都约我，可今晚只有一个'],
    '10002': ['talk2', '今晚来听我唱歌吧，我就剩嗓子了'],
    '10003': ['talk3', '今晚来跟我签合同吧，是约会'],
    win: ['talk1', '选好了，今晚我陪我自己'],
    win2: ['talk3', '可烛光晚餐，我订了双人的'],
    win3: ['talk2', '退不了的话，我陪你吃'],
    lose: ['talk2', '你还没想好，我先写首分手歌'],
    lose2: ['talk1', '完了，会唱的只剩门铃了'],
    lost: ['talk3', '你还没想好，这项目我先不投'],
    lost2: ['talk1', '行吧，外卖从不放弃我'],
  },
  steps: [
    {
      asks: '一个会唱，一个会赚，先选谁呢',
      tips: '选“唱歌的”，或者选“开公司的”',
      order: ['backLeft', 'backRight'],
      cards: {
        backLeft: ['唱歌的', 'icon:musical-notes', ['talk2', '谢谢，这首歌送给你和你妈']],
        backRight: ['开公司的', 'icon:office-building', ['talk3', '有眼光，合同我带了三份']],
      },
    },
    {
      asks: '陪他做他最爱做的事',
      tips: '跟唱歌的就选“话筒”，跟开公司的就选“商务晚宴”',
      order: ['huatong', 'wanyan', 'shouji'],
      cards: {
        huatong: [
          '话筒',
          'icon:microphone',
          ['talk2', '你唱高音，我负责捂耳朵'],
          { icon: 'microphone', at: 'handRight', size: 90 },
        ],
        wanyan: [
          '商务晚宴',
          'icon:clinking-glasses',
          ['talk3', '吃了八道菜，谈成九个亿'],
          { icon: 'wine-glass', at: 'handLeft', size: 90 },
        ],
        shouji: [
          '手机',
          'icon:mobile-phone',
          '他俩互相加了好友，没加我',
          { icon: 'mobile-phone', at: 'handRight', size: 80 },
        ],
      },
    },
    {
      asks: '他最会治哪样，我就得哪样',
      tips: '跟唱歌的就选“肚子疼”，跟开公司的就选“钱包空空”',
      order: ['duziteng', 'zhitong', 'qianbao'],
      cards: {
        duziteng: [
          '肚子疼',
          'icon:confounded-face',
          ['talk2', '我给你唱一首，肚子就睡着了'],
          { icon: 'zzz', at: 'chest', size: 70, dy: 50 },
        ],
        qianbao: [
          '钱包空空',
          drawProp('wallet', { full: false }),
          ['talk3', '密码是你生日，我猜的'],
          { icon: 'credit-card', at: 'handLeft', size: 90 },
        ],
        zhitong: ['止痛药', 'icon:pill', '不疼了，也没人管我了', { icon: 'pill', at: 'handLeft', size: 70 }],
      },
    },
    {
      asks: '他忙事业呢，我也得出份力',
      tips: '跟唱歌的就选“应援棒”，跟开公司的就选“晋升机会”',
      order: ['jinsheng', 'yingyuan', 'wawa'],
      cards: {
        yingyuan: [
          '应援棒',
          'icon:magic-wand',
          ['talk2', '全场就你一根，我看见了'],
          { icon: 'magic-wand', at: 'handRight', size: 100 },
        ],
        jinsheng: [
          '晋升机会',
          'icon:chart-increasing',
          ['talk3', '你当经理，我当你的经理'],
          { icon: 'identification-card', at: 'chest', size: 70 },
        ],
        wawa: ['棉花娃娃', 'ragDoll', '它啥忙也帮不上，跟我一样', { icon: 'draw:ragDoll', at: 'handLeft', size: 100 }],
      },
    },
    {
      asks: '他今天过生日，请得起啥就过啥',
      tips: '跟唱歌的就选“蛋糕”，跟开公司的就选“烛光晚餐”',
      order: ['lvzhi', 'dangao', 'zhuguang'],
      cards: {
        dangao: [
          '蛋糕',
          'icon:birthday-cake',
          ['talk2', '蜡烛别吹，我要当舞台灯'],
          { icon: 'birthday-cake', at: 'handRight', size: 90 },
        ],
        zhuguang: [
          '烛光晚餐',
          'icon:candle',
          ['talk3', '有氛围，电费也省了'],
          { icon: 'candle', at: 'handRight', size: 90 },
        ],
        lvzhi: [
          '绿植',
          'icon:potted-plant',
          '它不过生日，浇点水就行',
          { icon: 'potted-plant', at: 'handLeft', size: 100 },
        ],
      },
    },
    {
      asks: '镜子里那位，里外得一起照顾',
      tips: '拖动书籍到化妆品，|选“自我提升”',
      order: ['shuji', 'shenfenzheng', 'huazhuang'],
      hides: ['clothes'],
      cards: {
        shuji: ['书籍', 'icon:books', '书里说，再读一本', [{ wear: 'casual', color: 'white' }, { look: 'glasses' }]],
        huazhuang: [
          '化妆品',
          'makeup',
          '好看是好看，要给谁看来着',
          [{ wear: 'casual', color: 'white' }, { look: 'lipstick' }],
        ],
        shenfenzheng: [
          '身份证',
          'icon:identification-card',
          '等等，现在就去领证，谁跟谁',
          [
            { wear: 'casual', color: 'white' },
            { icon: 'identification-card', at: 'handLeft', size: 90 },
          ],
        ],
      },
      of: ['shuji', 'huazhuang'],
      made: {
        tisheng: [
          '自我提升',
          together('icon:books', 'makeup'),
          '哎，我自己就挺好的呀',
          [{ wear: 'evening', color: 'red' }, { look: 'makeup' }],
        ],
      },
    },
  ],
  cues: {
    '10001': { nv: 'xiang' },
    '10002': { nan1: 'chang', nv: 'animation' },
    '10003': { nan1: 'animation', nan2: 'dian' },
    '1': { nan2: 'animation', nv: 'xiang' },
    backLeft: { lfGou: true, nan1: 'xi', nan2: 'zou', startNode: false },
    backRight: { rgGou: true, nan2: 'xi', nan1: 'zou', startNode: false },
    '2': { nan1: 'animation', nan2: 'animation', nv: 'animation' },
    win: { lfGou: false, rgGou: false, nv: 'shuai', nan1: 'kan', nan2: 'kan' },
    win2: { nv: { x: -620 }, nan2: 'kan' },
    win3: {
      nan1: { x: -130, does: 'xi' },
      nan2: { x: 190, does: 'suan' },
      zhuozi: true,
      fandian: true,
      sheng: false,
      ling: false,
      hpRoot: false,
    },
    lose: { lfGou: false, rgGou: false, nan1: 'zou' },
    lose2: { nan1: { x: -620 }, nv: 'nan' },
    lost: { lfGou: false, rgGou: false, nan2: 'zou' },
    lost2: { nan2: { x: 620 }, nv: 'nan' },
  },
  game: {
    canting: picture(backdrop('street', 'evening')),
    fandian: picture(backdrop('restaurant', 'evening'), { hidden }),
    sheng: picture(rope, { at: [-305, 590] }),
    nan1: figure(singer, { at: [-245, -395], scale: 0.92 }),
    nan2: figure(boss, { at: [250, -395], scale: 0.92 }),
    nv: figure(her, { at: [0, -405], scale: 1.02 }),
    zhuozi: group(
      {
        zhuo: picture('roundTable', { stands: [30, -470], size: 260 }),
        lazhu: picture('icon:candle', { at: [30, -290], size: 90 }),
      },
      { hidden },
    ),
    startNode: group({
      tagRoot: words('二选一', { letters: 42, color: '#ffffff', rim: '#e8364f' }, { at: [0, 408] }),
      des: words(
        '选谁，就得讨谁喜欢',
        { letters: 28, color: '#ffffff', rim: '#4a3558' },
        { at: [0, 368], has: [pulse] },
      ),
    }),
    // Whom she has chosen.
    lfGou: picture('icon:check-mark-button', { at: [-335, -30], size: 56, hidden }),
    rgGou: picture('icon:check-mark-button', { at: [335, -30], size: 56, hidden }),
    hpRoot: group({ hearts: hearts(7, [0, 400]) }, { hidden }),
  },
  // A bell on a rope: pulled down, it drops a rose that either of them likes.
  boxes: {
    ling: touched('icon:bell', { at: [-305, 315], size: 100 }),
    meigui: carried('icon:rose', { at: [-305, 315], size: 110, hidden }),
  },
  extras: [{ id: 11, tips: '下滑铃铛，|拖动玫瑰给他', says: ['talk1', '天上掉下来的，送你'] }],
});
