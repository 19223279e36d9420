// He explains problems to the prettiest student around, so she becomes
// one, and leaves. Now nobody can solve them: it was she who did. Whatever he advises is wrong.

import { person } from '../../../art/index.ts';
import { backdrop, figure, picture } from '../../../workshop/kit/index.ts';
import { corrected } from '../../stagecraft/tipWords.ts';
import { makeOverScene, together } from './makeOver.scene.ts';

/**
 * For the shorthand in a node's options: the question mark starts out of sight until the cue win3
 * turns it on.
 */
const hidden = true;
/** The blouse leaves her arms bare. */
const [SKIRT, BLOUSE] = [
  { wear: 'skirt', color: 'navy' },
  { wear: 'blouse', color: 'white', collar: 'white' },
] as const;
/**
 * Her body and both garments in the wide cut. Step three takes these slots off, so the two wrong
 * cards must put them back; the right card brings a normal body with the same SKIRT and BLOUSE,
 * without the build.
 */
const PLUMP = [{ body: 'fat' }, { ...SKIRT, build: 'fat' }, { ...BLOUSE, build: 'fat' }] as const;
/** In the air, and on her skin. */
const STINK = { icon: 'draw:stink', at: 'beside', size: 110, dx: -14, dy: -150 } as const;
/**
 * Step six takes off both STINK and SWEAT, and a card returns what it fails to cure: perfume both,
 * shower gel the STINK, freshener the SWEAT, the combined set neither.
 */
const SWEAT = { look: 'sweat' } as const;

/**
 * Her troubles are slots so that a step can take them off by name in hides: zhong in the first, mo
 * in the fourth, wei and han in the last. She wears nothing of her own because skirt and blouse
 * are slots too, which lets step three change their cut together with the body. A slot renamed
 * here must be renamed in hides as well.
 */
const her = person('woman', {
  hair: 'messy',
  hairColor: 'black',
  wears: 'nothing',
  shoes: 'flats',
  shoeColor: 'black',
  mood: 'worried',
  slots: {
    pang: { body: 'fat' },
    qunzi: { ...SKIRT, build: 'fat' },
    chenshan: { ...BLOUSE, build: 'fat' },
    zhong: { look: 'puffyCheeks' },
    yan: { look: 'eyeBags' },
    mo: { look: 'armHair' },
    wei: STINK,
    han: SWEAT,
  },
  acts: {
    qi: { motion: 'crossArms', mood: 'angry' },
    zou: { motion: 'wave', mood: 'smug' },
    wen: { motion: 'point', mood: 'worried' },
  },
});
/**
 * The acts are picked by name in cues, one for each moment: jiang and lou in the opening talk, ai
 * and huang after a win, fan after a loss. No step hides his glasses or his book.
 */
const him = person('man', {
  wears: 'cardigan',
  color: 'sky',
  slots: { yanjing: { look: 'glasses' }, ti: { icon: 'open-book', at: 'handRight', size: 110 } },
  acts: {
    jiang: { motion: 'write', mood: 'smug' },
    lou: { motion: 'armRound', mood: 'love' },
    ai: { motion: 'give', mood: 'love' },
    huang: { motion: 'think', mood: 'worried' },
    fan: { motion: 'no', mood: 'angry' },
  },
});
const rival = person('woman', {
  hair: 'long',
  hairColor: 'blonde',
  wears: 'sundress',
  color: 'pink',
  slots: { cha: { icon: 'bubble-tea', at: 'handLeft', size: 90 } },
  acts: {
    song: { motion: 'holdUpLeft', mood: 'love' },
    kao: { motion: 'idle', mood: 'love' },
    kan: { motion: 'lookAround', mood: 'disgusted' },
  },
});

/**
 * Steps run in the order listed, and hides clears what the chosen card then replaces. In the last
 * two steps the cards named in of must be dragged together before the one under made can be
 * tapped: meitong and meibi give mingmei. Cues share their keys with lines, so a pose changes with
 * the words. The nodes under view end in 1 to keep them apart from their namesakes under game.
 */
export default makeOverScene({
  id: 28240,
  name: '他只爱刷题',
  title: '帮右边的女生变美',
  loses: { at: 'end', back: 'first' },
  levelType: '变美',
  who: 'nvzhu',
  speaks: 'nv_talk',
  // The step is ignored, so the same reason goes with each tip. A tip such as '步骤一：选瘦脸贴' has a
  // full-width colon between step and advice, and that colon is the mark handed over as after; a
  // new tip should keep it.
  errorTipOf: (_step, tip) => corrected(tip, { because: '请重新开始。', after: '：' }),
  view: {
    at: [0, -90],
    width: 720,
    of: {
      jiaoshi1: picture(backdrop('classroom')),
      pei1: figure(rival, { at: [-265, -385], scale: 0.92 }),
      nan1: figure(him, { at: [-75, -390], scale: 0.92 }),
      nvzhu1: figure(her, { at: [170, -405] }),
    },
  },
  bubbles: {
    nv_talk: { at: [170, 185], who: 'nvzhu', tail: 'right', voice: 'girl' },
    nan_talk: { at: [-75, 150], voice: 'boy' },
    pei_talk: { at: [-260, 150] },
  },
  lines: {
    '10001': ['nan_talk', '这题选C，别问为什么'],
    '10002': ['pei_talk', '学长讲题辛苦了，喝奶茶'],
    '10003': ['nv_talk', '我也要变美，让他给我讲'],
    win: ['nan_talk', '你今天真好看，这题也选C'],
    win2: ['nv_talk', '不用了，这题是作文'],
    win3: ['pei_talk', '学长，以前的卷子谁替你写的'],
    spoilt: ['nv_talk', '弄错一样，今天白打扮了'],
    lose: ['nv_talk', '这道题你再讲一遍嘛'],
    lose2: ['nan_talk', '走开，你影响我选C了'],
  },
  steps: [
    {
      asks: '替他写卷子，脸熬宽了，他瞎支招说画两笔',
      tips: '步骤一：选瘦脸贴',
      hides: ['zhong'],
      cards: {
        shoulian: ['瘦脸贴', 'tape', '脸小一圈，口罩都能打个结'],
        xiurong: ['修容', 'compact', '画了两道影子，像挨了两尺子', [{ look: 'puffyCheeks' }, { look: 'contour' }]],
        yanjing: ['眼镜', 'icon:glasses', '这下看清了，他在看别人', [{ look: 'puffyCheeks' }, { look: 'glasses' }]],
      },
    },
    {
      asks: '一低头，卷子滴上油了，他说烫干',
      tips: '步骤二：选洗发水',
      hides: ['hair'],
      cards: {
        xifashui: ['洗发水', 'pumpBottle', '洗完轻了二两，卷子不滴油了', { hair: 'ponytail', color: 'black' }],
        juanfa: ['卷发棒', 'curlingIron', '油一热，全班都饿了', { hair: 'curly', color: 'black' }],
        jiandao: ['剪刀', 'icon:scissors', '油没了，头发也没了', { hair: 'tuft', color: 'black' }],
      },
    },
    {
      asks: '扣子要飞，肚子在背菜单，他说勒住',
      tips: '步骤三：选减脂餐',
      hides: ['yan', 'pang', 'qunzi', 'chenshan'],
      cards: {
        jianzhi: ['减脂餐', 'icon:green-salad', '吃完一盘叶子，扣子松了口气', [{ body: 'normal' }, SKIRT, BLOUSE]],
        shuyao: ['束腰', 'belt', '坐得真直，饭也下不去了', [...PLUMP, { look: 'eyeBags' }, { look: 'belt' }]],
        jianfei: ['减肥药', 'medicineBottle', '校医说，这药谁也不许吃', [...PLUMP, { look: 'eyeBags' }]],
      },
    },
    {
      asks: '胳膊毛老擦掉字，快打铃了，他说刮',
      tips: '步骤四：选脱毛膏',
      hides: ['mo'],
      cards: {
        tuomaogao: ['脱毛膏', 'tube', '写字不擦本子了，卷面加两分'],
        guamaodao: ['刮毛刀', 'icon:razor', '同桌以为我在削铅笔', { look: 'armHair' }],
        niezi: ['镊子', 'tweezers', '拔到第八根，下课了', { look: 'armHair' }],
      },
    },
    {
      asks: '准考证照片没眉没眼，他说涂嘴',
      tips: '步骤五：拖动美瞳和眉笔组合，然后点选该选项',
      cards: {
        kouhong: ['口红', 'icon:lipstick', '这颜色，跟老师批的叉一样', { look: 'lipstick' }],
        meitong: ['美瞳', 'icon:eye', '眼睛真大，眉毛没跟上', { look: 'lashes' }],
        meibi: ['眉笔', 'browPencil', '画完顺手写了道选择题', { look: 'crookedBrows' }],
      },
      of: ['meitong', 'meibi'],
      made: {
        mingmei: ['美瞳+眉笔', together('icon:eye', 'browPencil'), '这回拍准考证，总算有眉有眼', { look: 'makeup' }],
      },
    },
    {
      asks: '身上得洗，教室也得喷，他说香水',
      tips: '步骤六：拖动沐浴露和清新剂组合，然后点选该选项',
      hides: ['wei', 'han'],
      cards: {
        xiangshui: ['香水', 'perfume', '卷子味的香水，谁买谁及格', [STINK, SWEAT]],
        muyulu: [
          '沐浴露',
          'pumpBottle',
          '干搓出一身泡，像没擦的黑板',
          [STINK, { icon: 'draw:bubbles', at: 'chest', size: 110, dy: 40 }],
        ],
        qingxinji: ['清新剂', 'sprayBottle', '老师夸今天厕所打扫得好', SWEAT],
      },
      of: ['muyulu', 'qingxinji'],
      made: {
        xiangwei: [
          '香味套组',
          together('pumpBottle', 'sprayBottle'),
          '窗外的蝴蝶进来旁听了',
          { icon: 'butterfly', at: 'head', size: 70, dx: 40, dy: 20 },
        ],
      },
    },
  ],
  cues: {
    '10001': { nan: 'jiang' },
    '10002': { nan: 'lou', pei: 'song' },
    '10003': { pei: 'kao', nvzhu: 'qi' },
    '1': { nvzhu: 'animation' },
    win: { nan: 'ai' },
    win2: { nvzhu: 'zou' },
    win3: { nvzhu: { x: 620 }, pei: 'kan', nan: 'huang', wenhao: true },
    lose: { nvzhu: 'wen' },
    lose2: { nan: 'fan', nvzhu: 'animation' },
  },
  game: {
    jiaoshi: picture(backdrop('classroom')),
    pei: figure(rival, { at: [-620, -385], scale: 0.92 }),
    nan: figure(him, { at: [-75, -390], scale: 0.92 }),
    wenhao: picture('question', { at: [-75, 150], size: 90, hidden }),
    nvzhu: figure(her, { at: [170, -405] }),
  },
});
