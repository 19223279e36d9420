// The zip of her frog costume has been stuck for three days, and a man
// looks on. When she is out at last he opens his own: he is a frog.

import { dot, rect, scatter, shape } from '../../../art/draw.ts';
import { animal, drawing, drawProp, outfit, person } from '../../../art/index.ts';
import { backdrop, figure, group, picture, words } from '../../../workshop/kit/index.ts';
import { carried, makeOverScene, together } from './makeOver.scene.ts';

/**
 * For what a cue brings in later: the oil with the first line, the mosquito with the second, and
 * the puff and the frog only after the win.
 */
const hidden = true;
/**
 * The clothes that come to light when the oiled pliers open the zip. The swim ring of the last
 * step puts the same ones on her again, so that she looks as she did before that choice, with the
 * ring added.
 */
const GREEN = { color: 'green', sleeve: 'long', neck: 'high' } as const;

/**
 * The cuff is at the top and the fingertips at the bottom, as y grows downwards. The box has to
 * hold all of it: the middle tip is centred at 40 with a radius of 11 and so reaches 51, and the
 * box ends at -46 + 98 = 52. Make the tips larger and the box must grow as well.
 */
const glove = drawing(
  () =>
    shape('-20,-34 20,-34 26,0 20,34 0,42 -20,34 -26,0', '#2f9a5f') +
    rect(-22, -44, 44, 16, '#57c785', 7) +
    scatter('-16,34 0,40 16,34', ([x, y]) => dot(x, y, 11, '#57c785')),
  () => ({ x: -28, y: -46, width: 56, height: 98 }),
);
/** Down the front of the costume, with its slider stuck at the top, or without it. */
const zip = (slider = '') =>
  ({
    icon: drawing(
      () =>
        rect(-5, -80, 10, 160, '#1f6b41', 4) +
        scatter('0,-52 0,-36 0,-20 0,-4 0,12 0,28 0,44 0,60', ([x, y]) => rect(x - 9, y, 18, 6, '#e6ecf2', 2)) +
        slider,
      () => ({ x: -12, y: -84, width: 24, height: 166 }),
    ),
    at: 'chest',
    size: 170,
    dy: 40,
  }) as const;
/**
 * Drawn in the same coordinates as the track. That begins at -80 and the slider's plate at -82, so
 * it sits right at the top, still inside the box, which begins at -84. She starts with
 * `zip(slider)`; dry pliers tear it off, so their card puts `zip()` in its place, the track alone.
 */
const slider = rect(-11, -82, 22, 26, '#c3ccd8', 6) + rect(-5, -60, 10, 30, '#8d99a8', 5);
/** Webbed, and one on each hand. */
const onHands = (size: number) =>
  [
    { icon: glove, at: 'handLeft', size, grip: [0.5, 0.42], z: 90 },
    { icon: glove, at: 'handRight', size, grip: [0.5, 0.42], z: 90 },
  ] as const;
/**
 * One pair in two sizes, left hand first. She wears the first pair in two slots, and the glove
 * step hides both whichever card is taken. That is why the wrong cards must bring gloves with
 * them: hot water gives the swollen pair, and the ring gives the normal one with the ring at z 99,
 * above their 90. Ice brings nothing, and her hands are bare.
 */
const [GLOVES, SWOLLEN] = [onHands(76), onHands(122)];

/**
 * Dressed so that each of the first five steps has something to take off or change: the frog's
 * head, the gloves, the costume, the smell, the flat hair. The costume is simply green pyjamas, so
 * scissors and needle put those same pyjamas back to show that nothing has opened. The zip is a
 * slot of its own, which that step leaves alone; the cards that alter it, `qianzi` and `youqian`,
 * name `lalian` themselves. The smell's offsets are repeated by the bubbles and the towel, which
 * take its place beside her.
 */
const her = person('woman', {
  hair: 'slick',
  hairColor: 'brown',
  wears: 'pyjamas',
  color: 'green',
  shoes: 'boots',
  shoeColor: 'green',
  mood: 'worried',
  slots: {
    taotou: { icon: 'frog', at: 'face', size: 250, dy: -22, z: 95 },
    lalian: zip(slider),
    shoutao: GLOVES[0],
    shoutao2: GLOVES[1],
    wei: { icon: 'draw:stink', at: 'feet', size: 130, dx: -105, dy: -150 },
  },
  acts: {
    lian: { motion: 'shake', mood: 'cry' },
    wu: { motion: 'dance', mood: 'joy' },
    xia: { motion: 'still', mood: 'shocked' },
    ku: { motion: 'cry', mood: 'cry' },
  },
});
/**
 * Reacts to her choices, `hao` to a right card and `huai` to a wrong one, and goes back to
 * watching at the sixth step. On the win he walks from 230 to 120, and the mosquito from 120 to
 * 10, so it stays 110 to his left. At 120 the puff and the frog are waiting too, and so `win2` can
 * hide him and show the frog on the same spot.
 */
const him = person('man', {
  wears: 'suit',
  color: 'teal',
  hair: 'slick',
  acts: {
    kan: { motion: 'think', mood: 'happy' },
    hao: { motion: 'clap', mood: 'joy' },
    huai: { motion: 'shake', mood: 'disgusted' },
    tuo: { motion: 'shake', mood: 'smug' },
    zou: { motion: 'no', mood: 'bored' },
  },
});
/**
 * The necktie is a slot of the frog itself, so the two by the lake in `before` wear it as well as
 * `qingwa`. His group is hidden until `win2`, and he hops one line later, when the mosquito
 * disappears.
 */
const frog = animal('frog', {
  mood: 'joy',
  slots: { ling: { icon: 'necktie', at: 'neck', size: 80, dy: 30 } },
  acts: { tiao: { motion: 'hop', mood: 'love' } },
});

/**
 * Cards are declared in one order and named again in another by `order`: soap comes first in
 * `cards` but second in `order`. A card's fourth entry is what she gets and its fifth what else
 * she loses. What she got may outlast its step, and the last one clears it up: `qianzi_2` is the
 * second thing of the pliers' card, the zip without its slider, which would otherwise hang over
 * the dress. `view.of` repeats the places of `nan` and `nv` in `game`, so both need changing
 * together.
 */
export default makeOverScene({
  id: 30007,
  name: '青蛙少女逆袭',
  title: '帮她从青蛙里出来',
  loses: { at: 'end', tells: 'last' },
  levelType: '变美',
  who: 'nv',
  speaks: 'nv_talk',
  view: {
    at: [30, -20],
    width: 700,
    of: {
      jie1: picture(backdrop('street')),
      nan1: figure(him, { at: [230, -395], scale: 0.95 }),
      nv1: figure(her, { at: [-140, -405], scale: 1.02 }),
    },
  },
  bubbles: {
    nv_talk: { at: [-130, 190], voice: 'girl' },
    nan_talk: { at: [230, 170], who: ['qingwa', 'nan'], tail: 'right' },
  },
  vain: {
    you: ['nv_talk', '别倒我身上，谁拽拉链给谁喝'],
  },
  lines: {
    '10001': ['nv_talk', '拉链卡住了，我当了三天青蛙'],
    '10002': ['nan_talk', '别怕，我看着呢，蚊子别赶走'],
    win: ['nan_talk', '你都不当青蛙了，那我也不装了'],
    win2: ['nan_talk', '呱，这身西装闷死我了'],
    win3: ['nan_talk', '晚上来我家池塘坐坐'],
    lose: ['nv_talk', '帅哥，一起去喝奶茶吗'],
    lose2: ['nan_talk', '不了，你太像我表妹了'],
  },
  steps: [
    {
      asks: '头套卡住了，它怕滑，我怕疼',
      order: ['jiaoshui', 'feizao', 'chuizi'],
      hides: ['taotou'],
      cards: {
        feizao: ['肥皂', 'icon:soap', '啵的一声，天原来是蓝的'],
        jiaoshui: ['胶水', 'glue', '这下连我妈都得改叫呱了', { icon: 'frog', at: 'face', size: 250, dy: -22, z: 95 }],
        chuizi: [
          '锤子',
          'icon:hammer',
          '敲了两下，里面有回声',
          { icon: 'frog', at: 'face', size: 270, dy: -22, z: 95 },
        ],
      },
    },
    {
      asks: '手套太紧，上回打哆嗦掉过一只',
      order: ['reshui', 'jiezhi', 'bingkuai'],
      hides: ['shoutao', 'shoutao2'],
      cards: {
        bingkuai: ['冰块', 'iceBlock', '冻得一哆嗦，手套自己掉了'],
        reshui: ['热水', 'kettle', '手泡大了，像两只烤鸭', SWOLLEN],
        jiezhi: [
          '戒指',
          'icon:ring',
          '我还没答应呢，更拿不下来了',
          [...GLOVES, { icon: 'ring', at: 'handLeft', size: 54, dy: 6, z: 99 }],
        ],
      },
    },
    {
      asks: '拉链三天没喝东西，干拽不动',
      order: ['jiandao', 'qianzi', 'zhen'],
      tips: '拖动油到钳子，|选“油钳子”',
      hides: ['clothes'],
      cards: {
        jiandao: ['剪刀', 'icon:scissors', '押金三百，谁剪谁赔', { wear: 'pyjamas', color: 'green' }],
        qianzi: ['钳子', 'pliers', '干拽，拽下来一个拉链头', [{ wear: 'pyjamas', color: 'green' }, zip()], ['lalian']],
        zhen: ['针线', 'icon:sewing-needle', '我要出来，你给我缝上了', { wear: 'pyjamas', color: 'green' }],
      },
      of: ['qianzi'],
      made: {
        youqian: [
          '油钳子',
          together('pliers', 'oilBottle'),
          '刺啦一声，三天没听过这么好听的',
          { wear: 'casual', ...GREEN },
          ['lalian'],
        ],
      },
    },
    {
      asks: '闷了三天，一个管泡，一个管搓',
      order: ['heye', 'cuozao', 'yuqiu'],
      tips: '拖动搓澡巾到浴球，|选“全身搓洗”',
      hides: ['wei'],
      cards: {
        yuqiu: [
          '浴球',
          'icon:sponge',
          '泡泡起来了，谁帮我擦',
          { icon: 'draw:bubbles', at: 'feet', size: 140, dx: -105, dy: -150 },
        ],
        cuozao: [
          '搓澡巾',
          'towel',
          '没洗就擦，味道擦匀了',
          { icon: 'draw:stink', at: 'feet', size: 140, dx: -105, dy: -150 },
        ],
        heye: ['荷叶', 'lotusLeaf', '戴上它，我更像青蛙了', { icon: 'draw:lotusLeaf', at: 'head', size: 110 }],
      },
      of: ['yuqiu', 'cuozao'],
      made: {
        cuoxi: [
          '全身搓洗',
          together('icon:sponge', 'towel'),
          [
            ['nv_talk', '搓下来的，够养一池蝌蚪'],
            ['nan_talk', '给我留两只，像我小时候'],
          ],
        ],
      },
    },
    {
      asks: '头发压成饼了，它想当泡面',
      order: ['juanfa', 'guo', 'fasheng'],
      hides: ['hair'],
      cards: {
        juanfa: ['卷发器', 'curlingIron', '弹起来了，比我跳得还高', { hair: 'curly', color: 'brown' }],
        guo: ['平底锅', 'pan', '再压一下，可以夹鸡蛋了', { hair: 'slick', color: 'brown' }],
        fasheng: ['橡皮筋', 'hairTie', '啪，弹我脑门上了', [{ hair: 'slick', color: 'brown' }, { look: 'slap' }]],
      },
    },
    {
      asks: '他劝我接着穿绿的，他咋老咽口水',
      order: ['lvqun', 'yongquan', 'hongqun'],
      hides: ['clothes', 'youqian', 'lalian', 'qianzi_2', 'shoes'],
      cards: {
        hongqun: [
          '红裙子',
          outfit('evening', { color: 'red' }),
          '绿了三天，眼睛都不习惯了',
          [{ wear: 'evening', color: 'red' }, { shoes: 'heels', color: 'red' }, { face: 'joy' }],
          ['face'],
        ],
        lvqun: [
          '绿裙子',
          outfit('sundress', { color: 'green' }),
          '脱了半天，又绿回去了',
          [
            { wear: 'sundress', color: 'green' },
            { shoes: 'boots', color: 'green' },
          ],
        ],
        yongquan: [
          '游泳圈',
          'icon:ring-buoy',
          '我不是说要下水呀',
          [
            { wear: 'casual', ...GREEN },
            { shoes: 'boots', color: 'green' },
            { icon: 'ring-buoy', at: 'chest', size: 200, dy: 70 },
          ],
        ],
      },
    },
  ],
  cues: {
    '10001': { nv: 'lian', you: true },
    '10002': { nan: 'kan', wenzi: true },
    '1': { nv: 'animation' },
    '6': { nan: 'kan' },
    right: { nan: 'hao' },
    wrong: { nan: 'huai' },
    win: { nv: 'wu', nan: { x: 120, does: 'tuo' }, wenzi: { x: 10 } },
    win2: { nan: false, yan: true, wa: true, nv: 'xia' },
    win3: { yan: false, wenzi: false, qingwa: 'tiao' }, // he has eaten it
    lose: { nv: 'wu' },
    lose2: { nan: 'zou', nv: 'ku' },
  },
  game: {
    jie: picture(backdrop('street')),
    paizi: picture(drawProp('sign', { plain: 1 }), { stands: [45, -330], size: 170 }),
    paiziText: words('青蛙奶茶', { letters: 30 }, { at: [45, -212], size: [140, 50] }),
    nan: figure(him, { at: [230, -395], scale: 0.95 }),
    wenzi: picture('icon:mosquito', { at: [120, -40], size: 76, hidden }),
    wa: group({ qingwa: figure(frog, { at: [120, -395], scale: 1.1 }) }, { hidden }),
    yan: picture('puff', { at: [120, -180], size: 330, hidden }),
    nv: figure(her, { at: [-140, -405], scale: 1.02 }),
    before: group({
      chi: picture(backdrop('lake')),
      wa1: figure(frog, { at: [-170, -500], scale: 0.8 }),
      wa2: figure(frog, { at: [170, -500], scale: 0.8 }),
      nv0: figure(her, { at: [0, -470] }),
    }),
  },
  boxes: {
    you: carried('oilBottle', { at: [45, -335], size: 110, hidden }),
  },
});
