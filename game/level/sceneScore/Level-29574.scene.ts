// Two couples pose for a photo, and twelve things about them are wrong. When all is right, the camera
// is still off. The scarf belongs to the cat in the tree, who wraps its fish in it.

import { dot, line, rect } from '../../../art/draw.ts';
import { animal, drawing, person } from '../../../art/index.ts';
import { standee } from '../../../workshop/kit/crowd.ts';
import { backdrop, figure, picture } from '../../../workshop/kit/index.ts';
import { groupPhotoScene } from './groupPhoto.scene.ts';

/**
 * Lets a part say `hidden` by shorthand. Such a part is declared from the start but waits unseen
 * until a fault or the level shows it, as the ponytail, the worn scarf and both cameras do.
 */
const hidden = true;
/** Seen by those who pose behind it: it looks at them, and its screen is dark until it is switched on. */
const camera = (screen: `#${string}`, lamp: `#${string}`) =>
  drawing(
    () =>
      line('0,-10 -42,70', '#6b5b7b', 9) +
      line('0,-10 42,70', '#6b5b7b', 9) +
      line('0,-10 0,78', '#85749a', 9) +
      rect(-30, -92, 40, 16, '#3b2c4d', 6) +
      rect(-58, -82, 116, 78, '#523e69', 12) +
      rect(-46, -70, 72, 54, screen, 6) +
      dot(42, -58, 7, lamp) +
      dot(42, -34, 9, '#8f7da8'),
    () => ({ x: -60, y: -94, width: 120, height: 176 }),
  );
/**
 * Shared by the dark camera, which is the thing of the fault `xiangji`, and the lit one,
 * `startUp`, which that fault opens. With one place and size for both, the lit camera falls
 * exactly on the dark one and the switch looks like a change of screen and lamp.
 */
const CAMERA = { at: [0, -560], size: 190 } as const;
/**
 * Puts the four people on one line at one scale, so that they differ only in x. The two chairs
 * repeat this -520 and the girls' x, -95 and 272, by hand: move a girl and her chair has to
 * follow.
 */
const stands = (x: number) => ({ at: [x, -520], scale: 0.92 }) as const;

/**
 * `tou` names two things here. The slot is the curly hair that `tuimao` gives him, and the act is
 * the turned head that `nan1_tou` sets right. `shou` stills his hands but leaves him side-on,
 * `tou` turns him round but leaves him pushing, and `shou_tou` is how he looks with both done; no
 * fault asks for it by name.
 */
const boy1 = person('man', {
  wears: 'hoodie',
  color: 'teal',
  hair: 'none',
  mood: 'happy',
  slots: { tou: { hair: 'curly', color: 'black', hidden } },
  acts: {
    animation: { motion: 'push', view: 'side' },
    shou: { motion: 'still', view: 'side' },
    tou: { motion: 'push', mood: 'neutral' },
    shou_tou: { motion: 'thumbsUp', mood: 'happy' },
  },
});
/**
 * Her own hair is `none` because two slots carry it: `nv1_tou` hides `zha` and shows `shun` in one
 * go, so she is neither bald nor wearing both. The scarf works alike, taking `chunyin` from her
 * neck as it gives `weijin`. Sitting and lowering her hands are separate faults, so there is an
 * act for either alone and `zuo_shou` for the two together.
 */
const girl1 = person('woman', {
  wears: 'cardigan',
  color: 'pink',
  hair: 'none',
  mood: 'happy',
  slots: {
    zha: { hair: 'tangled', color: 'brown' },
    shun: { hair: 'ponytail', color: 'brown', hidden },
    chunyin: { icon: 'kiss-mark', at: 'neck', size: 46, dx: 4, z: 98 },
    weijin: { look: 'scarf', color: 'red', hidden },
  },
  acts: {
    animation: { motion: 'push', mood: 'happy' },
    zuo: { motion: 'push', mood: 'happy', pose: 'sit' },
    shou: { motion: 'still', mood: 'happy' },
    zuo_shou: { motion: 'still', mood: 'joy', pose: 'sit' },
  },
});
/**
 * Both slots are seen from the start, for both are faults that end by being hidden. The necklace
 * does not travel as one object: `lian` goes out here, and `lian2` appears on the other girl. His
 * hands are the one thing that needs another act.
 */
const boy2 = person('man', {
  wears: 'casual',
  color: 'orange',
  hair: 'short',
  hairColor: 'brown',
  mood: 'smug',
  slots: { dudou: { icon: 'draw:apron', color: 'red', at: 'chest', size: 120, dy: 40 }, lian: { look: 'necklace' } },
  acts: { animation: { motion: 'coverEyes', mood: 'shy' }, shou: { motion: 'still', mood: 'happy' } },
});
/**
 * Both acts repeat `pose: 'sit'`, since she has a chair under her before and after her hand is
 * lowered. Her three slots end the other way round from how they begin: the necklace comes, while
 * the leg hair and the bruise go.
 */
const girl2 = person('woman', {
  wears: 'playsuit',
  color: 'yellow',
  hair: 'bob',
  mood: 'happy',
  slots: { lian2: { look: 'necklace', hidden }, tuimao: { look: 'legHair' }, yuqing: { look: 'bruise' } },
  acts: {
    animation: { motion: 'argue', mood: 'angry', pose: 'sit' },
    shou: { motion: 'still', mood: 'joy', pose: 'sit' },
  },
});

/**
 * The order of `faults` carries meaning. Counted from one, the scarf is third, the leg hair
 * eleventh and the camera thirteenth, and those are the numbers in `before_3`, `before_11`,
 * `wish_11` and `wish_13`. A fault put in ahead of them would shift the count and leave these
 * lines talking about the wrong thing; the level's own count of twelve would have to change too. A
 * fault's key is also the name by which the play file swipes, drags or taps it.
 */
export default groupPhotoScene({
  id: 29574,
  name: '这围巾是谁的',
  title: '拍好两对情侣的合影',
  set: { doubleTapSeconds: 0.25, swipeReach: 30 },
  teller: 'woman',
  TimerNum: 120,
  photo: '两对情侣，一条围巾',
  view: { at: [0, -120], width: 740 },
  voices: { nan1: 'man', nv1: 'woman', nan2: 'man', nv2: 'woman' },
  bubbles: { mao_talk: { at: [-190, 175], who: 'mao', voice: 'baby' } },
  vain: {
    mao: { weijin: ['mao_talk', '这味真熟，等你拍完再说'], else: ['mao_talk', '别烦我，丢东西了'] },
    before_11: { nan1: { weijin: ['nan1_talk', '我是头冷，不是脖子'] } },
    nan1: {
      lian: ['nan1_talk', '男的送男的，不合适吧'],
      else: ['nan1_talk', '别急，我找找角度'],
    },
    nan2: { weijin: ['nan2_talk', '我不围，谁脖子上有事给谁'] },
    before_3: { nv1: { fen: ['nv1_talk', '粉盖不住口红，得整个围上'] } },
    nv1: {
      lian: ['nv1_talk', '他女朋友看着呢'],
      tuimao: ['nv1_talk', '我头发够多了，看谁没有'],
    },
    nv2: { weijin: ['nv2_talk', '我脖子得留给项链'], else: ['nv2_talk', '快点拍，我腿都坐麻了'] },
  },
  lines: {
    start: ['nv1_talk', '都站好，就拍一张，一张就行'],
    wish_11: ['nan1_talk', '我头光溜溜的，有点冷'],
    wish_13: ['nan1_talk', '都摆好了，相机咋还闭着眼'],
    win: ['nv1_talk', '拍得真好，这围巾是谁的'],
    win2: ['nan2_talk', '不是我的，我冷了一下午'],
    win3: ['mao_talk', '我的，那是我包鱼的'],
  },
  people: {
    nan1: figure(boy1, stands(-275)),
    nv1: figure(girl1, stands(-95)),
    nan2: figure(boy2, stands(92)),
    nv2: figure(girl2, { ...stands(272), scale: [-0.92, 0.92] }), // points into the picture
  },
  faults: {
    nv1_tou: {
      on: ['nv1', 'hat', 0, 20],
      swipe: 'down',
      hides: 'zha',
      shows: 'shun',
      tips: '下滑粉衣女生炸开的头发',
      says: '早上梳过的，梳子断了',
    },
    nv1_zuo: {
      on: ['nv1', 'waist', 0, -60],
      swipe: 'down',
      acts: 'zuo',
      tips: '下滑粉衣女生，让她坐下',
      says: '站半天了，咋没听见咔嚓一声',
    },
    weijin: {
      on: ['nv1', 'feet', -90],
      thing: 'icon:scarf',
      place: { size: 90 },
      onto: 'nv1',
      takes: { nv1: 'chunyin' },
      gives: { nv1: 'weijin' },
      tips: '拖动围巾给粉衣女生，遮住口红印',
      says: '口红印遮住了，咋一股鱼味',
    },
    lian: {
      on: ['nan2', 'neck'],
      onto: 'nv2',
      hides: 'lian',
      gives: { nv2: 'lian2' },
      tips: '拖动橙衣男生的项链给黄衣女生',
      says: '送你的，我先戴热了',
    },
    dudou: {
      on: ['nan2', 'belly'],
      double: true,
      hides: 'dudou',
      tips: '双击橙衣男生的肚兜',
      says: '我妈说，肚子不能着凉',
    },
    nv1_shou: {
      on: ['nv1', 'handLeft'],
      swipe: 'left',
      acts: 'shou',
      tips: '左滑粉衣女生伸出来的手',
      says: '我怕他跑了，先按住',
    },
    nan2_shou: {
      on: ['nan2', 'face'],
      swipe: 'left',
      acts: 'shou',
      tips: '左滑橙衣男生捂脸的手',
      says: '我没害羞，是太阳晒',
    },
    nan1_shou: {
      on: ['nan1', 'handLeft'],
      swipe: 'right',
      acts: 'shou',
      tips: '右滑绿衣男生伸出来的手',
      says: '我在推空气，练功呢',
    },
    nv2_shou: {
      on: ['nv2', 'handRight'],
      swipe: 'right',
      acts: 'shou',
      tips: '右滑黄衣女生指人的手',
      says: '先不吵了，拍完接着吵',
    },
    nan1_tou: {
      on: ['nan1', 'face'],
      swipe: 'right',
      acts: 'tou',
      tips: '右滑绿衣男生扭开的头',
      says: '那边有人卖烤肠',
    },
    tuimao: {
      on: ['nv2', 'knees'],
      onto: 'nan1',
      hides: 'tuimao',
      gives: { nan1: 'tou' },
      tips: '拖动黄衣女生的腿毛给绿衣男生',
      says: '给他吧，他比我需要',
    },
    fen: {
      on: ['nv2', 'feet', 80],
      thing: 'compact',
      place: { size: 80 },
      onto: 'nv2',
      takes: { nv2: 'yuqing' },
      tips: '拖动粉饼给黄衣女生，遮住淤青',
      says: '那是眼影，手一抖画大了',
    },
    xiangji: {
      on: ['nv1', 'feet', 95, -60],
      thing: camera('#1c1528', '#e8364f'),
      place: { ...CAMERA, hidden },
      opens: 'startUp',
      double: true,
      after: 'all',
      tips: '双击相机，打开开关',
      says: ['', '原来相机一直没开机'],
    },
  },
  game: {
    park: picture(backdrop('park')),
    mao: picture(
      standee(animal('cat', { mood: 'angry', slots: { yu: { icon: 'fish', at: 'handRight', size: 120 } } }), 0.36),
      { at: [-225, 110] },
    ),
    yizi1: picture('chair', { stands: [-95, -520], size: 190 }),
    yizi2: picture('chair', { stands: [272, -520], size: 190 }),
    startUp: picture(camera('#b9f2ff', '#4fd66a'), { ...CAMERA, hidden }),
  },
});
