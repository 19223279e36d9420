// A blind date is due in ten minutes, and he has just woken up. What she really wants of a
// well-dressed man is that he stands still. A man who has just woken up becomes a man of style.

import { group, line, path } from '../../../art/draw.ts';
import { drawing, outfit, person } from '../../../art/index.ts';
import { backdrop, figure, picture, words } from '../../../workshop/kit/index.ts';
import { BY_PANELS, dressUpScene } from './dressUp.scene.ts';

const SHIRT = { color: 'white', collar: 'white', sleeve: 'long', buttons: 'grey' } as const;
const SUIT = { color: 'navy' } as const;

/** Torn off where the other leg was. */
const leg = (side: -1 | 1) =>
  drawing(() =>
    group(
      `scale(${side} 1)`,
      path('M0 0L62 0L70 220L22 220L14 74L0 60L10 44L-2 28L8 14z', '#34497f') + line('2,10 62,10', '#26365f', 5),
    ),
  );

const noodle = drawing(
  () => path('M0 0Q16 14 2 30T4 62T0 92', 'none', 'stroke="#f6d564" stroke-width="9" stroke-linecap="round"'),
  () => ({ x: -6, y: -5, width: 26, height: 102 }),
);

const him = person('man', {
  hair: 'tangled',
  wears: 'nothing',
  shoes: 'none',
  slots: {
    shenti: { body: 'slim' },
    beixin: { wear: 'top', color: 'white', neck: 'strap', sleeve: 'none', hem: 'torn' },
    kucha: { wear: 'shorts', color: 'green', print: 'dots' },
    tuimao: { look: 'legHair' },
    doudou: { look: 'spots' },
    you: { look: 'oily' },
    huzi: { look: 'longBeard', color: 'black' },
    mian: { icon: noodle, at: 'face', size: 62, dx: 14, dy: 74, z: 95 },
  },
  acts: {
    at_start: { motion: 'phone', mood: 'shocked' },
    at_start_2: { motion: 'lookAround', mood: 'worried' },
    at_over: { motion: 'handsOnHips', mood: 'smug' },
    at_won: { motion: 'still', mood: 'love' },
    at_won_2: { motion: 'still', mood: 'happy' },
    at_won_3: { motion: 'still', mood: 'hungry' },
    at_lost_2: { motion: 'wave', mood: 'worried' },
  },
});
const her = person('woman', {
  hair: 'bob',
  wears: 'blouseAndSkirt',
  color: 'wine',
  acts: {
    at_won: { motion: 'clap', mood: 'love' },
    at_won_2: { motion: 'point', mood: 'happy' },
    at_lost: { motion: 'scared', mood: 'shocked' },
    at_lost_2: { motion: 'run', mood: 'scared' },
  },
});

export default dressUpScene({
  id: 27651,
  loses: BY_PANELS,
  name: '型男养成记',
  title: '十分钟变成型男',
  waits: true,
  levelType: '变美',
  who: 'nan',
  copies: ['jiesuan_nan', 'mote'],
  teller: 'man',
  view: { at: [0, -175], width: 700 },
  bubbles: {
    nan_talk: { at: [0, 0] },
    nan_talk2: { at: [-170, 10], who: ['mote', 'jiesuan_nan'] },
    nv_talk: { at: [170, 0], tail: 'right' },
  },
  speaks: 'nan_talk',
  lines: {
    start: ['nan_talk', '相亲的十分钟后到，我刚醒'],
    start_2: ['nan_talk', '她说长相不挑，能站得住就行'],
    over: ['nan_talk', '门铃响了，我准备好了'],
    won: ['nv_talk', '太好了，找的就是你这样的'],
    won_2: ['nv_talk', '站着别动，一天三百'],
    won_3: ['nan_talk2', '那咱俩晚饭还吃不吃了'],
    lost: ['nv_talk', '不好意思，走错门了'],
    lost_2: ['nan_talk2', '别走呀，我还没弄完呢'],
    nothing: ['nan_talk', '光站着，又过去一分钟'],
  },
  goes: { won: { nv: [170, -540] }, lost: { nv: [170, -540] }, lost_2: { nv: [700, -540] } },
  steps: [
    {
      asks: '鸡窝头，可一根都舍不得剪',
      hides: ['hair'],
      left: ['发胶', 'sprayBottle', '刮台风也是这个发型', { hair: 'slick', color: 'black' }],
      right: ['推子', 'shaver', '推到一半，它没电了', { hair: 'balding', color: 'black' }],
      answer: 'left',
    },
    {
      asks: '昨晚的火锅，今早长脸上了',
      left: ['辣椒酱', 'chilliJar', '以毒攻毒，又来了一批', { look: 'facePaint' }],
      right: ['祛痘膏', 'tube', '一抹就平，火锅白吃了', [], ['doudou']],
      answer: 'right',
    },
    {
      asks: '胡子挂着面条，下巴找不着了',
      left: ['剃须刀', 'shaver', '原来我有下巴呀', [], ['huzi', 'mian']],
      right: ['梳子', 'comb', '梳顺了，像我太爷爷', { look: 'longBeard', color: 'white' }],
      answer: 'left',
    },
    {
      asks: '脸上的油，枕头都喝饱了',
      left: ['面粉', 'sack', '不油了，可以上锅蒸了', { look: 'facePaint', color: 'white' }, ['you', '辣椒酱']],
      right: ['洗面奶', 'pumpBottle', '洗完了，刷脸都不认我了', [], ['you']],
      answer: 'right',
    },
    {
      asks: '连瓶盖都拧不开，得练练',
      left: ['哑铃', 'dumbbell', '练好了，瓶盖跟瓶子都碎了', { body: 'muscular' }, ['shenti']],
      right: ['记号笔', 'marker', '肌肉画好了，是爱心形的', { look: 'tattoo' }],
      answer: 'left',
    },
    {
      asks: '腿毛太密，蚊子进去都迷路',
      left: ['蝴蝶结', 'icon:ribbon', '打了个结，腿更热了', { icon: 'ribbon', at: 'feet', size: 90, dy: -90 }],
      right: ['脱毛膏', 'creamJar', '毛一掉，蚊子才找着出口', [], ['tuimao']],
      answer: 'right',
    },
    {
      asks: '背心下摆，像被狗啃过两回',
      hides: ['beixin'],
      left: ['围裙', 'apron', '她会以为我是来送菜的', { wear: 'apron', color: 'orange' }],
      right: [
        '白衬衫',
        outfit('top', { ...SHIRT, color: '#cfdaee' }),
        '扣子真多，扣了两分钟',
        { wear: 'top', ...SHIRT },
      ],
      answer: 'right',
    },
    {
      asks: '领口还空着一截',
      left: ['领带', 'necktie', '一勒上，说话都有礼貌了', { icon: 'draw:necktie', at: 'chest', size: 130, dy: -2 }],
      right: ['红围巾', 'icon:scarf', '上回戴它，外面下大雪', { look: 'scarf', color: 'red' }],
      answer: 'left',
    },
    {
      asks: '西裤只有半条，另外半条也找着了',
      left: ['左裤腿', leg(-1), '两条腿挤进一条裤腿', { wear: 'trousers', ...SUIT, length: 0.5 }, ['kucha']],
      right: ['右裤腿', leg(1), '一条裤腿，两条腿合租', { wear: 'trousers', ...SUIT, length: 0.5 }, ['kucha']],
      third: ['西裤', outfit('trousers', SUIT), '拼上了，两条腿都有着落', { wear: 'trousers', ...SUIT }, ['kucha']],
      opening: 'join',
      answer: 'third',
    },
    {
      asks: '都不像样，缝里夹着双好的',
      hides: ['shoes'],
      left: ['拖鞋', 'slippers', '走两步，像来收房租的', { shoes: 'slippers', color: 'pink' }],
      right: ['雨靴', 'alone', '一看就是来通下水道的', { shoes: 'boots', color: 'green' }],
      third: ['皮鞋', 'leatherShoes', '真亮，低头就能照镜子', { shoes: 'loafers', color: 'black' }],
      opening: 'split',
      answer: 'third',
    },
  ],
  s1: {
    bedroom: picture(backdrop('bedroom')),
    jingzi: picture('mirror', { stands: [265, -380], size: 190 }),
    nan: figure(him, { at: [0, -540] }),
  },
  s2: {
    home: picture(backdrop('livingRoom')),
    jiesuan_nan: figure(him, { at: [-170, -540] }),
    nv: figure(her, { at: [620, -540], scale: 0.98 }),
  },
  pages: {
    won_2: {
      shop: picture(backdrop('shop')),
      tai: picture('crate', { stands: [-170, -560], size: 200 }),
      mote: figure(him, { at: [-170, -440], scale: 0.95 }),
      price: words('全身八折', { letters: 44, color: '#ffffff', rim: '#4a3558' }, { at: [-170, -500] }),
      dian: figure(her, { at: [170, -560], scale: 0.98 }),
    },
  },
});
