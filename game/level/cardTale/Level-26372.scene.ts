// She has cried for three days, and something in the bathroom becomes a man to comfort her. She sat on it all the time.

import { recoloured, rect } from '../../../art/draw.ts';
import { type Drawing, drawing, drawProp, moving, person } from '../../../art/index.ts';
import { artOf, backdrop, figure, picture } from '../../../workshop/kit/index.ts';
import { carried, makeOverScene, together } from '../sceneScore/makeOver.scene.ts';

/**
 * Lets an entry say just "hidden" for what is in place from the start but not seen until something
 * shows it.
 */
const hidden = true;
/**
 * x and y inside a figure, where less is higher: the legs stand at 0 and a head sits near -350.
 * Positions under `game` and `boxes` run the other way, so the tear falls from -100 to -350.
 */
type At = readonly [number, number];
type What = Parameters<typeof drawProp>[0];
/**
 * One look of a card. In a list of them the first goes by the card's name and the others by _2, _3
 * and so on, so for "changtui" the plain face is changtui_3 and the crack changtui_4. The `hides`
 * of the steps use these names, so the order in on2 must not change without them.
 */
const on = (what: What, at: At, scale = 1) => ({ what: drawProp(what), at, scale }) as const;
/** The toilet on legs: it is taller with them. */
const on2 = (legs: What, scale = 1) =>
  [
    on(legs, [0, 0], scale),
    on('toilet', [0, -112], 1.1),
    on('plainFace', [0, -288], 0.8),
    on('crack', [44, -302], 0.5),
  ] as const;

/**
 * The content stands out 30 above the box, which makes the whole drawing 150 by 114.
 */
const BOX = { width: 150, height: 84, peeks: 30 } as const;
/** A surprise box: only the top of what is in it looks out, and its label praises it. */
const boxed = (what: Parameters<typeof artOf>[0]): Drawing => {
  const art = artOf(what);
  const { x, y, width, height } = art.box();
  // Leaves 13 free at either side and 8 at the bottom, so the room is 124 by 106. Art of 200 by
  // 100 gets min(0.62, 1.06) = 0.62 and becomes 62 high: 30 look out and 32 are behind the
  // cardboard.
  const scale = Math.min((BOX.width - 26) / width, (BOX.height + BOX.peeks - 8) / height);
  // The art comes first, so that the box drawn after it covers all but its top. The transforms
  // work from the right: the top middle of the art goes to 0, is scaled there, and is then moved
  // to the middle of the box. This also holds for art whose own box does not begin at 0.
  return drawing(
    () =>
      `<g transform="translate(${BOX.width / 2} 0) scale(${scale}) translate(${-x - width / 2} ${-y})">${art.svg()}</g>` +
      rect(0, BOX.peeks, BOX.width, BOX.height, '#d9a066', 6) +
      rect(0, BOX.peeks, BOX.width, 14, '#b97f4a', 4) +
      rect(BOX.width / 2 - 13, BOX.peeks, 26, BOX.height, '#f2d3a0'),
    () => ({ x: 0, y: 0, width: BOX.width, height: BOX.height + BOX.peeks }),
  );
};

/** Parts that it may be made of, from the legs up. */
const PARTS = {
  changtui: on2('shortLegs'),
  zhuotui: on2('tableLegs'),
  zhuti: on2('trotter', 1.2),
  gebo: [on('twoArms', [0, -135], 0.84)],
  saizi: [on('plunger', [-110, -180], 0.9), on('plunger', [110, -180], 0.9)],
  shuiguan: [on('pipe', [-110, -200], 0.9), on('pipe', [110, -200], 0.9)],
  tou: [on('dummyHead', [0, -352], 1.25), on('gladFace', [0, -376], 0.9)],
  chengzi: [on('icon:tangerine', [0, -350], 1.4), on('gladFace', [0, -370], 0.9)],
  nangua: [on('pumpkin', [0, -350], 0.5), on('gladFace', [0, -376], 0.9)],
} as const;
/**
 * Rows for red, green, blue and alpha, as in an SVG colour matrix. White becomes 0.5, 0.75 and
 * full blue, black a dark blue, and the last row leaves transparency as it is.
 */
const BLUE = '0.3 0.1 0.1 0 0  0.2 0.4 0.1 0 0.05  0.1 0.2 0.6 0 0.3  0 0 0 1 0';
/**
 * Keeps the box of the original, so a blue look fits the same place and scale as the one it stands
 * in for.
 */
const painted = (what: Drawing) =>
  drawing(
    () => recoloured(BLUE, what.svg()),
    () => what.box(),
  );
/** The same in blue: "lan_gebo" is "gebo" after the paint. */
const inBlue = Object.fromEntries(
  Object.entries(PARTS).flatMap(([card, looks]) =>
    looks.map((look, i) => [
      `lan_${card}${i === 0 ? '' : `_${i + 1}`}`,
      { ...look, what: painted(look.what), hidden } as const,
    ]),
  ),
);

/**
 * It begins as a bare toilet with a face and a crack. The first step hides these three, since each
 * pair of legs brings its own set, 112 higher. The blue looks have to be slots here from the
 * start, because the level swaps a slot only if there is one with "lan_" before its name. Hair is
 * not among PARTS and so keeps its colour.
 */
const robot = moving(
  {
    shen: { what: drawProp('toilet'), scale: 1.1 },
    yan: { what: 'plainFace', at: [0, -176], scale: 0.8 },
    lie: { what: drawProp('crack'), at: [40, -190], scale: 0.5 },
    ...inBlue,
  },
  {
    shui: 'still',
    daiji: 'sway',
    hao: 'hop',
    huai: { motion: 'shake', seconds: 0.4 },
  },
);
/** At work on it before a card's part is there. */
const tools = moving(
  {
    jiaoshui: { what: 'glue', hidden, at: [44, -290] },
    cipian: { what: 'shards', hidden, at: [44, -290] },
    buhao: { what: together('glue', 'shards'), hidden, at: [-80, -300], scale: 1.2 },
    qingshui: { what: drawProp('shower', { on: true }), hidden, at: [0, -245], scale: 1.1 },
    shazhi: { what: 'sandpaper', hidden, at: [0, -240] },
  },
  {
    jiaoshui: { motion: 'rub', shows: ['jiaoshui'] },
    cipian: { motion: 'rub', shows: ['cipian'] },
    buhao: { motion: 'rub', shows: ['buhao'] },
    qingshui: { motion: 'shake', shows: ['qingshui'] },
    shazhi: { motion: 'rub', shows: ['shazhi'] },
  },
);
/**
 * Shared by the sitting and the standing figure, so that she is the same woman on both days.
 */
const looks = { hair: 'tangled', wears: 'pyjamas' } as const;
const crying = person('woman', { ...looks, pose: 'sit', mood: 'cry', slots: { lei: { look: 'tears' } } });
const girl = person('woman', {
  ...looks,
  acts: {
    ai: { motion: 'hug', mood: 'love' },
    pa: { motion: 'scared', mood: 'scared' },
    leng: { motion: 'still', mood: 'shocked' },
    at_lose3: { motion: 'push', mood: 'angry' },
  },
});
/**
 * Stands where the toilet stands and takes its place in the "win" cue; "win2" then makes him talk.
 */
const prince = person('groom', {
  hair: 'short',
  hairColor: 'brown',
  wears: 'suit',
  color: 'navy',
  slots: { hua: { icon: 'rose', at: 'handLeft', size: 90 } },
  acts: { daiji: { motion: 'bow', mood: 'smug' }, shuo: { motion: 'talk', mood: 'happy' } },
});

/**
 * The first card of a step is the right one, except where glue and shards must be joined into
 * "buhao". A wrong card gets the same hop as a right one, so the figure does not give the mistake
 * away. Steps 3 and 5 hide the old face and crack for all three pairs of legs, as any of them may
 * have been chosen. "lanqi" has no look of its own: the level paints what is already there. The
 * number 20 ties the tear's tip and words to its box in the level class.
 */
export default makeOverScene({
  id: 26372,
  name: '失恋造个男友',
  title: '给她造一个帅男友',
  levelType: '变美',
  TimerNum: 180,
  sounds: { once_lose3: { sound: 'hit' } },
  who: 'ren',
  speaks: 'ren_talk',
  view: { at: [0, -90], width: 740 },
  bubbles: {
    ren_talk: { at: [0, 176], who: ['shuai', 'ren'], tail: 'right' },
    ku_talk: { at: [-40, 160], who: 'zuo', mood: 'sad' },
    nv_talk: { at: [190, 186], tail: 'right' },
  },
  lines: {
    '10001': ['ku_talk', '为什么他不爱我？', 1.5],
    xiang: ['ren_talk', '谁掉的眼泪，给我尝尝'],
    not_1: ['ren_talk', '先让我尝尝，那滴眼泪'],
    win: ['nv_talk', '天降帅哥让我忘记他！', 2],
    win2: ['ren_talk', '你哭了三天，都是坐在我身上哭的'],
    win3: ['nv_talk', '那我现在，上哪上厕所'],
    lose: ['nv_talk', '妈耶！这是什么怪物？！', 2.5],
    lose2: ['ren_talk', '我是你家马桶呀'],
    lose3: ['nv_talk', '那也得出去'],
  },
  extras: [
    {
      id: 20,
      tips: '拖动眼泪给马桶',
      says: [
        ['ren_talk', '咸的，跟昨天滴我头上的一样'],
        ['ren_talk', '男友零件到了，全是盲盒，帮我猜'],
      ],
    },
  ],
  steps: [
    {
      asks: '我想走到她跟前，高矮我不挑',
      tips: '选“有点短的”',
      hides: ['shen', 'yan', 'lie'],
      cards: {
        changtui: ['有点短的', boxed('shortLegs'), '短是短，上面的空气真好', PARTS.changtui],
        zhuotui: ['四平八稳的', boxed('tableLegs'), '桌腿呀，她会往我身上放菜', PARTS.zhuotui],
        zhuti: ['又白又嫩的', boxed('trotter'), '猪蹄呀，走两步自己都饿', PARTS.zhuti],
      },
    },
    {
      asks: '我想抱抱她，抱完得能松开',
      tips: '选“两手空空的”',
      cards: {
        gebo: ['两手空空的', boxed('twoArms'), '是胳膊，空着手才好抱人', PARTS.gebo],
        saizi: ['吸引力强的', boxed('plunger'), '抱是抱住了，拔不下来', PARTS.saizi],
        shuiguan: ['管得宽的', boxed('pipe'), '还没抱，先给她洗了把脸', PARTS.shuiguan],
      },
    },
    {
      asks: '给我个头，别馋着她，也别吓着她',
      tips: '选“没啥想法的”',
      hides: ['changtui_3', 'zhuotui_3', 'zhuti_3'],
      cards: {
        tou: ['没啥想法的', boxed('dummyHead'), '脑子是空的，那我只想她', PARTS.tou],
        chengzi: ['皮薄多汁的', boxed('icon:tangerine'), '是个橙子，一笑就出汁', PARTS.chengzi],
        nangua: ['笑得发光的', boxed('pumpkin'), '南瓜灯，她给完糖就关门', PARTS.nangua],
      },
    },
    {
      asks: '她爱摸头，头发得又软又干',
      tips: '选“怕大风的”',
      cards: {
        jiafa: ['怕大风的', boxed('wig'), '假发，刮风我就按着点', on('wig', [0, -402], 0.95)],
        tuoba: ['天天洗的', boxed('mop'), '是拖把，刘海还在滴水', on('mop', [0, -430], 0.8)],
        xianren: ['从不口渴的', boxed('icon:cactus'), '谁摸我头，谁哭', on('icon:cactus', [0, -452], 1)],
      },
    },
    {
      asks: '身上裂了条缝，一感动就漏水',
      tips: '拖动胶水到碎瓷片，|选“修补瓷片”',
      hides: ['changtui_4', 'zhuotui_4', 'zhuti_4'],
      cards: {
        jiaoshui: ['胶水', 'glue', '光有胶水，粘住了一只苍蝇', on('crack', [44, -302], 0.7)],
        cipian: ['碎瓷片', 'shards', '光放上去，一走就掉', on('crack', [44, -302], 0.7)],
      },
      of: ['jiaoshui', 'cipian'],
      made: {
        buhao: ['修补瓷片', together('glue', 'shards'), '不漏了，心里也踏实了'],
      },
    },
    {
      asks: '她当初挑中我，就图我白，一冲就行',
      tips: '选“啥也没加的”',
      cards: {
        qingshui: ['啥也没加的', boxed('icon:droplet'), '冲一冲，我本来就白', on('sparkles', [90, -330], 1)],
        lanqi: ['天空同款的', boxed(drawProp('paintBucket', { color: 'blue' })), '她会问我是哪个星球的'],
        shazhi: [
          '深层去角质',
          boxed('sandpaper'),
          '磨出土来了',
          { what: drawProp('scratches', { color: 'brown' }), at: [0, -260] },
        ],
      },
    },
    {
      asks: '她来了，今天我不洗澡也不洗碗',
      tips: '选“扣子最多的”',
      cards: {
        xifu: ['扣子最多的', boxed('suit'), '扣子扣好，盖子盖好', on('suit', [0, -158], 1.75)],
        yulian: ['滴水不沾的', boxed('curtains'), '像刚从浴室逃出来的', on('curtains', [0, -110], 0.7)],
        weiqun: ['下得厨房的', boxed('apron'), '她会让我先把碗洗了', on('apron', [0, -130], 1)],
      },
    },
  ],
  cues: {
    '20': { ren: 'hao' },
    ask: { ren: 'daiji' },
    right: { ren: 'hao' },
    wrong: { ren: 'hao' },
    win: { ren: false, shuai: true, nv: 'ai', xin: true },
    win2: { shuai: 'shuo' },
    win3: { nv: 'leng', xin: false },
    lose: { nv: 'pa' },
    lose2: { ren: 'huai' },
    lose3: { ren: { x: -700, y: 0 } },
  },
  game: {
    yushi: picture(backdrop('washroom')),
    ren: figure(robot, { at: [-60, -400], scale: 1 }),
    gongju: figure(tools, { at: [-60, -400], hidden }),
    shuai: figure(prince, { at: [-60, -400], scale: 1.06, hidden }),
    zuo: figure(crying, { at: [-60, -400], scale: 1 }),
    nv: figure(girl, { at: [215, -400], scale: 1, hidden }),
    xin: picture(drawProp('hearts'), { at: [-235, 0], size: 130, hidden }),
  },
  boxes: { lei: carried('icon:droplet', { at: [70, -350], size: 76, hidden }) },
});
