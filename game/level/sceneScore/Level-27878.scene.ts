// An old man and his granddaughter bring water down from the mountain, past
// a whale's worth of trouble. The village has had taps since yesterday.

import { line, rect, repeat, shape } from '../../../art/draw.ts';
import { animal, drawing, drawProp, person } from '../../../art/index.ts';
import { type Art, backdrop, component, figure, group, picture } from '../../../workshop/kit/index.ts';
import { ground } from '../../../workshop/kit/interface.ts';
import type { Items } from '../../common/scene.ts';
import { makeOverScene } from './makeOver.scene.ts';

/**
 * An object here and not a bare true, so it can be the whole options argument of a group or be
 * spread among others, as it is for the villager.
 */
const hidden = { hidden: true } as const;

/**
 * The names of the acts are what the cues call for: shuohua while a question is asked, xiao after
 * a right card, and leng after a wrong one, at the loss and when the villager tells him about the
 * taps.
 */
const grandfather = person('oldMan', {
  wears: 'casual',
  color: 'brown',
  mood: 'worried',
  slots: { hat: { look: 'strawHat' } },
  acts: {
    daiji: { motion: 'idle', mood: 'worried' },
    shuohua: { motion: 'point', mood: 'worried' },
    xiao: { motion: 'clap', mood: 'joy' },
    leng: { motion: 'still', mood: 'shocked' },
  },
});
/**
 * Her acts follow the same cues as his: daiji during a question, xiao for a right card, ku for a
 * wrong one and for the loss. The name xiao is in both figures, but each has a motion of its own
 * for it.
 */
const granddaughter = person('girl', {
  wears: 'overalls',
  color: 'red',
  hair: 'twinTails',
  mood: 'happy',
  acts: {
    daiji: { motion: 'idle', mood: 'happy' },
    xiao: { motion: 'jump', mood: 'joy' },
    ku: { motion: 'no', mood: 'bored' },
  },
});
/**
 * She is in the scene from the start, hidden and already in her one act, until the cue win2 shows
 * her.
 */
const villager = person('mother', {
  wears: 'blouseAndSkirt',
  color: 'green',
  mood: 'happy',
  acts: { shuohua: { motion: 'wave', mood: 'happy' } },
});

/** A ditch that runs from the left to the right, and as much of it as there is water in it. */
const ditch = (color: `#${string}`, from: number, to: number): Art =>
  drawing(
    () =>
      shape(
        [
          [from, 14, 0],
          [(from + to) / 2, 2],
          [to, 12, 0],
          [to, 74, 0],
          [(from + to) / 2, 84],
          [from, 70, 0],
        ],
        color,
      ),
    () => ({ x: from, y: 0, width: to - from, height: 88 }),
  );
/** Over the heap from one end of the ditch to the other. */
const overHill = drawing(
  () => line('-170,62 -110,40 -43,-45 27,-59 94,20 180,48', '#5fb8ff', 42),
  () => ({ x: -190, y: -82, width: 380, height: 164 }),
);
/** Left on the grass by something heavy. */
const tracks = drawing(
  () => repeat(8, i => rect(i * 24, 0, 14, 24, '#5a6b40', 4) + rect(i * 24, 40, 14, 24, '#5a6b40', 4)),
  () => ({ x: 0, y: 0, width: 182, height: 64 }),
);
/**
 * The one height for beds and water alike. A strip of water placed at some other y would slip out
 * of its bed.
 */
const DITCH = -200;
/**
 * One component serves the water in the ditches and the stream over the hill. The pool around the
 * cow and the strip seen through the gate go without it.
 */
const flows = component('NodeAnimation', { motion: 'float', size: 4, seconds: 1.8 });

/**
 * Makes the three layers that each place begins with: the backdrop, the dry bed, and water that
 * has come only part of the way. The bed runs from -380 to 380 around x 0. The water is drawn from
 * -380 to 10 and placed at -185, the middle of those two, so its left end meets that of the bed
 * and it stops short of the obstacle on the right. The number goes into the keys, so a cue can
 * take away shui1 or shui2 without touching the other places.
 */
const way = (number: number, wall: Art) => ({
  [`bg${number}`]: picture(wall),
  [`gou${number}`]: picture(ditch('#b58a5c', -380, 380), { at: [0, DITCH] }),
  [`shui${number}`]: picture(ditch('#5fb8ff', -380, 10), { at: [-185, DITCH], has: [flows] }),
});
/**
 * Water along the full bed, hidden until the cue of the right card shows the group. What is passed
 * in more appears together with it, as the dancers and the loudspeaker do at the fifth place. It
 * is spread after shui, so an extra with that same key would replace the water. The fourth place
 * builds its own group instead, with the swimming ducks listed ahead of the water.
 */
const through = (more: Items = {}) =>
  group(
    { shui: picture(ditch('#5fb8ff', -380, 380), { at: [0, DITCH], has: [flows], name: 'tong' }), ...more },
    hidden,
  );

/**
 * Three of them block the ditch, and two are left in the group that replaces them, which agrees
 * with the line about the one that swam to the next village.
 */
const duck = (mood: 'happy' | 'joy' | 'smug', x: number, y: number) =>
  figure(animal('duck', { mood }), { at: [x, y], scale: 0.45 });
/**
 * The dancers have no cue of their own: they stand inside tong5, so they come into view with the
 * water once the ice is gone.
 */
const dancer = (color: 'red' | 'purple', x: number) =>
  figure(person('oldWoman', { color, acts: { animation: { motion: 'dance', mood: 'joy' } } }), {
    at: [x, -345],
    scale: 0.72,
  });

/** The villagers have had it since yesterday. */
const TAP = { at: [22, 62], size: 72 } as const;
/**
 * One picture used at both the fifth and the sixth place, under the names gan5 and gan6. With its
 * middle at -30 and a height of 230 it reaches up to 85, which puts the tap at 62 just below the
 * top. The exclamation mark tells the type checker that ground gives an art for this colour; it
 * checks nothing when the code runs.
 */
const pole = picture(ground('#8a93a8').art!, { at: [-16, -30], size: [14, 230] });

/**
 * Shared by the closed gate and the open one. The cue of waimai swaps the two, and the gate would
 * jump if their places or sizes differed.
 */
const PALACE_GATE = { stands: [200, -320], size: 300 } as const;

/**
 * Six steps match the six groups s1 to s6 in order. Only s1 starts visible, and the level class
 * swaps the groups by these names, so a new step needs a group with the next number. The right
 * card stands first in each step. Its cue removes the obstacle and shows the water: goujia hides
 * shitou and shows tong1. A few wrong cards have cues as well, such as chuizi, which takes away
 * the water at the first place. Keys of the cues are cards, lines, or moments such as ask, right
 * and wrong.
 */
export default makeOverScene({
  id: 27878,
  name: '帮助村子通水',
  title: '帮助村子通水',
  loses: { at: 'end', back: 'first', offer: '点击复活按钮复活到错误操作前' },
  levelType: '动脑',
  who: 'yeye',
  speaks: 's1_yeye_talk',
  view: { at: [0, -65], width: 740 },
  TimerNum: 300,
  bubbles: {
    s1_yeye_talk: { at: [-190, 115], who: 'yeye' },
    s1_nvhai_talk: { at: [20, 30], who: 'nvhai' },
    s6_nv_talk: { at: [240, 130], who: 'cunmin', tail: 'right' },
  },
  vain: {
    long5: ['s1_nvhai_talk', '爷爷，杆子上这个，一拧就滴水'],
    long6: ['s1_yeye_talk', '别玩那个，正事要紧'],
  },
  sounds: { bgm: { music: 'playful' } },
  lines: {
    '10001': ['s1_yeye_talk', '昨天他们挖沟没喊我，咱自己上山引水'],
    '10002': ['s1_nvhai_talk', '爷爷，水自己不认路吗'],
    win: ['s1_yeye_talk', '通水了，全村都来喝吧'],
    win2: ['s6_nv_talk', '大爷，昨天刚装了自来水'],
    win3: ['s1_nvhai_talk', '爷爷，那水认得回去的路吗'],
    lose: ['s1_yeye_talk', '水还没到，我先到了'],
  },
  steps: [
    {
      asks: '石头堵着泉眼，地上有履带印',
      cards: {
        goujia: [
          '钩机',
          'excavator',
          [
            ['s1_yeye_talk', '一勺就走，谁昨天停这儿的'],
            ['s1_nvhai_talk', '爷爷，履带印往村里去了'],
          ],
        ],
        saoba: ['大力士', 'icon:person-lifting-weights', '举是举起来了，他问放哪儿'],
        chuizi: ['鞭炮', 'icon:firecracker', '石头没动，泉眼吓得不冒水了'],
      },
    },
    {
      asks: '水爬不上坡，谁能一口气送，还不偷喝',
      cards: {
        jingyu: ['鲸鱼', 'icon:spouting-whale', '水过坡了，就是有点咸'],
        matong: ['大象', 'icon:elephant', '它先喝了个饱，沟里干了'],
        tong: ['水桶', 'icon:bucket', '一桶一桶提，先提到明年'],
      },
    },
    {
      asks: '牛在沟里泡澡，不知道发型塌了',
      cards: {
        jingzi: ['镜子', 'icon:mirror', '它看了一眼，回家梳头去了'],
        reshui: ['热水', 'kettle', '水温正好，它更不走了'],
        tidao: ['梳子', 'comb', '梳得真舒服，它又躺下了'],
      },
    },
    {
      asks: '一群鸭子堵在沟里，谁也不服谁',
      cards: {
        bisai: ['游泳比赛', 'icon:trophy', '全抢第一，有一只游到邻村了'],
        chanzi: ['面包', 'icon:bread', '全来抢面包，堵得更死了'],
        yao: ['喇叭', 'icon:megaphone', '你喊一声，它们回十声'],
      },
    },
    {
      asks: '又结冰了，上回奶奶们一跺脚就碎',
      cards: {
        yinxiang: [
          '广场舞',
          'loudspeaker',
          [
            ['s1_yeye_talk', '冰碎了，水又走了'],
            ['s1_nvhai_talk', '爷爷，奶奶们都刚洗过头'],
          ],
        ],
        re: ['热水', 'kettle', '倒下去，热水也冻上了'],
        beizi: ['溜冰鞋', 'icon:ice-skate', '奶奶们滑走了，冰还在'],
      },
    },
    {
      asks: '村口大门没人开，全村饿着等饭呢',
      cards: {
        waimai: ['外卖', 'icon:takeout-box', '喊一声外卖到了，门全开了'],
        dapao: ['大炮', 'cannon', '门开了，墙也没了'],
        yaoshi: ['铜锣', 'gong', '以为喊开会，门又加了把锁'],
      },
    },
  ],
  cues: {
    '10001': { yeye: 'shuohua' },
    ask: { yeye: 'shuohua', nvhai: 'daiji' },
    right: { yeye: 'xiao', nvhai: 'xiao' },
    wrong: { yeye: 'leng', nvhai: 'ku' },
    goujia: { shitou: false, tong1: true },
    jingyu: { tong2: true, guo: true },
    jingzi: { niu: false, tong3: true },
    bisai: { yazi: false, tong4: true },
    yinxiang: { bing: false, tong5: true },
    waimai: { men: false, tong6: true, quan: true },
    chuizi: { shui1: false },
    matong: { shui2: false },
    dapao: { men: false },
    lose: { quan: false, shui6: false, yeye: 'leng', nvhai: 'ku' },
    win2: { cunmin: true, yeye: 'leng', nvhai: 'daiji' },
  },
  game: {
    s1: group({
      ...way(1, backdrop('forest')),
      tong1: through(),
      yin: picture(tracks, { at: [262, -376], size: [180, 60], opacity: 150 }),
      shitou: picture('boulder', { stands: [150, -320], size: 270 }),
    }),
    s2: group(
      {
        ...way(2, backdrop('meadow')),
        tong2: through(),
        po: picture('soil', { stands: [170, -320], size: [330, 205] }),
        guo: group(
          {
            liu: picture(overHill, { at: [170, -165], has: [flows] }),
            jing: picture('icon:spouting-whale', { at: [185, -32], size: 160 }),
          },
          hidden,
        ),
      },
      hidden,
    ),
    s3: group(
      {
        ...way(3, backdrop('meadow', 'evening')),
        tong3: through(),
        niu: group({
          niu1: figure(animal('cow', { mood: 'asleep' }), { at: [205, -240], scale: 0.9 }),
          zao: picture(ditch('#5fb8ff', -120, 120), { at: [205, DITCH] }),
        }),
      },
      hidden,
    ),
    s4: group(
      {
        ...way(4, backdrop('meadow')),
        tong4: group(
          {
            you1: duck('joy', 130, -235),
            you2: duck('joy', 220, -235),
            shui: picture(ditch('#5fb8ff', -380, 380), { at: [0, DITCH], has: [flows], name: 'tong' }),
            bei: picture('icon:trophy', { stands: [290, -350], size: 110 }),
          },
          hidden,
        ),
        yazi: group({
          ya1: duck('happy', 130, -225),
          ya2: duck('joy', 220, -235),
          ya3: duck('smug', 310, -225),
        }),
      },
      hidden,
    ),
    s5: group(
      {
        ...way(5, backdrop('village', 'night')),
        gan5: pole,
        long5: picture('faucet', TAP),
        tong5: through({
          xiang: picture(drawProp('loudspeaker', { on: 1 }), { stands: [325, -320], size: 90 }),
          diao: picture('notes', { at: [320, -60], size: 110 }),
          nai1: dancer('red', 130),
          nai2: dancer('purple', 240),
          sui: picture('shards', { at: [185, -375], size: 130 }),
        }),
        bing: picture('iceBlock', { stands: [170, -320], size: 250 }),
      },
      hidden,
    ),
    s6: group(
      {
        ...way(6, backdrop('village')),
        gan6: pole,
        long6: picture('faucet', TAP),
        tong6: group(
          {
            kai: picture(drawProp('palaceGate', { open: 1, beyond: '#b9d9a0' }), PALACE_GATE),
            quan: picture(ditch('#5fb8ff', -114, 114), { at: [202, DITCH] }), // seen through the gate
          },
          hidden,
        ),
        men: picture('palaceGate', PALACE_GATE),
      },
      hidden,
    ),
    cunmin: figure(villager, { at: [250, -420], starts: 'shuohua', ...hidden }),
    yeye: figure(grandfather, { at: [-210, -430], scale: 1.1 }),
    nvhai: figure(granddaughter, { at: [-30, -430], scale: 1.05 }),
  },
});
