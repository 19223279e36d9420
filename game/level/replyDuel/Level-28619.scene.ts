// Two neighbours quarrel on their balconies, and an old man upstairs eats sunflower seeds to it. When nothing else is
// left to say, they call heaven to witness. It drips on both. Each answer can be seen on the house, or he has let it slip.

import { rect, repeat } from '../../../art/draw.ts';
import { animal, drawing, drawProp, outfit, person } from '../../../art/index.ts';
import {
  area,
  backdrop,
  carried,
  component,
  conversation,
  DUEL,
  figure,
  group,
  hearts,
  picture,
  STRUCK,
} from '../../../workshop/kit/index.ts';
import { leftTalk, ON_LEFT, ON_RIGHT, PAIR, rightTalk } from './replyDuel.scene.ts';

/**
 * Marks what starts out of sight: the rain in after_904 and the lightning in after_9. The number
 * in such a key ties it to a step. after_9 belongs to the ninth, where the lightning is needed,
 * and 904 to the deed of that step, which comes fourth after its three replies. The same 904
 * stands in the sounds, in the rain and in his at_904, so a step put in before the ninth means
 * renumbering all of them together, or the thunder comes without its rain.
 */
const hidden = true;
/** Two balconies side by side: a slab, bars, a handrail. */
const railing = drawing(
  () =>
    rect(-10, 196, 790, 44, '#a7a1b5') +
    [0, 400].map(x => repeat(8, i => rect(x + 14 + i * 49, 20, 12, 180, '#5f6a8c', 4))).join('') +
    [0, 400].map(x => rect(x, 0, 370, 24, '#454e6e', 10)).join(''),
  () => ({ x: 0, y: 0, width: 770, height: 240 }),
);

/**
 * In steps one to eight the first reply hits home, and several lean on the picture: mushrooms grow
 * on the quilt, peppers hang by the old man's window, the dog is on the right balcony, the tulip
 * still blooms. Take one away and its reply has no ground. In the ninth no reply wins; the old
 * man's three answers point to the lightning on the railing, which has to be dragged onto yunduo.
 * That area shares its centre, [-160, 300], with the cloud picture, so move both or the drop
 * misses what is seen.
 */
export default conversation({
  id: 28619,
  name: '吵到打雷',
  title: '吵赢对面阳台的邻居',
  levelType: '搞笑',
  view: PAIR,
  bubbles: {
    nv_talk: { ...leftTalk(), who: 'nv' },
    nan_talk: { ...rightTalk(), who: 'nan' },
    ye_talk: { at: [20, 70], who: 'ye' },
  },
  asks: 'nan_talk',
  replies: 'nv_talk',
  lines: {
    start: ['nan_talk', '风一吹，你家衣服滴我被子上了'],
    start2: ['ye_talk', '瓜子有了，开吵'],
    lose: ['nan_talk', '说不过了吧，把衣服收了'],
    win: ['nan_talk', '下雨了，快收衣服，收衣服'],
    win2: ['nv_talk', '先收你的，你的是被子'],
    win3: ['ye_talk', '别收呀，瓜子还剩半斤呢'],
  },
  faces: { win: 'shocked' },
  steps: [
    {
      asks: '我被子昨天才晒的',
      replies: [
        ['长蘑菇了', '昨天晒的，今天就长蘑菇了', '它，它长得快'],
        ['帮你拧干', '我帮你拧干', '拧干了，棉花也没了'],
        ['又不是我', '又不是我滴的', '那衣服是自己洗的'],
      ],
    },
    {
      asks: '我要找物业评理，我在那儿干过',
      replies: [
        ['怎么不干了', '干得好好的，怎么不干了', '旧，旧事别提'],
        ['我也认识', '物业呀，我也认识', '认识谁，我表哥吗'],
        ['找就找', '找就找', '他们见了我，都得起立'],
      ],
    },
    {
      asks: '谁家炒辣椒，我打了一天喷嚏',
      replies: [
        ['你抬头看', '你抬头看看，是谁家的辣椒', ['ye_talk', '我的，我的，你俩接着吵']],
        ['有人想你', '打喷嚏，那是有人想你', '想我，还赶我出来睡'],
        ['我关窗户', '那我关窗户', '你关了，辣椒没关'],
      ],
    },
    {
      asks: '你家狗，蹲我脚边叫了八声',
      replies: [
        ['狗是你的', '狗在你家阳台上呢', '它，它站错边了'],
        ['它饿了', '它就是饿了', '饿了看我干嘛，我是排骨吗'],
        ['你叫回去', '那你叫回去呀', '汪，汪，不对，你耍我'],
      ],
    },
    {
      asks: '老婆赶我睡阳台，你家花盆还砸我',
      replies: [
        ['花没事吧', '花没事吧，它头一回出门', '花没事，我，我头也没事'],
        ['砸哪了', '砸哪了，疼不疼', '疼，赔两千'],
        ['不是故意的', '我不是故意的', '那就是花故意的'],
      ],
    },
    {
      asks: '谁先搬来谁说了算，我比你早',
      replies: [
        ['大爷更早', '楼上大爷最早，都听他的', ['ye_talk', '听我的，接着吵']],
        ['电梯更早', '电梯比你早，你听它的吗', '听呀，它让我等，我就等'],
        ['就不听', '我就不听', '不听，那我唱歌了'],
      ],
    },
    {
      asks: '我天天早起，你睡到中午',
      replies: [
        ['阳台亮得早', '睡阳台的，天一亮谁不醒', '嘘，你小点声'],
        ['早起有虫吃', '早起的鸟有虫吃', '虫都在你家菜里'],
        ['睡得香', '我睡得香呀', '香，打呼都打到我家了'],
      ],
    },
    {
      asks: '我吵了二十年架，没输过',
      replies: [
        ['问你老婆', '那我问问你老婆', '别，别问，她刚睡着'],
        ['我也没输过', '我也没输过', '那今天得有一个'],
        ['你赢了', '好好好，你赢了', '没意思，你再吵两句嘛'],
      ],
    },
    {
      asks: '有本事，让老天爷来评理',
      replies: [
        ['评就评', '评就评，老天爷你说', ['ye_talk', '没动静，他的家伙掉栏杆上了']],
        ['他不在家', '老天爷不在家', ['ye_talk', '在家呢，正找栏杆上那个亮的']],
        ['我发誓', '我敢发誓', ['ye_talk', '发誓不响，栏杆上那个才响']],
      ],
      deed: '轰隆，听见没，他说你错了',
      takes: 'shandian',
      onto: 'yunduo',
      tips: '拖动闪电到乌云',
    },
  ],
  set: { reactsToDeeds: false },
  sounds: { '904': { sound: 'thunder' } },
  room: { roof: picture(backdrop('rooftop', 'evening')) },
  game: {
    after_904: picture('rain', { at: [0, 20], size: 760, hidden }),
    yun: picture('icon:cloud', {
      at: [-160, 300],
      size: 260,
      tint: '#8a90ad',
      has: [component('NodeAnimation', { size: 8, seconds: 2 })],
    }),
    yunduo: area([260, 160], { at: [-160, 300] }),
    lou: picture(
      drawing(() => rect(0, 0, 230, 620, '#d8b39f', 10) + rect(45, 50, 140, 250, '#8a6f86', 8)),
      { at: [0, -190], size: [230, 620] },
    ),
    ye: figure(
      person('oldMan', {
        slots: { gua: { icon: 'sunflower', at: 'handRight', size: 90 } },
        acts: {
          animation: { motion: 'eat', mood: 'happy' },
          animation1: { motion: 'talk', mood: 'sad' },
          at_start2: { motion: 'clap', mood: 'joy' },
          while_right: { motion: 'clap', mood: 'joy' },
          while_wrong: { motion: 'laugh', mood: 'joy' },
        },
      }),
      { at: [0, -215], scale: 0.62 },
    ),
    louwai: picture(railing, { at: [0, -190], size: [230, 72] }),
    beizi: picture('quilt', { at: [300, -60], size: 150 }),
    gu1: picture('icon:mushroom', { at: [322, 8], size: 46 }),
    gu2: picture('icon:mushroom', { at: [352, 2], size: 34 }),
    jiao1: picture('icon:hot-pepper', { at: [-82, 76], size: 56 }),
    jiao2: picture('icon:hot-pepper', { at: [-82, 34], size: 56 }),
    yifu: picture(outfit('pyjamas', { color: 'sky' }), { at: [-310, 60], size: 110 }),
    di: picture('icon:droplet', {
      at: [-325, -30],
      size: 40,
      has: [component('NodeAnimation', { size: 16, seconds: 0.8 })],
    }),
    nv: figure(
      person('woman', {
        wears: 'casual',
        color: 'pink',
        hair: 'bun',
        slots: STRUCK,
        acts: { ...DUEL, animation3: { motion: 'shake', mood: 'dizzy', shows: ['frizz', 'soot'], hides: ['hair'] } },
      }),
      ON_LEFT,
    ),
    nan: figure(
      person('man', {
        wears: 'casual',
        color: 'white',
        hair: 'balding',
        slots: STRUCK,
        acts: {
          ...DUEL,
          at_904: DUEL.animation3,
          at_win: { motion: 'run', mood: 'shocked', shows: ['frizz', 'soot'], hides: ['hair'] }, // his quilt is out there
        },
      }),
      ON_RIGHT,
    ),
    gou: figure(animal('dog', { mood: 'angry' }), { at: [322, -475], scale: 0.62 }),
    /** It has hit him, and still blooms. */
    hua: picture('icon:tulip', { stands: [88, -440], size: 72 }),
    pen: picture(drawProp('plant', { empty: 1 }), { stands: [88, -470], size: 64 }),
    balcony: picture(railing, { at: [0, -400] }),
    after_9: group(
      {
        shandian: carried('icon:high-voltage', {
          at: [0, -330],
          size: 120,
          has: [component('NodeAnimation', { motion: 'beat', size: 14, seconds: 0.5 })],
        }),
      },
      { hidden },
    ),
    hearts: hearts(3, [0, 395]),
  },
});
