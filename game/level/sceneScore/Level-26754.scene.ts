// A washing machine has had enough of socks, and becomes a human being. Now it has hands, and can do the laundry by hand.

import { group as moved } from '../../../art/draw.ts';
import { byItself, drawCharacter, drawing, drawProp, moving, person } from '../../../art/index.ts';
import { area, backdrop, component, figure, group, picture, shadowless } from '../../../workshop/kit/index.ts';
import { carried, makeOverScene } from './makeOver.scene.ts';

const hidden = true;
/** People are drawn with their feet at 560. */
const UPRIGHT = [0, -560] as const;
const MAN = { kind: 'man' } as const;
const HEAD = drawing(() => drawCharacter({ body: MAN, slots: { face: { face: 'happy' } } }, { hide: ['body'] }));
const BODY = drawing(() =>
  drawCharacter(
    { body: MAN, slots: { clothes: { wear: 'casual', color: 'sky' }, shoes: { shoes: 'sneakers', color: 'red' } } },
    { hide: ['head'] },
  ),
);
const HAIR = byItself({ hair: 'short', color: 'brown' });
/** The machine stands on whatever it has for legs. */
const RAISED = { what: drawProp('washingMachine'), at: [0, -136] } as const;

/** The machine without its legs: another box takes its place. */
const IRON_BOX = ['tui_2', 'jitui_3', 'zhuotui_2'] as const;
/** Whatever it is in, its arms are outside. */
const front = true;
const ARMS = { what: 'twoArms', at: [0, -136], front } as const;
const glove = drawProp('icon:gloves');
/** Pulled over a hand that hangs down. */
const pulledOn = drawing(() => {
  const { x, y, width, height } = glove.box();
  return moved(`rotate(165 ${x + width / 2} ${y + height / 2})`, glove.svg());
}, glove.box);
const fridge = drawProp('fridge');
/** As large as the machine. */
const icebox = drawing(
  () => moved('scale(0.9 0.55)', fridge.svg()),
  () => ({ x: -101, y: -237, width: 202, height: 238 }),
);

const machine = moving(
  {
    xiyiji: 'washingMachine',
    lian: { what: 'plainFace', at: [0, -82], scale: 1.1 },
    ku: { what: 'sadFace', at: [0, -82], scale: 1.1, hidden },
    pao: { what: 'bubbles', at: [0, -215], hidden },
  },
  {
    daiji1: 'sway',
    diaoxia: 'drop',
    shuohua: { motion: 'shake', shows: ['ku'], hides: ['lian'] },
    daiji2: { motion: 'hop', shows: ['pao'] },
    daiji: 'sway',
    jingkong: 'shake',
  },
);
/** Somebody lies at the bottom, and only his hair is seen. */
const HEAP = [
  ['icon:man-superhero', 0, -16],
  ['icon:jeans', -58, 14],
  ['icon:t-shirt', 0, 10],
  ['icon:socks', 58, 18],
] as const;
const heap = drawing(
  () =>
    HEAP.map(([what, x, y]) => {
      const thing = drawProp(what);
      const box = thing.box();
      const middle = `translate(${-box.x - box.width / 2} ${-box.y - box.height / 2})`;
      return moved(`translate(${x} ${y}) scale(${100 / Math.max(box.width, box.height)}) ${middle}`, thing.svg());
    }).join(''),
  () => ({ x: -108, y: -68, width: 224, height: 152 }),
);
/** Eight years of them. */
const SOCKS = Array.from({ length: 14 }, (_, i) => [(i - 6.5) * 56, -430 - ((i * 61) % 130)] as const);
const owner = person('mother', {
  acts: {
    animation: { motion: 'lookAround', mood: 'shocked' },
    hao: { motion: 'give', mood: 'happy' },
    at_lose2: { motion: 'handsOnHips', mood: 'angry' },
  },
});

/** What it has become, once it sees the basin. */
const washer = person('man', {
  wears: 'casual',
  color: 'sky',
  slots: { hair: { hair: 'short', color: 'brown' }, shoes: { shoes: 'sneakers', color: 'red' } },
  acts: { animation: { motion: 'still', mood: 'cry' } },
});

export default makeOverScene({
  id: 26754,
  name: '洗衣机成精了',
  title: '把洗衣机变成人',
  TimerNum: 150,
  levelType: '变美',
  who: 'zhan_a',
  speaks: 'ji_talk',
  view: { at: [0, -165], width: 740 },
  bubbles: {
    ji_talk: { at: [0, 30], tail: 'right', who: 'zui', voice: 'monster' },
    nv_talk: { at: [-245, 165] },
  },
  lines: {
    not_6: ['ji_talk', '身子最后换，先把零件配齐'],
    '10001': ['ji_talk', '洗了八年臭袜子，我受够了'],
    '10002': ['ji_talk', '我要变成人，去海边躺着'],
    win: ['ji_talk', '我是人了，再也不洗衣服了'],
    win2: ['nv_talk', '有手了呀，正好'],
    win3: ['nv_talk', '那这盆就手洗吧'],
    win4: ['ji_talk', '早知道选那个冰箱了'],
    spoilt: ['ji_talk', '装错一样，拆不下来了'],
    lose: ['ji_talk', '快看，我像不像人'],
    lose2: ['nv_talk', '像过了保修期的'],
  },
  vain: { rubbish: ['ji_talk', '衣服堆里有人，拖开看看'] },
  steps: [
    {
      asks: '先来点力气，找个内裤外穿的',
      tips: '滑开脏衣服，|拖动超人到洗衣机',
      deed: ['来劲了，里面有人在飞'],
    },
    {
      asks: '我要走到海边，后头不许跟着狗',
      hides: ['xiyiji', 'lian'],
      cards: {
        tui: [
          '长腿',
          'shortLegs',
          '站起来了，头一回比浴缸高',
          [{ what: 'shortLegs', scale: 1.16 }, RAISED, { what: 'plainFace', at: [0, -218], scale: 1.1 }],
        ],
        jitui: [
          '鸡腿',
          'icon:poultry-leg',
          '会打弯，就是狗见了准跟着走',
          [
            { what: drawProp('icon:poultry-leg'), at: [-56, -4], scale: 1.9 },
            { what: drawProp('icon:poultry-leg'), at: [56, -4], scale: 1.9 },
            RAISED,
            { what: 'plainFace', at: [0, -218], scale: 1.1 },
          ],
        ],
        zhuotui: [
          '桌腿',
          'tableLegs',
          '四条，站得稳，就是走不了',
          [{ what: 'tableLegs', scale: 1.16 }, RAISED, { what: 'plainFace', at: [0, -218], scale: 1.1 }],
        ],
      },
    },
    {
      asks: '后背痒，挠完还要端椰子',
      cards: {
        shou: ['双手', 'twoArms', '有手了，第一件事，挠痒痒', ARMS],
        gouzi: [
          '钩子',
          'icon:hook',
          '背能挠了，椰子一端准漏',
          [
            ARMS,
            { what: drawProp('icon:hook'), at: [-120, -130], front },
            { what: drawProp('icon:hook'), at: [120, -130], front },
          ],
        ],
        shoutao: [
          '手套',
          'icon:gloves',
          '里面是空的，椰子准砸脚上',
          [
            ARMS,
            { what: pulledOn, at: [-124, -130], scale: 1.15, front },
            { what: pulledOn, at: [124, -130], scale: 1.15, front },
          ],
        ],
      },
    },
    {
      asks: '海边太阳大，我得会眯眼',
      hides: ['tui_3', 'jitui_4', 'zhuotui_3'],
      cards: {
        naodai: ['脑袋', HEAD, '有鼻子了，袜子原来是这味', { what: HEAD, at: UPRIGHT }],
        xigua: ['西瓜', 'melon', '凉快是凉快，就是不会眯眼', { what: 'melon', at: [0, -370], scale: 1.5, front }],
        xueren: [
          '雪人头',
          'snowmanHead',
          '到了海边，我就剩根胡萝卜',
          { what: 'snowmanHead', at: [0, -325], scale: 1.2, front },
        ],
      },
    },
    {
      asks: '头顶凉，要海风吹得飘，吹不跑',
      cards: {
        jiafa: ['头发', HAIR, '长牢了，甩干都不掉', { what: HAIR, at: [0, -566], front }],
        paopao: ['泡沫', 'foam', '洗衣液的味，一闻就是我', { what: 'foam', at: [0, -470], front }],
        caomao: ['草帽', 'strawHat', '来阵风，它准自己先去海边', { what: 'strawHat', at: [0, -480], front }],
      },
    },
    {
      asks: '身子还是个铁盒子，谁的闲着借我',
      tips: '拖动模特到洗衣机',
      cards: {
        zhixiang: ['纸箱', 'carton', '从铁盒子，换成了纸盒子', { what: 'carton', at: [0, -136], scale: 1.9 }, IRON_BOX],
        bingxiang: ['冰箱', 'fridge', '凉快是凉快，关上门就黑', { what: icebox, at: [0, -136] }, IRON_BOX],
        youtong: ['垃圾桶', 'bin', '谁往我肚子里扔果皮', { what: 'bin', at: [0, -136], scale: 1.45 }, IRON_BOX],
      },
      deed: [
        '软的，还有腰，能弯下去了',
        { what: BODY, at: UPRIGHT },
        ['tui', 'jitui', 'zhuotui', 'shou', 'gouzi', 'shoutao'],
      ],
    },
  ],
  cues: {
    '10001': { ji0: 'shuohua' },
    '10002': { hai: true, ji0: 'daiji2' },
    did1: { zhan_a: 'daiji2' },
    '2': { zhan_a: 'daiji' },
    win2: { nv: true },
    win3: { nv: 'hao', pot: true, zhan_a: 'jingkong' },
    win4: { zhan_a: false, ren: true },
    lose2: { nv: true, zhan_a: 'jingkong' },
  },
  game: {
    bathroom: picture(backdrop('bathroom')),
    ting: picture(backdrop('livingRoom'), { hidden }),
    zhan_a: figure(
      machine,
      { at: [0, -395], scale: 1.12 },
      {
        kaimen: picture(drawProp('washingMachine', { open: 1 }), {
          at: [0, 115],
          hidden,
          has: [component('NodeAnimation', { motion: 'swing', size: 3, seconds: 0.2 })],
        }),
      },
    ),
    ren: figure(washer, { at: [0, -395], scale: 1.12, hidden }),
    // Where it speaks: higher with legs, and with a head.
    zui: area([180, 120], { at: [0, -198] }),
    nv: figure(owner, { at: [-255, -395], scale: 1, hidden }),
    pot: picture(
      'basin',
      { stands: [-105, -410], size: 170, hidden },
      { yifu: picture('rag', { at: [0, 40], size: 110 }), wazi: picture('icon:socks', { at: [20, 70], size: 80 }) },
    ),
    kaichang: group(
      {
        yushi: picture(backdrop('bathroom', 'evening')),
        hai: picture(backdrop('seaside'), { hidden }),
        dui: group(
          Object.fromEntries(
            SOCKS.map((at, i) => [`wa${i}`, picture(shadowless('icon:socks'), { at, size: 110, angle: i * 50 })]),
          ),
        ),
        ji0: figure(machine, { at: [0, -395], scale: 1.12 }),
      },
      { hidden },
    ),
  },
  boxes: {
    model: carried(
      BODY,
      { at: [275, -215], size: [150, 330] },
      { dantou: picture('dummyHead', { at: [0, 200], size: 66 }) },
    ),
    hero_toy: carried('icon:man-superhero', { at: [-250, -340], size: 110, hidden }),
    rubbish: carried(heap, { at: [-255, -345], size: 210 }),
  },
});
