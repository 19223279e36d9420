// A shop makes over whoever comes. The last customer has to appear in his
// great-grandson's dream, who only wants to know the lottery numbers.

import { animal, drawProp, person } from '../../../art/index.ts';
import { area, backdrop, figure, group, picture, seatIn } from '../../../workshop/kit/index.ts';
import { carried, type Dial, figureActs, partDialScene, worn } from './partDial.scene.ts';

const hidden = true;
const acts = { animation: { motion: 'talk', mood: 'happy' } } as const;

const dials: readonly Dial[] = [
  {
    name: '头发',
    choices: [
      [{ hair: 'spiky', color: 'black' }],
      [{ hair: 'messy', color: 'brown' }],
      [{ hair: 'topknot', color: 'white' }],
      [{ hair: 'curly', color: 'white' }],
    ],
  },
  {
    name: '头脸',
    choices: [[{ look: 'longBeard' }], [{ look: 'bunnyEarsHat' }], [{ look: 'strawHat' }], [{ look: 'eyeBags' }]],
  },
  {
    name: '衣服',
    choices: [
      [{ wear: 'hoodie', color: 'white' }],
      [{ wear: 'scholar', color: 'wine' }],
      [{ wear: 'suit', color: 'grey' }],
      [
        { wear: 'tshirt', color: 'yellow' },
        { wear: 'shorts', color: 'green' },
      ],
    ],
  },
  {
    name: '鞋子',
    choices: [
      [{ shoes: 'slippers', color: 'pink' }],
      [{ shoes: 'boots', color: 'white' }],
      [{ shoes: 'flats', color: 'gold' }],
      [{ shoes: 'loafers', color: 'black' }],
    ],
  },
];
/** The shop with its keeper, in each mood. */
const keeper = (mood: 'happy' | 'joy' | 'angry') => ({
  [`dian_${mood}`]: picture(backdrop('shop')),
  [`zhang_${mood}`]: figure(person('boss', { mood, acts: { animation: { motion: 'talk', mood } } }), {
    at: [-40, -500],
  }),
});
const ancestor = person('oldMan', {
  skin: 'pale',
  hair: 'tangled',
  hairColor: 'grey',
  wears: 'rags',
  slots: { yan: { look: 'eyeBags' } },
  acts: { ...acts, at_4_sent: { motion: 'think', mood: 'worried' } },
});

/** The great-grandson's. */
const BED = [-170, -430] as const;

export default partDialScene({
  id: 26205,
  name: '爆改造型屋',
  title: '照纸条改造四位客人',
  levelType: '变美',
  view: {
    at: [0, 10],
    width: 740,
    of: {
      dian0: picture(backdrop('room')),
      huang0: figure(person('emperor', { acts }), { at: [170, -390] }),
      ren0: figure(
        person('man', { hair: 'messy', wears: 'hoodie', color: 'white', slots: { er: { look: 'bunnyEarsHat' } } }),
        {
          at: [-130, -395],
        },
      ),
    },
  },
  bubbles: {
    tuzi_talk: { at: [150, 170], who: ['visitor2', 'ren'], tail: 'right', voice: 'boy' },
    huang_talk: { at: [150, 190], who: ['visitor1', 'ren'], tail: 'right' },
    ban_talk: { at: [150, 190], who: ['visitor3', 'ren'], tail: 'right' },
    gui_talk: { at: [150, 190], who: ['visitor4', 'ren'], tail: 'right', voice: 'ghost' },
    sun_talk: { at: [-120, 60] },
    zhang_talk: { at: [-60, 60], who: ['zhang_happy', 'zhang_angry', 'zhang_joy'], mood: 'happy' },
    ye_talk: { at: [180, 200], tail: 'right', voice: 'oldMan' },
  },
  vain: { ren: { tuomeng: 'scary' }, visitor4: { tuomeng: 'scary' } },
  messageAt: [0, 225],
  lines: {
    start: ['zhang_talk', '造型屋开张，人鬼都接'],
    shown: ['', '来，看看像不像'],
    spoilt: ['', '差评贴门上了，撕都撕不掉'],
    pass: ['gui_talk', '像样了，快把托梦卡塞给我'],
    scary: ['gui_talk', '这样进梦里，会把他吓醒'],
    '1_later': ['', '皇上去了夜市，排队排了一晚'],
    '2_later': ['', '兔子家多摆了一副碗筷'],
    '3_later': ['', '老板给他放了一天假'],
    '4_later': ['', '托梦卡收到，请走后门'],
    '4_sent': ['gui_talk', '好看是好看，可我怎么进他的梦'],
    done: ['zhang_talk', '四位都满意，有一位不用走门'],
    win: ['ye_talk', '乖孙，太爷爷来看你了'],
    win2: ['sun_talk', '太爷爷，彩票号码是多少'],
    win3: ['ye_talk', '我要是知道，还用得着托梦'],
    lose: ['zhang_talk', '有位客人，是哭着出门的'],
  },
  pages: {
    start: keeper('happy'),
    done: keeper('joy'),
    lose: keeper('angry'),
  },
  dials,
  visitors: [
    {
      who: person('emperor', { acts }),
      speaks: 'huang_talk',
      asks: '朕要去夜市吃串，别让人认出来',
      notes: ['没梳，也没触电', '夜里也遮太阳', '风从裤腿里过', '先听见啪嗒声'],
      answer: '2341',
      right: '好，没人下跪，还有人插队',
      wrong: '这样去，烤串的得磕头',
      tips: '第一个人的答案顺序：2、3、4、1',
      errorTips: '你第一个顾客已操作失误，第一个人的答案顺序：2、3、4、1',
    },
    {
      who: animal('wolf', { acts }),
      scale: 1.25,
      speaks: 'tuzi_talk',
      asks: '兔子家请客，我也想去',
      notes: ['失眠时数的那种', '菜叶掉地都听见', '白得怕酱油', '踩雪不湿脚'],
      answer: '4212',
      right: '像，我都想咬自己一口',
      wrong: '这样进门，菜就跑光了',
      tips: '第二个人的答案顺序：4、2、1、2',
      errorTips: '你第二个顾客已操作失误，第二个人的答案顺序：4、2、1、2',
    },
    {
      who: person('clerk', { wears: 'pyjamas', mood: 'sleepy', acts }),
      speaks: 'ban_talk',
      asks: '昨晚睡了十小时，得像通宵加班',
      notes: ['刺猬见了叫大哥', '熊猫生来就有', '领导来了才扣上', '照得见天花板'],
      answer: '1434',
      right: '老板看了，让我赶紧回去睡',
      wrong: '一看就睡得很香，完了',
      tips: '第三个人的答案顺序：1、4、3、4',
      errorTips: '你第三个顾客已操作失误，第三个人的答案顺序：1、4、3、4',
    },
    {
      who: ancestor,
      scale: 1.16,
      speaks: 'gui_talk',
      asks: '别吓着曾孙，弄好给我托梦卡',
      notes: ['顶着个小馒头', '喝汤它先喝', '袖子里能藏书', '猫听了都没醒'],
      answer: '3123',
      right: '慈祥，我自己都想叫声爷爷',
      wrong: '他会尿床的，算了，走吧',
      tips: '第四个人的答案顺序：3、1、2、3。在选择正确的编号后，|拖动地府托梦给他',
    },
  ],
  scene: {
    dian: picture(backdrop('room')),
    jing: picture('dressingTable', { stands: [40, -290], size: 300 }),
    body: area([190, 250], { at: [20, -215] }),
    ren: figure(
      person('man', {
        hair: 'none',
        wears: 'nothing',
        shoes: 'none',
        slots: { ...worn(dials), ka: { icon: 'draw:talisman', at: 'handLeft', size: 90, hidden } },
        acts: figureActs(4),
      }),
      { at: [20, -395], scale: 1 },
    ),
  },
  above: {
    shou: picture('icon:writing-hand', { size: 80, hidden }),
    tuomeng: carried('talisman', { at: [135, -290], size: 120, hidden }),
    winNode: group(
      {
        meng: picture(backdrop('room', 'night')),
        yun: picture('cloud', { at: [190, -120], size: 420, opacity: 200 }),
        ye: figure(
          person('man', {
            hair: 'topknot',
            hairColor: 'white',
            wears: 'scholar',
            color: 'wine',
            shoes: 'flats',
            shoeColor: 'gold',
            slots: { hu: { look: 'longBeard' } },
            acts: { animation: { motion: 'wave', mood: 'happy' } },
          }),
          { at: [210, -330], scale: 0.9 },
        ),
        bedBack: picture(drawProp('bed', { part: 'back' }), { stands: [BED[0], BED[1] - 27], scale: 1.25 }),
        sun: figure(
          person('boy', {
            wears: 'pyjamas',
            acts: { animation: { motion: 'sleep', pose: 'bed', mood: 'asleep' } },
          }),
          seatIn('bed', BED, person('boy', { pose: 'bed' }), 1.25),
        ),
        bedFront: picture(drawProp('bed', { part: 'front' }), { stands: [BED[0], BED[1] - 27], scale: 1.25 }),
      },
      { hidden },
    ),
  },
});
