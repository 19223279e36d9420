// A boy collects red packets and finds out whose generosity is made of paper. When only
// honest relatives are left, the best actress of the family offers to keep the money for her.

import { rect } from '../../../art/draw.ts';
import { drawing, drawProp, person } from '../../../art/index.ts';
import { type Actor, backdrop, collage, figure, picture, portrait } from '../../../workshop/kit/index.ts';
import { seatedPairScene, withFace } from './seatedPair.scene.ts';

const soaked = [
  { icon: 'handbag', at: 'handLeft', size: 90 },
  { icon: 'sweat-droplets', at: 'handLeft', size: 56, dy: 30, z: 70 },
] as const;
const gold = { chain: { look: 'necklace' } } as const;

const buttoned = collage(['icon:magnet', 0, 0, 84], ['button', 0, -56, 44]);

/** On the road below the window. */
const waiting = collage([drawing(() => rect(-56, -12, 112, 24, '#8d8798')), 0, -38], ['icon:auto-rickshaw', 0, 8, 80]);

/** In the group of the family, the one whose luck was best. */
const lucky = (who: Actor, x: number) =>
  collage([portrait(withFace(who, 'joy')), x, 0, 78], ['icon:red-envelope', -x, 0, 66]);

export default seatedPairScene({
  id: 29831,
  name: '过年谁在装富',
  title: '找出八个装富的亲戚',
  levelType: '真假',
  view: { at: [0, 0], width: 660 },
  pick: '装富',
  sounds: { '7': { sound: 'clock' } },
  voice: 'woman',
  them: '两个亲戚',
  right: '你是怎么发现我的',
  wrong: '我真的没有装呀',
  host: {
    who: person('boy', {
      color: 'red',
      slots: { hong: { icon: 'red-envelope', at: 'handLeft', size: 70 } },
      acts: { at_win: 'happy', at_win3: { motion: 'crossArms', mood: 'bored' } },
    }),
    voice: 'boy',
    called: '小男孩',
    scale: 0.9,
  },
  cast: [
    person('woman', { wears: 'modern', color: 'red', hair: 'curly', slots: gold }),
    person('woman', { wears: 'modern', color: 'purple', hair: 'bun', slots: gold }),
    person('mother', { color: 'gold', hair: 'wavy', slots: gold }),
  ],
  bubbles: { talk2: { at: [170, 152], who: 'after_win2', tail: 'right' } },
  lines: {
    start: ['host', '来拜年的亲戚都戴金链子，帮我把装富的挑出来', 5.5],
    start2: ['host', '红包那么厚，怎么那么轻'],
    lose: ['host', '厚的全是纸，我折了八架飞机'],
    win: ['host', '装的都走了，这些是真钱'],
    win2: ['talk2', '宝贝，妈妈先替你存着'],
    win3: ['host', '最会演的，一直在我家'],
    warn_prop_9: ['host', '花是给奶奶的，别乱送'],
  },
  openers: { chouti: { by: 'down', was: 'nightstand', now: drawProp('nightstand', { open: 1 }), called: '抽屉' } },
  tests: [
    {
      id: 1,
      what: ['cup', '杯子'],
      says: ['host', '糟糕，洒你们包上了'],
      inHand: true,
      host: ['carry', 'shocked', '', { icon: 'draw:cup', size: 70 }],
      first: ['hug', 'shocked', '', ...soaked],
      fake: ['still', 'cry', '我的包，大牌，比别人多个字母', ...soaked],
      real: ['laugh', 'happy', '没事，买菜送的，还能装白菜', ...soaked],
      caught: '字母多，说明用料足',
    },
    {
      id: 2,
      what: ['icon:magnet', '磁铁'],
      says: ['host', '我的磁铁，可厉害了'],
      fake: ['think', 'scared', '按住我的金牙，它要走'],
      real: ['no', 'neutral', '吸走我一颗扣子，给我缝上', { icon: buttoned, size: 122 }],
      caught: '牙是铁的，胃口是真好',
    },
    {
      id: 3,
      what: ['icon:mobile-phone', '手机'],
      behind: 'chouti',
      to: 'host',
      host: ['carry', 'joy'],
      photo: who => [lucky(who, -38), lucky(who, 38)],
      atOnce: true,
      says: ['host', '群里抢红包啦'],
      fake: ['phone', 'smug', '发了个大的，八毛八，五十人抢'],
      real: ['jump', 'joy', '两分，我是手气最佳'],
      caught: '还剩三毛，没人领',
    },
    {
      id: 4,
      what: ['icon:poultry-leg', '鸡腿'],
      says: ['host', '鸡腿，谁吃'],
      fake: ['no', 'bored', '我们家，只喝鸡汤上面那层'],
      real: ['give', 'happy', '给孩子，我啃脖子，脖子香'],
      caught: '没人看见，那我吃两只',
    },
    {
      id: 5,
      part: 'legs',
      by: 'down',
      tips: '下滑一个亲戚的腿',
      says: ['host', '进门换拖鞋'],
      fake: ['still', 'smug', '拖鞋呀，有带钻的没'],
      real: ['still', 'happy', '这双软，我不走了', { shoes: 'slippers', color: 'blue' }],
      caught: '没钻，粘两颗扣子也行',
    },
    {
      id: 6,
      what: ['kettle', '热茶'],
      says: ['host', '姑姑，喝茶'],
      fake: ['drink', 'smug', '八千一两，这是第十二泡', { icon: 'hot-beverage', size: 70 }],
      real: ['drink', 'happy', '白开水就行，饺子吃咸了', { icon: 'hot-beverage', size: 70 }],
      caught: '晾干还能再泡一年',
    },
    {
      id: 7,
      by: 'tap',
      at: [290, 225],
      size: 115,
      was: 'wallClock',
      now: 'wallClock',
      tips: '点击墙上的钟',
      says: ['host', '几点了，谁有表'],
      fake: ['give', 'smug', '名表不报时，报身份', { icon: 'watch', size: 70 }],
      real: ['laugh', 'happy', '墙上不就是，慢两小时'],
      caught: '指针是画的，画得挺贵',
    },
    {
      id: 8,
      by: 'double',
      at: [-290, 205],
      size: 170,
      was: 'window',
      now: drawProp('window', { open: 1 }),
      tips: '双击打开窗户',
      says: ['host', '外面谁在按喇叭'],
      fake: ['wave', 'smug', '司机，再绕两圈，多按几下'],
      real: ['wave', 'love', '我家老头，骑三轮来接我'],
      caught: '按一下五块，你看着办',
    },
    {
      id: 9,
      what: ['icon:bouquet', '奶奶的花'],
      trap: '你已游戏失败，花束不能拖给女孩',
      says: ['host', '坏了，奶奶问起来咋说'],
      fake: ['carry', 'joy', '花都收了，谁还好意思装'],
      real: ['carry', 'joy', '奶奶那份，你自己想办法'],
    },
  ],
  room: { place: picture(backdrop('room', 'festive')) },
  game: {
    while_8: picture(waiting, { at: [-290, 172], hidden: true }),
    after_lose: picture(
      collage(
        ...[-280, -190, -250, -150, 150, 250, 190, 280].map(
          (x, i) => ['paperPlane', x, [110, 20, -70, -160][i % 4]!, 96] as const,
        ),
      ),
      { at: [0, -30], hidden: true },
    ),
    after_win2: figure(person('mother', { acts: { animation: { motion: 'give', mood: 'love' } } }), {
      at: [190, -300],
      scale: 0.86,
      hidden: true,
    }),
  },
});
