// The holidays end tonight, and nobody has written a word into the
// exercise book. It goes to school by itself, and is top of the class.

import { rect } from '../../../art/draw.ts';
import { drawing, drawProp, outfit, person } from '../../../art/index.ts';
import { written } from '../../../art/lettering.ts';
import { area, backdrop, figure, group, picture, seatIn, words } from '../../../workshop/kit/index.ts';
import { carried, makeOverScene, together } from './makeOver.scene.ts';

/**
 * Short for hidden: true in the slots, words and groups below. What starts so is brought out later
 * by name: jushou by the act jiang, mingdan and mingdan2 by the cues win and lose, second and
 * third by the level class.
 */
const hidden = true;
/** As it will be worn. */
const orangeYarn = drawing(
  () => drawProp('icon:yarn').svg().replaceAll('#00a6ed', '#ff8a2b').replaceAll('#0074ba', '#c85a12'),
  () => drawProp('icon:yarn').box(),
);
/**
 * Shared by the loose shirt and the finished uniform, on the cards and on the body alike. yifu1
 * spreads it and adds only tie: 'red', so a change of colour here keeps both the same garment.
 */
const SHIRT = { color: 'sky', sleeve: 'short', collar: 'white' } as const;
/**
 * Makes what is worn for a face drawn on the cover: face('plainFace') gives the icon
 * draw:plainFace. Its z of 95 must stay above the cover at 90 and the label at 91, or the features
 * vanish behind them; hair at 96 may still fall over it.
 */
const face = (what: string) => ({ icon: `draw:${what}`, at: 'face', size: 100, z: 95, dy: -6 }) as const;

/**
 * The cover, put where a face would be. Both persons below use it, so the one in view and the one
 * being dressed have the same head. At z 90 it is the lowest of the numbered layers: label 91,
 * face 95, wig 96, full marks 97, gloves 98. Whatever is to be seen on it needs more than 90.
 */
const BOOK = { icon: 'draw:exerciseBook', at: 'face', size: 240, z: 90, dy: -34 } as const;
/** Its label, on which something is written. */
const LABEL = drawing(
  () => rect(0, 0, 108, 68, '#ffffff', 8) + written('小学生', 4, 8, 82, 52, '#c8324a'),
  () => ({ x: 0, y: 0, width: 108, height: 68 }),
);
/**
 * Already has its face and uniform, as it is drawn only in view, at scale 1.5. The played one is a
 * person of its own and starts bare, so nothing the player puts on can show here.
 */
const FACED = {
  skin: '#fbf3df',
  hair: 'none',
  wears: 'schoolBoy',
  slots: { tou: BOOK, lian: face('plainFace') },
} as const;

/**
 * Starts with its cover and nothing else to be seen; three hidden slots wait for their moment.
 * wenzi comes out when the level enters the winning ending, tou4 when the scissors take tou1 away,
 * and jushou with the act jiang in the cue win. tou4 is the same orange wig as the card tou1 but
 * smaller, 215 against 280, with a dy of 22 against 62, which is what makes it look cut.
 */
const book = person('boy', {
  skin: '#fbf3df',
  hair: 'none',
  wears: 'nothing',
  shoes: 'none',
  slots: {
    tou: BOOK,
    wenzi: { icon: LABEL, at: 'face', size: 106, dx: 12, dy: -76, turn: -7, z: 91, hidden },
    tou4: { icon: 'draw:wig', at: 'head', size: 215, z: 96, dy: 22, color: 'orange', hidden },
    jushou: { icon: 'hundred-points', at: 'head', size: 110, dx: 70, dy: -30, z: 97, hidden },
  },
  acts: {
    animation: { motion: 'idle' },
    animation2: { motion: 'hop' },
    ju: { motion: 'wave' },
    jiang: { motion: 'wave', shows: ['jushou'] },
    lose: { motion: 'scared', mood: 'scared' },
  },
});
const girl = person('schoolgirl', {
  mood: 'asleep',
  wears: 'pyjamas',
  pose: 'desk',
  idle: 'animation',
  acts: { animation: { motion: 'sleep', mood: 'asleep' }, animation2: { motion: 'talk', mood: 'smug' } },
});
/**
 * Stands in the classroom as nv4, apart from the girl in pyjamas at the desk. The cue win3 makes
 * her point; on losing she cries first, by the cue lose, and the level then plays animation3 as
 * well, so that act serves both endings.
 */
const pupil = person('schoolgirl', {
  idle: 'animation',
  acts: {
    animation3: { motion: 'point', mood: 'shy' },
    ku: { motion: 'cry', mood: 'cry' },
  },
});
/**
 * In a win two acts follow each other: hao claps for the line win, then wen puts hands on hips for
 * win2. A loss goes straight to wen.
 */
const teacher = person('teacher', {
  acts: {
    animation: { motion: 'idle', mood: 'happy' },
    hao: { motion: 'clap', mood: 'joy' },
    wen: { motion: 'handsOnHips', mood: 'angry' },
  },
});

/**
 * Ids here are shared with the level class: it moves or shows first, second, third, apo, zuoyedui,
 * zuoyeben, scissors and nv4, and 110 under extras is also the id of its scissors box. The winning
 * play takes the first card of a step, save in the third and fifth: there the two cards under of
 * are dragged together and the one under made is tapped. fengmian, an area inside zuoyeben,
 * carries the bubble ben_talk, so moving it moves the speech. The cue '5' ends the raised hand
 * that shouren began.
 */
export default makeOverScene({
  id: 26969,
  name: '练习册成精了',
  title: '把练习册扮成小学生',
  TimerNum: 150,
  levelType: '变美',
  who: 'zuoyeben',
  speaks: 'ben_talk',
  view: {
    at: [0, 35],
    width: 740,
    of: {
      room: picture(backdrop('bedroom', 'night')),
      ben: figure(person('boy', FACED), { at: [0, -470], scale: 1.5 }),
    },
  },
  bubbles: {
    ben_talk: { at: [-20, 225], who: 'fengmian', voice: 'boy' },
    talk1: { at: [-190, 150], who: 'apo' },
    talk2: { at: [150, 60], who: 'nv', tail: 'right' },
    laoshi_talk: { at: [-230, 145] },
    nv_talk: { at: [235, 10], who: 'nv4', tail: 'right' },
  },
  lines: {
    '10001': ['talk1', '明天开学了，作业写完没'],
    '10002': ['talk2', '写完了写完了'],
    '10003': ['talk1', '真乖，那我收走了'],
    '10004': ['ben_talk', '一个字没写，我自己去上学'],
    '10005': ['ben_talk', '像个学生了，我上学去'],
    '10008': ['ben_talk', '凑合吧，要迟到了'],
    win: ['laoshi_talk', '第一名，练习册同学'],
    win2: ['laoshi_talk', '小美，你的作业呢'],
    win3: ['nv_talk', '在台上领奖呢'],
    lose: ['laoshi_talk', '没交作业的，就你们俩'],
    lose2: ['ben_talk', '老师，我就是作业呀'],
  },
  vain: { before_2: { scissors: ['ben_talk', '还没头发呢，别剪我封面'] } },
  extras: [{ id: 110, says: ['ben_talk', '清爽多了，风都认得路了'] }],
  steps: [
    {
      asks: '我没有脸，要张会笑还不用摘的',
      cards: {
        huabi: ['画笔', 'icon:paintbrush', '有脸了，总算能丢脸了', face('plainFace')],
        yinzhang: [
          '印章',
          'stampSeal',
          '盖了个章，像刚检疫完',
          { icon: 'draw:sealPrint', at: 'face', size: 100, z: 95, dy: 6 },
        ],
        mianju: ['面具', 'demonMask', '老师说，摘了再进教室', { icon: 'draw:demonMask', at: 'face', size: 130, z: 95 }],
      },
    },
    {
      asks: '头上光光的，要能扎小辫的',
      cards: {
        tou1: [
          '毛线',
          orangeYarn,
          '是有点多，脑袋大了一圈',
          { icon: 'draw:wig', at: 'head', size: 280, z: 96, dy: 62, color: 'orange' },
        ],
        caomao: [
          '草帽',
          'strawHat',
          '升旗要脱帽，一脱又是光的',
          { icon: 'draw:strawHat', at: 'head', size: 190, z: 96 },
        ],
        jimao: [
          '鸡毛掸子',
          'featherDuster',
          '一打喷嚏，同桌成鸡了',
          { icon: 'draw:featherDuster', at: 'head', size: 150, z: 96 },
        ],
      },
    },
    {
      asks: '腿也凉，脚也凉，咋只让选一样',
      tips: '拖动裤子到球鞋，|选“一整套”',
      cards: {
        kuzi: [
          '裤子',
          outfit('trousers', { color: 'navy' }),
          [
            ['ben_talk', '光着脚，脚底都印上字了'],
            ['ben_talk', '早知道，把鞋和裤子凑一块了'],
          ],
          { wear: 'trousers', color: 'navy' },
        ],
        xiezi: [
          '球鞋',
          'icon:running-shoe',
          [
            ['ben_talk', '穿了鞋没穿裤子，更显眼了'],
            ['ben_talk', '早知道，把鞋和裤子凑一块了'],
          ],
          { shoes: 'sneakers', color: 'grey' },
        ],
        kuaizi: ['筷子', 'icon:chopsticks', '筷子当腿，走两步夹了块肉', { icon: 'chopsticks', at: 'feet', size: 130 }],
      },
      of: ['kuzi', 'xiezi'],
      made: {
        kuzixiezi: [
          '一整套',
          together(outfit('trousers', { color: 'navy' }), 'icon:running-shoe'),
          '能走了，先去楼下跑两圈',
          [
            { wear: 'trousers', color: 'navy' },
            { shoes: 'sneakers', color: 'grey' },
          ],
        ],
      },
    },
    {
      asks: '上课要举手，人家都五个指头',
      cards: {
        shouren: [
          '手套',
          'icon:gloves',
          '举起来了，可我不会答',
          [
            { icon: 'gloves', at: 'handLeft', size: 74, z: 98 },
            { icon: 'gloves', at: 'handRight', size: 74, flip: true, z: 98 },
          ],
        ],
        shouzhu: [
          '猪爪',
          'trotter',
          '一举手，食堂阿姨眼睛亮了',
          [
            { icon: 'draw:trotter', at: 'handLeft', size: 90 },
            { icon: 'draw:trotter', at: 'handRight', size: 90 },
          ],
        ],
        shouji: [
          '手机',
          'icon:mobile-phone',
          '学校不让带，我先没收自己',
          { icon: 'mobile-phone', at: 'handLeft', size: 80 },
        ],
      },
    },
    {
      asks: '校服嘛，身上一件，脖子上一条',
      tips: '拖动领带到衬衫，|选“校服”',
      cards: {
        lingdai: ['领带', 'icon:necktie', '光着膀子打领带，太前卫了', { icon: 'necktie', at: 'chest', size: 100 }],
        chenshan: ['衬衫', outfit('top', SHIRT), '门卫大爷说，领带呢', { wear: 'top', ...SHIRT }],
        shuiyi: ['睡衣', outfit('pyjamas'), '这身我熟，小主人天天穿', { wear: 'pyjamas' }],
      },
      of: ['chenshan', 'lingdai'],
      made: {
        yifu1: [
          '校服',
          outfit('top', { ...SHIRT, tie: 'red' }),
          '站直了，差点把自己折出印',
          { wear: 'top', ...SHIRT, tie: 'red' },
        ],
      },
    },
    {
      asks: '我里面还空着，第一页写着填空',
      cards: {
        qianbi: [
          '铅笔',
          'icon:pencil',
          '我写我自己，一个字都没错',
          { icon: 'pencil', at: 'handRight', size: 100, z: 98 },
        ],
        baozi: [
          '包子',
          'filledBun',
          '肚子填了，空还是空的',
          { icon: 'draw:filledBun', at: 'handRight', size: 90, z: 98 },
        ],
        shupian: [
          '薯片',
          'snackBag',
          '一身油，字更写不上去了',
          { icon: 'draw:snackBag', at: 'handRight', size: 90, z: 98 },
        ],
      },
    },
  ],
  cues: {
    '10002': { nv: 'animation2' },
    shouren: { zuoyeben: 'ju' },
    '5': { zuoyeben: 'animation' },
    win: { mingdan: true, zuoyeben: 'jiang', laoshi: 'hao' },
    win2: { laoshi: 'wen' },
    win3: { nv4: 'animation3' },
    lose: { mingdan2: true, zuoyeben: 'ju', laoshi: 'wen', nv4: 'ku' },
    lose2: { zuoyeben: 'lose' },
  },
  game: {
    scene: group({
      first: group({
        room1: picture(backdrop('bedroom', 'evening')),
        apo: figure(person('oldWoman', { acts: { animation: { motion: 'handsOnHips', mood: 'worried' } } }), {
          at: [-190, -395],
          scale: 1.08,
        }),
        nv: figure(girl, seatIn('schoolDesk', [150, -395], girl)),
        zhuo: picture('schoolDesk', { stands: [150, -400], size: 300 }),
        zuoyedui: picture('icon:books', { stands: [90, -215], size: 150 }),
      }),
      second: group({ room2: picture(backdrop('bedroom', 'night')) }, { hidden }),
      third: group(
        {
          ketang: picture(backdrop('classroom')),
          mingdan: words('三好学生：练习册', { letters: 38, color: '#ffffff' }, { at: [76, 345], hidden }),
          mingdan2: words('没交作业：小美 练习册', { letters: 27, color: '#ffffff' }, { at: [82, 345], hidden }),
          laoshi: figure(teacher, { at: [-230, -380], scale: 1 }),
          nv4: figure(pupil, { at: [235, -400], scale: [-1.06, 1.06] }),
        },
        { hidden },
      ),
    }),
    // It speaks above its cover, which is larger than a head.
    zuoyeben: figure(
      book,
      { at: [-20, -395], size: [230, 530], scale: 1.22, hidden },
      { fengmian: area([190, 230], { at: [0, 325] }) },
    ),
  },
  boxes: {
    scissors: carried('icon:scissors', { at: [250, -350], size: 100, hidden }),
  },
});
