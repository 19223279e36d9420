// Thirty-five wedding guests have eaten and shall pay, and some of them have turned into trees, cakes and statues. Then the
// box for the red packets is gone: a girl of six sits under the table with it, and counts. Nobody has asked who marries: it is
// her teddy bear, and the bride is still in the wash.

import { group as moved, oval, recoloured, rect, repeat } from '../../../art/draw.ts';
import { drawing, type PropName, person, type RoleName } from '../../../art/index.ts';
import {
  type Actor,
  type Art,
  backdrop,
  collage,
  crowd,
  group,
  picture,
  type Standee,
  standee,
  touched,
  words,
} from '../../../workshop/kit/index.ts';
import { toTap } from '../../stagecraft/tipWords.ts';
import { findTargets, type Hideout, type Says } from './findTargets.scene.ts';

/** From the back row to the front: how a tip calls them, and what they say when they pay. */
const GUESTS = [
  {
    santa: ['戴红帽子的圣诞老人', 'oldMan', '今天轮到我送礼，不对，每年都是我'],
    soldier: ['最后一排的士兵', 'man', '报告，礼金到'],
    farmer: ['戴草帽的农民', 'man', '白菜刚卖完，全在这了'],
    chef: ['戴高帽的厨师', 'man', '菜是我炒的，钱也是我随的'],
    captain: ['戴白帽的船长', 'man', '里面是张船票，别撕'],
    worker: ['戴安全帽的工人', 'man', '新房是我刷的，友情价'],
    policeman: ['戴警帽的警察', 'man', '有人报警，说红包箱不见了'],
  },
  {
    emperor: ['戴珠帘的皇上', 'man', '朕微服来的，别声张'],
    consort: ['皇上旁边的娘娘', 'woman', '皇上说他带钱了'],
    nurse: ['戴护士帽的护士', 'woman', '我替医生也包了一个'],
    doctor: ['穿白大褂的医生', 'man', '护士替我包过了，这个是空的'],
    thief: ['蒙着眼睛的小偷', 'man', '我头一回往里放钱'],
    prisoner: ['穿条纹衣服的犯人', 'man', '请了假来的，六点得回去'],
    detective: ['戴格子帽的侦探', 'man', '箱子不在桌上，就在桌下'],
  },
  {
    vampire: ['披斗篷的吸血鬼', 'man', '天黑才开席，正合我意'],
    ghost: ['白裙子的女鬼', 'ghost', '上辈子答应了要来的'],
    teacher: ['戴眼镜的老师', 'woman', '新郎还欠我三篇作文'],
    clerk: ['老板旁边的职员', 'man', '老板说，记我账上'],
    boss: ['胖胖的老板', 'man', '我说了，记他账上'],
    maid: ['系围裙的女仆', 'woman', '来端盘子的，端着端着也随了'],
    athlete: ['没穿上衣的运动员', 'man', '吃了十碗，再包一个吧'],
  },
  {
    princess: ['戴皇冠的公主', 'woman', '我还以为是我结婚'],
    prince: ['披着红披风的王子', 'man', '我就是来接公主的'],
    father: ['穿蓝衣服的爸爸', 'man', '一看别人嫁女儿，我就先哭'],
    policewoman: ['戴警帽的女警', 'woman', '新人呢？准是数红包去了'],
    scholar: ['穿长衫的书生', 'man', '礼轻，情意重，字写得大'],
    mother: ['短头发的妈妈', 'woman', '亲闺女，能打折吧'],
    beauty: ['穿红裙子的美女', 'woman', '红包里是我的签名照'],
  },
  {
    grandpa: ['第一排的爷爷', 'oldMan', '里面是张鸡蛋券，算两百'],
    girl: ['扎辫子的女孩', 'girl', '我自己画了张一百块'],
    schoolboy: ['系领带的学生', 'boy', '里面是欠条，长大还'],
    baby: ['裹尿布的宝宝', 'baby', '我还没上班呢'],
    schoolgirl: ['马尾辫女生', 'girl', '我替同桌来的，吃两份'],
    boy: ['第一排的男孩', 'boy', '压岁钱都在这了，给我留一块'],
    granny: ['第一排的奶奶', 'oldWoman', '包了个金镯子，别晃'],
  },
] as const satisfies readonly Readonly<Record<string, readonly [string, ...Says]>>[];
/** The first row has written to the bride, one letter on each packet. */
const WRITTEN = '新郎坐在礼物上';
type Guest = { [R in keyof typeof GUESTS]: keyof (typeof GUESTS)[R] }[number] & string;

const ROLE: Readonly<Record<string, RoleName>> = { grandpa: 'oldMan', granny: 'oldWoman' };
/** His share of the height at which somebody holds his packet, below the large head of a child. */
const CHEST = { baby: 0.22, girl: 0.4, schoolboy: 0.4, schoolgirl: 0.4, boy: 0.4, others: 0.5 } as const;
const chestOf = (name: string) => CHEST[name as keyof typeof CHEST] ?? CHEST.others;
const guests = (hasPaid: boolean) =>
  crowd(
    GUESTS.map(row =>
      Object.fromEntries(
        Object.keys(row).map((name): [string, Actor] => [
          name,
          person(ROLE[name] ?? (name as RoleName), {
            mood: hasPaid ? (name === 'father' ? 'cry' : 'joy') : 'neutral',
          }) as Actor,
        ]),
      ),
    ),
    { back: [60, 0.34], front: [-420, 0.5], width: 740 },
  ) as Readonly<Record<string, Standee>>;
const [before, after] = [guests(false), guests(true)];

/** No tree has money on it: a corner of his red packet looks out. */
const owing = (what: PropName, size: number, x = 0.36, y = -0.16): Art =>
  collage(['icon:red-envelope', size * x, size * y, size * 0.36], [what, 0, 0, size]);
/** With something before his face. */
const behind = (who: string, what: PropName, size: number): Art =>
  collage([before[who]!.who, 0, 0], [what, 0, 62, size]);
/** As white as marble. */
const marble = (art: Art): Art =>
  drawing(() => {
    const values = '0.16 0.3 0.1 0 0.4 0.16 0.3 0.1 0 0.39 0.16 0.3 0.1 0 0.46 0 0 0 1 0';
    return recoloured(values, art.svg());
  }, art.box);
/** A plant without a packet, but with the shadow of somebody in a hat. */
const shady = collage(
  [
    drawing(
      () =>
        moved(
          'translate(4 64) skewX(-22) scale(1.2 0.9)',
          recoloured('0 0 0 0 0.35 0 0 0 0 0.2 0 0 0 0 0.3 0 0 0 0.5 0', before.detective!.who.svg()),
        ),
      () => ({ x: -70, y: -70, width: 140, height: 140 }),
    ),
    0,
    0,
  ],
  ['plant', 0, 0, 130],
);
/** Some would rather be something else than pay: what, how a tip calls that, and how they take it. */
const DODGERS: { readonly [N in Guest]?: readonly [Art, string, string] } = {
  santa: [owing('icon:christmas-tree', 130, -0.14, 0.26), '左边露出红包的圣诞树', '我年年送礼，就不能歇一回'],
  soldier: [owing('bush', 120, 0, 0.36), '露出红包的草丛', '报告，草丛也随礼'],
  detective: [shady, '影子戴着帽子的盆栽', '我在调查谁没交钱，是我'],
  clerk: [before.clerk!.who, '躲在老板身后的职员', '老板的账，都记我身上'],
  athlete: [marble(before.athlete!.who), '没穿上衣的雕像', '雕像也得随礼？我站半天了'],
  vampire: [
    collage([before.vampire!.who, 0, 0], ['icon:balloon', -14, 96, 84], ['icon:balloon', 16, 104, 84]),
    '气球后面的吸血鬼',
    '气球还给你，红包也给你',
  ],
  princess: [collage([owing('gift', 130), 0, 0], ['icon:crown', 0, 82, 56]), '戴皇冠的礼物', '我就是礼物，还要随礼呀'],
  baby: [owing('icon:birthday-cake', 100), '露出红包的蛋糕', '别切，我交，我交'],
  teacher: [behind('teacher', 'icon:open-book', 110), '拿书挡脸的老师', '行，课不备了，先随礼'],
  chef: [behind('chef', 'steamedBun', 110), '头上顶着大包子的厨师', '包子不算礼？那给红包'],
  granny: [behind('granny', 'icon:bouquet', 120), '拿花挡脸的奶奶', '花都送了，还要红包呀'],
  boss: [behind('boss', 'icon:newspaper', 110), '拿报纸挡脸的老板', '我说了，记他账上'],
  boy: [owing('carton', 110), '露出红包的纸箱', '箱子里没人，也没有压岁钱'],
};

/** One hides behind his boss, and one has gone out of the crowd. */
const ELSEWHERE: { readonly [N in Guest]?: readonly [number, number] } = {
  clerk: [before.boss!.at[0] - 30, before.boss!.at[1] + 4],
  detective: [228, -640],
};

/** Room for a finger on all that somebody hides behind, or has turned into. */
const reachOf = (name: string, [width, height]: Standee['size']): Standee['size'] => {
  if (name === 'detective') return [180, 200]; // with his shadow
  if (name === 'princess') return [116, 160]; // up to her crown: the vampire stands behind it
  if (!(name in DODGERS) || name === 'clerk' || name === 'athlete') return [width, height];
  return [Math.max(width, name === 'granny' ? 96 : 116), height + (name === 'granny' || name === 'vampire' ? 45 : 0)];
};

const table = drawing(
  () =>
    rect(-146, -150, 14, 150, '#b97b4b') +
    rect(132, -150, 14, 150, '#b97b4b') +
    rect(-162, -164, 324, 24, '#fff4f6', 8),
);
const cloth = drawing(
  () =>
    rect(-152, -146, 304, 130, '#e8394f', 6) +
    rect(4, -40, 148, 40, '#e8394f', 6) +
    repeat(6, i => rect(-140 + i * 50, -142, 8, 122, '#cf2c44', 4)) +
    oval(-56, -9, 17, 9, '#ffc93a') +
    oval(-16, -9, 17, 9, '#ffc93a'),
);

/** The photo of the day. */
const couple = collage(
  [drawing(() => rect(-220, -170, 440, 340, '#fffdf6', 12) + rect(-204, -154, 408, 308, '#ffe1ea', 6)), 0, 0],
  ['washingMachine', 84, -10, 250],
  ['icon:rabbit-face', 84, -22, 92],
  ['icon:bubbles', 122, -50, 50],
  ['icon:teddy-bear', -100, -50, 170],
  ['icon:top-hat', -100, 62, 84],
  ['hearts', -8, 92, 60],
);

const cashBox = drawing(
  () =>
    rect(-20, -52, 26, 34, '#f2455f', 3) +
    rect(2, -48, 26, 34, '#ff6b5e', 3) +
    rect(-38, -30, 76, 58, '#c8283c', 6) +
    rect(-26, -26, 52, 6, '#7d1626', 3) +
    rect(-38, -4, 76, 8, '#ffc93a'),
);

export default findTargets({
  id: 26136,
  name: '婚礼都来了谁',
  title: '收齐36个客人的红包',
  levelType: '找茬',
  TimerNum: 120,
  view: { at: [0, -200], width: 740 },
  unseen: 'plain',
  messageAt: [0, -440],
  bubbles: {
    cashierGirl: { at: [0, -480], who: 'cashier', voice: 'girl', mood: 'joy' },
    elder: { at: [-230, -200], who: 'grandpa' },
  },
  lines: {
    start: ['', '吃好喝好，份子钱交一下'],
    start_2: ['', '咦，一说交钱，怎么多了棵树'],
    last: ['man', '红包都举好了，红包箱呢'],
    cashier_2: ['cashierGirl', '齐了，数钱费十块'],
    win: ['elder', '等会儿，今天谁结婚来着'],
    win_2: ['cashierGirl', '我家小熊呀，新娘还在洗'],
    win_3: ['elder', '那我那张鸡蛋券，退我吧'],
  },
  vain: {
    cake: ['elder', '这个真是蛋糕，可以切'],
    bear: ['elder', '这熊坐得比谁都端正'],
    after_last: { bear: ['man', '别盯着我，我头一回结婚'] },
    realTree: ['elder', '这棵没揣红包，是真的'],
    realGift: ['elder', '这个没揣红包，小熊占着呢'],
    washer: ['elder', '这是嫁妆吧，转了一上午了'],
  },
  picture: {
    hall: picture(backdrop('wedding')),
    realTree: picture('icon:christmas-tree', { stands: [330, 92], size: 120 }),
    realGift: picture('gift', { stands: [-300, -640], size: 110 }),
    bear: picture('icon:teddy-bear', { at: [-300, -500], size: 100 }),
    washer: picture('washingMachine', { stands: [-204, -640], size: 78 }),
  },
  targets: {
    ...(Object.fromEntries(
      GUESTS.flatMap(row =>
        Object.entries(row).map(([name, [where, voice, text]]): [string, Hideout] => {
          const { who, at, size } = before[name]!;
          const [what, looksLike, excuse]: readonly [Art, string, string] = DODGERS[name as Guest] ?? [
            who,
            where,
            text,
          ];
          const letter = WRITTEN[Object.keys(GUESTS.at(-1)!).indexOf(name)];
          const packet = picture(
            'icon:red-envelope',
            { at: [at[0], at[1] + size[1] * chestOf(name)], size: size[0] * (letter ? 0.9 : 0.62) },
            letter ? { letter: words(letter, { letters: 38, color: '#fff3b0', rim: '#8a1020' }) } : {},
          );
          return [
            name,
            {
              what,
              found: after[name]!.who,
              place: { stands: ELSEWHERE[name as Guest] ?? at },
              foundAt: { stands: at },
              size: reachOf(name, size),
              tip: toTap(looksLike),
              says: [voice, excuse],
              behind: {
                [`after_${name}`]: group({ [letter ? 'packet' : 'before_cashier']: packet }, { hidden: true }),
              },
            },
          ];
        }),
      ),
    ) as { readonly [N in Guest]: Hideout }),
    cashier: {
      what: collage([standee(person('girl', { pose: 'floor' }), 0.3), -30, 0], [cashBox, 52, -26]),
      found: collage([standee(person('girl', { pose: 'floor', mood: 'joy' }), 0.3), -30, 0], [cashBox, 52, -26]),
      place: { stands: [0, -656] },
      tip: '上滑桌布，|点击桌子下面的女孩',
      says: ['girl', '别急，数到第三遍了'],
      cover: {
        what: touched(cloth, { stands: [0, -655] }),
        gesture: 'up',
        early: ['girl', '桌子下面没人，也没有钱'],
      },
    },
  },
  front: {
    table: picture(table, { stands: [0, -655] }),
    cake: picture('icon:birthday-cake', { at: [-90, -465], size: 90 }),
    wine: picture('icon:clinking-glasses', { at: [90, -470], size: 70 }),
    after_win_2: group(
      {
        hat: picture(collage(['icon:top-hat', 0, 54, 56], ['hearts', 0, 104, 60]), { at: [-300, -425] }),
        couple: picture(couple, { at: [0, 120] }),
      },
      { hidden: true },
    ),
  },
});
