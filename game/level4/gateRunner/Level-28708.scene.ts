// A boy hero goes to fight a dragon with nothing in his hands, and picks up his armour on the way. It is rubbish day. The
// dragon hides behind its bin, and the scrap dealer weighs the hero. A boy hero picks up his armour on the way to the dragon.

import { dot, line, rect, shape, star } from '../../../art/draw.ts';
import { animal, byItself, drawing, drawProp, person } from '../../../art/index.ts';
import { written } from '../../../art/lettering.ts';
import { backdrop, figure, picture } from '../../../workshop/kit/index.ts';
import { endlessWay, type Look, runScene } from './run.scene.ts';

/**
 * A bottle cap, and one of the two things worth catching. Twenty shallow points make the crimped
 * edge; the paler disc and the white star have to come after it, or the red would cover them.
 */
const cap = drawing(() => star(0, 0, 50, '#e8554d', 20, 0.88) + dot(0, 0, 35, '#f5837c') + star(0, 0, 20, '#ffffff'));
/**
 * The parts are painted in the order they are added: body, darker top edge, tape, then the word.
 * Tape and word are centred on the width of 180, as 72 + 36 + 72 and 26 + 128 + 26. The word says
 * fragile and has to stay legible, because the card's remark is about it. The same drawing serves
 * as the card and as the armour on his chest.
 */
const box = drawing(
  () =>
    rect(0, 0, 180, 170, '#e8a95c', 8) +
    rect(0, 0, 180, 30, '#d9934a', 8) +
    rect(72, 0, 36, 62, '#a8694b') +
    written('易碎', 26, 76, 128, 70, '#c63a3a'),
);
/** Upside down on a head, with nothing where its bottom was. */
const pot = drawing(
  () =>
    rect(-106, -42, 212, 18, '#3b3644', 9) +
    shape('-88,-8,0 -84,-64 -46,-104 0,-110 46,-104 84,-64 88,-8,0', '#575165') +
    rect(-94, -18, 188, 20, '#3b3644', 10) +
    shape('-30,-104 -14,-78 4,-88 22,-74 34,-104 0,-114', '#2a2430'),
);
/** Three hairs are left. */
const mop = drawing(
  () =>
    rect(-7, -300, 14, 250, '#3f9be0', 7) +
    rect(-44, -58, 88, 26, '#e8554d', 8) +
    line('-26,-32 -32,-14 -24,0', '#cfc6e2', 7) +
    line('4,-32 10,-16 2,-2', '#cfc6e2', 7) +
    line('28,-32 34,-12 30,0', '#cfc6e2', 7),
);
/**
 * Seen from behind he is the runner, and from the front he stands in the opening, won and lost
 * pictures, so one function keeps him the same boy. The acts are named after the lines they go
 * with; there is none for won_2, where the dealer does the talking. Armour is left out here, since
 * the cards bring it.
 */
const boy = (view: 'front' | 'back') =>
  person('schoolboy', {
    view,
    wears: 'shorts',
    color: 'blue',
    mood: 'happy',
    acts: {
      at_open_2: { motion: 'handsOnHips', mood: 'smug' },
      at_won: { motion: 'idle', mood: 'angry' },
      at_won_3: { motion: 'no', mood: 'shocked' },
      at_lost: { motion: 'idle', mood: 'sad' },
    },
  });
/** The better his armour, the taller he walks. What he wears comes with the cards. */
const looks: readonly Look[] = [
  {},
  { at: 21, size: 1.07 },
  { at: 41, size: 1.14 },
  { at: 61, size: 1.21 },
  { at: 81, size: 1.28 },
];
/**
 * One dragon for three pictures. He is scared in the won one, where he is also placed at scale
 * 0.95 instead of the 1.25 of the opening and the lost one, so that he seems to have shrunk.
 */
const dragon = animal('dragon', {
  mood: 'angry',
  acts: { at_won: { motion: 'shake', mood: 'scared' }, at_lost: { motion: 'idle', mood: 'smug' } },
});
/**
 * He stands hidden in the won picture until won_2, his first line, and turns left for it because
 * the boy is on that side, at x -200 against his 62.
 */
const dealer = person('worker', { mood: 'happy', acts: { at_won_2: { motion: 'talk', mood: 'happy', view: 'left' } } });

/**
 * A perfect run scores 21, 41, 61 and 81 after the first four walls, the very marks at which looks
 * makes him taller, then 96 after the fifth. The last wall decides: the loudspeaker or the speaker
 * adds 1 and ends at 97, short of 100, while the two glued together add 10 and end at 106. Those 6
 * points to spare allow for three missed things at 2 each, but for no wrong card, as the cheapest
 * mistake, the quilt for the curtain, costs 13. Keep these sums when changing a card.
 */
export default runScene({
  id: 28708,
  name: '一路捡装备',
  title: '捡够100分装备打恶龙',
  loses: { at: 'score' },
  levelType: '搞笑',
  sounds: { bgm: { music: 'playful' } },
  view: { at: [0, -170], width: 740 },
  voice: 'boy',
  speaksAt: [0, -200],
  bubbles: {
    talkHai: { at: [-180, -90], who: 'runner1' },
    talkLong: { at: [200, -30], who: ['long', 'long3', 'long2'], tail: 'right', voice: 'monster' },
    talkShou: { at: [62, 40], who: 'after_won_2' },
  },
  lines: {
    open: ['talkLong', '又来一个，装备呢'],
    open_2: ['talkHai', '别急，瓶盖螺丝都是装备'],
    missed: ['', '漏了一件，龙捡去当耳环了'],
    caught: ['', '这不是装备，这是垃圾'],
    nothing: ['talkRun', '走过路过，不能错过'],
    won: ['talkLong', '你别过来，你身上什么味'],
    won_2: ['talkShou', '纸箱四毛，铁锅一块二'],
    won_3: ['talkShou', '小孩不收，自己走回家'],
    lost: ['talkLong', '就这点破烂，还不够我垫窝'],
  },
  runner: boy('back'),
  looks,
  tool: { what: 'glue', onto: 'wall', use: 'opens' },
  vain: { moveTool: ['talkRun', '胶水就一管，留着粘大招'] },
  counts: 'icon:shield',
  from: 0,
  goal: 100,
  reach: 90,
  unit: 2,
  good: { 瓶盖: cap, 螺丝: 'icon:nut-and-bolt' },
  bad: { 香蕉皮: 'bananaPeel', 苍蝇: 'icon:fly' },
  calls: '男孩',
  stages: [
    {
      falls: [3, 2],
      hint: '先找件铠甲',
      right: ['搬家纸箱', box, 15, '上面写着易碎，说的是敌人', { icon: box, at: 'chest', size: 160, dy: 28, z: 88 }],
      wrong: ['真丝睡衣', 'icon:kimono', -3, '太滑了，盾牌都挂不住'],
    },
    {
      falls: [3, 3],
      hint: '再来个头盔',
      right: ['漏底铁锅', pot, 14, '底漏了，正好看路', { icon: pot, at: 'head', size: 200, dy: 45 }],
      wrong: ['派对尖帽', byItself({ look: 'partyHat' }), -3, '龙以为我来给它过生日', { look: 'partyHat' }],
    },
    {
      falls: [3, 3],
      hint: '武器不能少',
      right: [
        '秃头拖把',
        mop,
        14,
        '年轻时也是一头长发',
        { icon: mop, at: 'behind', size: 340, dx: 120, dy: -60, turn: 200 },
      ],
      wrong: ['橡皮鸭子', 'rubberDuck', -3, '一捏就叫，暴露位置'],
    },
    {
      falls: [3, 3],
      hint: '左手还空着',
      right: ['旧锅盖', 'lid', 14, '头上的锅说，那是它老伴', { icon: 'draw:lid', at: 'handLeft', size: 170 }],
      wrong: ['漏雨的伞', 'icon:umbrella', -3, '一打开，全是洞，会漏龙'],
    },
    {
      falls: [3, 2],
      hint: '高手都有披风',
      right: [
        '浴室门帘',
        drawProp('curtains', { color: 'pink' }),
        9,
        '刀枪挡不住，洗澡水挡得住',
        { look: 'cape', color: 'pink' },
      ],
      wrong: ['奶奶的棉被', 'quilt', -4, '披上就想睡，龙也困了'],
    },
    {
      hint: '差一件大招，这俩各坏一半',
      right: ['旧喇叭', 'icon:loudspeaker', 1, '不响，里面住了只麻雀'],
      wrong: ['旧音箱', 'icon:speaker-high-volume', 1, '只会说欢迎光临'],
      third: [
        '收破烂神器',
        'icon:megaphone',
        10,
        '它自己喊，冰箱彩电洗衣机',
        { icon: 'megaphone', at: 'handRight', size: 140 },
      ],
      tip: '拖动胶水到牌子上，粘出收破烂神器',
    },
  ],
  road: endlessWay(
    ['#a9c98e', '#cbb894', '#efe3c8'],
    [
      picture('bin', { stands: [-340, -50], scale: 0.6 }),
      picture('rubbishBag', { stands: [340, -242], scale: 0.7 }),
      picture('tree', { stands: [-372, -340], scale: 0.6 }),
      picture('crate', { stands: [345, -578], scale: 0.5 }),
      picture('rubbishBag', { stands: [-345, -762], scale: 0.7 }),
    ],
  ),
  before: {
    cliff1: picture(backdrop('cave')),
    runner1: figure(boy('front'), { at: [-180, -490] }),
    long: figure(dragon, { at: [170, -470], scale: 1.25 }),
  },
  won: {
    cliff2: picture(backdrop('cave')),
    after_won_2: figure(dealer, { at: [62, -450], hidden: true }),
    runner2: figure(boy('front'), { at: [-200, -490] }),
    long2: figure(dragon, { at: [235, -490], scale: 0.95 }),
  },
  lost: {
    cliff3: picture(backdrop('cave')),
    runner3: figure(boy('front'), { at: [-180, -490] }),
    long3: figure(dragon, { at: [170, -470], scale: 1.25 }),
  },
});
