// A teacher dresses for an exam. Last time her class heard her walk, and thought that it was over: nothing that she wears may
// make a sound. In the end there is one, and it is her.

import { byItself, drawProp, outfit, person } from '../../../art/index.ts';
import { backdrop, figure, group, picture } from '../../../workshop/kit/index.ts';
import { makeOverScene } from './makeOver.scene.ts';

const hidden = { hidden: true } as const;
const SWEATER = { color: 'orange', sleeve: 'long', loose: 0.8 } as const;
const PUFFER = {
  color: 'red',
  print: 'stripes',
  printColor: '#b3303f',
  collar: '#b3303f',
  sleeve: 'long',
  loose: 1.4,
} as const;

/** Buttoned up. */
const COAT = { color: 'brown', length: 0.45, gap: -1 } as const;

const teacher = person('teacher', {
  wears: 'nothing',
  mood: 'worried',
  slots: {
    pjTop: { wear: 'top', color: 'pink', print: 'dots', sleeve: 'long' },
    pjLegs: { wear: 'trousers', color: 'pink', print: 'dots' },
    zz: { icon: 'draw:zzz', at: 'head', size: 120, dx: 110, dy: 20, hidden: true },
  },
  acts: {
    asks: { motion: 'idle', mood: 'worried' },
    glad: { motion: 'happy', mood: 'happy' },
    loud: { motion: 'scared', mood: 'shocked' },
    sneaks: { motion: 'sneak', mood: 'smug' },
    snores: { motion: 'sleep', mood: 'asleep', shows: ['zz'] },
    shy: { motion: 'idle', mood: 'shy' },
    tired: { motion: 'idle', mood: 'sleepy' },
    raises: { motion: 'wave', mood: 'happy' },
  },
});
/** What she may choose from in each step. */
const THINGS = {
  yifu1: outfit('top', SWEATER),
  yifu2: outfit('top', PUFFER),
  kuzi1: outfit('trousers', { color: 'sky' }),
  kuzi2: outfit('trousers', { color: 'black' }),
  xiezi1: drawProp('icon:flat-shoe'),
  xiezi2: drawProp('icon:high-heeled-shoe'),
  dayi: outfit('coat', COAT),
  majia: outfit('top', { color: 'green', sleeve: 'none' }),
  shoutao: drawProp('icon:gloves'),
  baowenbei: drawProp('thermos'),
  pidai: drawProp('belt', { color: 'black' }),
  yaoshi: drawProp('icon:key'),
  maozi: byItself({ look: 'beanieHat' }),
  fengtong: drawProp('hairDryer'),
} as const;
/** On the left and on the right, in his hands as on the cards. */
const PAIRS = [
  ['yifu1', 'yifu2'],
  ['kuzi2', 'kuzi1'],
  ['xiezi2', 'xiezi1'],
  ['dayi', 'majia'],
  ['shoutao', 'baowenbei'],
  ['pidai', 'yaoshi'],
  ['fengtong', 'maozi'],
] as const;
const inHand = (thing: keyof typeof THINGS, at: 'handLeft' | 'handRight') => ({
  [thing]: { icon: THINGS[thing], at, size: 110, hidden: true },
});
const offers = (step: number) => `offers${step + 1}` as `offers${number}`;
const helper = person('schoolboy', {
  mood: 'happy',
  slots: Object.assign({}, ...PAIRS.flatMap(([left, right]) => [inHand(left, 'handLeft'), inHand(right, 'handRight')])),
  acts: {
    ...Object.fromEntries(PAIRS.map((shows, i) => [offers(i), { motion: 'idle', mood: 'happy', shows }])),
    nods: { motion: 'thumbsUp', mood: 'joy' },
    covers: { motion: 'coverEars', mood: 'disgusted' },
  },
});
const pupil = (who: 'schoolgirl' | 'schoolboy') =>
  person(who, {
    pose: 'sit',
    mood: 'bored',
    acts: {
      writes: { motion: 'write', pose: 'sit' },
      looks: { motion: 'coverEars', pose: 'sit', mood: 'disgusted' },
    },
  });

export default makeOverScene({
  id: 27450,
  name: '监考穿哪套',
  title: '帮老师配一身去监考',
  TimerNum: 180,
  loses: { at: 'end', back: 'first' },
  levelType: '变美',
  who: 'nv',
  speaks: 'nv_talk',
  view: { at: [0, -35], width: 750 },
  bubbles: {
    nv_talk: { at: [-90, 165] },
    nan_talk: { at: [190, 20], tail: 'right' },
    xue_talk: { at: [200, 40], who: 'xue1', tail: 'right' },
  },
  vain: {
    nan: ['nan_talk', '你上次走一圈，比铃声还响'],
  },
  lines: {
    '10001': ['nv_talk', '今天监考，帮我配一身衣服', 3.5],
    '10002': ['nan_talk', '上次你一进门，全班都睡醒了'],
    picksLeft: ['nv_talk', '我选左边', 1.5],
    picksRight: ['nv_talk', '我选右边', 1.5],
    win: ['nv_talk', '太安静了，我眯一会儿'],
    win2: ['xue_talk', '下课铃响了？哦，是老师的呼噜'],
    spoilt: ['nan_talk', '有一样响了，他们今天睡不成了'],
    lose: ['xue_talk', '老师，你比铃声还响'],
  },
  steps: [
    {
      asks: '教室没暖气，上衣要厚，还不能响',
      hides: ['pjTop'],
      cards: {
        yifu1: ['毛衣', THINGS.yifu1, '薄是薄点，蚊子都比我响', { wear: 'top', ...SWEATER }],
        yifu2: ['羽绒服', THINGS.yifu2, '沙沙沙，像全班在嗑瓜子', { wear: 'top', ...PUFFER }],
      },
    },
    {
      asks: '粉笔灰多，裤子得好擦',
      order: ['kuzi2', 'kuzi1'],
      hides: ['pjLegs'],
      cards: {
        kuzi1: ['棉裤', THINGS.kuzi1, '灰就灰吧，走三圈没人抬头', { wear: 'trousers', color: 'sky' }],
        kuzi2: ['皮裤', THINGS.kuzi2, '嘎吱嘎吱，谁踩着鸭子了', { wear: 'trousers', color: 'black' }],
      },
    },
    {
      asks: '鞋要显高，还要没人知道我来了',
      order: ['xiezi2', 'xiezi1'],
      cards: {
        xiezi1: ['布鞋', THINGS.xiezi1, '矮是矮点，我站他后面十分钟了', { shoes: 'flats', color: 'sky' }, ['shoes']],
        xiezi2: ['高跟鞋', THINGS.xiezi2, '哒哒哒，像在发电报', { shoes: 'heels', color: 'red' }, ['shoes']],
      },
    },
    {
      asks: '早饭没吃，肚子老叫，还怕热',
      cards: {
        dayi: ['大衣', THINGS.dayi, '裹严了，叫破天也听不见', { wear: 'coat', ...COAT }],
        majia: ['马甲', THINGS.majia, '捂不住，全班都听见它点菜了', { wear: 'top', color: 'green', sleeve: 'none' }],
      },
    },
    {
      asks: '嗓子干，一无聊还爱打响指',
      cards: {
        shoutao: [
          '手套',
          THINGS.shoutao,
          '响指打不响了，我憋得慌',
          [
            { icon: 'gloves', at: 'handLeft', size: 80, z: 99 },
            { icon: 'gloves', at: 'handRight', size: 80, z: 99 },
          ],
        ],
        baowenbei: [
          '保温杯',
          THINGS.baowenbei,
          '盖子吱一声，全班都抬头了',
          { icon: 'draw:thermos', at: 'handRight', size: 110 },
        ],
      },
    },
    {
      asks: '腰上挂哪个，考完我还得锁门',
      cards: {
        pidai: ['皮带', THINGS.pidai, '裤子不掉，就是最好的安静', { look: 'belt', color: 'black' }],
        yaoshi: [
          '钥匙',
          THINGS.yaoshi,
          '叮叮当当，像卖冰棍的来了',
          { icon: 'key', at: 'chest', size: 90, dx: 30, dy: 90, z: 92 },
        ],
      },
    },
    {
      asks: '昨晚改卷没睡，丸子头快散了',
      order: ['fengtong', 'maozi'],
      cards: {
        maozi: [
          '帽子',
          THINGS.maozi,
          '压住了，眼皮也跟着下来了',
          [{ look: 'beanieHat' }, { hair: 'bob', color: 'brown' }],
          ['hair'],
        ],
        fengtong: [
          '吹风机',
          THINGS.fengtong,
          '呼呼呼，卷子全飞了',
          { icon: 'draw:hairDryer', at: 'handLeft', size: 130 },
        ],
      },
    },
  ],
  cues: {
    ask: { nv: 'asks' },
    ...Object.fromEntries(PAIRS.map((_, i) => [i + 1, { nan: offers(i) }])),
    right: { nv: 'glad', nan: 'nods' },
    wrong: { nv: 'loud', nan: 'covers' },
    maozi: { nv: 'tired' },
    win: { jia: false, nan: false, kao: true, nv: 'snores' },
    win2: { xue1: 'looks' },
    lose: { jia: false, nan: false, kao: true, nv: 'shy', xue1: 'looks' },
  },
  game: {
    jia: group({
      wu: picture(backdrop('bedroom')),
      jing: picture('mirror', { stands: [-300, -330], size: 130 }),
    }),
    kao: group(
      {
        jiao: picture(backdrop('classroom')),
        yizi1: picture('chair', { stands: [205, -500], size: 210 }),
        xue1: figure(pupil('schoolgirl'), { at: [205, -505], scale: 1.05, starts: 'writes' }),
        zhuo1: picture('table', { stands: [205, -530], size: [230, 170] }),
      },
      hidden,
    ),
    nv: figure(teacher, { at: [-110, -420], scale: 1.08 }),
    nan: figure(helper, { at: [190, -430], scale: 1.05 }),
  },
});
