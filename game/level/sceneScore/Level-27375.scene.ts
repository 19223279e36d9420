// The bridesmaid stands beside the groom in a wedding photo of four. When
// all is right there is nobody left to press the button. Somebody has.

import { dot, line, rect, shape } from '../../../art/draw.ts';
import { animal, drawing, person } from '../../../art/index.ts';
import { backdrop, figure, picture } from '../../../workshop/kit/index.ts';
import { groupPhotoScene } from './groupPhoto.scene.ts';

const hidden = true;
/** A seam that has come open, with its thread still in it. */
const seam = drawing(
  () =>
    shape('0,-44 13,-14 10,20 0,46 -11,18 -13,-16', '#b8326a') +
    shape('0,-32 7,-10 5,16 0,34 -6,14 -7,-12', '#ffe3ee') +
    line('-16,-18 16,-10', '#fff6fa', 4) +
    line('-16,4 16,-2', '#fff6fa', 4) +
    line('-13,20 13,28', '#fff6fa', 4),
  () => ({ x: -20, y: -46, width: 40, height: 94 }),
);
/** The shadow of two ears on the floor. */
const shadow = drawing(
  () =>
    dot(0, -60, 46, '#3a2030') +
    line('-34,-86 -70,-70 -72,-34', '#3a2030', 28) +
    line('34,-86 70,-70 72,-34', '#3a2030', 28) +
    rect(-34, -20, 68, 160, '#3a2030', 20),
  () => ({ x: -90, y: -110, width: 180, height: 250 }),
);
/**
 * One floor line and one size for the four people, so that they differ in x alone and can change
 * places without a jump in height or scale.
 */
const stands = (x: number) => ({ at: [x, -540], scale: 0.92 }) as const;

/**
 * He starts with the dizzy face; a tap hides yun and shows xiao, which is why his ordinary face is
 * a slot too and hidden. xin is played from either hand, through xl_shou or xl_shou_zuo. at_win2
 * shares its name with the line in which he asks who pressed the button.
 */
const groom = person('groom', {
  slots: { face: { face: 'happy', hidden }, yun: { face: 'dizzy' }, xiao: { face: 'joy', hidden } },
  acts: {
    animation: { motion: 'still' },
    xin: { motion: 'thumbsUp' },
    at_win2: { motion: 'lookAround', mood: 'shocked' },
  },
});
/**
 * Three of her slots are things to be put right: the veil goes to the bride, the belly vanishes at
 * a double tap, the seam while she is held. The seam hangs from her chest but 170 further on, down
 * on the skirt, and its fault is touched near the knees. If one is moved, the other must follow.
 */
const maid = person('woman', {
  wears: 'evening',
  color: 'pink',
  hair: 'bun',
  mood: 'smug',
  slots: {
    touguan: { look: 'longVeil' },
    duzi: { look: 'roundBelly', color: 'pink' },
    kaixian: { icon: seam, at: 'chest', size: 80, dy: 170, dx: 20, z: 90 },
  },
  acts: { animation: { motion: 'happy', mood: 'smug' }, fang: { motion: 'still', mood: 'happy' } },
});
/**
 * Her hidden touguan2 is the same long veil as the maid's touguan. Nothing is really handed over:
 * one slot is hidden there and the other shown here. Her face works the same way, with qi giving
 * way to xi.
 */
const bride = person('woman', {
  wears: 'wedding',
  hair: 'bun',
  slots: {
    wreath: { look: 'veilHat' },
    face: { face: 'happy', hidden },
    qi: { face: 'angry' },
    xi: { face: 'love', hidden },
    touguan2: { look: 'longVeil', hidden },
  },
  acts: { animation: { motion: 'still' }, at_win2: { motion: 'lookAround', mood: 'shocked' } },
});
/**
 * The four acts cover two things that can be wrong with him, the outstretched hand and the turned
 * head. fang lowers the hand while he still looks left, zheng turns him with the hand still out,
 * and fang_zheng has both put right, whichever came first.
 */
const best = person('clerk', {
  slots: {
    ji: { icon: 'draw:roastChicken', at: 'handLeft', size: 120 },
    xionghua: { icon: 'rose', at: 'chest', size: 56, dx: 34, hidden },
  },
  acts: {
    animation: { motion: 'push', view: 'left' },
    fang: { motion: 'still', view: 'left' },
    zheng: { motion: 'push', mood: 'hungry' },
    fang_zheng: { motion: 'still', mood: 'happy' },
  },
});
/**
 * He is placed in print and not in game, so while the faults are being put right only the shadow
 * ying hints at him.
 */
const dog = animal('dog', {
  mood: 'smug',
  slots: { camera: { icon: 'camera', at: 'handRight', size: 130 } },
  acts: { animation: { motion: 'happy', mood: 'smug' } },
});

/**
 * The wishes are numbered by the order of the faults, leaving out bn_shou_zuo and xl_shou_zuo,
 * which are like another one: sixteen entries give wish_1 to wish_14. Thus touguan, sixth in the
 * table, is wish_5. not_7, before_7 and before_11 count the same way, so a fault put in between
 * shifts them too. The pairs for left and right hand clear each other, since one swipe settles
 * both. Three faults share the best man's left hand and differ only in direction: down, left and
 * right.
 */
export default groupPhotoScene({
  id: 27375,
  name: '新娘站到边上了',
  title: '拍好四个人的结婚照',
  teller: 'woman',
  TimerNum: 120,
  photo: '新婚快乐，汪',
  view: { at: [0, -120], width: 740 },
  voices: { bn: 'girl', xl: 'man', bl: 'man', xn: 'woman' },
  bubbles: { gou_talk: { at: [60, -330], tail: 'right', voice: 'monster' } },
  vain: {
    ying: ['xl_talk', '摄影师这两条辫子，真粗'],
    before_7: { xl: ['xl_talk', '我这手往哪放呀'] },
    bn: { xionghua: ['bn_talk', '我不抢，我等着接捧花'], else: ['bn_talk', '我就站一下，沾沾喜气'] },
    before_11: { bl: ['bl_talk', '我朝哪边看呢，你拽我手一下'] },
  },
  lines: {
    wish_4: ['xn_talk', '谁一直举着手，像在打车'],
    wish_6: ['xn_talk', '还没开席，怎么有人先饱了'],
    wish_7: ['xn_talk', '他站得像在罚站，高兴点呀'],
    wish_8: ['xn_talk', '他刚才冲着椅子喊老婆'],
    wish_9: ['xn_talk', '伴郎胸口，别的是鸡油吧'],
    wish_10: ['xl_talk', '谁老往我嘴边递东西'],
    wish_11: ['xl_talk', '照相呢，他脸朝着哪儿'],
    wish_12: ['xl_talk', '谁的裙子咧着嘴笑'],
    wish_13: ['xl_talk', '有人瞪着镜头，我不敢说是谁'],
    wish_14: ['xn_talk', '鸡比我还抢镜，今天它结婚呀'],
    start: ['xn_talk', '男左女右，新郎新娘站中间'],
    wish_1: ['xn_talk', '男左女右，伴郎咋排到女厕那边了'],
    wish_2: ['xn_talk', '我结婚，怎么站得像迎宾的'],
    wish_3: ['xl_talk', '男左女右，伴娘站错队了'],
    not_7: ['xl_talk', '她还在旁边挥手，我不好意思'],
    wish_5: ['xn_talk', '我头上空空的，像来随礼的'],
    empty: ['bl_talk', '鸡都藏了，手还没回过神'],
    win: ['xn_talk', '拍得真好，四个人一个不少'],
    win2: ['xl_talk', '等等，咱四个都在，谁按的快门'],
    win3: ['gou_talk', '汪，看镜头'],
  },
  people: {
    bn: figure(maid, stands(-275)),
    xl: figure(groom, stands(-92)),
    bl: figure(best, stands(92)),
    xn: figure(bride, stands(275)),
  },
  faults: {
    bl_wei: {
      on: ['bl', 'body'],
      moves: true,
      onto: 'bn',
      tips: '拖动伴郎到最左边',
      says: '好，我站边上，离门近，方便开席',
    },
    xn_wei: { on: ['xn', 'body'], moves: true, onto: 'bl', tips: '拖动新娘到新郎右边', says: '让一让，结婚的站这儿' },
    bn_wei: { on: ['bn', 'body'], moves: true, onto: 'xn', tips: '拖动伴娘到最右边', says: '行吧，今天不是我结婚' },
    bn_shou: {
      on: ['bn', 'handRight'],
      swipe: 'down',
      acts: 'fang',
      clears: 'bn_shou_zuo',
      tips: '下滑伴娘挥着的手',
      says: '我跟大家打个招呼嘛',
    },
    bn_shou_zuo: { on: ['bn', 'handLeft'], swipe: 'down', acts: 'fang', like: 'bn_shou', clears: 'bn_shou' },
    touguan: {
      on: ['bn', 'hat'],
      onto: 'xn',
      hides: 'touguan',
      gives: { xn: 'touguan2' },
      tips: '拖动伴娘的头纱给新娘',
      says: '我就帮你试试透不透气',
    },
    duzi: {
      on: ['bn', 'belly', 0, 30],
      double: true,
      hides: 'duzi',
      tips: '双击伴娘的肚子',
      says: '吸住了，快拍，我憋着呢',
    },
    xl_shou: {
      on: ['xl', 'handRight'],
      swipe: 'up',
      acts: 'xin',
      after: 'bn_shou',
      clears: 'xl_shou_zuo',
      tips: '上滑新郎的手',
      says: '这样行吗，老婆',
    },
    xl_shou_zuo: {
      on: ['xl', 'handLeft'],
      swipe: 'up',
      acts: 'xin',
      after: 'bn_shou',
      like: 'xl_shou',
      clears: 'xl_shou',
    },
    xl_lian: {
      on: ['xl', 'face'],
      hides: 'yun',
      shows: 'xiao',
      tips: '点击新郎的脸',
      says: '不晕了，刚才敬酒敬反了',
    },
    xionghua: {
      on: ['xl', 'feet', 90, -30],
      thing: 'icon:rose',
      place: { size: 84 },
      onto: 'bl',
      gives: { bl: 'xionghua' },
      tips: '拖动地上的花给伴郎',
      says: ['bl_talk', '别胸口，不是吃的，知道了'],
    },
    bl_shou: {
      on: ['bl', 'handLeft'],
      swipe: 'down',
      acts: 'fang',
      tips: '下滑伴郎伸出去的手',
      says: '我想让新郎也尝一口',
    },
    bl_tou: {
      on: ['bl', 'handLeft'],
      swipe: 'left',
      acts: 'zheng',
      tips: '左滑伴郎伸出去的手',
      says: '转过来了，镜头咋离地这么近',
    },
    kaixian: {
      on: ['bn', 'knees', 20, 30],
      hold: 1,
      hides: 'kaixian',
      tips: '长按伴娘裙子开线的地方',
      says: '捏住了，谁也别让我动',
    },
    xn_lian: {
      on: ['xn', 'face'],
      hides: 'qi',
      shows: 'xi',
      tips: '点击新娘生气的脸',
      says: '不气了，摄影师老冲我吐舌头',
    },
    ji: {
      on: ['bl', 'handLeft'],
      swipe: 'right',
      hides: 'ji',
      tips: '右滑伴郎手里的烧鸡',
      says: '藏好了，摄影师盯着它流口水呢',
    },
  },
  game: {
    hall: picture(backdrop('weddingRoom')),
    // Whoever takes the photo has the light behind him.
    ying: picture(shadow, { at: [175, -690], opacity: 55 }),
  },
  print: { gou: figure(dog, { at: [0, -470], scale: 0.62 }) },
});
