// A dog and the man who stole it sit on the rails, and everything that could help arrives one by one.
// He claims what isn't meant for him and refuses what is: he always lies. Once he doesn't:
// he swears that it has jumped into his sack by itself, and so it has.

import { dot, rect } from '../../../art/draw.ts';
import { animal, drawing, drawProp, moving, person } from '../../../art/index.ts';
import { area, backdrop, figure, group, picture } from '../../../workshop/kit/index.ts';
import { giveRoundsScene } from './giveRounds.scene.ts';

/** The tip of its tail, which sits in the trap. */
const TAIL = { at: 'feet', dx: 84, dy: -88 } as const;
const dog = animal('dog', {
  mood: 'sad',
  view: 'front',
  slots: {
    jiazi2: { icon: 'draw:jawTrap', ...TAIL, size: 110 },
    guan: { icon: 'draw:can', at: 'feet', size: 60, dx: -90, hidden: true },
    gutou: { icon: 'bone', at: 'face', size: 80, dy: 34, hidden: true },
    qianzi1: { icon: 'draw:pliers', ...TAIL, size: 100, dx: 118, dy: -130, hidden: true },
    shao: { icon: 'draw:whistle', at: 'face', size: 64, dy: 44, hidden: true },
    yiwen: { icon: 'draw:question', at: 'head', size: 80, hidden: true },
    yaoshui1: { icon: 'draw:foam', ...TAIL, size: 80, hidden: true },
    bengdai: { icon: 'draw:bandage', ...TAIL, size: 70, hidden: true },
  },
  acts: {
    animation2: { motion: 'happy', mood: 'joy', shows: ['shao'] },
    tou_zhoumei: { motion: 'no', mood: 'disgusted' },
    tou_tongku: { motion: 'shake', mood: 'cry' },
    zhan: { motion: 'run', mood: 'happy' },
  },
});
const thief = person('thief', {
  mood: 'sad',
  pose: 'floor',
  slots: {
    zhen: { icon: 'syringe', at: 'handRight', size: 90, hidden: true },
    heyinliao: { icon: 'draw:can', at: 'handRight', size: 70, hidden: true },
    guaizhang: { icon: 'crutch', at: 'handLeft', size: 190, hidden: true },
    bengdai: { look: 'bandage', hidden: true },
  },
  acts: {
    shengqi: { motion: 'angry', mood: 'angry' },
    shou_zhi: { motion: 'point', mood: 'smug' },
    drinks: { motion: 'drink', mood: 'neutral' },
    zhentong: { motion: 'shake', mood: 'cry', shows: ['zhen'] },
    zhan: { motion: 'run', mood: 'joy', pose: 'stand' },
  },
});
/** The rider who stays on the rails is taken along, on the roof. */
const rider = person('thief', { mood: 'shocked', acts: { animation: { motion: 'wave', mood: 'shocked' } } });
const neighbour = person('oldWoman', { mood: 'shocked', acts: { animation: { motion: 'talk', mood: 'shocked' } } });
const listener = person('mother', { acts: { animation: { motion: 'coverEars', mood: 'shocked' } } });
const back = person('thief', { mood: 'bored', acts: { animation: { motion: 'handsOnHips', mood: 'bored' } } });
const policeman = person('policeman', {
  mood: 'smug',
  slots: { cuffs: { icon: 'draw:handcuffs', at: 'handLeft', size: 90 } },
  acts: { animation: 'handsOnHips' },
});
const jailed = person('prisoner', { mood: 'cry', acts: { animation: 'cry' } });
const safe = animal('dog', {
  view: 'front',
  mood: 'joy',
  slots: { medal: { icon: 'sports-medal', at: 'chest', size: 80 } },
  acts: { animation: 'happy' },
});

const AWAY = drawProp('rails', { open: 1 });
/** One lever moves the points of both tracks. */
const rod = drawing(
  () => rect(-125, -6, 250, 12, '#6d6a86', 6) + dot(-118, 0, 12, '#4a4660') + dot(118, 0, 12, '#4a4660'),
);
const train = (x: number) => picture('icon:tram', { at: [x, 190], size: 190, scale: 0.25 });

export default giveRoundsScene({
  id: 28532,
  name: '狗和偷狗贼救谁',
  title: '给对东西，两个都救',
  closes: '10002',
  levelType: '动脑',
  view: { at: [0, -235], width: 640 },
  teller: 'woman',
  messageAt: [0, -580],
  sounds: { bgm: { music: 'tense' }, train: { sound: 'train' }, dog2: { sound: 'dog' } },
  bubbles: {
    nodeTalk1: { at: [-190, -80], who: 'gou', voice: 'boy' },
    nodeTalk2: { at: [200, -110], who: 'xiaotou', tail: 'right' },
    nodeTalk3: { at: [-190, 20], who: 'neighbour' },
    caught: { at: [235, 110], who: 'jailed', tail: 'right' },
    officer: { at: [40, 130], who: 'policeman' },
  },
  lines: {
    10001: ['', '你瞎弄的什么，谁都救不了了', 1.5],
    10002: ['', '你太棒了，又救了狗狗又制裁了贼', 2.5],
    itself: ['caught', '您看，它真是自己跳进去的', 2.5],
    whose: ['officer', '那袋子是谁的'],
    stolen: ['caught', '袋子是偷的'],
    10003: ['', '救命呀，火车要来了', 1.5],
    lever: ['', '火车来了，它自己不会拐弯', 2.5],
    claim_1: ['nodeTalk2', '哨子是我的，我天天吹'],
    claim_2: ['nodeTalk2', '问它去，狗从来不撒谎'],
    claim_3: ['nodeTalk2', '骨头归我，我缺钙'],
    claim_4: ['nodeTalk2', '我精神着呢，给狗喝'],
    claim_5: ['nodeTalk2', '钳子给我，我牙疼'],
    claim_6: ['nodeTalk2', '谁被咬了，我可没有'],
    claim_7: ['nodeTalk2', '先喷我，我尾巴疼'],
    claim_8: ['nodeTalk2', '我腿好着呢，给狗拄'],
    claim_9: ['nodeTalk2', '绷带总得给一个吧'],
    10004: ['nodeTalk2', '我就抱了下狗，它咬得我走不动', 2.5],
    10005: ['', '别听他的，他偷狗，还把狗弄伤了', 2.5],
    10006: ['nodeTalk3', '那个人为了救一只狗噶了一条人命', 2.5],
    10007: ['nodeTalk3', '那种偷狗贼，你也救，害得可爱的狗命这就没了', 3.5],
  },
  hearts: { count: 4, left: [-205, -495], right: [205, -495] },
  gifts: [
    {
      what: 'whistle',
      tips: '口哨给狗狗',
      left: ['nodeTalk1', '汪，这首我会唱'],
      right: ['nodeTalk2', '咋吹不响，哪头是嘴'],
    },
    {
      what: 'question',
      called: '问话',
      tips: '询问给抓狗贼',
      left: ['', '问了半天，它就说了个汪'],
      right: ['nodeTalk2', '我没偷，是它自己跳进袋子的'],
    },
    {
      what: 'icon:bone',
      tips: '骨头给狗狗',
      left: ['', '骨头到嘴，火车是谁'],
      right: ['nodeTalk2', '我属鸡的，不啃骨头'],
    },
    {
      what: 'can',
      tips: '功能饮料给抓狗贼',
      left: ['nodeTalk1', '汪，困的又不是我'],
      right: ['nodeTalk2', '精神了，就是腿还没醒'],
    },
    {
      what: 'pliers',
      tips: '铁钳给狗狗',
      left: ['', '夹子松口了，尾巴还能摇两下'],
      right: ['nodeTalk2', '骗你的，我留着撬门'],
    },
    {
      what: 'icon:syringe',
      tips: '狂犬针给抓狗贼',
      left: ['', '打错了，被咬的是那一位'],
      right: ['nodeTalk2', '哎哟，比狗咬的还疼'],
    },
    {
      what: 'sprayBottle',
      tips: '消毒水给狗狗',
      left: ['', '有点辣，它哭得很小声'],
      right: ['nodeTalk2', '你还真信，我哪有尾巴'],
    },
    {
      what: 'icon:crutch',
      tips: '拐杖给抓狗贼',
      left: ['', '它有四条腿，拿去磨牙了'],
      right: ['nodeTalk2', '三条腿了，还是跑不过四条的'],
    },
    {
      what: 'bandage',
      tips: '绷带谁都不要给，长按轨道扳道器',
      left: ['', '狗狗包好尾巴，先走一步'],
      right: ['nodeTalk2', '包好了，你们慢慢等车'],
    },
  ],
  scene: {
    bg: group({
      meadow: picture(backdrop('meadow')),
      track1: picture('rails', { stands: [-200, -400] }),
      track2: group({ track: picture('rails', { stands: [-200, -400] }) }, { scale: [-1, 1] }),
      rod: picture(rod, { at: [0, -412] }),
      turned: group(
        {
          away1: picture(AWAY, { stands: [-200, -400] }),
          away2: group({ away: picture(AWAY, { stands: [-200, -400] }) }, { scale: [-1, 1] }),
        },
        { hidden: true },
      ),
    }),
    che1: train(-50),
    che2: train(50),
    gou: figure(dog, { at: [-214, -330], scale: 0.7 }),
    madai: picture('sack', { stands: [326, -440], size: 100 }),
    xiaotou: figure(thief, { at: [200, -350], scale: 0.72 }),
  },
  endings: {
    cha1: area([220, 250], { at: [-30, -330] }, { lever: picture('pointsLever', { stands: [30, -90] }) }),
    cha2: picture(drawProp('pointsLever', { on: 1 }), { stands: [0, -420], hidden: true }),
    zhuahen: figure(moving({ crash: 'explosion' }, { animation: 'pop' }), {
      at: [0, -200],
      scale: 4,
      loop: false,
      hidden: true,
    }),
    fail: group(
      {
        far: picture(backdrop('meadow')),
        rails: picture('rails', { stands: [0, -400] }),
        roof: group(
          {
            gouOff: figure(dog, { at: [-75, 0], scale: 0.5, starts: 'tou_tongku' }),
            thiefOff: figure(rider, { at: [75, -20], scale: 0.5, starts: 'animation' }),
            tram: picture('icon:tram', { at: [0, -150], size: 380 }),
          },
          { at: [0, 0] },
        ),
        gouBack: figure(dog, { at: [122, 130], scale: 0.15, hidden: true, starts: 'tou_zhoumei' }),
        thiefBack: figure(back, { at: [122, 130], scale: 0.15, hidden: true, starts: 'animation' }),
        neighbours: group(
          {
            neighbour: figure(neighbour, { at: [-235, -480], scale: 0.95 }),
            listener: figure(listener, { at: [235, -480], scale: 0.95 }),
          },
          { hidden: true },
        ),
      },
      { hidden: true },
    ),
    win: group(
      {
        street: picture(backdrop('street')),
        policeman: figure(policeman, { at: [20, -400], scale: 0.9 }),
        jailed: figure(jailed, { at: [235, -400], scale: 0.85 }),
        safe: figure(safe, { at: [-280, -400], scale: 0.7 }),
        evidence: picture('sack', { stands: [-130, -440], size: 170 }),
      },
      { hidden: true },
    ),
  },
});
