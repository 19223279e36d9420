// A blind date between two who hide something: he crows, and she has no legs. Once both have told it, nobody orders chicken.

import { animal, byItself, outfit, person } from '../../../art/index.ts';
import { backdrop, figure, picture } from '../../../workshop/kit/index.ts';
import { makeOverScene } from './makeOver.scene.ts';

const hidden = true;
const COMB = { hair: 'spiky', color: 'red' } as const;
const inHand = (icon: string) => ({ icon, at: 'handLeft', size: 100 }) as const;

const rooster = person('man', {
  wears: 'casual',
  color: 'white',
  idle: 'daiji',
  slots: { hair: COMB, chibang: { look: 'wings' } },
  acts: {
    daiji: { motion: 'idle', mood: 'worried' },
    hao: { motion: 'happy', mood: 'happy' },
    huai: { motion: 'shake', mood: 'shocked' },
    pa: { motion: 'scared', mood: 'scared' },
  },
});
const snake = person('woman', {
  wears: 'nothing',
  hair: 'long',
  hairColor: 'green',
  shoes: 'none',
  idle: 'daiji',
  slots: {
    clothes: { wear: 'mermaid', color: 'green' },
    shetou: { look: 'forkedTongue' },
  },
  acts: {
    daiji: { motion: 'idle', mood: 'worried' },
    hao: { motion: 'happy', mood: 'happy' },
    huai: { motion: 'no', mood: 'bored' },
    pa: { motion: 'think', mood: 'shy' },
  },
});

export default makeOverScene({
  id: 27453,
  name: '相亲别选错',
  title: '打扮好去相亲',
  loses: { at: 'end', back: 'first' },
  levelType: '变美',
  who: 'nan',
  speaks: 'nan_talk',
  view: { at: [0, -95], width: 740 },
  bubbles: {
    nan_talk: { at: [-175, 170], voice: 'man' },
    nv_talk: { at: [175, 170], tail: 'right', voice: 'woman' },
  },
  lines: {
    '10001': ['nan_talk', '今晚相亲，可不能让她看出我是只鸡'],
    '10002': ['nv_talk', '今晚相亲，可不能让他看出我是条蛇'],
    win: ['nv_talk', '其实我是条蛇'],
    win2: ['nan_talk', '巧了，其实我是只鸡'],
    win3: ['nv_talk', '服务员，烤鸡退了，换份沙拉'],
    lose: ['nan_talk', '喔喔喔，坏了，露馅了'],
    lose2: ['nv_talk', '你早说是鸡呀，我都饿了'],
  },
  steps: [
    {
      asks: '头上这冠子，一紧张就立起来',
      hides: ['hair'],
      cards: {
        limao: [
          '大礼帽',
          byItself({ look: 'topHat' }),
          '盖住了，就是它在里面敲门',
          [{ look: 'topHat' }, { hair: 'short', color: 'black' }],
        ],
        shuzi: ['梳子', 'comb', '梳完更精神了，鸡冠也是', COMB],
        fajiao: ['发胶', 'sprayBottle', '定住了，一整晚都立着', { ...COMB, hair: 'messy' }],
      },
    },
    {
      on: 'nv',
      asks: ['nv_talk', '一说话舌头就分叉，咋办'],
      hides: ['shetou'],
      cards: {
        kouzhao: ['口罩', 'faceMask', ['nv_talk', '就说我感冒了，嘶'], { look: 'mask' }],
        kouhong: [
          '口红',
          'lipstick',
          ['nv_talk', '舌头一舔，口红没了'],
          [{ look: 'forkedTongue' }, { look: 'lipstick', color: 'red' }],
        ],
        tang: ['棒棒糖', 'icon:lollipop', ['nv_talk', '两根舌头抢一根糖'], { look: 'forkedTongue' }],
      },
    },
    {
      asks: '翅膀太占地方，门都过不去',
      hides: ['clothes', 'chibang'],
      cards: {
        fengyi: ['大风衣', outfit('trenchCoat'), '裹紧点，掉毛不要紧', { wear: 'trenchCoat' }],
        beixin: [
          '短袖',
          outfit('casual', { color: 'sky' }),
          '袖子太短，羽毛全出来透气了',
          [{ wear: 'casual', color: 'sky' }, { look: 'wings' }],
        ],
        douli: [
          '披风',
          byItself({ look: 'cape' }),
          '一扇翅膀，披风自己飞走了',
          [{ wear: 'casual', color: 'white' }, { look: 'wings' }],
        ],
      },
    },
    {
      on: 'nv',
      asks: ['nv_talk', '我没有腿，只有一条尾巴'],
      hides: ['clothes'],
      cards: {
        changqun: [
          '拖地长裙',
          outfit('evening', { color: 'purple' }),
          ['nv_talk', '人家问我咋走得这么稳'],
          { wear: 'evening', color: 'purple' },
        ],
        niuzai: ['牛仔裤', outfit('jeans'), ['nv_talk', '两条裤腿，我该进哪条'], { wear: 'mermaid', color: 'blue' }],
        gaogen: ['高跟鞋', 'icon:high-heeled-shoe', ['nv_talk', '鞋很好看，脚呢'], { wear: 'mermaid', color: 'green' }],
      },
    },
    {
      asks: '第一次见面，得带份正常人的礼物',
      cards: {
        hua: ['一束花', 'icon:bouquet', '花里那条虫，我先吃了', inHand('bouquet')],
        chongzi: ['一盒虫子', 'icon:worm', '鲜活的，我都舍不得吃', inHand('worm')],
        jidan: ['一篮鸡蛋', 'icon:egg', '不行，里面有我侄子', inHand('egg')],
      },
    },
    {
      on: 'nv',
      asks: ['nv_talk', '点菜得斯文，不能一口吞'],
      cards: {
        shala: [
          '水果沙拉',
          'icon:green-salad',
          ['nv_talk', '原来嚼一嚼，是有味道的'],
          { ...inHand('green-salad'), at: 'handRight' },
        ],
        kaoji: ['整只烤鸡', 'roastChicken', ['nan_talk', '这位，我好像认识'], inHand('draw:roastChicken')],
        laoshu: ['老鼠药膳', 'icon:mouse', ['nv_talk', '还热乎的，嗝'], inHand('mouse')],
      },
    },
    {
      asks: '天快亮了，嗓子痒，想打鸣',
      cards: {
        runhou: ['润喉糖', 'icon:candy', '压住了，今天太阳自己升', { icon: 'candy', at: 'face', size: 40, dy: 34 }],
        huatong: ['话筒', 'icon:microphone', '喔喔喔，全城都醒了', inHand('microphone')],
        naozhong: ['闹钟', 'icon:alarm-clock', '它一响，我就想跟它比', inHand('alarm-clock')],
      },
    },
    {
      on: 'nv',
      asks: ['nv_talk', '他对我这么好，我该说啥'],
      cards: {
        shihua: ['说实话', 'icon:red-heart', ['nv_talk', '我有件事，一直瞒着你']],
        jiezhuang: ['接着装', 'demonMask', ['nv_talk', '装一辈子，会憋死蛇的']],
        paolu: ['溜走', 'icon:dashing-away', ['nv_talk', '溜我最在行，可我舍不得']],
      },
    },
  ],
  cues: {
    '10002': { nv: 'daiji' },
    right: { nan: 'hao', nv: 'hao' },
    wrong: { nan: 'huai', nv: 'huai' },
    ask: { nan: 'daiji', nv: 'daiji' },
    win: { nv: false, she: true },
    win2: { nan: false, ji: true },
    lose: { nan: 'pa' },
    lose2: { nv: 'pa' },
  },
  game: {
    restaurant: picture(backdrop('restaurant')),
    nan: figure(rooster, { at: [-175, -400], scale: 0.98 }),
    nv: figure(snake, { at: [175, -400], scale: 0.98 }),
    ji: figure(animal('chicken', { mood: 'shy' }), { at: [-175, -400], scale: 1.2, hidden }),
    she: figure(animal('snake', { mood: 'shy' }), { at: [175, -400], scale: 1.2, hidden }),
  },
});
