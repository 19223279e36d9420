// A bald man sells a water that makes hair grow. What grows on the famous head in his shop are leeks, and he cuts them.

import { path, shape } from '../../../art/draw.ts';
import { drawing, drawProp, moving, person } from '../../../art/index.ts';
import { area, backdrop, collage, figure, headOf, picture, portrait, words } from '../../../workshop/kit/index.ts';
import { clue, clueHunt, struckBy } from './clueHunt.scene.ts';

/**
 * `seller1` and `seller3` are the same bald man. The hat in the first scene is a clue of its own,
 * laid at [250, 50] above his x of 250, while the third scene leaves the head bare for the
 * `unseen` clue `bald`. 'caught', with his hands over his eyes, is played on `seller3` by the
 * level's `ending()`.
 */
const seller = person('scholar', {
  hair: 'none',
  mood: 'smug',
  acts: {
    animation: { motion: 'talk', mood: 'smug' },
    caught: { motion: 'coverEyes', mood: 'shy' },
  },
});
/** With the bottle that he is selling. */
const salesman = person('scholar', {
  hair: 'none',
  slots: { bottle: { icon: 'draw:gourd', at: 'handRight', size: 110 } },
  acts: { animation: { motion: 'give', mood: 'happy' } },
});
/**
 * She starts hidden as `talk_girl`, and the level shows her before she speaks of the smell,
 * because the `talkMaid` bubble belongs to that figure. 'tell' is for the ending, when she
 * suggests dumplings.
 */
const maid = person('servant', {
  acts: { animation: { motion: 'think', mood: 'worried' }, tell: { motion: 'point', mood: 'happy' } },
});
/**
 * One head serves the painting, its close-up and the pot in the shop, so the wonder on show there
 * can be recognised as the "before" of the advert.
 */
const head = person('oldMan', { hair: 'none', mood: 'asleep' });
/**
 * Later pieces lie over earlier ones: the scroll, a pale sheet, then the two faces. The bald head
 * is on the left and the woman on the right, and the close-up of `before` keeps that order at x
 * -150 and 150, because its caption has "before" on the left and "after" on the right.
 */
const advert = collage(
  ['scrollPainting', 0, 0, 260],
  [drawing(() => path('M0 0H150V196H0Z', '#fff6e3')), 0, 0, 196],
  [portrait(head), -36, 20, 72],
  [portrait(person('woman')), 36, -20, 72],
);
/**
 * Five prints in one collage, so a single tap finds the whole crowd. The last number turns a
 * print, between -16 and 20, which keeps them from marching in line.
 */
const crowdOfPrints = collage(
  ['icon:footprints', -80, 10, 74, 20],
  ['icon:footprints', -10, 34, 70, -10],
  ['icon:footprints', 66, 14, 74, 12],
  ['icon:footprints', -30, -38, 78, 4],
  ['icon:footprints', 50, -50, 76, -16],
);
/**
 * The full outline is painted first and the darker rim over its top 24 units. Below the rim the
 * body steps in to 110 - 10 = 100 wide and tapers to 98 - 22 = 76.
 */
const flowerpot = drawing(
  () => path('M0 0H120V24H110L98 74H22L10 24H0Z', '#ff9a5c') + path('M0 0H120V24H0Z', '#e37d42'),
);
/**
 * The pot comes last so that it covers the bottom of the head, which then seems to grow out of it.
 */
const planted = collage([headOf(head), 0, 60, 130], [flowerpot, 0, -18, 124]);
/** The same leaves, without a face below. */
const sprouting = collage(['grass', 0, 40, 100], [flowerpot, 0, -18, 110]);
const CUT = '您也被割了一茬，是否复活';
/**
 * Used small on the wall and again 560 high in the close-up, so the two can't differ. The slash
 * parts the halves, four characters each.
 */
const COUPLET = '今日割完/明日再来';
/**
 * `box2` and `gaizi` both stand at [60 - 4, -400 - 8] = [56, -408] with scale 1.05, so the open
 * coffin appears exactly where the lid was before it was pushed. `inside` takes the x of 60 but
 * has its own height of -290, which doesn't follow a change of y here.
 */
const COFFIN = [60, -400] as const;

const mud = drawing(() => shape('-18,-8 -6,-20 4,-10 16,-18 20,-2 14,10 -12,12', '#8a5a3c'));
const muddy = collage(['shovel', 0, 0], [mud, 34, 52, 40]);
/**
 * White, because the line for `hair` says that the roots are white.
 */
const roots = drawing(() =>
  shape(
    '-66,0,0 -76,-28,0 -50,-14,0 -40,-34,0 -20,-12,0 -4,-38,0 16,-12,0 34,-34,0 48,-12,0 76,-30,0 66,0,0',
    '#ffffff',
  ),
);
/**
 * The clue `hair` has this picture but is `unseen`, since `toufa` already draws the leaves at the
 * same x of 30. The level shows `hair` after that growth has played, so it can't be found early.
 */
const whiteRooted = collage(['grass', 0, 0], [roots, 0, -36, 150]);

/**
 * The `vain` line for the lid changes with progress. Its nesting works as "and": the line that
 * says to push needs spade, receipt, vinegar and seeds together. The hint of `inside` has three
 * steps to match: with four clues and the lid still on, the level's `begun` gives 1 + 0 = 1, and
 * with the lid gone 1 + 1 = 2. The number four is thus spoken in the lines, built into the nesting
 * and held as `BRAVE` in the level class, so change them together.
 */
export default clueHunt({
  id: 23970,
  name: '给头发浇浇水',
  levelType: '找茬',
  view: { at: [5, -120], width: 740 },
  TimerNum: 300,
  teller: 'woman',
  bubbles: {
    talkMaid: { at: [-190, -20], who: 'talk_girl', voice: 'girl' },
    talkSeller: { at: [215, 70], who: 'seller3', tail: 'right', mood: 'sad' },
  },
  lines: {
    last: ['talkMaid', '头发怎么有点呛鼻子', 3],
    water: ['', '这水是浇桌上那颗头的'],
    win1: ['talkMaid', '割了吧，晚上包饺子'],
    win2: ['talkSeller', '轻点割，明年还长呢'],
  },
  sounds: { pour: { sound: 'pour' }, planks: { sound: 'planks' } },
  vain: {
    gaizi: ['', '找齐四条线索，我才敢推这盖子'],
    after_2_spade: {
      after_2_receipt: {
        after_2_vinegar: { after_2_seeds: { gaizi: ['', '四条线索齐了，往边上推吧'] } },
      },
    },
    sacks2: ['', '这袋是肥料，种菜才用得上'],
    tou_fa_s: ['', '头上还光着呢，得先浇水'],
    before_3_hair: { shuifu_s: 'water' },
    bald: { shuifu_s: 'water' },
    pot: { shuifu_s: 'water' },
  },
  scenes: {
    1: {
      title: '看看生发水灵不灵',
      opens: ['城里来了个卖生发水的\n十两银子一瓶，他自己戴着帽子', 3.5],
      picture: {
        street: picture(backdrop('ancientStreet')),
        stall: picture('stall', { stands: [60, -410], scale: 1.05 }),
        seller1: figure(seller, { at: [250, -430], scale: 0.9 }),
      },
      clues: {
        before: clue(
          advert,
          { at: [-290, 90], size: 120 },
          '画像',
          '画上写着用前用后，是两个人',
          '点击左边的画像，|看完再点一下',
          {
            one: picture(portrait(head), { at: [-150, 60], size: 260 }),
            two: picture(portrait(person('woman')), { at: [150, 60], size: 260 }),
            told: words('用前　　　　用后', { letters: 50, color: '#ffffff' }, { at: [0, -140] }),
          },
        ),
        bottle: clue('gourd', { stands: [10, -260], size: 70 }, '生发水', '生发水一股醋味', '点击摊上的葫芦'),
        hat: clue('icon:top-hat', { at: [250, 50], size: 100 }, '帽子', '大热天的，他死活不肯摘帽子', '点击掌柜的帽子'),
        queue: clue(
          crowdOfPrints,
          { at: [-240, -385], size: 200 },
          '脚印',
          '来的脚印一大片，回头客一个都没有',
          '点击地上的脚印',
        ),
        comb: clue('comb', { at: [130, -250], size: 84 }, '梳子', '买一送一，送梳子，他倒是没用过', '点击摊上的梳子'),
      },
    },
    2: {
      title: '查查他的仓库',
      opens: ['他说方子是从千年古棺里挖的\n棺材就放在仓库', 3],
      picture: {
        store: picture(backdrop('room', 'evening')),
        crates2: picture('crate', { stands: [-215, -235], scale: 0.8 }),
        crates3: picture('crate', { stands: [-215, -98], scale: 0.6 }),
        sacks2: picture('sack', { stands: [230, -240], scale: 0.9 }),
        box2: picture(
          drawProp('coffin', { open: 1 }),
          {
            stands: [COFFIN[0] - 4, COFFIN[1] - 8],
            scale: 1.05,
            hidden: true,
          },
          { lid: picture('coffin', { at: [110, 0], angle: -9, scale: 0.94 }) },
        ),
      },
      clues: {
        spade: clue(
          muddy,
          { at: [-290, -260], angle: 15, size: 150 },
          '铲子',
          '铲子上的泥是菜地里的',
          '点击左边的铲子',
        ),
        receipt: clue(
          'icon:receipt',
          { at: [-190, -404], size: 90 },
          '收据',
          '千年古棺，上个月新做的，还能退',
          '点击地上的收据',
        ),
        vinegar: clue(
          'wineJar',
          { stands: [290, -420], size: 110 },
          '醋坛',
          '生发水的原料找到了，酸的',
          '点击右边的醋坛',
        ),
        seeds: clue('seeds', { at: [-75, -410], size: 96 }, '种子', '种子撒了一地，看着不像中药', '点击地上的种子'),
        inside: clue(
          'grass',
          { at: [COFFIN[0], -290], size: 130 },
          '秘方',
          '棺材里睡着一把绿叶子，说是仙草',
          '找齐四条线索，|拖开棺盖，|点击棺材',
        ),
      },
      above: {
        gaizi: picture('coffin', { stands: [COFFIN[0] - 4, COFFIN[1] - 8], scale: 1.05 }),
      },
    },
    3: {
      title: '给头发浇浇水',
      opens: ['店里供着一颗头，说是浇水就长头发\n城里人排着队来看', 3],
      picture: {
        shop: picture(backdrop('shop', 'evening')),
        table3: picture('table', { stands: [30, -405], scale: 1.05 }),
        idol: picture(planted, { stands: [30, -266], size: 170 }),
        toufa: figure(moving({ grass: 'grass' }, { animation: 'pop', still: 'still' }), {
          at: [30, -92],
          scale: 0.9,
          loop: false,
          hidden: true,
        }),
        tou_fa_s: area([190, 220], { at: [30, -170] }),
        talk_girl: figure(maid, { at: [-235, -430], scale: 0.95, hidden: true }),
        seller3: figure(seller, { at: [260, -430], scale: 0.9 }),
      },
      clues: {
        sign: clue(
          'icon:label',
          { at: [-60, -404], size: 84 },
          '价签',
          '看一眼五文，摸一下十文，拔一根报官',
          '点击地上的价签',
        ),
        coins: clue(
          drawProp('ingot', { color: 'grey' }),
          { at: [110, -400], size: 122 },
          '银子',
          '银子沉甸甸的，比他头发多',
          '点击地上的银子',
        ),
        photo3: clue(
          drawProp('couplet', { text: COUPLET }),
          { at: [-290, 150], size: 84 },
          '对联',
          '对联写着：今日割完，明日再来',
          '点击左边的对联，|看完再点一下',
          { large: picture(drawProp('couplet', { text: COUPLET, high: 560 }), { at: [0, 50] }) },
        ),
        scissors: clue('icon:scissors', { at: [150, -230], size: 84 }, '剪刀', '剪刀上有股饺子味', '点击桌上的剪刀'),
        pot: clue(sprouting, { at: [290, 130], size: 96 }, '花盆', '花盆里也长着头发，这盆没脸', '点击右边的花盆'),
        worm: clue('icon:bug', { at: [-98, -236], size: 80 }, '虫子', '桌上有条菜虫，吃得挺胖', '点击桌上的虫子'),
        bald: clue(
          'icon:sparkles',
          { at: [270, -20], size: 145, unseen: true },
          '反光',
          '掌柜的头顶亮得能照路',
          '点击掌柜的头顶',
        ),
        hair: clue(
          whiteRooted,
          { at: [30, -30], size: 130, unseen: true, hidden: true },
          '头发',
          '浇完水长了一截，根是白的',
          '拖动水壶到那颗头，|点击长出来的头发',
        ),
        ledger: clue(
          'icon:ledger',
          { at: [-100, 170], size: 90 },
          '账本',
          '账本写着：生发水十两，饺子馅三文',
          '点击墙上的账本',
        ),
      },
      above: {
        shuihu: figure(moving({ can: 'wateringCan' }, { animation: 'dab' }), {
          at: [-60, -40],
          scale: 1.1,
          loop: false,
          hidden: true,
        }),
        shuifu_s: picture('wateringCan', { stands: [-250, -112], size: 130 }),
      },
      question: {
        asks: '这长的到底是什么',
        right: '韭菜',
        wrong: '仙草',
        answer: '客官好眼力\n这瓶生发水您拿好，十两',
        revive: CUT,
      },
    },
  },
  wrong: { seller4: figure(salesman, { at: [0, -600], scale: 1.1, hidden: true }) },
  kill: struckBy('sickle'),
});
